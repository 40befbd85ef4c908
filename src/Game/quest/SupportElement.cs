using QxUtil;
using Sheet = AeId.SupportSheet;

/// <summary>Somebody who could come along into a battle.</summary>
public sealed class SupportElement(SupportData sup) : ElementBase
{
    private static readonly int[] SUB = [Sheet.SubIcon1, Sheet.SubIcon2, Sheet.SubIcon3, Sheet.SubIcon4];

    public SupportData Support => sup;

    public override bool Tap => Ready && Ae[Sheet.FrmNaka].Tap;

    public bool ProfileTap => Ready && Ae[Sheet.SupportButton].Tap;

    public bool MainLongTap => Ready && Ae[Sheet.MainIcon].LongTap;

    /// <summary>What the finger has held long, in one of the sub slots.</summary>
    public SupportSubSlotData? HeldSub
    {
        get
        {
            for (var i = 0; i < SUB.Length; i++)
            {
                if (Ready && sup.Sub[i] is { IsEmpty: false } sub && Ae[SUB[i]].LongTap)
                {
                    return sub;
                }
            }
            return null;
        }
    }

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var icons = ae_elm.ChildAe!;
        Put(Sheet.MainIcon, icons[0]);
        if (sup.Main is { } card)
        {
            IconUtil.SetCardIcon(icons[0], ae_elm.ChildAtlas![0], card, false);
        }
        for (var i = 0; i < SUB.Length; i++)
        {
            Put(SUB[i], icons[i + 1]);
            if (sup.Sub[i]?.Instance is { } sub)
            {
                IconUtil.SetSubIcon(icons[i + 1], sub, ae_elm.ChildAtlas![i + 1]);
            }
            else
            {
                icons[i + 1].Stop();
            }
        }
        var user = sup.User;
        Ae[Sheet.SupportButton].Visible = user != null;
        Ae[Sheet.MarkNPC].Visible = user == null;
        Ae[Sheet.MarkFollow].Visible = sup.Type == SupportData.SupportType.Follow;
        Ae[Sheet.MarkClub].Visible = sup.Type == SupportData.SupportType.Club;
        Ae[Sheet.TextUserName].String = sup.UserName;
        Ae[Sheet.TextName].String = user == null ? "" : MasterData.Titles[user.title_id1, user.title_id2, user.title_id3];
        Ae[Sheet.TextUserLv].String = GameUtil.Text(Id.SYSTEM_TEXT.COMMON_LV, sup.Lv);
        Ae[Sheet.TextPower].String = sup.CombatPower.ToComma();
    }

    protected override void ShowSelect() => Ae[Sheet.SelectObi].Visible = Select;

    private void Put(int layer, Qx.AePlayer icon)
    {
        Ae[layer].AePlayer = icon;
        icon.Play();
    }
}
