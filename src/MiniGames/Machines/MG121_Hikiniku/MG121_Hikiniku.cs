namespace Kelu.MiniGames.MG121;

enum Tip { Turn, Reverse, Slower, Refit }

/// <summary>
/// Crank a mincer or an ice shaver clockwise until the bowl is full. Whoever turns too fast for too long loses the crank and
/// must put it back. There is no intro: the food goes in on the player's time.
/// </summary>
sealed partial class MG121_Hikiniku : CookingGame
{
    public const int MG121_INCNO_KAKIGOORI = 1;

    const float CAMERA_FRAME_RECOVERY = 20;
    const int MissesBeforeAdvice = 2;

    /// <summary>The food of each variant, switched off until it is handed over.</summary>
    public SceneObject[] m_objMGPrefab_Array = [];

    Step m_sProc;
    int m_iIncNo;
    MG121_DATA _data = null!;
    Camera? m_camera_3D;
    qzMoveCamera m_compMoveCamera = null!;
    MGMulti_121_Hikiniku_Food m_compFood = null!;

    enum Step : short
    {
        OpenLid = 0,
        AddFood = 1,
        FoodFalls = 2,
        CloseLid = 3,
        LidCloses = 4,
        CameraComes = 5,
        OfferCrank = 10,
        WaitForTouch = 11,
        Turn = 12,
        LoseCrank = 30,
        Recover = 31,
        CameraReturns = 32,
        LastPortion = 80,
        End = 99,
    }

    public bool CanTurn => m_sProc is Step.WaitForTouch or Step.Turn;

    public bool IsCrankOff => m_sProc == Step.Recover;

    /// <summary>The ice is put in first, in a view without the crank.</summary>
    public Tip? Opening => IsIce ? null : Tip.Turn;

    public Tip? Advice => m_sProc switch
    {
        Step.Turn when IsTooFast && m_sMissCnt >= MissesBeforeAdvice => Tip.Slower,
        Step.WaitForTouch or Step.Turn => _backwards > 1 ? Tip.Reverse : Tip.Turn,
        Step.Recover when !m_compRecovery.IsDirection() => Tip.Refit,
        _ => null,
    };

    public override int Done => m_objMGMeter.GetTarget();

    protected override int Goal => _data.m_sNorma;

    protected override bool IsBusy => false;

    protected override bool IsOver => m_sProc == Step.End;

    bool IsIce => m_iIncNo == MG121_INCNO_KAKIGOORI;

    protected override void Play()
    {
        m_sProc = m_sProc switch
        {
            Step.OpenLid => OpenLid(),
            Step.AddFood when !IsIce || m_IceTool.m_bOpened => AddFood(),
            Step.FoodFalls when m_compFood.IsAnimEnd_Start() => IsIce ? Step.CloseLid : Step.OfferCrank,
            Step.CloseLid when m_compFood.IsAnimEnd() => CloseLid(),
            Step.LidCloses when m_IceTool.m_bClosed => ComeCloser(),
            Step.CameraComes when m_compMoveCamera.Get_End() => Step.OfferCrank,
            Step.OfferCrank => OfferCrank(),
            Step.WaitForTouch when Stroke == ROLL_MOVE_FLAG_.ROLL_MOVE_FLAG_JUST_TOUCH => GrabCrank(),
            Step.Turn => Turn(),
            Step.LoseCrank => LoseCrank(),
            Step.Recover when m_compRecovery.IsEnd() && m_compMoveCamera.Get_End() => FitCrank(),
            Step.CameraReturns when m_compMoveCamera.Get_End() => EndRecovery(),
            Step.LastPortion when m_compFood.m_bFoodSubEnd => Step.End,
            _ => m_sProc,
        };
        CountDownEffects(qzSysDef.qzCOUNT_UP());
    }

    protected override void ResultSet()
    {
        base.ResultSet();

        // Nothing counts the sounds down after the end of play.
        CountDownEffects(float.PositiveInfinity);
        if (IsIce) m_IceTool.StopAnim_Eye();
    }

    protected override SceneObject[] Pictured => [m_compFood.HasServed ? m_objTool_Bowl : m_objTool_MeetChopper];

    protected override float? PictureAngle => IsIce && !m_compFood.HasServed ? CAMERA_DATA_ICE.m_Vec3Rot.X : null;

    Step OpenLid()
    {
        if (!IsIce) return Step.AddFood;
        m_IceTool.StartAnim_Open();
        SoundManager.playSE(SE.SE_WD1_KYOTSU_HALF_CUT);
        return Step.AddFood;
    }

    Step AddFood()
    {
        if (IsIce) SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        m_compFood.Object.SetParent(Object, keepWorldPose: false);
        m_compFood.SetFoodPerMax(FOOD_MAX_PER);
        m_compFood.SetMeetChopperOya(m_objTool_MeetChopper);
        m_compFood.m_objBowlParent = m_objTool_Bowl;
        m_compFood.m_objEffHeart_Prefab = m_objEffHeart_Prefab;
        m_compFood.m_compEffLightEx_Spread = m_compEffLightEx_Spread;
        m_compFood.Object.Active = true;
        return Step.FoodFalls;
    }

    Step CloseLid()
    {
        m_IceTool.StartAnim_Close();
        return Step.LidCloses;
    }

    Step ComeCloser()
    {
        SoundManager.playSE(SE.SE_WD1_MG052_KUTTSUKERU);
        MoveCamera(CAMERA_DATA_ICE);
        return Step.CameraComes;
    }

    void MoveCamera(MOVE_CAMERA_PARA view) => m_compMoveCamera = qzMoveCamera.Entry(m_camera_3D, view, CAMERA_FRAME_RECOVERY)!;
}
