using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

// The small things on a slot: its name, where it comes from, what it needs and what the player has earned with it.
public sealed partial class task_CombiPage
{
    const float F_OFF_SCALE_FOODON_NUMBER = 1.2f;
    const float MedalScale = 0.66f, OneLine = 26;

    static readonly float FRAME_FADE_NEW = qzSysDef.qzCHG_FPS60(9);
    static readonly Vector3 VEC_POS_KELUICON = new(62, 14, -3), VEC_POS_BROMICON = VEC_POS_KELUICON,
        VEC_POS_BROMRESULT = VEC_POS_KELUICON;
    static readonly Vector3 VEC_POS_FBINVITE = new(62, 44, -3), VEC_POS_PACKICON = VEC_POS_FBINVITE,
        VEC_POS_NEW = new(62, 4, -5);
    static readonly Vector3 VEC_POS_FBRENTAL = new(0, -50, -6), VEC_POS_FBRENTAL_PLAY = new(60, 50, -4);
    static readonly Vector3 VEC_POS_DIFFICON_CLEAR = new(-66, -8, -3), VEC_POS_TROPHY_ICON = new(66, -8, -5);
    static readonly Vector3 VEC_POS_FOODONICON = new(-44, -42, -4), VEC_OFF_FOODONICON = new(44, 0, 0),
        VEC_SCA_FOODONICON = new(0.9f, 0.9f, 1);
    static readonly Vector3 RESULE_POS_KELU = new(-96, 77, -3), RESULE_POS_BROM = new(26, 77, -3);
    static readonly Vector3 NamePlace = new(0, -59, -6), BeginnersHandPlace = new(46, 22, -7),
        RequestPlace = new(-60, 18, -5);

    const string RequestMark = "Request";

    public SceneObject m_prefab_FBInvite = null!, m_prefabModelTex_PackIcon = null!, m_prefab_FoodonIcon = null!;
    public SceneObject NameTemplate = null!, HandTemplate = null!;
    public Sprite m_sprite_BromIcon = null!, m_sprite_KeluIcon = null!, m_sprite_RentalIcon = null!, m_sprite_LendIcon = null!;
    public Sprite m_spTrophyIcon = null!;
    public Sprite[] m_sprite_New_Array = [];

    /// <summary>
    /// Lays out the ingredient items that a recipe needs, grey where the stock falls short; false if it needs none.
    /// </summary>
    public static bool EntryFoodonNorma(
        SceneObject prefabIcon, SceneObject? prefabText, SceneObject objOya, Recipe eRecipeNo, Vector3 vec3Pos, Vector3 vec3Sca,
        Vector3 vec3Off, List<qzFontText>? listText)
    {
        if (!_MenuSystem.CHK_MM_MODE_FOODON() || !keluFoodon.IsLitleRecipe(eRecipeNo)
            || keluFoodon.GetFoodonTbl(eRecipeNo) is not { } needs)
            return false;
        var used = new int[(int)keluFoodon.eFOODON_TYPE.MAX];
        foreach (var kind in needs.m_eFoodonNo_list)
        {
            var icon = Data_Foodon.GetIconDataObj(prefabIcon, kind)!.Put(objOya, vec3Pos, vec3Sca.X);
            if (++used[(int)kind] > keluSaveData.GET_SAVE_FOODON_COUNT(kind)) icon.Dim();
            if (prefabText != null)
            {
                var amount = qzFontText.Entry(prefabText, icon);
                amount.Object.Put(icon, new(23, 20, -1), vec3Sca.X * F_OFF_SCALE_FOODON_NUMBER);
                amount.SetText("1");
                amount.SetColor(task_DispCoin.DISP_COIN_MINUS_FONT_COLOR);
                listText?.Add(amount);
            }
            vec3Pos += vec3Off;
        }
        return true;
    }

    void MarkOrigin(COMBI_INFO slot)
    {
        var pack = slot.m_clsRecipeList.m_ePackNo;
        if (GameSecret.Is_FB_Recipe(slot.m_eRecipe))
        {
            slot.m_objRIcon_Small = m_prefab_FBInvite.Copy().Put(slot.Holder, VEC_POS_FBINVITE, 0.4f);
            slot.m_eMethodKind = RESIPE_GET_METHOD_KIND.INVITE_FRIEND;
        }
        else if (pack != GAME_SECRET_PACK.NONE)
        {
            var emblem = task_ModelTextureChange.Entry(m_prefabModelTex_PackIcon, slot.Holder);
            emblem.m_iTexNo = (int)pack;
            emblem.Object.Put(slot.Holder, VEC_POS_PACKICON, 0.25f);
            slot.m_eMethodKind = RESIPE_GET_METHOD_KIND.STORE;
        }
        if (GameSecret.Is_Restaurant(slot.m_eRecipe)) slot.m_eMethodKind = RESIPE_GET_METHOD_KIND.RESTAURANT;
    }

    void AddMarks(COMBI_INFO slot)
    {
        var (row, recipe) = (slot.m_clsRecipeList, slot.m_eRecipe);
        if (recipe == Recipe.MAX) return;
        if (IsCleared(slot)) m_prefabBoard_MGClear.Copy().Put(slot.Holder, new(0, 0, -0.5f));
        if (row.m_bDisp_Rental24 && !entryRecipeRental24(slot) && slot.ShowsRecipe) slot.m_objRIcon!.Dim();
        bool showsItems = !row.m_bOtameshiEnd && !row.m_bPlay_Rental24 && !slot.m_bRental24_StockOn && EntryFoodonNorma(
            m_prefab_FoodonIcon, null, slot.Holder, recipe, VEC_POS_FOODONICON, VEC_SCA_FOODONICON, VEC_OFF_FOODONICON, null);
        bool isDiscovery = PrepareShow(slot);
        if (slot.ShowsRecipe && !showsItems) AddName(slot, waitsForDiscovery: isDiscovery);
        if ((row.m_bOtameshiNew && !row.m_bOpen_FBRental) || (!m_bCombiMode && BookPieces.RankOf(recipe) == RECIPE_RANK_DEF.NEW))
            AddNewMark(slot, waitsForDiscovery: isDiscovery);
        AddHonours(slot);
        if (IsRequested(slot)) AddRequestMark(slot);
        if (recipe == Recipe._001 && keluGameInfo.GetRecipeClearCnt() == 0)
            HandTemplate.Copy().Put(slot.Holder, BeginnersHandPlace);
    }

    bool IsCleared(COMBI_INFO slot)
    {
        var (main, side) = DishOf(slot);
        var recipe = slot.m_eRecipe;
        return BookPieces.HasMedal(main, side)
            || (slot.m_bRecipeOpen && slot.m_bOpen_Rental24 && keluSaveData.IS_SAVE_RENTAL24_RECIPECLEAR(recipe))
            || (m_bOtameshiPlayOn && keluGameInfo.IsOtameshiRecipe(recipe) && IsTrialCleared(recipe))
            || (keluFoodon.IsLitleRecipe(recipe) && keluFoodon.IsSave_RecipeClear(recipe));
    }

    void AddNewMark(COMBI_INFO slot, bool waitsForDiscovery)
    {
        var mark = m_sprite_New_Array[0].Put(slot.Holder, VEC_POS_NEW, turn: -30);
        var light = m_sprite_New_Array[1].Put(mark, -Vector3.UnitZ);
        task_CellFade.EntryTask(light, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, FRAME_FADE_NEW, -1, useBase: true)!
            .SetTask_FrameRand();
        if (waitsForDiscovery) _secrets.Add(mark.Hidden());
    }

    bool IsRequested(COMBI_INFO slot) => slot.ShowsRecipe && (m_bCombiMode
        ? Quest_Main.IsRequestedWith(m_eRecipeMain, slot.m_eRecipe) : Quest_Main.IsRequested(slot.m_eRecipe));

    /// <summary>Marks what has been asked for since the page was laid out.</summary>
    public void MarkRequests()
    {
        foreach (var slot in m_listCombieInfo)
        {
            if (slot.m_eRecipe != Recipe.MAX && IsRequested(slot) && slot.Holder.Child(RequestMark) == null) AddRequestMark(slot);
        }
    }

    /// <summary>A bright frame and the picture of the requests' button, so that the dish can be found among so many.</summary>
    static void AddRequestMark(COMBI_INFO slot)
    {
        BookSprites.RequestFrame.Put(slot.Holder, new(0, 0, -0.6f));
        var mark = Pictures.Shadowed("scroll", 58).Put(slot.Holder, RequestPlace, turn: 12);
        mark.Name = RequestMark;
        task_CellFade.EntryTask_DefInOut(mark, useBase: true);
    }

    void AddName(COMBI_INFO slot, bool waitsForDiscovery)
    {
        var name = NameTemplate.Copy().Put(slot.Holder, NamePlace);
        var text = name.Get<qzFontText>()!;
        text.SetText(RecipeTbl.GetName((int)slot.m_eRecipe));
        // The dish stands between the results and the name, which may have two lines.
        var (y, scale) = text.Area.Height > OneLine ? (12, 0.7f) : (4, 0.9f);
        slot.m_objRIcon!.At(0, y, RECIPEICON_POS.Z).Scaled(scale, scale, 1);
        // Its double in a show leaves the name as much room, and jumps from there.
        if (slot.m_objRIcon == m_objSprite_RecipeIcon)
            (m_objSprite_Hakken == null ? m_objRecipeIconEffect : m_objSprite_Hakken)!.SetParent(
                Ui.Group(slot.Holder, "Show", 0, y).Scaled(scale, scale, 1), keepWorldPose: false);
        if (waitsForDiscovery) _secrets.Add(name.Hidden());
    }

    void AddHonours(COMBI_INFO slot)
    {
        var (main, side) = DishOf(slot);
        m_compMenuCombi.EntryDiffClearIcon(main, side, slot.Holder, VEC_POS_DIFFICON_CLEAR, new(0.75f, 0.75f, 1));
        if (m_bCombiMode)
            m_compMenuCombi.EntryBromResultIcon(main, side, slot.Holder, VEC_POS_BROMRESULT, Vector3.Zero, new(0.8f, 0.8f, 1));
        else if (keluSaveData.IS_SAVE_DOUJYOU_RECIPE_CLEAR(main)) m_spTrophyIcon.Put(slot.Holder, VEC_POS_TROPHY_ICON, 0.75f);
    }

    void entryResult(COMBI_INFO slot)
    {
        // A slot that cannot be cooked from has its emblem where the hearts would be.
        var row = slot.m_clsRecipeList;
        if (!(row.m_bRecipeOpen || row.m_bOpen_FBRental) || slot.m_bOpen_Rental24) return;
        if (slot.m_eRecipe != Recipe.MAX && keluFoodon.IsLitleRecipe(slot.m_eRecipe)) return;
        var (main, side) = DishOf(slot);
        var holder = new SceneObject($"ResultOya{(int)main:00}").Put(slot.Holder, Vector3.Zero, MedalScale);
        m_compCombiMenu.EntryResult(main, side, holder, RESULE_POS_KELU, bBromMode: false, bSubMenu: false);
        m_compCombiMenu.EntryResult(main, side, holder, RESULE_POS_BROM, bBromMode: true, bSubMenu: false);
    }
}
