/*
 * Runs one sprout from the first touch to its flight, as a state machine that OnUpdate steps
 * through. Entry makes it, Set_Resources must hand over its potato and spoon before Set_Pick arms
 * it, and from Waiting it goes to Circling once the finger is on the potato. A finished circle
 * leads through Scooping to Picked, while a broken one goes through Ready back to Waiting. The
 * sprouts of a side run at the same time and share the trail, the guide and the potato's
 * HasStrokeSucceeded.
 */
using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG058;

/// <summary>A sprout, which is circled with a finger, scooped out by its spoon, and flies off.</summary>
public sealed class scr058_Bud : Component
{
    const float BUD_FORCE = 50, BUD_FORCE_ROT = 100;
    static readonly float BUD_FADE_FRAME = qzSysDef.qzCHG_FPS(20);

    /// <summary>Where the spoon works.</summary>
    public SceneObject OBJ_GROUP = null!;

    /// <summary>What flies off.</summary>
    public SceneObject OBJ_BUD = null!;

    /// <summary>
    /// m_resSpoon is the template with the scr058_Spoon on it; RES_SPOON is the model which that
    /// spoon copies into its hand. scr058_Spoon.Entry takes them in this order.
    /// </summary>
    SceneObject? RES_SPOON, m_resSpoon, m_resEffect;
    scr058_Food m_scrFood = null!;
    Camera MAIN_CAMERA = null!;
    Vector3 LINE_ROT = new(90, 0, 0);
    scr058_Spoon m_scrSpoon = null!;
    MG_Line? m_scrMGLine;
    qzTouchCheck_Roll m_scrTouchRoll = null!;
    qzTouchDisp m_scrTouchDisp = null!;
    Step m_iProc;

    enum Step { Idle = 0, Ready = 9, Waiting = 10, Circling = 11, Scooping = 21, Picked = 100 }

    /// <summary>It has been circled.</summary>
    public bool m_bDirection { get; private set; }

    internal bool IsTouched => qzCommon.chkTPcell_Camera(Object, MAIN_CAMERA);

    public static scr058_Bud? Entry(SceneObject place, SceneObject? template, SceneObject? spoon)
    {
        if (!Given.Template(template)) return null;

        var bud = template.Copy(place).At(0, 0, 0).GetInTree<scr058_Bud>()!;
        bud.RES_SPOON = spoon;
        return bud;
    }

    public void Set_Resources(SceneObject spoon, SceneObject? splash, scr058_Food food, qzTouchDisp trail, bool isBack)
    {
        (m_resSpoon, m_resEffect, m_scrFood, m_scrTouchDisp) = (spoon, splash, food, trail);
        // Sprouts on the back face away until the potato has made its half turn, so their guide
        // gets the same 180 degrees around Y.
        if (isBack) LINE_ROT = new(90, 180, 0);
    }

    /// <summary>Hands it the guide, which passes from sprout to sprout.</summary>
    public void Set_LineDisp(MG_Line arrow, INST_CHANGE_COMMAND command)
    {
        // The potato calls this in each update for the next sprout in turn, so just the first call
        // may take effect; later ones must not command the guide again.
        if (m_scrMGLine != null) return;

        m_scrMGLine = arrow;
        if (m_scrTouchRoll != null) LinkGuide();
        else PlaceGuide();
        arrow.Change(command);
    }

    public void Set_Active(bool isShown) => OBJ_BUD.Active = isShown;

    public void Set_Pick()
    {
        m_scrSpoon = scr058_Spoon.Entry(OBJ_GROUP, m_resSpoon, RES_SPOON)!;
        m_scrTouchRoll = qzTouchCheck_Roll.SetTask_Model(Object, Object, false);
        if (m_scrMGLine != null) LinkGuide();
        m_iProc = Step.Waiting;
    }

    public bool IsEnd() => m_iProc == Step.Picked;

    protected override void OnCreated() => MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Ready:
                // The trail was switched off when the stroke broke and comes back one update
                // later, before a new stroke is looked for.
                m_scrTouchDisp.SetTouchOff(false);
                m_iProc = Step.Waiting;
                break;
            // Touching the potato anywhere is enough, since a circle runs around the sprout and
            // not over it.
            case Step.Waiting when qzCommon.chkTPcell_Camera(m_scrFood.Object, MAIN_CAMERA):
                if (m_scrMGLine != null) m_scrMGLine.Change(INST_OUT);
                m_iProc = Step.Circling;
                break;
            case Step.Circling: FollowFinger(); break;
            case Step.Scooping when m_scrSpoon.IsEnd(): FlyOff(); break;
        }
    }

    void LinkGuide()
    {
        m_scrTouchRoll.qzSetRollCommandYaji(MG_LINE_PAT_NO.MG_LINE_PAT_CIRCLE, m_scrMGLine!);
        PlaceGuide();
    }

    void PlaceGuide()
    {
        m_scrMGLine!.Line_Mdl_3D(MAIN_CAMERA, Object, Vector3.Zero);
        m_scrMGLine.Rot(LINE_ROT, eMATH_PLANE_DEF.eMATH_PLANE_XZ);
    }

    void FollowFinger()
    {
        bool isTooLong = m_scrTouchDisp.GetLineMode() == eTOUCHDISP_MODE.DELLINE;
        if (m_scrTouchRoll.qz_CheckRollCommand())
        {
            m_scrTouchRoll.qzReleaseRollCommandTask();
            WipeTrail();
            // Set before the spoon is done: the potato asks for this to hold off the end of time,
            // and for IsEnd to move the guide on.
            m_bDirection = true;
            // Neighbours may have begun a circle with the same stroke; this keeps them from
            // complaining when it breaks off.
            m_scrFood.HasStrokeSucceeded = true;
            Caption.ReportSuccess();
            m_scrSpoon.Set_Pick();
            m_iProc = Step.Scooping;
        }
        else if (isTooLong || !qzInput.IsTpDat())
        {
            // When the time is up, nobody has let go.
            if (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)
                && m_scrTouchRoll.qz_CheckRollCommandStart() && !m_scrFood.HasStrokeSucceeded)
            {
                // A circle that was too wide must not be called too short when it ends. Who rubs the sprout isn't too wide.
                if (isTooLong) Caption.Say(IsTouched ? Tip.Further : Tip.Smaller);
                else Caption.Mention(Tip.Further);
            }

            if (m_scrMGLine != null) m_scrMGLine.Change(INST_OUT_IN_WAIT);
            WipeTrail();
            m_scrTouchRoll.qzRestartRollCommandTask();
            m_iProc = Step.Ready;
        }
    }

    void WipeTrail()
    {
        m_scrTouchDisp.LineReset();
        m_scrTouchDisp.SetTouchOff(true);
    }

    void FlyOff()
    {
        var body = OBJ_BUD.Add<RigidBody>();
        body.Velocity = BUD_FORCE * Object.Up;
        body.AngularVelocity = new(BUD_FORCE_ROT);
        qzModel_Material.SetShaderAuto_Alpha(OBJ_BUD, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        task_CellFade.EntryTask_Kill(OBJ_BUD, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, BUD_FADE_FRAME, 0, killObject: true);
        qzParticle.Entry(m_resEffect, Object.Position, in_bAutoKill: true);
        task_ModelWarning.EntryPlay(m_scrFood.Object)?.Set_SE(SE.SE_MAX);
        // Scored at the flight and not at the circle, so the time between two picks includes the
        // scooping.
        Object.GetInParents<MG058_PickBud>()!.GetChallengePoint(Object);
        m_iProc = Step.Picked;
    }
}
