namespace Velvetine;

/// <summary>An entry of a list in the settings, written as an object with the members "Key" and "Value".</summary>
public sealed class CustomKeyValuePair<K, V>(K key, V value)
{
    public K Key = key;
    public V Value = value;
}
