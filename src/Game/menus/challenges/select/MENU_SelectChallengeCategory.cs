using static Kelu.Game.CHALLENGE_SELECT_KIND;

namespace Kelu.Game;

/// <summary>A row with all categories of challenges, for going from one to the other without a visit to the game house.</summary>
public sealed class MENU_SelectChallengeCategory : Component
{
    const float CateEdgeX = 264, Size = 0.62f, IconScale = 0.8f, CurrentScale = 0.5f;

    static readonly float CATE_ICON_FADE_FRM = qzSysDef.qzCHG_FPS60(20);
    static readonly CHALLENGE_SELECT_KIND[] Categorylist =
        [NORMAL, SEASON, GAME_HOUSE_00, GAME_HOUSE_01, GAME_HOUSE_02, SHOP, PAZZLE];

    readonly Dictionary<CHALLENGE_SELECT_KIND, task_SelectOneChallenge> s_SelectCategoryTask = [];

    public static MENU_SelectChallengeCategory entryCategoryJumpBtn(
        SceneObject parent, Vector3 place, CHALLENGE_SELECT_KIND thisKind)
    {
        var row = Ui.Group(parent, "CategoryBtn").At(place).Add<MENU_SelectChallengeCategory>();
        foreach (var (index, kind) in Categorylist.Index())
        {
            float x = CateEdgeX * (2f * index / (Categorylist.Length - 1) - 1);
            if (kind == thisKind) row.ShowCurrent(kind, x);
            else row.AddButton(kind, x);
        }
        return row;
    }

    /// <summary>The screen of the category that was touched, which has been told to open with it; NONE without a touch.</summary>
    public MENUCHOICE_MODE getCategoryChangeScene()
    {
        foreach (var (kind, button) in s_SelectCategoryTask)
        {
            if (!button.GetButtonTask().IsButtonTouch()) continue;
            if (kind != PAZZLE) _MenuSystem.SET_DEF_OPEN_CHALLENGE_SELECT_KIND(kind);
            return SceneOf(kind);
        }
        return MENUCHOICE_MODE.NONE;
    }

    public void setCategoryChangeBtnOn(bool on)
    {
        foreach (var button in s_SelectCategoryTask.Values) button.Set_ButtonTouchOn(on);
    }

    static MENUCHOICE_MODE SceneOf(CHALLENGE_SELECT_KIND kind) =>
        kind == PAZZLE ? MENUCHOICE_MODE.PICS_PUZZLE : MENUCHOICE_MODE.CHALLENGE;

    static Sprite IconOf(CHALLENGE_SELECT_KIND kind) =>
        Data_GameHouseChallengeIcon.GetIconData(Data_GameHouseChallengeIcon.Template, kind)!;

    void ShowCurrent(CHALLENGE_SELECT_KIND kind, float x)
    {
        var icon = Ui.Image(Object, IconOf(kind), x).Object.Scaled(CurrentScale, CurrentScale, 1);
        task_CellFade.EntryTask(
            icon, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, CATE_ICON_FADE_FRM, -1, 1.25f, 1, useBase: true);
    }

    void AddButton(CHALLENGE_SELECT_KIND kind, float x)
    {
        bool hasGames = keluChallenge_Tbl.CheckCanBuyOne(kind);
        var tile = hasGames ? ChallengeTile.Square(MENU_GameHouse_Tbl.GetBaseColor(kind)) : ChallengeTile.Empty;
        var button = task_SelectOneChallenge.SetInit(Object, $"Category_{kind}", new(x, 0, 0), Size, tile,
            IconOf(kind), IconScale);
        s_SelectCategoryTask[kind] = button;
        button.Show(hasGames ? CHALLENGE_OFFER.PLAY : CHALLENGE_OFFER.SOON);
        if (hasGames) return;
        button.GetButtonTask().Refuse();
        button.GetButtonIconObj().Get<SpriteRenderer>()!.Color = Color.White.WithAlpha(0.4f);
    }
}
