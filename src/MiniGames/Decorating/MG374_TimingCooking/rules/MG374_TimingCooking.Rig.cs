namespace Kelu.MiniGames.MG374;

// The pot, and the ladle that is filled from it before play begins. A spoon comes out of a bowl, and a bottle by itself.
sealed partial class MG374_TimingCooking
{
    const float PRE_UP_ANIM_CNT = 30, PRE_END_CAMERA_CNT = 60, DIV_X_OTAMA_START = -30, DIV_Y_OTAMA_START_JUNP = 10;
    const float P_Y_OTAMA_START_ANIM_BOTTOM = 2.7f, TurntableSeconds = 0.3f;

    SceneObject? s_BowlObj;
    bool _rigStarted, _rigReady;

    public MG374_TimingCooking_Otama? Ladle { get; private set; }

    /// <summary>What a swipe must begin on, if not on the food itself.</summary>
    public SceneObject? SwipeStart => Ladle?.Touch;

    bool IsSpoon => Tbl.Work == Work.Spoon;

    /// <summary>Near enough to be seen in the narrowest window.</summary>
    float P_X_BOWL_SET => IsSpoon ? -9.5f : -12;

    float P_Y_OTAMA_START_ANIM_TOP => IsSpoon ? 11 : 18;

    /// <summary>By the successes so far: three colours for eight dishes.</summary>
    public int ColorNumber => s_PlayCnt switch { < 3 => 0, < 5 => 1, _ => 2 };

    public void ChangeBottle() => Ladle?.ShowBottle(ColorNumber);

    void BuildRig()
    {
        if (Tbl.Work != Work.Bottle)
            s_BowlObj = PouringTools.Pot(m_objMainParent, ChosenVariant()).At(P_X_BOWL_SET + DIV_X_OTAMA_START, 0, 0).Hidden();
        Ladle = PouringTools.Build(m_objMainParent, ChosenVariant(), Tbl);
        Ladle.Object.At(P_X_BOWL_SET + DIV_X_OTAMA_START, P_Y_OTAMA_START_ANIM_BOTTOM + 10, 0).Hidden();
        ChangeBottle();
        // The pot needs its room for now.
        if (Tbl.Ground == Ground.Turntable) Place.At(0, MG374_TimingCooking_Ingred.FALL_START, 0).Hidden();
    }

    bool IsRigReady()
    {
        if (!_rigStarted) StartRoutine(FillLadle());
        _rigStarted = true;
        return _rigReady;
    }

    IEnumerator<Wait> FillLadle()
    {
        var ladle = Ladle!.Object;
        if (s_BowlObj is { } pot)
        {
            pot.Active = true;
            yield return Jump(pot, new(P_X_BOWL_SET, 0, 0), 0);

            ladle.Active = true;
            Ladle.Content!.Active = false;
            yield return Jump(ladle, new(P_X_BOWL_SET, P_Y_OTAMA_START_ANIM_BOTTOM, 0), DIV_Y_OTAMA_START_JUNP);

            Ladle.Content.Active = true;
            SoundManager.playSE(IsSpoon ? SE.SE_GOCHISOU_EAT : SE.SE_KYOTSU_IRERU_MIZU);
            Tween.MoveToLocal(ladle, new(Y: P_Y_OTAMA_START_ANIM_TOP), PRE_UP_ANIM_CNT / qzSysDef._FPS_UPDATE);
            yield return FrameCounter.Frames(PRE_UP_ANIM_CNT);

            MG_IngredMove.Entry(pot, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH, in_fHeight: 0)!.SetAutoKill();
            MoveCamera(Tbl.StartCamera, PRE_END_CAMERA_CNT);
            Place.Active = true;
            Tween.MoveToLocal(Place, new(Y: 0), TurntableSeconds, Ease.InQuad);
        }
        else
        {
            ladle.Active = true;
            yield return Jump(ladle, new(P_X_BOWL_SET, P_Y_OTAMA_START_ANIM_TOP, 0), DIV_Y_OTAMA_START_JUNP);
        }
        _rigReady = true;
    }

    static Wait Jump(SceneObject model, Vector3 place, float height)
    {
        task_ModelCircleJump.Entry(model, place, height, MG_IngredMove.MOVE_FRAME, in_bAutoRelease: true);
        return FrameCounter.MoreThan(MG_IngredMove.MOVE_FRAME);
    }
}
