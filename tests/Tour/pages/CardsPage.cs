using Content;
using Content.Figures;
using Content.Layout;
using Qx;

namespace Tour.Pages;

/// <summary>All cards in the cells of the card list, and two windows with what the content gives them.</summary>
internal sealed class CardsPage : Page
{
    private const int COLUMNS = 8;
    private const int ROWS = 3;

    public override string Name => "cards";

    public override int Order => 20;

    public override void Run(Visit visit)
    {
        var english = visit.English;
        var cell = Animation.Make(Content.Layout.Screen.Find("ListChara")).Write();
        var atlas = Atlas.Create(Atlases.Find("Icon")!.Write(english));
        var ground = Atlas.Create(Gallery.Find("Scene_town_twilight")!.Write(english));
        foreach (var (page, cards) in Cast.Cards.Chunk(COLUMNS * ROWS).Index())
        {
            var cells = cards.Select((card, i) => Cell(cell, atlas, card, i, english)).ToList();
            visit.Host.OnDraw = () =>
            {
                Sprite.Disp(ground[0], 0, 0, 1920, 1080, Qx.Attribute.NORMAL);
                cells.ForEach(player => player.Disp());
            };
            visit.Host.Step(2);
            visit.Shoot($"cards{page + 1}");
        }
        visit.Host.OnDraw = null;
    }

    private static AePlayer Cell(byte[] file, Atlas atlas, Card card, int place, bool english)
    {
        var player = AePlayer.Create(file, atlas, false);
        player.X = (place % COLUMNS - (COLUMNS - 1) / 2f) * 232;
        player.Y = ((ROWS - 1) / 2f - place / COLUMNS) * 290;
        foreach (var hidden in (int[])[AeId.ListChara.GaugeBase, AeId.ListChara.GaugeSp, AeId.ListChara.GaugeHp, AeId.ListChara.Unselectable, AeId.ListChara.UsedMain,
            AeId.ListChara.UsedSub, AeId.ListChara.Release, AeId.ListChara.Used, AeId.ListChara.Bonus, AeId.ListChara.BonusArrow, AeId.ListChara.Badge, AeId.ListChara.Cursor])
        {
            player[hidden].Visible = false;
        }
        player[AeId.ListChara.Icon].Texture = Atlas.Create(Gallery.Find($"Cardicon_{card.id}")!.Write(english))[0];
        player[AeId.ListChara.Iconframe].Texture = atlas[card.rarity switch { Rarity.SSR => AtlasId.Icon.Iconframe_0009, Rarity.SR => AtlasId.Icon.Iconframe_0004, _ => AtlasId.Icon.Iconframe_0003 }];
        player[AeId.ListChara.Element].Texture = atlas[card.Character.time switch { TimeOfDay.DAY => AtlasId.Icon.UnitElmtDay, TimeOfDay.NIGHT => AtlasId.Icon.UnitElmtNight, _ => AtlasId.Icon.UnitElmtTwilt }];
        player[AeId.ListChara.Star].Texture = atlas[AtlasId.Icon.Star01 + (int)card.rarity + 1];
        player[AeId.ListChara.TextLv].String = $"Lv.{card.id % 70 + 10}";
        var name = english ? card.Character.name.en : card.Character.name.ja;
        player[AeId.ListChara.TextName].String = name[(name.IndexOf(' ') + 1)..];
        player.Play();
        return player;
    }
}
