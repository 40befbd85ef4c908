/// <summary>An enemy of a stage.</summary>
public sealed class EnemyPop : IconPop
{
    private readonly MasterQuestEnemy.Items? mst_;

    private EnemyPop(Action? end_action, MasterQuestEnemy.Items? enemy_mst) : base(end_action, Id.Ae.IconChara160) => mst_ = enemy_mst;

    public static EnemyPop Open(Action? end_action, MasterQuestEnemy.Items? enemy_mst) => new(end_action, enemy_mst);

    protected override string LoopName => big_ ? base.LoopName : "Ditail3Loop";

    protected override void DispIn()
    {
        if (mst_ == null)
        {
            return;
        }
        var enemy = MasterData.Enemy[mst_.enemy];
        SetIcon(ae_, AeId.DialogDitail1.Icon, ae_icon_);
        IconUtil.SetEnemyIcon(ae_icon_, atlas_icon_, mst_);
        ae_[AeId.DialogDitail1.TextTitle].String = enemy.name;
        ae_[AeId.DialogDitail1.TextPoint1].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_EXPLAIN];
        ae_[AeId.DialogDitail1.TextPoint1Main].String = enemy.text;
        IconUtil.Hide(ae_, AeId.DialogDitail1.Point2);
        big_ = enemy.IsBig;
    }
}
