using static Kelu.MiniGames.MG022.MG022_INGRED_MOVE;

namespace Kelu.MiniGames.MG022;

// Out of the pot: burnt, or on a tray.
sealed partial class MG022_Ageru3_Ingred
{
    const float KOGE_OUT_CNT = 30, OK_JUNP_CNT = 20, DIV_Y_LAST_JUNP = 20, OK_OUT_WAIT_CNT = 30, MINI_BOFUN_ANIM_CNT = 0.04f;

    /// <summary>On the way to the plate, over the pot.</summary>
    const float HopHeight = 11;

    /// <summary>Several trays may be under way at once.</summary>
    const int Lanes = 3;

    static readonly Vector3 LaneStep = new(0, 0, -8.6f);
    static readonly Vector3 MINI_BOFUN_MAX_SCALE = new(1.1f), MINI_BOFUN_MIN_SCALE = new(0.98f);

    /// <summary>Where the tray stops, and where on it the piece lands.</summary>
    public Vector3 INGRED_PAD_POS, INGRED_PAD_ON_POS;
    public SceneObject p_PadData = null!;

    /// <summary>To which it hops in the end.</summary>
    public Gathering Plate = null!;

    /// <summary>Taken or lost.</summary>
    public bool IsLeaving => s_MoveFlag >= KOGE_WAIT;

    MG022_Ageru3_Pad? s_PadTask;
    task_ModelCircleJump s_JunpTask = null!;

    public void SetOKTouchFunc()
    {
        task_Bofun.Entry_Relative(
            Object, Object, MINI_BOFUN_MAX_SCALE, MINI_BOFUN_MIN_SCALE, MINI_BOFUN_ANIM_CNT, SE.SE_NONE, cnt: 0, bKill: true);
        s_PadTask = MG022_Ageru3_Pad.SetInit(p_PadData, Object.Parent!, INGRED_PAD_POS + s_PosNo % Lanes * LaneStep);
        s_MoveFlag = OK_PAD_IN;
    }

    public void SetKogeFunc()
    {
        StopBubbles();
        qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        (s_Cnt, s_MoveFlag) = (0, KOGE_OUT);
    }

    /// <summary>The tray leaves with it.</summary>
    public void Release()
    {
        StopBubbles();
        s_PadTask?.Object.Destroy();
        Object.Destroy();
    }

    void Leave() => s_MoveFlag = s_MoveFlag switch
    {
        KOGE_OUT => FadeAway(),
        OK_PAD_IN when s_PadTask!.CheckMoveEnd() => Jump(),
        OK_JUNP when s_JunpTask.IsEnd() => Land(),
        OK_OUT_WAIT when FrameCounter.Reaches(ref s_Cnt, OK_OUT_WAIT_CNT) => RideAway(),
        OK_OUT when s_PadTask!.CheckMoveEnd() => NONE,
        _ => s_MoveFlag,
    };

    MG022_INGRED_MOVE FadeAway()
    {
        bool isGone = FrameCounter.Reaches(ref s_Cnt, KOGE_OUT_CNT);
        qzModel_Material.SetAlpha_AllRenders(Object, isGone ? 0 : 1 - s_Cnt / KOGE_OUT_CNT);
        if (!isGone) return KOGE_OUT;
        s_WaterInFlag = false;
        return NONE;
    }

    MG022_INGRED_MOVE Jump()
    {
        StopBubbles();
        Splash();
        s_WaterInFlag = false;
        Object.SetParent(s_PadTask!.Object);
        s_JunpTask = task_ModelCircleJump.Entry(Object, INGRED_PAD_ON_POS, DIV_Y_LAST_JUNP, OK_JUNP_CNT);
        return OK_JUNP;
    }

    MG022_INGRED_MOVE Land()
    {
        s_JunpTask.Release();
        Wobble(0.3f);
        s_Cnt = 0;
        return OK_OUT_WAIT;
    }

    MG022_INGRED_MOVE RideAway()
    {
        Plate.Add(p_OKIngredObj, MG_IngredMove.MOVE_FRAME / qzSysDef._FPS_UPDATE, HopHeight);
        p_OKIngredObj.Active = false;
        s_PadTask!.SetOut();
        return OK_OUT;
    }
}
