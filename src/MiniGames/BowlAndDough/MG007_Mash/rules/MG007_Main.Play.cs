using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG007;

// From the first tap to the ring of sparkles.
sealed partial class MG007_Main
{
    const float c_fPosY_MashHandInit = 4;
    const float c_fFrm_MashHandMove = 9;
    const float c_fLen_Warning = 0.2f, c_fFrm_Warning = 15, c_fNum_Warning = 2;
    const float c_fWidth_EfCompDirection = 300, c_fHeight_EfCompDirection = 200, c_fFrm_CompDirection = 90;

    static readonly Vector3 c_vec3Adjust_EfCompDirection = new(0, 50, 0);

    Step m_iProc = Step.Mash;
    float m_fCounter;
    int m_iNowMashLevelAll;
    MG007_MashHand? _last;

    enum Step { Mash = 10, Praise = 81, End = 99 }

    public Tip? Advice => m_iProc != Step.Mash ? null : _last is { HasMissed: true } ? Tip.Missed : Tip.Mash;

    protected override void Play() => m_iProc = m_iProc switch
    {
        Step.Mash => Mash(),
        Step.Praise when FrameCounter.Reaches(ref m_fCounter, c_fFrm_CompDirection) => Step.End,
        _ => m_iProc,
    };

    Step Mash()
    {
        if (Done > m_iNowMashLevelAll)
        {
            Jolt();
            PointAtNext(INST_OUT_IN_WAIT);
            m_iNowMashLevelAll = Done;
        }

        if (m_cmpLocator.IsAllIngredEnd())
        {
            Praise();
            return Step.Praise;
        }

        TakeTap();
        return Step.Mash;
    }

    /// <summary>The tray jumps aside a little with every hit.</summary>
    void Jolt()
    {
        float way = Chance.Range(0f, 360f);
        var jolt = task_ModelWarning.EntryPlay(m_objTool, c_fLen_Warning * new Vector3(Maths.Sin(way), 0, Maths.Cos(way)));
        jolt.Set_Frame(c_fFrm_Warning, c_fNum_Warning);
        jolt.Set_SE(SE.SE_MAX);
    }

    void TakeTap()
    {
        var camera = qzModel_CameraMain.Get_clsCamera()!;
        if (!qzCommon.chkTPcellJust_Camera(m_objTpCollider, camera)) return;

        var touch = qzInput.GetTpDatJust();
        if (!touch.m_bTouchOn) return;
        var (isHit, place) = qzScreenUtil.qzGetPointOnSquare(camera, touch.Point.X, touch.Point.Y, m_objTpCollider);
        if (!isHit) return;

        // The tray stands at the origin of its station, where the game's own places are those of the kitchen.
        place = m_objMainParent.PointFromWorld(place);
        _last = MG007_MashHand.Entry(
            m_resMashHand, m_objMainParent, place + c_fPosY_MashHandInit * Vector3.UnitY, place, c_fFrm_MashHandMove);
        Masher.Strike(place);
        eff_EF_touch_00.SetInit(m_resEffectTouch);
    }

    void Praise()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(m_objTool) + c_vec3Adjust_EfCompDirection;
        eff_PT_CircleKira.Entry(m_resPtKira, place.X, place.Y, c_fHeight_EfCompDirection, c_fWidth_EfCompDirection);
        Masher.PutDown();
        _lastTouch.Object.SetParent(m_objTool);
        _lastTouch.Jump();
    }
}
