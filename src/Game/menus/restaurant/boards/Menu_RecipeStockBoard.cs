using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// The board of all dishes that the restaurant has ever had, with the number in stock. The player may make more of them out of
/// ingredient items.
/// </summary>
public sealed partial class Menu_RecipeStockBoard : Component
{
    public const int ICON_MAX = 6;

    /// <summary>What was touched besides a dish, which is told by its place on the page.</summary>
    public const int RESULT_NONE = -1, RESULT_CLOSE = -2, RESULT_MAKE = -3, RESULT_FOOD = -4;

    const float Width = 668, Height = 386, CenterY = 47;

    static readonly float FADE_FRM = qzSysDef.qzCHG_FPS60(8);
    static readonly Vector3 InformationPlace = new(0, 0, -40);

    /// <summary>The pictures of the ingredient items, and the list of them.</summary>
    public SceneObject m_Foodon = null!, m_PopUp_FoodonInfo = null!;

    readonly List<PAGE> m_Page = [];
    Sprite[] m_rcpIcon = [];
    Menu_Restaurant? m_rest_main;
    Vector3 _place;
    SceneObject m_main = null!, _frame = null!, _pages = null!, _dark = null!;
    Camera m_MaskCamera = null!;
    task_SpriteButton m_compButtonFd = null!, m_compButtonEnd = null!;
    qzFontText m_Mess = null!;
    qzFontText? m_pageT;
    task_BookYaji m_compYaji = null!;
    Routine? _visit;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "RecipeStock").Add(new Menu_RecipeStockBoard
        {
            m_Foodon = Data_Foodon.Template,
            m_PopUp_FoodonInfo = task_PopUp_FoodonInfo.Template,
        }).Object);

    public static Menu_RecipeStockBoard Entry(SceneObject template, Sprite[] rcpIcon, SceneObject in_Oya, Vector3 in_Pos)
    {
        var board = template.Copy(in_Oya).Get<Menu_RecipeStockBoard>()!;
        (board.m_rcpIcon, board._place) = (rcpIcon, in_Pos);
        return board;
    }

    /// <summary>The restaurant takes over the stocking of what is made.</summary>
    public void setRestaurantLink(Menu_Restaurant link) => m_rest_main = link;

    public bool isEnd() => _visit is { IsDone: true };

    public void Release() => Object.Destroy();

    /// <summary>The dish that was touched in this frame, by its place on the page, or one of the results.</summary>
    public int isButtonTouch()
    {
        if (m_ccljmp != null) return RESULT_NONE;
        int dish = m_Page.Count == 0 ? RESULT_NONE : m_Page[m_selPage].one.FindIndex(static one => one.btn.IsButtonTouch());
        return dish >= 0 ? dish
            : m_compButtonFd.IsButtonTouch() ? RESULT_FOOD
            : m_compButtonEnd.IsButtonTouch() ? RESULT_CLOSE
            : RESULT_NONE;
    }

    public void setButtonTouchOn(bool bOn)
    {
        if (m_Page.Count > 0) m_Page[m_selPage].one.ForEach(dish => dish.btn.SetButtonTouchOn(bOn));
        foreach (var button in (task_SpriteButton[])[m_compSpriteButton_ArrowLeft, m_compSpriteButton_ArrowRight, m_compButtonFd,
            m_compButtonEnd])
            button.SetButtonTouchOn(bOn);
    }

    protected override void OnStarted() => _visit = StartRoutine(Visit());

    static void Scale(SceneObject piece, eCELLFADE_MODE mode) => task_CellFade.EntryTask_Kill(
        piece, eCELLFADE_TYPE.SCALE, mode, FADE_FRM);

    IEnumerator<Wait> Visit()
    {
        _dark = Darken();
        Build();
        yield return Wait.For(StartRoutine(Appear(m_main)));
        ShowArrows();
        for (int touched = RESULT_NONE; touched != RESULT_CLOSE;)
        {
            setButtonTouchOn(true);
            yield return Wait.Until(() =>
            {
                FollowPages();
                return (touched = isButtonTouch()) != RESULT_NONE;
            });
            setButtonTouchOn(false);
            if (m_Page.Count > 1) m_compYaji.SetYaji_OutIn();
            if (touched == RESULT_FOOD) yield return Wait.For(StartRoutine(ListIngredients()));
            else if (touched != RESULT_CLOSE)
                yield return Wait.For(StartRoutine(OfferToMake(m_Page[m_selPage].one[touched].rcp)));
        }
        yield return Wait.For(StartRoutine(Withdraw()));
    }

    IEnumerator<Wait> Withdraw()
    {
        keluFunc_Menu.CloseKelu_BlackBoard(_dark);
        Scale(m_main, eCELLFADE_MODE.OUT);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        keluFunc_Menu.ReleaseKelu_BlackBoard(_dark);
    }

    SceneObject Darken() => keluFunc_Menu.EntryKelu_BlackBoardEx(Object, _place + Vector3.UnitZ, eL_2D_COM);

    IEnumerator<Wait> Appear(SceneObject piece)
    {
        var effect = task_ModelEffect_In.EntrySingle(piece, eME_IN_MODE._003_001, Object);
        effect.SetSpeedPer(0.7f);
        yield return Wait.Until(effect.Finish);
    }

    IEnumerator<Wait> ListIngredients()
    {
        Scale(m_main, eCELLFADE_MODE.OUT);
        yield return FrameCounter.Frames(FADE_FRM);
        var list = task_PopUp_FoodonInfo.SetInit(m_PopUp_FoodonInfo, Object, InformationPlace, null);
        yield return Wait.Until(list.CheckEnd);
        list.Release();
        Scale(m_main, eCELLFADE_MODE.IN);
        yield return FrameCounter.Frames(FADE_FRM);
    }

    void Build()
    {
        m_main = Ui.Group(Object, "Main").At(_place);
        _frame = Ui.Board(m_main, Width, Height, keluTextTable.Get(eKELU_TEXT.REST_RECIPE_STOCK), y: CenterY, band: Slabs.Good);
        _frame.Add(new FlatBoxCollider { Size = new(605, 305), Offset = new(0, 32 - CenterY) });

        m_compButtonFd = Buttons.Tile(m_main, "Ingredients", 66, 62, -312, 246, corner: 24).Shown();
        Ui.Picture(m_compButtonFd.Content, "basket", 46);
        m_compButtonEnd = Buttons.Close(m_main, 320, 246).Shown();
        m_compSpriteButton_ArrowLeft = Arrow(Symbol.Back, -336);
        m_compSpriteButton_ArrowRight = Arrow(Symbol.Next, 336);

        var strip = Ui.Image(m_main, UiSprites.Flat(580, 70, corner: 30), y: -200);
        strip.Color = Slabs.Good.Bottom;
        m_Mess = Texts.On(strip.Object, "", Slabs.Good, 22, width: 540, height: 60);
        _pages = Ui.Group(m_main, "RcpParts").At(PagesPlace);
        BuildWindow();
        BuildPages();
        if (m_Page.Count == 0) Ui.Image(_frame, CoveredDishes.Picture(220)).Color = Color.White.WithAlpha(0.6f);
        BuildPageNumber();
        Refresh();
    }

    /// <summary>Pages are seen only on the board.</summary>
    void BuildWindow()
    {
        var window = Ui.Group(m_main, "Window", y: 42);
        m_MaskCamera = window.AddChild("Eye", new(0, 0, -qzModel_Camera.Distance2D)).Add(new Camera
        {
            Orthographic = true,
            LayerMask = 1 << (int)eL_2D_MGRESULT,
            Clear = ClearMode.Depth,
            Depth = 12,
        });
        window.Add(new BoardWindow { Size = new(612, 316), Camera = m_MaskCamera });
    }

    void BuildPageNumber()
    {
        var hint = Ui.Group(m_main, "PageHint", y: -124);
        m_compYaji = hint.Add(new task_BookYaji { m_objYaji = Ui.Image(hint, MorePages).Object.Hidden() });
        if (m_Page.Count < 2) return;
        m_pageT = Texts.Body(m_main, "", 20, y: -124, width: 100);
        ShowPageNumber();
        m_compYaji.EntryYaji();
    }

    static Sprite MorePages => Painter.Sprite("StockPages", 170, 24, static p => p
        .Fill(Symbols.Shape(Symbol.Next, 18).At(70, 0) + Symbols.Shape(Symbol.Back, 18).At(-70, 0), Palette.TextViolet));

    task_SpriteButton Arrow(Symbol symbol, float x)
    {
        var arrow = Buttons.Round(m_main, symbol, x, 33, 54, Slabs.Violet, $"Page{symbol}").Staying();
        arrow.SetButtonAnimAction();
        return arrow;
    }
}
