using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG202;

// The player drags the pieces off.
sealed partial class scr202_Have
{
    const float PULL_ROT = 90, PullStretch = 3;
    const float MISS_FRAME = 60;
    const int MISS_EFF_NO = 5;
    const SE SE_TOUCH = SE.SE_1ST_FINGER_TEST, SE_MISS = SE.SE_CHANTOKIROU_FAIL;

    static readonly Vector3 EFF_SHOCK_SCALE = new(0.5f);

    /// <summary>By stage, the kinds of the mixed pieces, counted from 1.</summary>
    static readonly int[][] m_iSetNums02 = [[6, 5, 4, 2, 3], [1, 1, 4, 5, 7], [3, 5, 4, 8, 2]];

    Vector3 m_vec3Pos;

    /// <summary>The pieces that are on the dish.</summary>
    public int Torn { get; private set; }

    /// <summary>A piece can be touched.</summary>
    public bool IsWaitingForTouch { get; private set; }

    public void FillMixed(SceneObject[] kinds, int stage) => Fill(place => kinds[m_iSetNums02[stage][place] - 1]);

    IEnumerator<Wait> Play()
    {
        var isOnDish = new bool[Count];
        while (true)
        {
            int next = Get_Number(Torn + 1);
            PointAt(next);
            m_scrMGLine.IsDemonstration = false;
            m_scrMGLine.Change(INST_OUT_IN_WAIT);
            // On its way to the dish, the finger may pass another piece.
            if (Torn > 0) yield return Wait.Until(HasPullEnded);

            int target = -1;
            bool isPulled = false;
            while (!isPulled)
            {
                IsWaitingForTouch = true;
                yield return Wait.Until(() => (target = Get_Touch(isOnDish)) >= 0);
                IsWaitingForTouch = false;
                var swipe = Grasp(target);
                while (qzInput.IsTpDat() && !isPulled && !HasSlidOn(target, swipe, isOnDish))
                {
                    isPulled = swipe.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND;
                    float pull = isPulled ? 0 : Math.Min(PullStretch * swipe.qzGetLineCommandMoveRatio(), 1);
                    m_scrFood[target].Set_Scale(pull, Get_TouchRot());
                    if (!isPulled) yield return Wait.Frame;
                }

                swipe.qzReleaseLineCommandTask();
                if (!isPulled) m_scrFood[target].Set_Scale(0, 0);
            }

            m_bDirection = true;
            if (target != next)
            {
                yield return Wait.For(StartRoutine(Protest(target)));
                m_eStatus = eMG202_HAVE_STATUS.MISS;
                break;
            }

            Torn++;
            isOnDish[target] = true;
            var flight = m_scrFood[target].Set_Fry(m_scrPut.Get_Locater(target), _resources.Light);
            if (Torn == Count)
            {
                Advice = null;
                yield return Wait.For(flight);
                m_eStatus = eMG202_HAVE_STATUS.SUCCESS;
                break;
            }

            m_bDirection = false;
        }
    }

    /// <summary>The finger is lifted, or comes back for the next piece.</summary>
    static bool HasPullEnded() => !qzInput.IsTpDat() || qzInput.GetTpDat().Point.Y < qzInput.GetTpDatBf().Point.Y;

    /// <summary>The finger goes to another piece before it goes up, and means that one.</summary>
    bool HasSlidOn(int target, qzTouchCheck_Line swipe, bool[] isOnDish)
    {
        var way = qzInput.GetTpDat().Point - new Vector2(swipe.s_LineCenterX, swipe.s_LineCenterY);
        return way.Y <= MathF.Abs(way.X) / 2 && Get_Touch(isOnDish) is var other && other >= 0 && other != target;
    }

    /// <summary>The first piece under a finger, or −1.</summary>
    int Get_Touch(bool[] isOnDish)
    {
        for (int i = 0; i < Count; i++)
            if (!isOnDish[i] && qzCommon.chkTPcell(OBJ_LOCATER[i])) return i;
        return -1;
    }

    qzTouchCheck_Line Grasp(int place)
    {
        SoundManager.playSE(SE_TOUCH);
        qzParticle.Entry(_resources.Shock, OBJ_LOCATER[place].Position, true).LocalScale = EFF_SHOCK_SCALE;
        m_scrMGLine.Change(INST_OUT);
        m_vec3Pos = qzInput.GetTpDat().m_vec3Touch;
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask(Object, m_vec3Pos.X, m_vec3Pos.Y, PULL_ROT, false);
        swipe.IsSilent = true;
        // An outer piece is dragged to the middle of the dish as well as straight up.
        swipe.AcceptStraight();
        swipe.qzCheckLineCommandTaskFirst();
        return swipe;
    }

    /// <summary>How far the way of the finger is from straight up.</summary>
    float Get_TouchRot()
    {
        var way = qzInput.GetTpDat().m_vec3Touch - m_vec3Pos;
        return way.X == 0 && way.Y == 0 ? 0 : 90 - MathF.Abs(Maths.Atan2(way.Y, way.X));
    }

    /// <summary>The wrong piece throbs and stays.</summary>
    IEnumerator<Wait> Protest(int place)
    {
        Advice = Tip.Wrong;
        SoundManager.playSE(SE_MISS);
        float rot = m_scrFood[place].Object.LocalAngles.Y;
        for (float frames = 0; frames < MISS_FRAME; frames += qzSysDef.qzCOUNT_UP())
        {
            m_scrFood[place].Set_Scale(0.5f + 0.5f * Maths.Sin(360 * MISS_EFF_NO * frames / MISS_FRAME), rot);
            yield return Wait.Frame;
        }

        m_scrFood[place].Set_Scale(0, rot);
        var seen = qzModel_Matrix.Get_ScreenTranse(OBJ_LOCATER[place]).WithZ(defineApl.Z_EFF);
        var mark = eff_Gusha.Entry(_resources.Gusha, seen);
        mark.Set_AutoRelease(false);
        yield return Wait.Until(mark.IsEnd);
        mark.Release();
    }
}
