using static Kelu.MiniGames.MG020.MG020_Main.Proc;

namespace Kelu.MiniGames.MG020;

// Pouring an ingredient in with a swipe. The dish waits meanwhile, and only warms up slowly.
sealed partial class MG020_Main
{
    const float c_fAddParameterKore_Put = 0.02f, c_fRot_InIngredput = 225, c_fRotSpeed = 10;
    const float c_fFrmCameraPut = 12, c_fFrm_PreAppGood = 30;

    /// <summary>At rest the utensil stands on the player's right, out of the way of what is poured.</summary>
    const float c_fRot_ToolNeutral = 180;

    const float TouchRadius = 6;
    const SE c_seZoomIn = SE.SE_JYOUCHU_KELU_ARAWARERU;

    /// <summary>How much nearer the camera comes for a pour, and how much higher it looks.</summary>
    const float PourZoom = 0.9f, PourRise = 2.5f;

    float m_fSaveRot;
    MOVE_CAMERA_PARA _usualView = null!;
    qzMoveCamera m_cmpMoveCamera = null!;
    qzTouchCheck_Line? m_cmpLine;

    SceneObject Container => m_cmpInIngred.Object;

    static Camera MainCamera => qzModel_CameraMain.Get_clsCamera()!;

    bool IsPourDue => m_iInIngred < Dish.Timings.Length && Dish.Timings[m_iInIngred] <= Progress;

    Proc RunPour()
    {
        if (m_iProc < PutAway) TurnToNeutral();
        if (m_iProc == Proc.Pour && m_cmpInIngred.Poured > 0) m_cmpIngred.TakeIn(Dish.Ingredients[m_iInIngred - 1]);
        return m_iProc switch
        {
            Arrive when m_cmpInIngred.IsEnd_MoveIn() && m_cmpMoveCamera.Get_End() => AskForSwipe(),
            AwaitSwipe when m_cmpLine!.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND => PourIn(),
            AwaitSwipe => Simmer(),
            Proc.Pour when m_cmpInIngred.IsEnd_IntoIngred() => SendAway(),
            PutAway when IsPutAway() => GoOn(),
            _ => m_iProc,
        };
    }

    Proc BringIngredient()
    {
        m_cmpInIngred = BringContainer();
        m_cmpInIngred.Set_AnimStart(false);
        m_cmpInIngred.Set_OutStart(false);
        Container.Add(new SphereCollider { Center = new(0, 2.5f, 0), Radius = TouchRadius, IsTrigger = true });

        StopStrokes();
        var place = m_objTool.LocalPosition;
        m_fSaveRot = Maths.Repeat(Maths.Atan2(place.Z, place.X), 360);
        m_fParameterKoge = MiddleHeat;
        ShowState();

        _usualView = qzMoveCamera.GetCameraData(MainCamera);
        m_cmpMoveCamera = qzMoveCamera.Entry(MainCamera, _usualView.m_fDistance * PourZoom,
            _usualView.m_Vec3Pos + PourRise * Vector3.UnitY, _usualView.m_Vec3Rot, c_fFrmCameraPut)!;
        SoundManager.playSE(c_seZoomIn);
        return Arrive;
    }

    /// <summary>Goes on in the direction in which the player stirred.</summary>
    void TurnToNeutral()
    {
        if (m_fSaveRot is c_fRot_ToolNeutral or c_fRot_ToolNeutral - 360 or c_fRot_ToolNeutral + 360) return;

        bool isClockwise = m_eSaveRotMuki == ROLL_CHECK_MUKI_.ROLL_CHECK_MUKI_R, isPast = m_fSaveRot > c_fRot_ToolNeutral;
        float target = c_fRot_ToolNeutral + (isClockwise, isPast) switch { (true, false) => -360, (false, true) => 360, _ => 0 };
        m_fSaveRot = Maths.MoveTowards(m_fSaveRot, target, c_fRotSpeed * qzSysDef.qzCOUNT_UP());
        PutTool(m_fSaveRot);
    }

    Proc AskForSwipe()
    {
        m_cmpMoveCamera.Release();
        m_cmpLine = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Container, c_fRot_InIngredput, false);
        m_cmpLine.AcceptStraight();
        m_cmpLine.qzSetLineCommandYaji(m_cmpYajiInIngred);
        return AwaitSwipe;
    }

    Proc Simmer()
    {
        HeatUp(c_fAddParameterKore_Put);
        ShowState();
        return m_fParameterKoge >= c_fParameterKogeMax ? Scorch() : AwaitSwipe;
    }

    Proc PourIn()
    {
        StopSwipe();
        m_iInIngred++;
        m_cmpInIngred.Set_AnimStart(true);
        MG_IngredName.SetIngredName_RecpeTbl();
        return Proc.Pour;
    }

    void StopSwipe()
    {
        m_cmpLine?.qzReleaseLineCommandTask();
        m_cmpLine = null;
    }

    Proc SendAway()
    {
        m_cmpInIngred.Set_OutStart(true);
        m_cmpMoveCamera = qzMoveCamera.Entry(MainCamera, _usualView, c_fFrmCameraPut)!;
        eff_PT_ox.SpreadHearts(m_resPtGood, m_objLinkedTpCollider);
        m_fCounter = 0;
        return PutAway;
    }

    bool IsPutAway() =>
        (m_fCounter += qzSysDef.qzCOUNT_UP()) >= c_fFrm_PreAppGood && m_cmpInIngred.IsEnd() && m_cmpMoveCamera.Get_End();

    Proc GoOn()
    {
        m_cmpInIngred.Release();
        m_cmpMoveCamera.Release();
        m_fCounter = 0;
        AwaitStrokes();
        return Playing;
    }
}
