/*
 * Leads the game through its steps, one question after another. Introduce drops the first stack;
 * Play then offers numbers, times the answer, lets Judge score it, waits for the boxes to vanish,
 * moves the camera and drops the next stack, and Leave clears the buttons at the end. m_nProcNo
 * holds the current step, and _progress decides the level that the next stack and camera distance
 * come from.
 */
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG652;

enum Tip { CountThem, HiddenToo, MoreThanThat, MoreWereHidden, FewerThanThat }

/// <summary>
/// Boxes drop onto the ground in two layers, and one of three numbers says how many there are, with those that are hidden.
/// Right answers lead to larger stacks, wrong ones back to smaller.
/// </summary>
sealed partial class MG652_HowMany : ScoreGame
{
    const int NORMAL_SCORE = 3125, BONUS_SCORE = 1000, LastExplainedLevel = 3;
    const float BOX_EVA_FRAME_ADD = 15, CLEAR_EFF_WAIT = 16, CAMERA_MOVE_FRAME = 7;

    /// <summary>Below the mark for a right answer.</summary>
    static readonly Vector3 RatingPlace = new(0, -152, 0);

    /// <summary>By how fast the answer was.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Rating, float Factor)[] Ratings =
        [(EXCELLENT, 1.5f), (GREAT, 1.3f), (NICE, 1.167f)];

    /// <summary>Who counts along.</summary>
    public LivingModel Friend = null!;

    Step m_nProcNo;
    BoxProgress _progress;
    /// <summary>
    /// m_fPlayCnt times the answer in frames; _wait is shared by the two steps that pause, Right
    /// and CameraMoves.
    /// </summary>
    float m_fPlayCnt, _wait;

    enum Step { FirstStack, FirstFall, Offer, OfferAppears, Question, Right, Wrong, Next, CameraMoves, Fall, End }

    /// <summary>Whether an answer can be given.</summary>
    public bool IsAsking => m_nProcNo == Step.Question;

    /// <summary>
    /// There is no stack before the first MakeBox, so read this only from then on, as when IsAsking
    /// is true.
    /// </summary>
    public int BoxNum => _stack.Count;

    /// <summary>
    /// Level 0 explains counting, levels 1 to 3 the hidden boxes, and later ones nothing.
    /// </summary>
    public Tip? Advice => m_nLv == 0 ? Tip.CountThem : m_nLv <= LastExplainedLevel ? Tip.HiddenToo : null;

    /// <summary>A stack that has landed after the end of the time is no question any more.</summary>
    protected override bool IsBusy => m_nProcNo is not (Step.Offer or Step.Question or Step.End);

    protected override bool HasLongCombos => true;

    int m_nLv => _progress.Level;

    BoxLevel Level => BoxLevel.All[m_nLv];

    protected override void Load()
    {
        base.Load();
        LoadStack();
        LoadAnswers();
    }

    /// <summary>
    /// Returns true once the first stack has landed, and leaves the step at Offer, where Play takes
    /// over.
    /// </summary>
    protected override bool Introduce()
    {
        switch (m_nProcNo)
        {
            case Step.FirstStack:
                MakeBox();
                m_nProcNo = Step.FirstFall;
                break;
            case Step.FirstFall when CheckBoxFall:
                m_nProcNo = Step.Offer;
                return true;
        }
        return false;
    }

    protected override void Play()
    {
        switch (m_nProcNo)
        {
            case Step.Offer:
                OfferAnswers();
                m_nProcNo = Step.OfferAppears;
                break;
            // The clock starts only when the buttons rest and can be clicked, so their entrance
            // costs the player no time.
            case Step.OfferAppears when AreAnswersAtRest:
                LetAnswer();
                (m_fPlayCnt, m_nProcNo) = (0, Step.Question);
                break;
            case Step.Question:
                m_fPlayCnt += qzSysDef.qzCOUNT_UP();
                if (TakeAnswer() is { } answer) Judge(answer);
                break;
            // Both cases share one body: a right answer lingers for 16 frames first, a wrong one
            // goes on at the next call.
            case Step.Right when FrameCounter.Reaches(ref _wait, CLEAR_EFF_WAIT):
            case Step.Wrong:
                m_nProcNo = Step.Next;
                break;
            case Step.Next when HaveBoxesGone:
                StopStars();
                MoveCamera();
                m_nProcNo = Step.CameraMoves;
                break;
            // Waits as long as the camera moves, so that the boxes fall into a view that stands
            // still.
            case Step.CameraMoves when FrameCounter.Reaches(ref _wait, CAMERA_MOVE_FRAME):
                MakeBox();
                m_nProcNo = Step.Fall;
                break;
            case Step.Fall when CheckBoxFall:
                m_nProcNo = Step.Offer;
                break;
        }
    }

    protected override bool Leave()
    {
        // The first call starts the exit and returns false; later ones report whether the buttons
        // have come to rest.
        if (m_nProcNo == Step.End) return AreAnswersAtRest;
        m_nProcNo = Step.End;
        HideAnswers();
        Friend.Do(Gesture.Cheer, Mood.Proud, seconds: 4);
        return false;
    }

    void Judge(int answer)
    {
        HideAnswers();
        bool isRight = answer == BoxNum;
        if (isRight)
        {
            Evaluate();
            Rejoice();
            m_nProcNo = Step.Right;
        }
        else
        {
            task_ChallengeCombo.ResetComboNum();
            Burst();
            // The first level has a single layer, which hides nothing.
            Caption.Say(answer > BoxNum ? Tip.FewerThanThat : m_nLv == 0 ? Tip.MoreThanThat : Tip.MoreWereHidden);
            m_nProcNo = Step.Wrong;
        }
        // Comes last, because score, bonus and caption above depend on the level of the question
        // just answered.
        _progress = _progress.After(isRight);
    }

    void Evaluate()
    {
        // Each 15 frames begun after the mark cost one rating. At the first level, up to 55 frames
        // are excellent, up to 70 great, up to 85 nice; beyond that there is no rating and the
        // factor is 1.
        int late = (int)MathF.Ceiling(MathF.Max(m_fPlayCnt - Level.Excellent, 0) / BOX_EVA_FRAME_ADD);
        var (rating, factor) = late < Ratings.Length ? Ratings[late] : (NONE, 1);
        int bonus = m_nLv == BoxProgress.Last ? BONUS_SCORE : 0;
        // The fraction is cut off: 3125 * 1.5 = 4687.5 gives 4687, or 5687 with the bonus of the
        // last level.
        Reward((int)(NORMAL_SCORE * factor + bonus), rating, RatingPlace);
    }

    /// <summary>
    /// Judge has already changed the level, so this is the distance for the coming stack; it
    /// differs only between levels 3 and 4, 180 against 196.
    /// </summary>
    void MoveCamera()
    {
        var camera = qzModel_CameraMain.Get_clsCamera()!;
        var view = qzMoveCamera.GetCameraData(camera);
        view.m_fDistance = Level.Distance;
        qzMoveCamera.Entry_Kill(camera, view, CAMERA_MOVE_FRAME);
    }
}
