using Engine;
using Popup;
using QxUtil;
using Server;

namespace Play;

/// <summary>The store of this edition. Its window looks like that of any platform, and says what sets it apart: nobody is charged.</summary>
/// <param name="till">Gives the till; null while it isn't open yet.</param>
/// <param name="english">The language of the window.</param>
public sealed class PracticeStore(Func<ITill?> till, bool english) : PurchaseService
{
    public override bool IsReady => till() != null;

    private static string Player => UserData.InquiryId!;

    public override void Buy(string product, Action<string?> on_end)
    {
        var price = Find(product)?.price ?? 0;
        var text = english
            ? $"{GetName(product)}\n￥{price.ToComma()}\n\nThis is a practice purchase:\nno real money is charged."
            : $"{GetName(product)}\n￥{price.ToComma()}\n\nこれは練習用の購入です。\n実際の請求はありません。";
        var player = Player;
        TwoWindow.Create(english ? "Purchase" : "購入の確認", text, english ? "Cancel" : "やめる", english ? "Buy" : "購入する", () => on_end(null),
            () => _ = new Work<string>(() => till()!.Sell(player, product) ?? "", receipt => on_end(string.IsNullOrEmpty(receipt) ? null : receipt)), "");
    }

    public override string? GetName(string product) => Find(product)?.name;

    protected override void GetUnfinished(Action<string[]> on_end)
    {
        var player = Player;
        _ = new Work<string[]>(() => till()!.Unfinished(player), receipts => on_end(receipts ?? []));
    }

    protected override void Finish(string receipt) => Job<string>.Start(() =>
    {
        till()!.Finish(receipt);
        return receipt;
    });

    private static MasterPayShop.Items? Find(string product) => MasterData.PayShop.Values.FirstOrDefault(row => row.product_id == product);

    /// <summary>Holds back touches while a worker asks the till. Its answer is null when that failed.</summary>
    private sealed class Work<T>(Func<T> work, Action<T?> on_end) : BaseWindow(null)
        where T : class
    {
        private readonly Job<T> job_ = Job<T>.Start(work);

        public override void Update()
        {
            if (job_.Done && !Done)
            {
                Done = true;
                OnEnd = () => on_end(job_.Result);
            }
        }
    }
}
