using static Kelu.Game.MENU_ItemStore_OneKindData;

namespace Kelu.Game;

// The goods on the open shelf, or before one is chosen, the categories.
public sealed partial class MENU_ItemStore
{
    const float SCALE_ANIM_CNT = 10, SIKIRI_MOVE_CNT = 10, NameFrames = 60;
    const float ICON_ROT_SPD = 10, ICON_ROT_MAX = 10, DIV_R_GET_ICON = 10;
    const float GLOBAL_SALE_SCALE = 1.3f, TagSize = 0.75f, TagY = -50, AboveTag = 13, SoldOutAlpha = 0.55f, NameSize = 0.8f;

    static readonly Vector3 POS_NAME_DISP = new(42, 262, 0), POS_GLOBAL_SALE = new(-350, 130, 0);
    static readonly Vector3[] SIKIRI_BASE_POS = [new(0, 68, -2), new(0, -68, -2)];
    static readonly Vector3[] SIKIRI_COLOR_POS = [new(0, -66, -2), new(0, -133, -2)];

    /// <summary>Behind the dresser's upper edge.</summary>
    static readonly Vector3[] SIKIRI_OUT_POS = [new(0, 200, 2), new(0, 200, 2)];

    static readonly float[] TOP_ICON_POS = [90, -90];

    readonly List<Ware> _wares = [];
    SceneObject _namePlace = null!;
    SceneObject? _name;

    /// <summary>The screen's own title, which stands where the shelf is named.</summary>
    task_TitleTag? _title;

    (int Category, int Tab)? _named;

    /// <summary>Something that can be tapped, with what hangs on it.</summary>
    sealed record Ware(task_SpriteButton Button, SceneObject? Tag = null)
    {
        public SceneObject Picture => Button.m_objSprite.Get<ButtonLook>()!.Face.Object;
    }

    static (float X, float Y) PlaceOf(int place, int count)
    {
        int columns = count <= 6 ? 2 : count <= 9 ? 3 : 4;
        float step = columns == 2 ? 200 : 130;
        return ((place % columns - (columns - 1) / 2f) * step, 140 - 135 * (place / columns));
    }

    static void Sway(SceneObject picture, float speed = ICON_ROT_SPD, float degrees = ICON_ROT_MAX) =>
        task_ModelEffect_Yureru.EntryRand(picture, eMODELEFFECT_MODE_DEF.ROT_Z, speed, degrees);

    static SceneObject ShowOwned(Ware ware)
    {
        ware.Button.Refuse();
        if (ware.Tag != null) ware.Tag.Active = false;
        return AddOwnedMark(ware.Button, 0, TagY);
    }

    static SceneObject AddOwnedMark(task_SpriteButton button, float x, float y)
    {
        var mark = Ui.Image(button.Content, Symbols.Sticker(Symbol.Check, 38), x, y,
            turn: DIV_R_GET_ICON * qzRand.qzGetRandF(-1, 1), name: "Owned").Object;
        mark.LocalPosition = mark.LocalPosition.WithZ(-3);
        return mark;
    }

    static SceneObject AddPrice(Ware ware, ITEM_STORE_ONE_KIND_TBL row)
    {
        var tag = task_PriceTag.SetInit(
            task_PriceTag.Template, ware.Button.Content, GetPrice(row), IsSale(row), new(0, TagY, -2));
        if (row.CheckColorExist())
        {
            var palette = Ui.Picture(ware.Button.Content, "artist_palette", 30, 62, TagY).Object;
            if (GetItemHaveNum(row) > 0) Sway(palette);
        }
        return tag.Scaled(TagSize, TagSize, 1);
    }

    static void Withhold(Ware ware, eKELU_TEXT reason, SlabColors colors)
    {
        StoreSprites.Ribbon(ware.Button.Content, reason, colors, TagY);
        ware.Button.Refuse();
    }

    void BuildBoard()
    {
        _namePlace = Ui.Group(Object, "Name").At(POS_NAME_DISP).Scaled(NameSize, NameSize, 1);
        _board = task_ItemStore_Shelfboard.SetInit(task_ItemStore_Shelfboard.Template, Object, TANA_POS,
            _view == View.Categories ? SIKIRI_OUT_POS : _view == View.Colors ? SIKIRI_COLOR_POS : SIKIRI_BASE_POS);
        for (int category = 0; category < CategoryCount; category++)
        {
            _board.SetRightTabButton(StorePictures.Category(category));
            if (!CheckTabPushOK(s_OnlyMenu, category)) _board.SetRightButtonLock(category);
        }
        MENU_ItemStore_SaleDisp.SetInit(MENU_ItemStore_SaleDisp.Template, Object, GetSalePer(null), POS_GLOBAL_SALE)
            ?.Scaled(GLOBAL_SALE_SCALE, GLOBAL_SALE_SCALE, 1);

        if (_view == View.Categories)
        {
            for (int category = 0; category < CategoryCount; category++) _wares.Add(CategoryCard(category));
            return;
        }
        AddTopTabs();
        _board.SetTopTabON(s_NowTabNo);
        _board.SetRightTabON(s_NowGlobalCategoryNum);
        if (_view == View.Colors) AddColors();
        else AddGoods();
    }

    Ware CategoryCard(int category)
    {
        var button = Buttons.Tile(_board.Object, $"Category{category}", 470, 150, 0, TOP_ICON_POS[category],
            category == 0 ? Slabs.Pink : Slabs.Low, corner: 34).Shown();
        (int Tab, int Place)[] goods = category == 0 ? [(0, 2), (2, 4), (1, 3)] : [(5, 0), (2, 1), (3, 0)];
        foreach (var (index, (tab, place)) in goods.Index())
            Ui.Image(button.Content, StorePictures.Of(GetStoreKindTblData(category, tab, place)), 140 * (index - 1), 16);
        button.Captioned(
            category == 0 ? eKELU_TEXT.TMN_DESIGN_CHANGE : eKELU_TEXT.GPA_TITLE, y: -52, size: 28, width: 420);
        return new(button);
    }

    void AddTopTabs()
    {
        _board.ReleaseTopTabButton();
        for (int tab = 0; tab < GetTopTabNum(s_NowGlobalCategoryNum); tab++)
        {
            _board.SetTopTabButton(StorePictures.Tab(s_NowGlobalCategoryNum, tab));
            if (!CheckTabPushOK(s_OnlyMenu, s_NowGlobalCategoryNum, tab)) _board.SetTopButtonLock(tab);
        }
    }

    bool TakePushedTab()
    {
        if (_board.GetPushTopTabNo() is >= 0 and var tab)
        {
            s_NowTabNo = tab;
            return true;
        }
        if (_board.GetPushRightTabNo() is not (>= 0 and var category)) return false;
        (s_NowGlobalCategoryNum, s_NowTabNo) = (category, 0);
        return true;
    }

    /// <summary>Clears the dresser and fills the shelf of the open tab.</summary>
    IEnumerator<Wait> OpenShelf()
    {
        yield return Wait.For(StartRoutine(ClearDresser(SIKIRI_BASE_POS)));
        _view = View.Shelf;
        AddTopTabs();
        AddGoods();
        _board.SetTopTabON(s_NowTabNo);
        _board.SetRightTabON(s_NowGlobalCategoryNum);
        ShowName();
    }

    IEnumerator<Wait> ClearDresser(Vector3[] boards)
    {
        _board.SetSikiriMove(boards, SIKIRI_MOVE_CNT);
        _wares.ForEach(static ware => ware.Button.SetButtonAnimOut());
        _close?.SetButtonAnimOut();
        if (_sample != null) _sample.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, SCALE_ANIM_CNT);
        yield return Wait.Until(() => _board.CheckWait() && _wares.TrueForAll(static ware => ware.Button.IsButtonAnimEnd()));
        _wares.ForEach(static ware => ware.Button.ReleaseSpriteButton());
        _wares.Clear();
        _close?.ReleaseSpriteButton();
        if (_sample != null) _sample.Destroy();
        (_close, _sample) = (null, null);
    }

    void AddGoods()
    {
        for (int place = 0; place < GetTblMaxNum(s_NowGlobalCategoryNum, s_NowTabNo); place++) _wares.Add(AddGoods(place));
    }

    Ware AddGoods(int place)
    {
        var row = RowOf(place);
        var (x, y) = PlaceOf(place, GetTblMaxNum(s_NowGlobalCategoryNum, s_NowTabNo));
        var button =
            Buttons.Of(_board.Object, $"Goods{place}", StorePictures.Of(row), x, y, new(StorePictures.Size + 24, 128)).Staying();
        button.Object.LocalPosition = button.Object.LocalPosition.WithZ(-4);
        button.SetButtonAnimIn();
        var ware = new Ware(button);
        ware.Picture.LocalPosition = new(0, AboveTag, 0);
        if (CheckRankingMG(row)) Ui.Image(ware.Picture, UiSprites.Rays(150)).Object.At(0, 0, 1);
        if (CheckItemHaveAll(row))
        {
            ShowOwned(ware);
            return ware;
        }

        Sway(ware.Picture);
        if (IsInDraw(place)) AddGiftMark(ware, -46, 26);
        if (row.CategoryNoTblNo == STORE_TBL_ENUM.CHALLENGE && keluChallenge_Tbl.IsPast(row.SubTypeNo))
            ware.Picture.Get<SpriteRenderer>()!.Sprite = Symbols.Sticker(Symbol.Lock, 72, Slabs.Violet);
        if (!CheckOpenBuyTiming_Challenge(row)) Withhold(ware, eKELU_TEXT.IST_SOON, Slabs.Violet);
        else if (CheckNowBuyGroup(row)) return ware with { Tag = AddPrice(ware, row) };
        else
        {
            Withhold(ware, eKELU_TEXT.IST_SOLD_OUT, Slabs.Over);
            ware.Picture.Get<SpriteRenderer>()!.Color = Color.White.WithAlpha(SoldOutAlpha);
        }
        return ware;
    }

    /// <summary>Names the shelf for a moment, unless it was the last one to be named.</summary>
    void ShowName()
    {
        if (_title != null) return;
        if (_view == View.Categories)
        {
            if (!_hasDrawn) ShowName(eKELU_TEXT.IST_EXP_01, 3 * NameFrames);
            return;
        }
        if (_view == View.Colors || _named == (s_NowGlobalCategoryNum, s_NowTabNo)) return;
        _named = (s_NowGlobalCategoryNum, s_NowTabNo);
        ShowName(GetTitleName(s_NowGlobalCategoryNum, s_NowTabNo), NameFrames);
    }

    void ShowName(eKELU_TEXT words, float frames)
    {
        if (_name != null) task_PopUpCom.Release(_name);
        _name = PopUp_ItemStore_NameDisp.SetInit(PopUp_ItemStore_NameDisp.Template, _namePlace, words, Vector3.Zero, frames,
            FONTTEXT_COLOR.W_PURPLE);
    }
}
