namespace Kelu.Game;

// The recipes for rent: how many are left, and the balloon that wanders among them.
public sealed partial class task_CombiPage
{
    static readonly float FRAME_RENTAL24_RECIPE_LETS_TRY = qzSysDef.qzCHG_FPS60(180),
        FRAME_ANIM_LETS_TRY = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_TOP_RENTAL24 = new(-26, 47, -5), VEC_POS_RECIPE_LETS_TRY = new(58, 40, -7);

    public SceneObject m_prefab_Board_TitleWhite = null!;
    public Sprite m_sprite_LetsTry = null!;

    float m_fFrame_Rental24_LetsTry;
    int m_iMax_Rental24_LetsTry, m_iNo_Rental24_LetsTry_LastNo = -1;

    /// <summary>Shows the stock where it is known; false if another rental stands in the way.</summary>
    bool entryRecipeRental24(COMBI_INFO slot)
    {
        var row = slot.m_clsRecipeList;
        int stock = _MenuSystem.GET_RECIPE_RENTAL24_STOCK(keluRecipeTempPlayTbl.GetIndex_ToRecipeNo(slot.m_eRecipe));
        if (stock <= 0)
        {
            if (_MenuSystem.IS_RECIPE_RENTAL24_STOCK() && !keluSaveData.IS_SAVE_RECIPE_RENTAL24_PLAY())
                AddStockBoard(slot, stock);
            return true;
        }

        if (row.m_bPlay_Rental24 || row.m_bNoPlay_Rental24) return !row.m_bNoPlay_Rental24;
        AddStockBoard(slot, stock);
        slot.m_bRental24_StockOn = true;
        return true;
    }

    void AddStockBoard(COMBI_INFO slot, int stock)
    {
        var board = m_prefab_Board_TitleWhite.Copy().Put(slot.Holder, VEC_POS_TOP_RENTAL24);
        board.Name = $"BDRental24_{slot.m_eRecipe}";
        var text = board.GetInTree<qzFontText>(includeInactive: true)!;
        text.SetText($"{keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.STOCK)}: {stock}");
        if (stock > 0) return;
        board.Get<SpriteRenderer>()!.Color = Slabs.Disabled.Bottom;
        text.SetColor(Palette.TextDisabled);
    }

    void setLetsTry()
    {
        int count = m_iMax_Rental24_LetsTry;
        if (count == 0) return;
        bool isShown = m_iNo_Rental24_LetsTry_LastNo >= 0;
        if (isShown && (count == 1 || !BookPieces.CountPast(ref m_fFrame_Rental24_LetsTry, FRAME_RENTAL24_RECIPE_LETS_TRY)))
            return;

        int choice = qzRand.qzGetRand(count);
        if (choice == m_iNo_Rental24_LetsTry_LastNo) choice = (choice + 1) % count;
        (m_iNo_Rental24_LetsTry_LastNo, m_fFrame_Rental24_LetsTry) = (choice, 0);
        int number = 0;
        foreach (var slot in m_listCombieInfo)
            if (slot.m_bRental24_StockOn) ShowBalloon(slot, number++ == choice);
    }

    void ShowBalloon(COMBI_INFO slot, bool shown)
    {
        slot.m_compCellFade_Rental24_LetsTry?.ReleaseTask();
        slot.m_objRental24_LetsTry.Pop(eCELLFADE_MODE.OUT, defineApl.FRAME_FADE, destroy: true);
        slot.m_objRental24_LetsTry = shown ? m_sprite_LetsTry.Put(slot.Holder, VEC_POS_RECIPE_LETS_TRY, 1.1f) : null;
        if (!shown) return;
        slot.m_compCellFade_Rental24_LetsTry = task_CellFade.EntryTask(
            slot.m_objRental24_LetsTry, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_ANIM_LETS_TRY, -1, 1.5f, 1);
    }
}
