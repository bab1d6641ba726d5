using static Kelu.Game.keluText_EnglishTbl;
using static Kelu.Game.Menu_Fishing_Tbl;
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// What the book shows, and where.
public sealed partial class task_FishingCollection
{
    const int FISH_LIST_WIDTH_NUM_MAX = 4, TopRank = WEIGHT_LV_MAX;
    const float FISH_LIST_BTN_DIS = 100, ButtonSize = 88, BoardWidth = 826, BoardHeight = 486, PictureWidth = 74,
        PictureHeight = 54;
    const float DetailSize = 246, DETAIL_RANK_STAR_DIS = 35;

    static readonly Vector2[] TAB_POS = [new(85, 208), new(240, 208)];
    static readonly Vector3[] FISH_LIST_BTN_START_POS = [new(38, 42, -1), new(38, 84, -1)];
    static readonly Vector3 DETAIL_PARENT_POS = new(-218, -8, -1), FISH_LIST_NEW_POS = new(-33, 35, -3);
    static readonly Color Shadow = Color.Black.WithAlpha(0.5f), OtherTab = new(0.82f, 0.82f, 0.92f);

    /// <inheritdoc cref="task_PopUp_Fishingdaily.Ground"/>
    public static Sprite Ground => UiSprites.Board(BoardWidth, BoardHeight);

    static OPEN_FLG StateOf(FISH_TYPE type) => keluSaveData.GET_SAVE_FISHING_COLLECTION_OPEN((int)type);

    static int RankOf(FISH_TYPE type) => StateOf(type) == OPEN_FLG.NONE
        ? 0
        : getFishRankByWeight(type, keluSaveData.GET_SAVE_FISHING_COLLECTION_WEIGHT((int)type));

    void Build()
    {
        m_objParent = Ui.Group(Object, "Main");
        for (int i = 0; i < m_cmpButton_Tab.Length; i++) m_cmpButton_Tab[i] = BuildTab((TAB_TYPE)i);
        var board = Ui.Board(m_objParent, BoardWidth, BoardHeight, y: -62);
        Ui.Title(board, keluTextTable.Get(eKELU_TEXT.VILLAGE_COLLECT_INFO), 340, -218, BoardHeight / 2 - 8, Slabs.Low);
        m_cmpButton_Close = Buttons.Round(m_objParent, Symbol.Close, 385, 172, colors: Slabs.Over).Shown();
        m_cmpButton_Close.SetEscKeyOn();
        // Whoever has just seen a new catch fly into the book looks for it there.
        m_eTabNo = (TAB_TYPE)Math.Max(
            Array.FindIndex(LineUps, static page => page.Any(static type => StateOf(type) == OPEN_FLG.NEW)), 0);
        ShowPage();
        SetButtonTouchOK(false);
    }

    task_SpriteButton BuildTab(TAB_TYPE tab)
    {
        var button = Buttons.Tile(m_objParent, $"{tab}", 146, 84, TAB_POS[(int)tab].X, TAB_POS[(int)tab].Y, Slabs.Cream).Shown();
        var icon = GetFishIcon(tab)!;
        icon.SetParent(button.Content, keepWorldPose: false);
        icon.At(0, 12, -1);
        return button;
    }

    SceneObject? GetFishIcon(TAB_TYPE tab) =>
        Menu_Fishing_Prefab_Tbl.GetFishIcon(m_prefabFish, tab == TAB_TYPE.FISH_NORMAL ? FISH_TYPE.BURI_BLUE : FISH_TYPE.MANBOU);

    /// <summary>The first catch of the page is chosen at once.</summary>
    void ShowPage()
    {
        for (int i = 0; i < m_cmpButton_Tab.Length; i++)
            qzModel_Material.SetColor_AllRendersEx(m_cmpButton_Tab[i].Object, i == (int)m_eTabNo ? Color.White : OtherTab);
        m_objPage?.Destroy();
        m_objPage = Ui.Group(m_objParent, "Page");
        _frame = Ui.Image(m_objPage, UiSprites.Card(ButtonSize + 14, ButtonSize + 14, Slabs.Primary, corner: 30), name: "Frame")
            .Object;
        m_clsFishList.Clear();
        foreach (var type in LineUps[(int)m_eTabNo]) m_clsFishList.Add(BuildIcon(type, m_clsFishList.Count));
        Select(m_clsFishList.Find(static entry => StateOf(entry.Type) != OPEN_FLG.NONE) ?? m_clsFishList[0]);
    }

    FISH_LIST BuildIcon(FISH_TYPE type, int place)
    {
        var (row, column) = Math.DivRem(place, FISH_LIST_WIDTH_NUM_MAX);
        var position = FISH_LIST_BTN_START_POS[(int)m_eTabNo] + FISH_LIST_BTN_DIS * new Vector3(column, -row, 0);
        var button = Buttons.Tile(m_objPage, $"{type}", ButtonSize, ButtonSize, position.X, position.Y).Shown();
        var picture = Ui.Image(button.Content, Menu_Fishing_Prefab_Tbl.PictureOf(type, PictureWidth, PictureHeight));
        var entry = new FISH_LIST(type, button);
        if (StateOf(type) == OPEN_FLG.NONE) picture.Color = Shadow;
        if (StateOf(type) == OPEN_FLG.NEW)
            entry.NewMark = task_NewDisp.Entry(m_prefabNew, button.Content, FISH_LIST_NEW_POS, Vector3.Zero,
                new(0.55f, 0.55f, 1));
        if (RankOf(type) == TopRank) Ui.Image(button.Content, UiSprites.Star(30), 32, 32, name: "TopRank");
        return entry;
    }

    void ShowDetail(FISH_TYPE type)
    {
        m_objDetail?.Destroy();
        var detail = m_objDetail = Ui.Group(m_objParent, "Detail").At(DETAIL_PARENT_POS);
        Ui.Image(detail, UiSprites.Well(DetailSize + 60, DetailSize - 34, task_FishingResult.Water, corner: 30), y: 8);
        bool isCaught = StateOf(type) != OPEN_FLG.NONE;
        var fish = getFishData((int)type);
        if (isCaught)
        {
            var picture = Menu_Fishing_Prefab_Tbl.GetFishObject(m_prefabFish, type)!;
            picture.SetParent(detail, keepWorldPose: false);
            picture.At(0, 8, -1);
        }
        else Ui.Label(detail, "?", TextStyles.On(Slabs.Violet, 130), y: 8);

        Texts.Body(detail, isCaught ? keluTextTable_Harvest.Get(fish.m_eText) : GetTextName(eTEXT.FISH_DUMMY_NAME), 27, y: -124,
            width: DetailSize + 70);
        if (fish.m_eCategory == FISH_CATEGORY.DUST) return;

        Texts.Body(detail, keluTextTable.Get(eKELU_TEXT.FISHING_FISH_SIZE), 20, y: -156, width: DetailSize);
        Texts.Body(detail, WeightText(isCaught ? keluSaveData.GET_SAVE_FISHING_COLLECTION_WEIGHT((int)type) : null), 32, y: -186,
            width: DetailSize);
        for (int star = 0; star < TopRank; star++)
            Ui.Image(detail, UiSprites.Star(36, star < RankOf(type)), DETAIL_RANK_STAR_DIS * (star - TopRank / 2), -228);
    }
}
