using System.Globalization;
using Content;
using Content.Master;
using Engine;
using Network;
using Tests;

namespace Tour;

/// <summary>The game's content, its master data and a player who owns a bit of everything: for pages that need no server.</summary>
internal static class PlayerWorld
{
    public static readonly bool IsEnglish = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "en";

    private static readonly string storage_ = Scratch.Folder();

    public static void Enter()
    {
        var content = ContentMaker.Make(IsEnglish);
        Folders.Package = Path.Combine(content, "package");
        Folders.Data = storage_;
        Qxam.Loader.Create(new Uri(Path.Combine(content, "server", "Resource", Qx.Define.RES_VERSION)).AbsoluteUri, storage_, static () => throw new InvalidOperationException(Qxam.Loader.ErrorText), false);
        Loader.System.Init();
        SaveLoad.Load();
        SaveLoad.Data.Language = IsEnglish ? 0 : SaveLoad.JAPANESE;
        MasterData.Build(MasterContent.Make(IsEnglish, PlayDay.Date));
        GameUtil.UpdateNowTime(PlayDay.Noon);
        UserData.Init();
        FillPlayer();
        TestHost.Await(static () => Qxam.Loader.Active);
    }

    /// <summary>At the end of the tour: deletes what was downloaded.</summary>
    public static void TidyUp() => Directory.Delete(storage_, recursive: true);

    private static void FillPlayer()
    {
        var uid = 0L;
        UserData.Player.SetData(new Api.CommonPlayerExpResultData { lv = 50 });
        UserData.Player.SetCurrency(300, 12345);
        UserData.Item.SetData([.. MasterData.Items.Keys.Select(id => new Api.CommonItemResultData { uid = ++uid, item_id = id, quantity = 5 * id % 97 })]);
        UserData.Card.SetData(
        [
            .. MasterData.Card.Values.Select(card => new Api.CommonCardResultData
            {
                uid = ++uid, card_id = card.id, lv = (int)(uid * 7 % 50) + 1, rank = Math.Min(5, card.rank + (int)(uid % 3)), trust = 1 + (int)(uid % 5), dicipline = (int)(uid % 4),
                skills = [.. MasterData.CardSkill.GetCardSkills(card.id).Select(skill => new Api.CommonSkillResultData { skill_id = skill.id, slot = skill.slot, lv = 1 })],
            }),
        ]);
        UserData.Seal.SetData([.. MasterData.Seal.Values.Select(seal => new Api.CommonSealResultData { uid = ++uid, seal_id = seal.id, lv = 5, rank = seal.rank })]);
    }
}
