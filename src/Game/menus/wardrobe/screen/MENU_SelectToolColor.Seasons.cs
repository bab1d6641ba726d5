using static Kelu.Game.keluUseItem;
using static Kelu.Game.MENU_SelectToolColor_Common;
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using static Kelu.Game.task_ColorChangeOne;
using KitchenPart = Kelu.Game.eKELU_SAVE_USE_ITEM_KITCHEN_DEF;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

// One touch puts on all of a season that the player has: costume, kitchen and recipe book. The next one takes it off again.
public sealed partial class MENU_SelectToolColor
{
    /// <summary>The seasons, in the order in which all their things are numbered.</summary>
    public enum EVENT_BUTTON_KIND
    {
        HALLOWIN, CHRISTMAS, NEW_YEAR, VALENTINE, SPRING, MOTHERS_DAY, FATHERS_DAY, SUMMER_FESTIVAL, MAX,
    }

    const float DIV_X_EVENT_BUTTON = 60, SeasonButtonSize = 56;
    const string TakeOff = "TakeOff";

    static readonly Vector3 EVENT_BUTTON_POS = new(-210, -282, -1);

    readonly List<task_SpriteButton> _seasons = [];
    readonly List<EVENT_BUTTON_KIND> _offered = [];

    /// <summary>What the season buttons lie on.</summary>
    SceneObject? _seasonTray;

    static bool IsOffered(EVENT_BUTTON_KIND season) => season switch
    {
        EVENT_BUTTON_KIND.HALLOWIN => _MenuSystem.CHK_EVENT_SEASON_HALLOWEEN(),
        EVENT_BUTTON_KIND.CHRISTMAS => _MenuSystem.CHK_EVENT_SEASON_CHRISTMAS(),
        EVENT_BUTTON_KIND.NEW_YEAR => _MenuSystem.CHK_EVENT_SEASON_NEWYEAR(),
        EVENT_BUTTON_KIND.VALENTINE => _MenuSystem.CHK_EVENT_SEASON_VALENTINE(),
        EVENT_BUTTON_KIND.SPRING => _MenuSystem.CHK_EVENT_SEASON_SPRING(),
        EVENT_BUTTON_KIND.MOTHERS_DAY => _MenuSystem.CHK_EVENT_SEASON_MOTHERS_DAY(),
        EVENT_BUTTON_KIND.FATHERS_DAY => _MenuSystem.CHK_EVENT_SEASON_FATHERS_DAY(),
        _ => _MenuSystem.CHK_EVENT_SEASON_SUMMER_FESTIVAL(),
    };

    /// <summary>What the seasons have replaced.</summary>
    static Appearance Usual
    {
        get => Appearance.Of(keluSaveData.UsualLook);
        set => keluSaveData.UsualLook = value.Numbers;
    }

    static int KitchenColorOf(EVENT_BUTTON_KIND season) => HALLOWEEN_NO_WALL + (int)season;

    static int TabletColorOf(EVENT_BUTTON_KIND season) => GameSecret_Item.SECRTE_COLOR_MAX_TABLET + (int)season;

    void BuildSeasonButtons()
    {
        for (var season = EVENT_BUTTON_KIND.HALLOWIN; season < EVENT_BUTTON_KIND.MAX; season++)
        {
            if (!IsOffered(season)) continue;
            var place = EVENT_BUTTON_POS + new Vector3(DIV_X_EVENT_BUTTON * _offered.Count, 0, 0);
            var button = Buttons.Tile(p_BoardBaseObj, $"Season_{(int)season}", SeasonButtonSize, SeasonButtonSize - 4, place.X,
                place.Y, WardrobeMarks.SeasonColors((int)season), SeasonButtonSize / 2).Staying();
            Ui.Image(button.Content, WardrobeMarks.Season((int)season, 46));
            Ui.Image(button.Content, Symbols.Sticker(Symbol.Close, 26), 20, 20, name: TakeOff).Object.Hidden();
            if (!CheckColorOpen(KITCHEN, (int)KitchenPart._WALL, KitchenColorOf(season)))
                button.Disable(qzTextManager.GetTextKeluMessage((int)eKELUCOMMENT.MESS_KELU_U420));
            _offered.Add(season);
            _seasons.Add(button);
        }
        MarkSeason();
        if (_seasons.Count > 0) BuildSeasonTray();
    }

    /// <summary>It looks out from under the board.</summary>
    void BuildSeasonTray()
    {
        const float Height = 92, Below = -317;
        float width = DIV_X_EVENT_BUTTON * _seasons.Count + 14, middle = DIV_X_EVENT_BUTTON * (_seasons.Count - 1) / 2;
        _seasonTray = Ui.Image(p_BoardBaseObj, UiSprites.Card(width, Height, corner: 33), EVENT_BUTTON_POS.X + middle,
            Below + Height / 2, name: "SeasonTray").Object;
        _seasonTray.LocalPosition += Vector3.UnitZ;
    }

    EVENT_BUTTON_KIND? TouchedSeason() =>
        _seasons.FindIndex(static button => button.IsButtonTouch()) is >= 0 and var touched ? _offered[touched] : null;

    static bool HasCostume(EVENT_BUTTON_KIND season) =>
        GameSecret_Item.IsSecretBit(EVENT_SEASON_KELUISHOU, GameSecret_Item.SECRET_ITEM_TYPE_NONE, (int)season);

    static bool IsOn(EVENT_BUTTON_KIND season) => GetKitchen_Col(KitchenPart._WALL) == KitchenColorOf(season)
        && (!HasCostume(season) || GetKeluIshouBody_Type() == BodyDefTbl[EVENT_ISHOU_TOP_NO + (int)season]);

    /// <summary>A cross on the season in use says that it can be taken off.</summary>
    void MarkSeason()
    {
        foreach (var (button, season) in _seasons.Zip(_offered)) button.Content.Child(TakeOff)!.Active = IsOn(season);
    }

    IEnumerator<Wait> Change(EVENT_BUTTON_KIND season)
    {
        SetTouch(false);
        var before = Appearance.Now;
        bool wasOn = IsOn(season);
        BringBackUsual();
        if (!wasOn)
        {
            Usual = Appearance.Now;
            PutOn(season);
        }

        ResetDispData(p_TabletObj);
        keluKitchen.SetTexture();
        KeluCurtain.ReloadCurtain((int)GetKitchenBG_Event());
        keluSaveData.CHG_SAVE_SEASON_BGNO();
        yield return Wait.Until(static () => keluControl.Get_compKeluControl()?.Is_KeluIshouDataEnd() ?? true);
        if (before != Appearance.Now) SetColorModelChangeKeluAnim();
        MarkSeason();
        // Some of their pictures show what is in use.
        LetKindsGo(0);
        BuildKinds();
        SetTouch(true);
    }

    /// <summary>What the player has chosen since the season was put on stays.</summary>
    static void BringBackUsual()
    {
        var usual = Usual;
        // The festival has put up its wall by itself, and remembers the player's own.
        if (keluSaveData.CHK_SAVE_SEASON_BGNO() && !keluSaveData.CHK_SAVE_SEASON_CHG_BGNO())
            usual = usual with { Wall = keluSaveData.GET_SAVE_SEASON_BGNO() };
        if (CheckEventHead(GetKeluIshouHead_Type()))
        {
            SetKeluIshouHead(usual.Head, usual.HeadColor);
            SetKeluIshouAcce(Slot._KAMIKAZARI, usual.Ornament, usual.OrnamentColor);
        }
        if (BodyDefTbl.AsSpan(EVENT_ISHOU_TOP_NO, (int)EVENT_BUTTON_KIND.MAX).Contains(GetKeluIshouBody_Type()))
            SetKeluIshouBody(usual.Body, usual.BodyColor);
        for (var part = KitchenPart._TABLE; part < KitchenPart.MAX; part++)
        {
            if (GetKitchen_Col(part) >= KitchenColorOf(EVENT_BUTTON_KIND.HALLOWIN)) SetKitchen_Col(part, usual.ColorOf(part));
        }
        if (GetTablet_Col() >= TabletColorOf(EVENT_BUTTON_KIND.HALLOWIN)) SetTablet_Col(usual.Book);
    }

    static void PutOn(EVENT_BUTTON_KIND season)
    {
        if (HasCostume(season))
        {
            SetKeluIshouHead(HeadDefTbl[EVENT_ISHOU_TOP_NO + (int)season], 0);
            SetKeluIshouBody(BodyDefTbl[EVENT_ISHOU_TOP_NO + (int)season], 0);
            SetKeluIshouAcce(Slot._KAMIKAZARI, USE_ITEM_NO_EQUIP, 0);
        }
        for (var part = KitchenPart._TABLE; part < KitchenPart.MAX; part++)
        {
            if (CheckColorOpen(KITCHEN, (int)part, KitchenColorOf(season))) SetKitchen_Col(part, KitchenColorOf(season));
        }
        if (CheckColorOpen(TABLET, 0, TabletColorOf(season))) SetTablet_Col(TabletColorOf(season));
    }
}
