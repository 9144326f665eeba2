namespace Velvetine;

/// <summary>So many gems, or so many tickets instead.</summary>
public readonly record struct PhotoPrice(int gems, int tickets);

/// <summary>What a chat photo costs: by character and photo, else by its place in the chat, else the default.</summary>
[BalanceConfig(FirebaseNames.PhotoPricesConfig, FirebaseNames.SuperHotPhotoPricesConfig)]
public sealed class PhotoPricesConfig : ConfigBase
{
    static readonly PhotoPrice Unset = new(-1, -1);

    public int defaultPrice = 100;
    public int defaultTicketsPrice = 20;
    public List<PriceByIndex>? pricesByIndex;
    public List<PricesByCharacter>? pricesByCharacter;

    /// <param name="index">The photo's place, from 0.</param>
    public PhotoPrice GetPrice(string photoId, string characterId, int index) =>
        FindPriceByCharacter(photoId, characterId) ?? FindPriceByIndex(index) ?? new(defaultPrice, defaultTicketsPrice);

    PhotoPrice? FindPriceByCharacter(string photoId, string characterId) => pricesByCharacter
        ?.FindLast(entry => entry.prices is [_, ..] && entry.characters?.Contains(characterId) == true)
        ?.prices?.Find(entry => entry.photoId == photoId)?.price;

    PhotoPrice? FindPriceByIndex(int index) =>
        index >= 0 && pricesByIndex?.FindLast(entry => entry.index == index + 1)?.price is { } price && price != Unset
            ? price
            : null;

    /// <param name="index">From 1.</param>
    public sealed record PriceByIndex(int index, PhotoPrice price);

    public sealed record PricesByCharacter(List<string>? characters, List<PriceByPhoto>? prices);

    public sealed record PriceByPhoto(string photoId, PhotoPrice price);
}
