/*
 * Polls task_ChallengeCombo on each update and redraws only when the count differs from the last
 * one seen, so nobody has to report a change. SetInit copies the template, OnStarted puts badge,
 * word and number in place, and from then on OnUpdate chooses between Show and Hide. SetDispOFF
 * lets an owner hide the display early; the next change of the combo ends that.
 */
namespace Kelu.Game;

/// <summary>Shows the combo on its badge, with the word beside it, while it is above zero.</summary>
public sealed class task_ChallengeComboDisp : Component
{
    const eSYS_LAYER_DEF DisplayLayer = eSYS_LAYER_DEF.eL_2D_COM;
    const float SCORE_ANIM_CNT = 6;
    /// <summary>
    /// The number rests at 1.5 and the badge at 0.75, and both swell when the combo changes; the
    /// word rests at 1.1 and dips to 0.7 instead.
    /// </summary>
    const float NUM_ANIM_MAX_SCALE = 3, NUM_BASE_SCALE = 1.5f, TEXT_MIN_SCALE = 0.7f, BOARD_ANIM_MAX_SCALE = 0.9f;
    const float CancelVolume = 0.5f;
    /// <summary>
    /// A combo starts at 0 and only grows or goes back to 0, so -1 cannot be mistaken for one.
    /// </summary>
    const int NotHidden = -1;

    /// <summary>How much further left the window's corner is at 16:9.</summary>
    const float RoomBesideCorner = 142;

    static readonly Vector3 COMBO_DISP_POS_FISHING = new(-314, 190, 0);
    static readonly Vector3 SCALE_COMBO_TEXT = new(1.1f, 1.1f, 1), SCALE_COMBO_BOARD = new(0.75f, 0.75f, 1);
    static readonly Vector3 WordBeside = new(78, -6, -1), WordBelow = new(0, -42, -1);

    /// <summary>
    /// Nothing is played there: between clock and score, or in the clock's own corner where a gauge counts the time.
    /// </summary>
    static readonly Vector2 BesideClock = new(-275, 280), InCorner = new(-352, 280);

    public SceneObject p_FontData = null!;
    public Sprite p_ComboPicData = null!, p_ComboBoardData = null!;

    /// <summary>What a number of three digits is shrunk to, so that it covers neither clock nor word.</summary>
    const float Hundreds = 0.66f;

    SceneObject _numberPlace = null!;
    qzFontText s_ComboDisp_Num = null!;
    SceneObject s_ComboDisp_Text = null!, s_ComboDisp_Board = null!;
    task_CellFade? s_FadeAnimTask, s_TextFadeAnimTask, s_BoardFadeAnimTask;
    /// <summary>
    /// The last combo seen, which stays set while the display is hidden.
    /// </summary>
    int s_DispComboNum;
    Vector2? _corner;

    /// <summary>The combo at which its owner hid the display.</summary>
    int s_DispOffComboNum = NotHidden;

    public bool s_DispFlag { get; private set; }

    public static task_ChallengeComboDisp SetInit(SceneObject template, SceneObject? parent) =>
        template.Copy(parent).Get<task_ChallengeComboDisp>()!;

    public static void LoadSE() => SoundManager.loadSE(SE.CLOSE_GARDEN_POINT, SE.SE_JYOUCHU_CANCEL);

    /// <summary>Hides the display until the combo changes.</summary>
    public void SetDispOFF()
    {
        // Noted even if nothing is shown. Hide is skipped then, so the cancel sound is not played
        // for a hidden display.
        s_DispOffComboNum = s_DispComboNum;
        if (s_DispFlag)
            Hide();
    }

    protected override void OnStarted()
    {
        bool isFishing = _MenuSystem.GET_MENU_CHOICE_MODE() == MENUCHOICE_MODE.FISHING_GAME;
        bool hasClock = _MenuSystem.GET_CHALLENGE_GAME_HOUSE() || _MenuSystem.CHK_CHALLENGE_GAME_NOW_PLAY_SHOP();
        // Fishing keeps a fixed place relative to its parent and leaves _corner null, so OnUpdate
        // does not move it.
        if (isFishing) Object.LocalPosition = COMBO_DISP_POS_FISHING;
        else _corner = hasClock ? BesideClock : InCorner;
        s_ComboDisp_Board = Widget.Put(p_ComboBoardData, Object, Vector3.Zero, SCALE_COMBO_BOARD, DisplayLayer);
        var word = isFishing || hasClock ? WordBeside : WordBelow;
        s_ComboDisp_Text = Widget.Put(p_ComboPicData, Object, word, SCALE_COMBO_TEXT, DisplayLayer);
        // A node of its own for the shrinking of long numbers, because Pop sets the scale of the
        // number itself. The two multiply: 120 rests at 1.5 * 0.66 = 0.99.
        _numberPlace = Object.AddChild("Number");
        s_ComboDisp_Num = Widget.Write(p_FontData, _numberPlace, -Vector3.UnitZ, "", FONTTEXT_COLOR.RED_WHITE, DisplayLayer);
        // Not done through Hide, which would play the cancel sound at the start.
        s_ComboDisp_Board.Active = s_ComboDisp_Text.Active = false;
    }

    protected override void OnUpdate()
    {
        // A world position, set on each update so that it follows the window: beside the clock, X
        // is -275 with RoomAtSides 0 and -275 - 142 = -417 with 1.
        if (_corner is { } corner)
            Object.Position = new(corner.X - RoomBesideCorner * MiniGameStage.RoomAtSides, corner.Y, Object.Position.Z);
        int combo = task_ChallengeCombo.GetNowCombo();
        // Hidden at 5, the display stays away while the combo is 5; at 6 the mark is cleared and
        // Show runs. At the cap of 50 a further success changes nothing, so nothing pops.
        if (combo == s_DispComboNum && (s_DispOffComboNum == NotHidden || s_DispOffComboNum == combo))
            return;
        (s_DispComboNum, s_DispOffComboNum) = (combo, NotHidden);
        if (combo > 0)
            Show(combo);
        else
            Hide();
    }

    static void Pop(ref task_CellFade? tween, SceneObject part, eCELLFADE_MODE mode, float high, float low)
    {
        // A combo can grow again within the 6 frames, and two tweens must not pull at one part.
        Scaling.Stop(ref tween);
        tween = Scaling.Start(part, mode, SCORE_ANIM_CNT, high, low);
    }

    void Show(int combo)
    {
        s_ComboDisp_Num.SetText($"{combo}");
        // Only combos added with the game-house flag get past 50, up to 999, and so need the
        // smaller size.
        _numberPlace.Scaled(combo < 100 ? 1 : Hundreds);
        s_ComboDisp_Board.Active = s_ComboDisp_Text.Active = s_DispFlag = true;
        Pop(ref s_FadeAnimTask, s_ComboDisp_Num.Object, eCELLFADE_MODE.INOUT, NUM_ANIM_MAX_SCALE, NUM_BASE_SCALE);
        Pop(ref s_TextFadeAnimTask, s_ComboDisp_Text, eCELLFADE_MODE.OUTIN, SCALE_COMBO_TEXT.X, TEXT_MIN_SCALE);
        Pop(ref s_BoardFadeAnimTask, s_ComboDisp_Board, eCELLFADE_MODE.INOUT, BOARD_ANIM_MAX_SCALE, SCALE_COMBO_BOARD.X);
        SoundManager.playSEone(SE.CLOSE_GARDEN_POINT);
    }

    void Hide()
    {
        // The number is emptied, not switched off like badge and word, so Show needs only to set
        // its text.
        s_ComboDisp_Num.SetText("");
        s_ComboDisp_Board.Active = s_ComboDisp_Text.Active = s_DispFlag = false;
        SoundManager.playSEOneVol(SE.SE_JYOUCHU_CANCEL, CancelVolume);
    }
}
