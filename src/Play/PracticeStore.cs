using Engine;
using Popup;
using QxUtil;
using Server;
using static Id.SYSTEM_TEXT;

namespace Play;

/// <summary>The store of this edition. Its window looks like that of any platform, and says what sets it apart: nobody is charged.</summary>
/// <param name="till">Gives the till; null while it isn't open yet.</param>
public sealed class PracticeStore(Func<ITill?> till) : PurchaseService
{
    public override bool IsReady => till() != null;

    private static string Player => UserData.InquiryId!;

    public override void Buy(string product, Action<string?> on_end)
    {
        var text = GameUtil.Text(PRACTICE_TEXT, GetName(product), (Find(product)?.price ?? 0).ToComma());
        var player = Player;
        TwoWindow.Create(MasterData.TextSystem[PRACTICE_CAPTION], text, MasterData.TextSystem[COM_CANCEL], MasterData.TextSystem[PRACTICE_BUY], () => on_end(null),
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

    /// <summary>Holds back touches while a worker asks the till. Its answer is null when that failed; the player hears of what he can mend.</summary>
    private sealed class Work<T>(Func<T> work, Action<T?> on_end) : BaseWindow(null)
        where T : class
    {
        private readonly Job<T> job_ = Job<T>.Start(work);

        public override void Update()
        {
            if (job_.Done && !Done)
            {
                Done = true;
                (job_.Error as Trouble)?.Tell(null);
                OnEnd = () => on_end(job_.Result);
            }
        }
    }
}
