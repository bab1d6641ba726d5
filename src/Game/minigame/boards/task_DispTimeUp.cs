namespace Kelu.Game;

/// <summary>Pops "time's up" in and out, within a second. Its owner releases it.</summary>
public sealed class task_DispTimeUp : Component
{
    public const string TemplatePath = "Qv/MG/_common/task_DispTimeUp";

    enum Step { Grow = 1, Settle = 2, Hold = 3, Shrink = 4, Done = 99 }

    const float START_IN_ANIM_CNT = 10, START_IN_RETURN_ANIM_CNT = 10, WAIT_CNT = 30, OUT_CNT = 10;
    const float MAX_SIZE_RATIO = 1.5f;

    static readonly Vector3 POS_SCORE_NUM = new(0, 0, 20), SIZE_SCORE_NUM = new(3, 3, 1);

    public SceneObject p_crFontText = null!;

    /// <summary>What a frame counts while the game is paused.</summary>
    public float s_FixedPlusCnt;

    Step s_MoveFlag = Step.Grow;
    float s_Cnt;
    SceneObject _text = null!;

    public static task_DispTimeUp SetInit(SceneObject prefab, SceneObject? objOya)
    {
        var board = prefab.Copy(objOya).At(Vector3.Zero).Get<task_DispTimeUp>()!;
        string words = keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.TIMES_UP);
        board._text =
            LastLayer.Text(board.p_crFontText, board.Object, words, FONTTEXT_COLOR.Y_BROWN, POS_SCORE_NUM, Vector3.UnitZ).Object;
        return board;
    }

    public void SetPouseFixedPlusCnt(float fPlusCnt) => s_FixedPlusCnt = fPlusCnt;

    public bool CheckEnd() => s_MoveFlag == Step.Done;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        s_MoveFlag = s_MoveFlag switch
        {
            Step.Grow when Waited(START_IN_ANIM_CNT) => Step.Settle,
            Step.Settle when Waited(START_IN_RETURN_ANIM_CNT) => Step.Hold,
            Step.Hold when Waited(WAIT_CNT) => Step.Shrink,
            Step.Shrink when Waited(OUT_CNT) => Step.Done,
            _ => s_MoveFlag,
        };
        float size = s_MoveFlag switch
        {
            Step.Grow => MAX_SIZE_RATIO * Maths.Sin(90 * s_Cnt / START_IN_ANIM_CNT),
            Step.Settle => 1 + (MAX_SIZE_RATIO - 1) * Maths.Cos(90 * s_Cnt / START_IN_RETURN_ANIM_CNT),
            Step.Hold => 1,
            Step.Shrink => 1 - s_Cnt / OUT_CNT,
            _ => 0,
        };
        _text.LocalScale = (SIZE_SCORE_NUM * size).WithZ(1);
    }

    bool Waited(float frames) => FrameCounter.Reaches(ref s_Cnt, frames, s_FixedPlusCnt);
}
