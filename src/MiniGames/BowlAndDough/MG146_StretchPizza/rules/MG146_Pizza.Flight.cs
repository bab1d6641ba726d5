using static Kelu.Game.eEFF_SMOKE_APP_PAT;
using static Kelu.MiniGames.MG146.MG146_Pizza.Step;

namespace Kelu.MiniGames.MG146;

// How it falls onto the hand at first, its tosses, and its way through the ceiling.
sealed partial class MG146_Pizza
{
    const float c_fJumpHeight_Min = 5, c_fJumpHeight_OK = 80, c_fJumpFrame_Min = 30, c_fJumpFrame_OK = 90, c_fJumpFrame_NG = 60;
    const float sc_fMG146DockingTime = 60;
    const float c_fHitDirectionCntMax = 120, c_fHitDirectionRotMax = 7200, c_fHitDirectionLenMax = 5, c_fSePlayFrame = 24;
    const float c_fPenetrateCntMax = 60, c_fPenetrateLenMax = 300;
    const float c_fAppSmokeFrame = 6, c_fAppSmokeAdjust = -2, c_fAppSmokeScale = 1.5f;
    const float c_fAppSmokeSpeed = 3, c_fAppSmokeLifeTime = 1;

    const SE c_sePizzaRoll = SE.SE_PIZZA_KIJI_NOBASU_MAWASU, c_sePizzaJump = SE.SE_PIZZA_KIJI_NOBASU_JUMP;
    const SE c_sePizzaFly = SE.KELU4_MGCOM_TOBU, c_sePizzaAway = SE.SE_EVENT_HSJ_JUMP, c_sePizzaHit = SE.SE_WD1_MG536_BURUBURU;
    const SE c_sePizzaBomb = SE.SE_HANABI_BAKUHATSU, c_sePizzaArrive = SE.MGCOM_SUCCESS;
    const SE c_sePizzaArriveMin = SE.SE_WD1_KYOTSU_SCROLL_IDO;
    const SE c_sePizzaPreFall = SE.SE_KYOTSU_OTOSU_HANNYOU, c_sePizzaPreArrive = SE.SE_KYOTSU_AJIMI_EAT;

    static readonly Vector3 sc_vec3MG146DockingPosition = new(0, 29.2f, 0), c_vec3AppSmokeRotate = new(180, 0, 0);

    task_ModelCircleJump? m_cmpMove;
    Vector3 m_vec3SaveHitPosition;
    float m_fHitDirectionCounter, m_fSeCounter;
    int m_fAppSmokeCount;

    public void SetProc_Roll() => m_iProc = Spinning;

    public void SetProc_RollRet()
    {
        FadeWind(eCELLFADE_MODE.OUT);
        m_iProc = Spinning;
    }

    public void SetProc_JumpReady()
    {
        FadeWind(eCELLFADE_MODE.IN);
        m_iProc = JumpReady;
    }

    public void SetProc_JumpMin()
    {
        FadeWind(eCELLFADE_MODE.OUT);
        Fly(Object.LocalPosition, c_fJumpHeight_Min, c_fJumpFrame_Min, c_sePizzaJump, JumpMin);
    }

    public void SetProc_JumpOK(bool in_bFade)
    {
        if (in_bFade) FadeWind(eCELLFADE_MODE.OUT);
        Fly(Object.LocalPosition, c_fJumpHeight_OK, c_fJumpFrame_OK, c_sePizzaFly, JumpOK);
    }

    public void SetProc_JumpNG(Vector3 in_vec3MovePosition)
    {
        FadeWind(eCELLFADE_MODE.OUT);
        Fly(in_vec3MovePosition, 0, c_fJumpFrame_NG, c_sePizzaAway, JumpNG);
    }

    void Fly(Vector3 target, float height, float frames, SE sound, Step step)
    {
        m_cmpMove = task_ModelCircleJump.Entry(Object, target, height, frames);
        SoundManager.playSE(sound);
        m_iProc = step;
    }

    bool HasArrived(SE? sound)
    {
        if (!m_cmpMove!.Finish()) return false;
        if (sound is { } landing) SoundManager.playSE(landing);
        return true;
    }

    void RunStep(float frames)
    {
        switch (m_iProc)
        {
            case PreFall:
                Fly(sc_vec3MG146DockingPosition, 0, sc_fMG146DockingTime, c_sePizzaPreFall, PreFallWait);
                break;
            case PreFallWait when HasArrived(c_sePizzaPreArrive):
                (m_fRotSpeed, m_iProc) = (c_fRotSpdMax, PreSpread);
                break;
            case PreSpread:
                m_fRotSpeed = Math.Max(m_fRotSpeed - c_fRotSpdPreDec * frames, 0);
                Dough.Droop = 1 - GetSpdPer;
                if (m_fRotSpeed == 0) m_iProc = Spinning;
                break;
            case Spinning or JumpReady:
                Stretch(frames);
                ControlSpin(frames);
                break;
            case JumpMin or JumpOK:
                Spin(frames);
                if (m_iProc == JumpOK) Stretch(frames);
                if (HasArrived(m_iProc == JumpOK ? c_sePizzaArrive : c_sePizzaArriveMin)) m_iProc = End;
                break;
            case JumpNG:
                Spin(frames);
                if (!HasArrived(null)) break;
                (m_vec3SaveHitPosition, m_fHitDirectionCounter, m_iProc) = (Object.LocalPosition, 0, HitTenjyo);
                break;
            case HitTenjyo: Scrape(frames); break;
            case Penetrate: BurstThrough(frames); break;
            case End: Spin(frames); break;
        }
    }

    /// <summary>It bores into the ceiling in wider and wider circles, with ever faster knocks.</summary>
    void Scrape(float frames)
    {
        m_fHitDirectionCounter += frames;
        float share = Math.Min(m_fHitDirectionCounter / c_fHitDirectionCntMax, 1);
        Object.LocalPosition = m_vec3SaveHitPosition + share * OnCircle(c_fHitDirectionRotMax * share);
        if (m_fHitDirectionCounter >= c_fAppSmokeFrame * m_fAppSmokeCount)
        {
            Puff(_APP_UNDER, m_vec3SaveHitPosition + OnCircle(60 * m_fAppSmokeCount).WithY(c_fAppSmokeAdjust));
            m_fAppSmokeCount++;
        }

        if ((m_fSeCounter += frames) >= (1 - share) * c_fSePlayFrame)
        {
            SoundManager.playSEone(c_sePizzaHit);
            m_fSeCounter = 0;
        }

        if (share < 1) return;

        Puff(_APP_UNDER_BIG, m_vec3SaveHitPosition);
        SoundManager.playSE(c_sePizzaBomb);
        (m_fHitDirectionCounter, m_fAppSmokeCount, m_iProc) = (0, 0, Penetrate);

        static Vector3 OnCircle(float angle) => c_fHitDirectionLenMax * new Vector3(Maths.Sin(angle), 0, Maths.Cos(angle));
    }

    void Puff(eEFF_SMOKE_APP_PAT pattern, Vector3 place) => effPT_Smoke_EX.Entry(
        m_resPtSmoke, Object.Parent, eEFF_SMOKE_TYPE._12_00, eEFF_SMOKE_APP_COLOR._DEF, pattern, place);

    void BurstThrough(float frames)
    {
        m_fHitDirectionCounter += frames;
        Object.LocalPosition += c_fPenetrateLenMax * Time.Delta * Vector3.UnitY;
        if (m_fHitDirectionCounter >= c_fAppSmokeFrame * m_fAppSmokeCount)
        {
            m_fAppSmokeCount++;
            var puff = qzParticle.Entry(m_resPtSmoke, Object.Position + c_fAppSmokeAdjust * Vector3.UnitY, true);
            qzParticle.SetRotate(puff, c_vec3AppSmokeRotate);
            qzParticle.SetEmitterScale(puff, c_fAppSmokeScale);
            qzParticle.SetEmitterSpeed(puff, c_fAppSmokeSpeed);
            qzParticle.SetEmitterLifeTime(puff, c_fAppSmokeLifeTime);
        }

        if (m_fHitDirectionCounter >= c_fPenetrateCntMax) m_iProc = FlyAwayEnd;
    }
}
