namespace Velvetine;

public enum StoreItemBackroundSize { Small, Big, Medium, Tiny }
