namespace Velvetine;

public enum PurchaseOutcome { Ask, Succeed, Cancel, Fail, Pending }

/// <summary>What a store is told of its goods before it sells them.</summary>
public interface IStoreGoods
{
    /// <summary>In the language that the player reads now.</summary>
    string NameOf(string sku);

    /// <summary>In US dollars.</summary>
    double PriceOf(string sku);

    bool RenewsByItself(string sku);

    /// <summary>Adds a subscription's term to a date.</summary>
    DateTime Extend(string sku, DateTime date);
}

/// <summary>Stands in for a phone's store. It takes no money, but keeps its books in a file of its own.</summary>
public sealed class DesktopStore(string path)
{
    const string LogChannel = nameof(DesktopStore);

    /// <summary>How long a pending payment takes.</summary>
    public static readonly TimeSpan PendingTime = TimeSpan.FromMinutes(1);

    /// <summary>Anything but <see cref="PurchaseOutcome.Ask"/> answers without the dialog.</summary>
    public PurchaseOutcome Outcome { get; set; }

    public string Currency { get; set; } = "USD";

    public IStoreGoods Goods
    {
        get => field ?? throw new InvalidOperationException("The store has not been told what it sells");
        set;
    }

    /// <summary>Off, it answers every question for products with an error.</summary>
    public bool IsAvailable { get; set; } = true;

    public HashSet<string> UnknownSkus { get; } = [];

    public List<StoreOrder> Orders => field ??= Load();

    public IBankProxy ConnectBilling(IBankDelegate receiver) => new DesktopStoreSession(this, receiver, isWebView: false);

    public IBankProxy ConnectWebView(IBankDelegate receiver) => new DesktopStoreSession(this, receiver, isWebView: true);

    /// <summary>False when the books can't be written.</summary>
    public bool Save()
    {
        try
        {
            SafeFile.Write(path, Json.Write(Orders, indented: true));
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Tessel.LogError($"{path} can't be written: {e.Message}", LogChannel);
            return false;
        }
    }

    List<StoreOrder> Load()
    {
        try
        {
            var orders = File.Exists(path) ? Json.Read<List<StoreOrder>>(SafeFile.ReadText(path)) : [];
            return orders.TrueForAll(order => order is { Id: not null, Product.Sku: not null })
                ? orders
                : throw new Newtonsoft.Json.JsonException("An order lacks its id or its product");
        }
        catch (Newtonsoft.Json.JsonException e)
        {
            Tessel.LogError($"{path} can't be read ({e.Message}); it is set aside and the store starts afresh", LogChannel);
            SafeFile.Move(path, path + ".unreadable");
            return [];
        }
    }
}

/// <summary>One purchase in the stand-in store's books. It is pending until <paramref name="PaidAt"/>.</summary>
public sealed record StoreOrder(string Id, BankProduct Product, string? Payload, DateTime PaidAt)
{
    public DateTime PaidAt { get; set; } = PaidAt;
    public bool IsAcknowledged { get; set; }
    public DateTime? ExpirationDate { get; set; }

    /// <summary>A subscription that goes on by itself, period after period, until it is cancelled.</summary>
    public bool IsRenewing { get; set; }
}
