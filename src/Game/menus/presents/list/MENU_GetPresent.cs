/*
 * Runs the screen on which presents are chosen. OnStarted marks the kinds already owned, shows the
 * points and starts Run, which opens the curtain and waits for a touched icon or the wish to
 * leave. For an icon it hands over to Look, which opens a board and, if the present is taken,
 * unlocks the kind, refreshes the points and plays the stamp. Each phase sets through SetTouch
 * what can be touched. The field _wantsToLeave carries a wish noticed inside Look back to the loop
 * in Run.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>
/// The presents. Each recipe pack that is open is worth one, and the player chooses what it is: every colour of a whole kind.
/// </summary>
public sealed class MENU_GetPresent : Component
{
    public const string SceneName = "Menu_GetPresent";

    const float IN_ANIM_CNT = 10, OUT_ANIM_CNT = 10, FALL_ANIM_CNT = 20, BUYON_ANIM_CNT = 15, GET_EFFECT_CNT = 60;
    const float SIZE_RATIO_LARGE = 1.5f;

    /// <summary>How much larger the mark is on a board than on an icon: at rest, before its fall, and in its bounce.</summary>
    const float GET_ICON_SCALE = 2, GET_ICON_FALL_START_SCALE = 4, GET_ICON_ANIM_SCALE = 1.5f;

    static readonly Vector3 BOARD_POS = new(0, -22, -3);
    static readonly Vector3 GET_ICON_BASE_POS = new(66, -22, -1), GET_ICON_BOARD_POS = new(240, -120, -5);

    /// <summary>The costume is hat and apron together.</summary>
    internal static readonly (SECRET_ITEM_CATEGORY Category, eKELU_TEXT Title)[] Presents =
    [
        (KELUISHOU_HEAD, eKELU_TEXT.PRE_APRON_02), (KELUISHOU_HAIR, eKELU_TEXT.PRE_HAIRCOLOR), (TOOL_KEY, eKELU_TEXT.PRE_KTOOL),
        (KITCHEN, eKELU_TEXT.PRE_INTERIOR), (TABLET, eKELU_TEXT.PRE_KELUPAD),
    ];

    public task_SpriteButton[] Icons = [];
    public task_SpriteButton Take = null!, Close = null!, Shop = null!;
    public qzFontText Points = null!;

    /// <summary>Promises a present as long as there is one left.</summary>
    public TextRenderer Title = null!;

    /// <summary>Is shown only while there are presents left.</summary>
    public SceneObject Invitation = null!;

    public qzMenu_Root m_cmpLinkedMenuRoot = null!;
    public SceneObject Sparkle = null!;

    /// <summary>
    /// Once set it stays set, so Look can end early and the loop in Run still sees the wish.
    /// </summary>
    bool _wantsToLeave;

    protected override void OnStarted()
    {
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        for (int i = 0; i < Presents.Length; i++)
            if (GameSecret_Item.IsSecret_Complete(Presents[i].Category)) MarkAsOwned(i);
        ShowPoints();
        var sparkle = Sparkle.Get<eff_PT_AreaKira>()!;
        sparkle.SetExecute_NoSe();
        sparkle.SetMugen();
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_PRESENT);
        StartRoutine(Run());
    }

    /// <summary>Shows a course of so many frames, from 0 to 1.</summary>
    static IEnumerator<Wait> Animate(float frames, Action<float> show)
    {
        // Never shows 0, but always ends on exactly 1, because the count is capped: with 10 frames
        // and steps of 4 it shows 0.4, 0.8 and 1. Callers rely on that last call to reach their
        // resting state.
        for (float count = 0; count < frames;)
        {
            count = Math.Min(count + qzSysDef.qzCOUNT_UP(), frames);
            show(count / frames);
            yield return Wait.Frame;
        }
    }

    static SceneObject OwnedMark(SceneObject parent, Vector3 place) =>
        Ui.Image(parent, Symbols.Sticker(Symbol.Check, 38), name: "Owned").Object.At(place);

    /// <summary>Remembers the wish, since a button tells of its touch for one frame only.</summary>
    bool WantsToLeave() =>
        _wantsToLeave |= Shop.IsButtonTouch() || m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN;

    IEnumerator<Wait> Run()
    {
        yield return Curtains.Open();
        SetTouch(true);
        while (!WantsToLeave())
        {
            yield return Wait.Frame;
            // If several icons are touched in one frame, the last one wins. With none the index is
            // -1, and the loop goes on.
            if (Array.FindLastIndex(Icons, static icon => icon.IsButtonTouch()) is >= 0 and var touched)
                yield return Wait.For(StartRoutine(Look(touched)));
        }

        SetTouch(false);
        yield return Curtains.Close();
        keluSaveData.SET_SAVE_PRESENT_GO();
        SET_MM_SAVE_ON();
        // Goes back to the menu that called this one, or to the main menu if none is recorded.
        SetMenuChoiceMode(MENUCHOICE_MODE.GET_PRESENT,
            GET_MENU_MODE_CALLME() is not MENUCHOICE_MODE.NONE and var caller ? caller : MENUCHOICE_MODE.MAIN);
    }

    /// <summary>Opens a present's board, until it is taken or closed or the player leaves the screen.</summary>
    IEnumerator<Wait> Look(int present)
    {
        var (category, title) = Presents[present];
        SetTouch(false);
        bool isOwned = GameSecret_Item.IsSecret_Complete(category);
        var board = task_GetPresent_Board.Build(Object, category, title);
        board.Object.At(BOARD_POS).Scaled(0, 0, 1);
        // An owned present shows the mark in place of the Take button. One not owned offers Take
        // only if at least one point is left, otherwise just Close.
        if (isOwned) OwnedMark(board.Object, GET_ICON_BOARD_POS).Scaled(GET_ICON_SCALE, GET_ICON_SCALE, 1);
        else if (GameSecret_Item.GetSecret_PresentPoint() >= 1) Take.SetButtonAnimIn();
        Close.SetButtonAnimIn();
        SoundManager.playSE(defineApl.SE_KETTEI);
        yield return Wait.For(StartRoutine(Animate(IN_ANIM_CNT, share =>
        {
            // The board overshoots and settles. The sine takes degrees: at half time the scale is
            // 0 + 1.5 * 1 = 1.5, and from there 1 + 0.5 * sin falls to 1. Both halves give 1.5 at
            // the middle, so there is no jump.
            float rest = share <= 0.5f ? 0 : 1, scale = rest + (SIZE_RATIO_LARGE - rest) * Maths.Sin(180 * share);
            board.Object.Scaled(scale, scale, 1);
            ScaleIcons(1 - share);
        })));
        SetTouch(true, icons: false);

        yield return Wait.Until(() => Take.IsButtonTouch() || Close.IsButtonTouch() || WantsToLeave());
        // Leaves the board open, since Run turns off touch and closes the curtain over it.
        if (_wantsToLeave) yield break;
        // Must be read before any further wait, because a touch is reported for one frame only.
        bool isTaken = Take.IsButtonTouch();
        SetTouch(false);
        if (isTaken)
        {
            Give(category);
            MarkAsOwned(present);
            // Comes after Give, so that the points are read anew once the kind is unlocked.
            ShowPoints();
            yield return Wait.For(StartRoutine(Stamp(board.Object)));
        }

        Take.SetButtonAnimOut();
        Close.SetButtonAnimOut();
        yield return Wait.For(StartRoutine(Animate(OUT_ANIM_CNT, share =>
        {
            // Falls from 1 through about 0.71 at half time to 0. The lower bound keeps a rounding
            // error at 180 degrees from giving a negative scale, which would mirror the board.
            float scale = Math.Max(0, Maths.Sin(90 + 90 * share));
            board.Object.Scaled(scale, scale, 1);
            ScaleIcons(share);
        })));
        board.Release();
        SetTouch(true);
    }

    static void Give(SECRET_ITEM_CATEGORY category)
    {
        GameSecret_Item.SetSecretAllGet(category);
        // The costume is listed under its head part alone, so the body has to be unlocked along
        // with it.
        if (category == KELUISHOU_HEAD) GameSecret_Item.SetSecretAllGet(KELUISHOU_BODY);
    }

    /// <summary>The mark falls on the board, bounces and sends out hearts.</summary>
    IEnumerator<Wait> Stamp(SceneObject board)
    {
        var mark = OwnedMark(board, GET_ICON_BOARD_POS);
        var picture = mark.Get<SpriteRenderer>()!;
        yield return Wait.For(StartRoutine(Animate(FALL_ANIM_CNT, share =>
        {
            // Shrinks from 4 through 3 at half time to 2 while it fades in, which looks like a
            // fall towards the board.
            float scale = float.Lerp(GET_ICON_FALL_START_SCALE, GET_ICON_SCALE, share);
            mark.Scaled(scale, scale, 1);
            picture.Color = Color.White.WithAlpha(share);
        })));
        SoundManager.playSE(SE.SE_PAN_KIJI_TATAKITSUKERU);
        yield return Wait.For(StartRoutine(Animate(BUYON_ANIM_CNT, share =>
        {
            // Swells from 2 to 3.5 at half time and returns to 2, the size an owned mark has at
            // rest on a board.
            float scale = GET_ICON_SCALE + GET_ICON_ANIM_SCALE * Maths.Sin(180 * share);
            mark.Scaled(scale, scale, 1);
        })));
        eff_PT_ox.SpreadHearts(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00), mark);
        yield return FrameCounter.Frames(GET_EFFECT_CNT);
    }

    /// <summary>
    /// The mark is a child of the icon's content, so it shrinks and grows with the icon when a
    /// board opens or closes.
    /// </summary>
    void MarkAsOwned(int present) => OwnedMark(Icons[present].Content, GET_ICON_BASE_POS);

    void ShowPoints()
    {
        int points = GameSecret_Item.GetSecret_PresentPoint();
        Points.SetText($"{points}");
        Invitation.Active = points != 0;
        if (points == 0) Title.Text = keluTextTable.Get(eKELU_TEXT.PRE_TITLE)!;
    }

    void ScaleIcons(float scale)
    {
        foreach (var icon in Icons) icon.Object.Scaled(scale, scale, 1);
    }

    void SetTouch(bool on, bool icons = true)
    {
        foreach (var button in (ReadOnlySpan<task_SpriteButton>)[Take, Close, Shop]) button.SetButtonTouchOn(on);
        // While a board is open, on is true and icons is false, so the cards behind it do not
        // react.
        foreach (var icon in Icons) icon.SetButtonTouchOn(on && icons);
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
    }
}
