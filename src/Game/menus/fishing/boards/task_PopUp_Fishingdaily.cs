/*
 * Builds a board with one row for each ordinary fish in two columns, and below them a row for the
 * rare ones and one for the total. Show opens it, waits for the cancel button that Fill returns,
 * and closes it again. The weights come from today's record, but whether an icon has its colour
 * depends on the collection, so a fish with no weight today can still be seen in full.
 */
using static Kelu.Game.keluText_EnglishTbl;
using static Kelu.Game.Menu_Fishing_Tbl;
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

/// <summary>Lists how much of each fish, and of all rare ones together, was caught today. It changes nothing.</summary>
public sealed class task_PopUp_Fishingdaily : ShownOnce
{
    /// <summary>
    /// The last entry stands for all rare fish, the ones before it are shared by two columns. Their
    /// count has to be even: with 9, entry 8 would fall into a third column at x 534, beyond the
    /// board's edge at 378.
    /// </summary>
    const int RareEntry = _FISH_CATCH_CATEGORY - 1, RowsPerColumn = RareEntry / 2;
    const float BoardWidth = 756, BoardHeight = 516;
    /// <summary>
    /// Five lines fit above the last row, the fifth at 140 - 4 * 60 = -100. A sixth at -160 would
    /// cover the row at -170.
    /// </summary>
    const float RowWidth = 336, RowHeight = 54, RowStep = 60, Top = 140, ColumnX = 178, LastRowY = -170;

    static readonly Vector3 POS_MAINBOARD = new(0, -14, -1);
    static readonly Color Silhouette = Color.Black.WithAlpha(0.5f);

    /// <summary>Gives the icons of the fish.</summary>
    public SceneObject m_objData_FishIcon = null!;

    SceneObject? m_objBBoardData;

    /// <summary>Its largest picture.</summary>
    public static Sprite Ground => UiSprites.Board(BoardWidth, BoardHeight);

    public static SceneObject Template => SceneObject.Template(static () => Ui.Group(null, "TodaysCatch")
        .Add(new task_PopUp_Fishingdaily { m_objData_FishIcon = Menu_Fishing_Prefab_Tbl.Template }).Object);

    public static task_PopUp_Fishingdaily Entry(SceneObject objPrefab, SceneObject objParent, Vector3 v3Pos,
        SceneObject? objBBoardData)
    {
        var popUp = objPrefab.Copy(objParent).At(v3Pos).Get<task_PopUp_Fishingdaily>()!;
        // Show reads this to decide on the dark background; with null the board opens without one.
        popUp.m_objBBoardData = objBBoardData;
        return popUp;
    }

    /// <summary>
    /// One rare kind in the collection is enough to uncover the common rare icon. For an ordinary
    /// fish the entry is its type number.
    /// </summary>
    static bool IsOpen(int entry) => entry == RareEntry
        ? getFishTypeListByCategory(FISH_CATEGORY.RARE).Any(static type => IsCaught((int)type))
        : IsCaught(entry);

    static bool IsCaught(int type) => keluSaveData.GET_SAVE_FISHING_COLLECTION_OPEN(type) != OPEN_FLG.NONE;

    protected override IEnumerator<Wait> Show()
    {
        var dark = m_objBBoardData == null ? null
            : keluFunc_Menu.EntryKelu_BlackBoard(m_objBBoardData, Object, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_COM);
        var main = Ui.Group(Object, "MainBoard").At(POS_MAINBOARD);
        task_PopUpCom.AddInit(main);
        task_PopUpCom.SetCancelButton(main, Fill(Ui.Board(main, BoardWidth, BoardHeight,
            keluTextTable.Get(eKELU_TEXT.VILLAGE_HARVEST_TODAY), band: Slabs.Fair)));
        yield return Wait.Until(() => task_PopUpCom.CheckPushCancel(main));
        // Starts the closing, which the last wait sees through to its end; the background is
        // closed at the same time.
        task_PopUpCom.SetOut(main);
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(main));
    }

    task_SpriteButton Fill(SceneObject board)
    {
        for (int entry = 0; entry <= RareEntry; entry++)
        {
            bool isRare = entry == RareEntry;
            var (column, line) = isRare ? (0, RowsPerColumn) : Math.DivRem(entry, RowsPerColumn);
            var row = Row(board, (2 * column - 1) * ColumnX, isRare ? LastRowY : Top - RowStep * line, null,
                keluSaveData.GET_SAVE_FISHING_DAYLY_WEIGHT(entry));
            var icon = Menu_Fishing_Prefab_Tbl.GetFishIcon(m_objData_FishIcon, (FISH_TYPE)entry)!;
            icon.SetParent(row, keepWorldPose: false);
            // Icons get smaller down the column: 1 on the first line, 0.68 on the fifth.
            icon.At(ReadingOrder.Along(-100), 0, -2).Scaled(isRare ? 0.9f : 1 - 0.08f * line);
            if (!IsOpen(entry)) icon.Get<SpriteRenderer>()!.Color = Silhouette;
        }
        var total = Row(board, ColumnX, LastRowY, Palette.Butter, keluSaveData.GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL());
        Texts.Body(total, GetTextName(eTEXT.TOTAL), 25, ReadingOrder.Along(-92), width: 130);
        // The promise is left out when nothing was caught today, and also while a catch of
        // yesterday is recorded.
        if (keluSaveData.GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() > 0 && !keluSaveData.IS_SAVE_FISHING_YESTERDAY_WEIGHT())
            PromiseSwap(board);
        var close = Buttons.Round(board, Symbol.Close, 364, 244, colors: Slabs.Over);
        close.SetButtonAnimIn();
        return close;
    }

    /// <summary>Ingredients for the fish come on the next day. Nobody should look for them before.</summary>
    static void PromiseSwap(SceneObject board)
    {
        var line = Ui.Group(board, "Swap", y: 197);
        Ui.Picture(line, "fish", 44, -178);
        Ui.Image(line, Symbols.Sticker(Symbol.Next, 30), -134);
        Ui.Picture(line, "red_apple", 44, -90);
        Texts.Body(line, eKELU_TEXT.COM_COMING_TOMORROW, 25, 64, width: 240);
    }

    static SceneObject Row(SceneObject board, float x, float y, Color? color, int weight)
    {
        var row = Ui.Image(board, UiSprites.Well(RowWidth, RowHeight, color), x, y, name: "FoodonData").Object;
        // Offset and anchor both go through ReadingOrder, so the weight stays 22 inside the row's
        // edge; change them only together.
        Texts.Body(row, WeightText(weight), 27, ReadingOrder.Along(RowWidth / 2 - 22), width: 170)
            .SetTextAnchorEx(ReadingOrder.Along(TextAnchor.MiddleRight));
        return row;
    }
}
