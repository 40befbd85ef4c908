using Content.Store;
using Engine;
using Qx;
using QxUtil;
using Tests.Assets;

namespace Tests.Ui;

/// <summary>Lists of 100 x 100 cells in a view of 400 x 300 in the middle of the screen.</summary>
[Collection("Host")]
public sealed class ListTests : IDisposable
{
    private const Id.Ae CELL = Id.Ae.ListChara;
    private const int AREA = 0;

    private readonly AssetServer server_ = new();
    private readonly string folder_ = Scratch.Folder();
    private readonly TestHost host_ = TestHost.Open();
    private readonly AssetClient client_;
    private readonly AePlayer screen_;
    private readonly Atlas atlas_ = Fixture.Atlas();

    public ListTests()
    {
        server_.Pack(new StoreItem(Qxam.Group.Ae, (int)CELL, "cell", static () => AssetFile.Pack(AssetKind.BYTES, Fixture.File(Fixture.Layer(AeKind.BUTTON, "red", w: 90, h: 90)).Write())));
        client_ = new AssetClient(server_.Address, folder_);
        Loader.System.Init();
        screen_ = Frame();
        host_.OnDraw = screen_.Disp;
    }

    public void Dispose()
    {
        Loader.System.OnDestroy();
        client_.Dispose();
        host_.Dispose();
        server_.Dispose();
        Directory.Delete(folder_, recursive: true);
    }

    [Fact]
    public void Few_cells_show_many_elements_and_a_tap_finds_the_one_under_the_finger()
    {
        var list = Open<AeScrollView>(99);
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7], Shown(list));
        Assert.Equal(5, TapAt(list, 50, -100));     // second column, third row

        Drag(list, 0, 250);
        Assert.Equal([4, 5, 6, 7, 8, 9, 10, 11], Shown(list));      // 250 up: half of the third row is left
        Assert.Equal(8, TapAt(list, -50, -50));
        Assert.Equal(-1, TapAt(list, -50, 170));        // a cell that the view cuts off takes no tap

        list.ScrollPos = 0;
        Assert.Equal([94, 95, 96, 97, 98], Shown(list));
        Assert.Equal(-1, TapAt(list, 50, -130));
    }

    [Fact]
    public void A_finger_that_scrolls_does_not_tap_and_one_that_trembles_does_not_scroll()
    {
        var list = Open<AeScrollView>(99);
        host_.Touch(TouchPhase.BEGAN, -50, 0);
        host_.Step(2);
        host_.Touch(TouchPhase.MOVED, -50, 8);
        host_.Step(2);
        Assert.Equal(0, list.Scroll.Offset);
        for (var y = 20; y <= 100; y += 20)
        {
            host_.Touch(TouchPhase.MOVED, -50, y);
            host_.Step();
        }
        host_.Touch(TouchPhase.ENDED, -50, 100);
        host_.Step();
        Assert.False(list.Tap);
        Assert.All(list.ElmList, static element => Assert.False(element.Tap));
        Assert.InRange(list.Scroll.Offset, 70, 100);
        host_.StepUntil(() => list.Scroll.Velocity == 0);
        Assert.True(list.Scroll.Offset > 100);      // it coasts on
    }

    /// <summary>Content of 50 rows: 5000 high.</summary>
    [Theory]
    [InlineData(99, 0, false, 0)]
    [InlineData(99, 10, false, 1000)]
    [InlineData(99, 10, true, 900)]
    [InlineData(99, 0, true, 0)]
    [InlineData(99, 49, false, 4700)]
    [InlineData(4, 1, false, 0)]        // shorter than its view
    public void A_row_is_scrolled_to(int elements, int row, bool center, float offset)
    {
        var list = Open<AeScrollView>(elements);
        list.SetScrollPosition(row, center);
        Assert.Equal(offset, list.Scroll.Offset, 0.5f);
        Assert.Contains(row * 2, Shown(list));      // already bound: no frame shows an empty list
    }

    [Fact]
    public void A_list_that_is_set_up_anew_begins_at_the_top()
    {
        Open<AeScrollView>(99).ScrollPos = 0;
        var list = ScrollList.Get<AeScrollView>("list", "canvas");
        list.Init(screen_, AREA, CELL, atlas_, 100, 100, row: 4, col: 2);
        list.Add(new Entry(7));
        TestHost.Await(() => list.Ready);
        list.ApplyData();
        host_.Step(2);
        Assert.Equal((0f, "7"), (list.Scroll.Offset, string.Join(' ', Shown(list))));
    }

    [Theory]
    [InlineData(99, 4, "2 3 4 5 6 7")]
    [InlineData(99, 3, "0 1 2 3 4 5")]      // they fill the view exactly
    [InlineData(99, 1, "0 1")]
    public void A_list_that_changes_under_the_player_stays_where_it_was(int before, int rows, string shown)
    {
        var list = Open<AeScrollView>(before);
        Drag(list, 0, 150);
        list.Refill(Enumerable.Range(0, rows * 2).Select(static no => new Entry(no)));
        host_.Step(2);
        Assert.Equal(shown, string.Join(' ', Shown(list)));
    }

    [Fact]
    public void A_pulled_end_comes_back()
    {
        var list = Open<AeScrollView>(99);
        host_.Touch(TouchPhase.BEGAN, 0, 100);
        host_.Step(2);
        host_.Touch(TouchPhase.MOVED, 0, -100);
        host_.Step(2);
        Assert.InRange(list.Scroll.Offset, -100, -30);
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7], Shown(list));
        host_.Touch(TouchPhase.ENDED, 0, -100);
        host_.StepUntil(() => list.Scroll.Offset == 0);
    }

    [Fact]
    public void A_list_in_a_window_scrolls_while_the_one_below_stays()
    {
        var below = Open<AeScrollView>(99);
        var window = Frame();
        var list = Open<AeScrollView>(99, window, "window");
        host_.OnDraw = () =>
        {
            Qx.Touch.Enable = false;        // as the window stack has it
            screen_.Disp();
            Qx.Touch.Enable = true;
            window.Disp();
            Qx.Touch.Enable = false;
        };
        host_.Step();
        Drag(list, 0, 200);
        Assert.Equal((0f, 200f), (below.Scroll.Offset, list.Scroll.Offset));
    }

    [Fact]
    public void The_wheel_turns_the_list_under_the_pointer()
    {
        var list = Open<AeScrollView>(99);
        host_.Wheel(-1, 300, 0);        // beside it
        Assert.Equal(0, list.Scroll.Offset);
        host_.Wheel(-1, 100, 0);
        Assert.Equal(120, list.Scroll.Offset);
    }

    [Fact]
    public void A_list_at_rest_and_one_that_scrolls_within_a_row_allocate_nothing()
    {
        var list = Open<AeScrollView>(99);
        host_.Touch(TouchPhase.BEGAN, 0, 0);
        host_.Step(2);
        host_.Touch(TouchPhase.MOVED, 0, 20);
        host_.Step(30);
        for (var i = 0; i < 40; i++)
        {
            host_.Touch(TouchPhase.MOVED, 0, 20 + i);
        }
        var before = GC.GetAllocatedBytesForCurrentThread();
        host_.Step(40);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(list.Scroll.Offset > 0);
    }

    [Fact]
    public void A_list_that_is_emptied_lets_its_elements_go()
    {
        var list = Open<AeScrollView>(8);
        var old = list.ElmList.ToArray();
        list.Clear();
        list.Add(new Entry());
        list.ApplyData();
        Assert.All(old, static element => Assert.False(element.Ready));
        Assert.Equal(1, list.AeElmList.Count(static cell => cell.Ae!.Visible));
    }

    [Theory]
    [InlineData(AeScrollViewSelect.Mode.Simple, "0 0 2 4", "0||2|4")]
    [InlineData(AeScrollViewSelect.Mode.Toggle, "0 0 2 4", "0|0|2|4")]
    [InlineData(AeScrollViewSelect.Mode.Multi, "0 2 4 2 4", "0|0 2|0 2|0|0 4")]      // two at most
    public void Taps_select(AeScrollViewSelect.Mode mode, string taps, string selected)
    {
        var list = Open<AeScrollViewSelect>(99);
        (list.SelectMode, list.SelectMax) = (mode, 2);
        host_.OnDraw = () =>
        {
            screen_.Disp();
            list.UpdateMain();
        };
        var seen = taps.Split(' ').Select(tap =>
        {
            host_.Tap(-50, 100 - int.Parse(tap) / 2 * 100);
            Assert.Equal(list.SelectList, list.ElmList.Where(static element => element.Select).OrderBy(element => list.SelectList.ToList().IndexOf(element)));
            return string.Join(' ', list.SelectList.Select(static element => element.MdId));
        });
        Assert.Equal(selected, string.Join('|', seen));
    }

    [Fact]
    public void An_area_stacks_players_of_different_heights()
    {
        var area = ScrollList.Get<AeScrollArea>("area", "canvas");
        area.Init(screen_, AREA);
        area.Node.SetActive(true);
        Assert.True(area.IsNonScroll);
        AePlayer[] players = [.. Enumerable.Range(0, 3).Select(_ => Frame())];
        foreach (var (player, height) in players.Zip([100, 40, 260]))
        {
            area.Add(player, 400, height);
        }
        area.ResetScrollPosition();
        host_.Step();
        Assert.Equal([100, 30, -120], players.Select(static player => player.Y));
        area.ScrollPos = 0;
        host_.Step();
        Assert.Equal([200, 130, -20], players.Select(static player => player.Y));
        area.Clear();
        Assert.True(area.IsNonScroll);
    }

    [Fact]
    public void Canvas_lists_bring_a_player_into_view()
    {
        var grid = uGUIScroll.Get<uGUIScrollView>("grid", "canvas");
        grid.Init(100, 100, 2, new Rect(-100, -150, 200, 300), static () => new Node("cell").Add<uGUIPlayer>());
        CanvasEntry[] entries = [.. Enumerable.Range(0, 10).Select(static _ => new CanvasEntry())];
        Array.ForEach(entries, grid.Add);
        grid.ApplyData();
        grid.SetScrollPosition(1, center: false);
        Assert.Equal(0.5f, grid.ScrollPos);
        Assert.Equal((0.5f, 0.5f, 1f, 0f), (
            grid.ScrollToBeBottom(entries[6].uGUI!), grid.ScrollToCentering(entries[4].uGUI!), grid.ScrollToBeTop(entries[0].uGUI!), grid.ScrollToBeTop(entries[9].uGUI!)));

        var row = uGUIScroll.Get<uGUIScrollAreaH>("row", "canvas");
        row.Init(new Rect(-200, 0, 400, 100), offset: 0);
        for (var i = 0; i < 3; i++)
        {
            var player = new Node("page").Add<uGUIPlayer>();
            player.W = 200;
            row.Add(player);
        }
        Assert.Equal(0, row.ScrollPos);
        row.SetFocus(1, 0.1f);
        host_.Step(10);
        Assert.Equal(1, row.ScrollPos);
    }

    private AePlayer Frame()
    {
        var frame = AePlayer.Create(Fixture.File(Fixture.Layer(AeKind.ATLAS, w: 400, h: 300)).Write(), atlas_, autoplay: false);
        frame.Play();
        return frame;
    }

    private T Open<T>(int elements, AePlayer? owner = null, string name = "list") where T : AeScrollView, new()
    {
        var list = ScrollList.Get<T>(name, "canvas");
        list.Init(owner ?? screen_, AREA, CELL, atlas_, 100, 100, row: 4, col: 2);
        list.Node.SetActive(true);
        for (var i = 0; i < elements; i++)
        {
            list.Add(new Entry(i));
        }
        TestHost.Await(() => list.Ready);
        list.ResetScrollPosition();
        host_.Step(2);
        return list;
    }

    private void Drag(AeScrollView list, float from, float to)
    {
        host_.Touch(TouchPhase.BEGAN, 0, from);
        host_.Step(2);
        host_.Touch(TouchPhase.MOVED, 0, to + 10);      // taken up after ten units
        host_.Step(200);        // held until nothing moves
        host_.Touch(TouchPhase.ENDED, 0, to + 10);
        host_.Step(3);
        list.Scroll.Velocity = 0;
    }

    private static int[] Shown(AeScrollView list) => [.. list.AeElmList.Where(static cell => cell.Ae!.Visible).Select(static cell => cell.ElementBase!.MdId)];

    /// <summary>The element that answers, or -1.</summary>
    private int TapAt(AeScrollView list, float x, float y)
    {
        var hit = -1;
        host_.OnDraw = () =>
        {
            screen_.Disp();
            if (list.FindTap() is { } element)
            {
                hit = element.MdId;
            }
        };
        host_.Tap(x, y);
        host_.OnDraw = screen_.Disp;
        return hit;
    }

    private sealed class CanvasEntry : ElementBase_uGUI
    {
        public override void Apply(uGUIPlayer player) => (uGUI, player.H) = (player, 100);
    }

    private sealed class Entry(int no = 0) : ElementBase
    {
        public override int MdId => no;

        public override bool Tap => Ready && Ae[0].Tap;
    }
}
