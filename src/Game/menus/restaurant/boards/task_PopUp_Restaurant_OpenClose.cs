using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

/// <summary>
/// The sign at the restaurant's door, large: it says that the restaurant is open or closed, or lets the player open it.
/// </summary>
public sealed class task_PopUp_Restaurant_OpenClose : ShownOnce
{
    public enum PP_RST_OC_TYPE { CLOSE_TO_OPEN, OPEN, CLOSE, MAX }

    static readonly Vector3 OPEN_POS = new(0, 66, -5), CLOSE_POS = new(0, 80, -5), CLOSE_ROT = new(0, 0, 10);
    static readonly Vector3 OPENCLOSE_SCA = new(1.25f, 1.25f, 1), BUTTON_POS = new(0, -150, 0), TEXT_POS = new(0, -60, 0);
    static readonly Vector3 BBOARD_POS = new(0, 0, 1);

    static readonly float FADE_FRAME = qzSysDef.qzCHG_FPS60(10), WAIT_FRAME = qzSysDef.qzCHG_FPS60(120),
        WAIT_FRAME2 = qzSysDef.qzCHG_FPS60(30);

    public Sprite p_sprOpen = null!, p_sprClose = null!;
    public SceneObject p_oButtonOK = null!, p_oText = null!;

    PP_RST_OC_TYPE m_eType;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "OpenClose").Add(new task_PopUp_Restaurant_OpenClose
        {
            p_sprOpen = RestaurantSigns.Open,
            p_sprClose = RestaurantSigns.Closed,
            p_oButtonOK = Buttons.Template(static () => Buttons.Pill(null, "Open", "", width: 236, height: 68)),
            p_oText = FontTextTemplates.Boxed(700, 60, size: 32),
        }).Object);

    public static task_PopUp_Restaurant_OpenClose Entry(SceneObject template, SceneObject oParent, PP_RST_OC_TYPE eType)
    {
        var sign = Placing.Copy<task_PopUp_Restaurant_OpenClose>(template, oParent);
        sign.m_eType = eType;
        return sign;
    }

    protected override IEnumerator<Wait> Show() => m_eType switch
    {
        PP_RST_OC_TYPE.CLOSE_TO_OPEN => LetOpen(),
        PP_RST_OC_TYPE.OPEN => TellOpen(),
        _ => TellClosed(),
    };

    /// <summary>However long it takes, the player turns the sign.</summary>
    IEnumerator<Wait> LetOpen()
    {
        SoundManager.playSE(SE.SE_GAME_IN_2P_PLAYER_HIGHSCORE);
        var dark = keluFunc_Menu.EntryKelu_BlackBoardEx(Object, BBOARD_POS, eSYS_LAYER_DEF.eL_2D_COM);
        var closed = HangClosed();
        var question = qzFontText.Entry(p_oText, Object);
        question.SetText(keluTextTable.Get(eKELU_TEXT.REST_MESS_OPEN01));
        question.SetColor(FONTTEXT_COLOR.W_BLUEGARY);
        question.SetPosition(TEXT_POS);
        question.Object.FadeOnce(SCALE, IN, FADE_FRAME);
        var button = task_SpriteButton.EntrySpriteButton(p_oButtonOK, Object, BUTTON_POS, Vector3.One, eSYS_LAYER_DEF.eL_2D_COM);
        button.SetText(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.OPEN));
        button.SetButtonAnimAction();
        button.SetButtonAnimIn();
        yield return FrameCounter.Frames(FADE_FRAME);
        yield return Wait.Until(button.IsButtonAnimEnd);
        button.SetButtonTouchOn(true);
        yield return Wait.Until(button.IsButtonTouch);

        closed.Destroy();
        button.SetButtonTouchOn(false);
        button.SetButtonAnimOut();
        question.Object.FadeOnce(SCALE, OUT, FADE_FRAME);
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_CLEAR);
        yield return Wait.For(StartRoutine(TellOpen()));
    }

    IEnumerator<Wait> TellOpen()
    {
        SoundManager.playSE(SE.MG02_BLOOM);
        var sign = Ui.Group(Object, "OpenObj").At(OPEN_POS);
        Ui.Image(sign, p_sprOpen).Object.LocalScale = OPENCLOSE_SCA;
        yield return Wait.Until(task_ModelEffect_In.Entry(sign, eME_IN_MODE._003_001).Finish);
        yield return TouchOr(WAIT_FRAME2);
        SoundManager.playSE(SE.MGCOM_KIRAKIRA);
        sign.FadeOnce(ALPHA, OUT, FADE_FRAME);
        yield return FrameCounter.Frames(FADE_FRAME);
    }

    IEnumerator<Wait> TellClosed()
    {
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        var sign = HangClosed();
        yield return FrameCounter.Frames(FADE_FRAME);
        yield return TouchOr(WAIT_FRAME);
        sign.FadeOnce(ALPHA, OUT, FADE_FRAME);
        yield return FrameCounter.Frames(FADE_FRAME);
    }

    SceneObject HangClosed() =>
        Placing.Sprite(p_sprClose, Object, CLOSE_POS, CLOSE_ROT, OPENCLOSE_SCA).FadeOnce(ALPHA, IN, FADE_FRAME);

    Wait TouchOr(float frames)
    {
        float passed = 0;
        return Wait.Until(() => qzInput.IsTpDatJust() || BackKey.IsFor(this) || FrameCounter.Reaches(ref passed, frames));
    }
}
