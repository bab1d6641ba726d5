/*
 * Plays the announcement of the next challenge game as a fixed row of steps on one task_TextAnim.
 * OnUpdate waits for the current step's condition, starts the next movement and moves on by one.
 * The words are released at the end of the last movement, but this object remains until the owner,
 * having seen isEnd, calls Release.
 */
namespace Kelu.Game;

/// <summary>
/// The words that announce the next challenge game: they spin in, bounce, and fade as they grow past the player.
/// </summary>
public sealed class task_NextWord : Component
{
    enum TK_NW_CMD { START, MOVE_IN, WAIT, MOVE_OUT, END }

    const float PURPOSE_IN_SCA = 2.5f;
    const float PURPOSE_OUT_SCA = 5;
    const float COMMON_FRAME = 30;
    const float WAIT_ANIM_FRAME = 10;
    const float WAIT_FRAME = 30;
    const float OUT_FRAME = 60;
    const float BounceScale = 1.2f;
    const int Turns = 2;

    static readonly Vector3 TEXT_START_POS = Vector3.Zero;
    static readonly Vector3 TEXT_START_SCA = Vector3.One;

    public SceneObject p_oText = null!;

    TK_NW_CMD _step;
    task_TextAnim _words = null!;
    float _waited;

    public static SceneObject Template => UiTemplates.Of<task_NextWord>();

    public static task_NextWord Entry(SceneObject template, SceneObject? parent) => Placing.Copy<task_NextWord>(template, parent);

    public bool isEnd() => _step == TK_NW_CMD.END;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        switch (_step)
        {
            case TK_NW_CMD.START: SpinIn(); break;
            case TK_NW_CMD.MOVE_IN when _words.isEnd(): Bounce(); break;
            // The sum grows only in this step. The wait starts together with the bounce and does
            // not ask whether the bounce is over.
            case TK_NW_CMD.WAIT when (_waited += qzSysDef.qzCOUNT_UP()) >= WAIT_FRAME: FadeAway(); break;
            case TK_NW_CMD.MOVE_OUT when _words.isEnd(): _words.Release(); break;
            default: return;
        }
        // Reached only when a case has acted, so the order of TK_NW_CMD is the order of play. END
        // has no case and stays.
        _step++;
    }

    void SpinIn()
    {
        _words = task_TextAnim.Entry(p_oText, Object,
            keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.NEXT_CHALLENGE_MG), bAutoAnim: true);
        _words.SetPosition(TEXT_START_POS);
        _words.SetScale(TEXT_START_SCA);
        _words.SetColor(FONTTEXT_COLOR.RED_WHITE);
        // Replaces the scale set above: the words start at 0 and reach 2.5 in 30 frames, while
        // they make two turns.
        _words.SetAnim_Scale(TEXTANIM_SCALE_CMD.ALL_IN, COMMON_FRAME, PURPOSE_IN_SCA, 0, true, true, true);
        _words.SetAnim_Rot(TEXTANIM_ROT_CMD.ALL_RIGHT, Turns, COMMON_FRAME);
        SoundManager.playSEone(SE.SE_EVENT_IKI_FUKU);
    }

    void Bounce()
    {
        SoundManager.stopSE(SE.SE_EVENT_IKI_FUKU);
        SoundManager.playSEone(SE.KELU4_MGCOM_NEWREC);
        task_CellFade.EntryTask_Kill(
            _words.Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, WAIT_ANIM_FRAME, 1, BounceScale, 1, useBase: true);
    }

    void FadeAway()
    {
        // Starts from the scale the words already have, so they don't jump. This call also sets
        // the text animation going again, which SetAnim_Alpha alone does not do; without it isEnd
        // would still be true and the words would vanish at once.
        _words.SetAnim_Scale(TEXTANIM_SCALE_CMD.ALL_OUT, OUT_FRAME, PURPOSE_OUT_SCA, PURPOSE_IN_SCA, true, true, true);
        _words.SetAnim_Alpha(TEXTANIM_ALPHA_CMD.ALL_OUT, OUT_FRAME, 0, 1);
    }
}
