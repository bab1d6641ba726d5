using static Kelu.MiniGames.MG010.MG010_HAND_KIND;
using static Kelu.MiniGames.MG010.MG010_MOVE_;

namespace Kelu.MiniGames.MG010;

// The two ways to lose a lump, and the new one that follows. Finished patties are never lost.
sealed partial class MG010_MakeShape
{
    const float PRE_NG_START_CNT = 60, NG_FALL_START_CNT = 120, OUT_WAIT_CNT = 60;
    const float FALL_SPD_X = 3;
    const float DIV_X_2D_SHOCK_EFFECT = 1, DIV_Y_2D_SHOCK_EFFECT = 1, SIZE_2D_SHOCK = 72;
    const float CAMERA_SHAKE_RATIO = 0.9f;

    static readonly float CAMERA_SHAKE_FRAME = qzSysDef.qzCHG_FPS(20);

    /// <summary>How fast a lump bounces off.</summary>
    public float p_IngredOutSpd;

    /// <summary>Templates: the burst of a bounce, the mark of a lost lump.</summary>
    public SceneObject p_ShockData = null!, p_GushaData = null!;

    bool s_PreNGAnimFlag;
    Tip _mishap;
    eff_Gusha s_EffGusha = null!;
    qzMoveCamera? s_ShakeCamera;

    /// <summary>A lump that is left lying first slides down the palm, and then drops.</summary>
    MG010_MOVE_ LetLumpSlip()
    {
        if (s_CommandSpdCnt >= PRE_NG_START_CNT && !s_PreNGAnimFlag)
        {
            s_PreNGAnimFlag = true;
            SoundManager.playSE(SE.SE_WD1_MG536_BURUBURU);
            Lump.SetPreNgAnim();
        }

        if (s_CommandSpdCnt < NG_FALL_START_CNT) return MEAT_THROW_COMMAND;

        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        SetHandsSolid(true);
        p_Hand_L.SetWave();
        p_Hand_R.SetWave();
        return LoseLump(Tip.Dropped, FALL_SPD_X, -Vector3.UnitY);
    }

    MG010_MOVE_ BounceOff()
    {
        SoundManager.playSE(FUTTOBI_SE);
        SoundManager.playSE(SE.SE_EVENT_KOROBU_2);
        var place = AmongFlatEffects(Lump.GetPos()) + Scatter(DIV_X_2D_SHOCK_EFFECT, DIV_Y_2D_SHOCK_EFFECT);
        eff_EF_Shock_00.SetInit_NotStar(p_ShockData, place, s_NowCheckHand == R ? 180 : 0)!
            .Scaled(SIZE_2D_SHOCK, SIZE_2D_SHOCK, 1);
        s_ShakeCamera = qzMoveCamera.Entry_Shake_DivRatio(p_Camera, CAMERA_SHAKE_RATIO, CAMERA_SHAKE_FRAME);
        return LoseLump(Tip.Bounced, p_IngredOutSpd * (1 + s_NowSpdRatio), Holder.Get_HitNormalVec());
    }

    MG010_MOVE_ LoseLump(Tip mishap, float speed, Vector3 way)
    {
        _mishap = mishap;
        Lump.SetHitOut(speed, way, hitFlag: true);
        s_IngredObj = null;
        StartOver();
        s_EffGusha = eff_Gusha.Entry(p_GushaData, AmongFlatEffects(s_MeatPos[(int)s_NowCheckHand]));
        s_EffGusha.Set_AutoRelease(false);
        task_ChallengeCombo.ResetComboNum();
        return MEAT_NG_WAIT;
    }

    Vector3 AmongFlatEffects(Vector3 place) => (OnGuidePlane(place) * new Vector3(-1, 1, 1)).WithZ(defineApl.Z_EFF);

    MG010_MOVE_ Mourn()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_Cnt < OUT_WAIT_CNT || !s_EffGusha.IsEnd()) return MEAT_NG_WAIT;

        s_EffGusha.Release();
        s_ShakeCamera?.Release();
        (s_Cnt, s_ShakeCamera) = (0, null);
        return THROW_RESET;
    }

    MG010_MOVE_ DropNewLump()
    {
        MakeLump(s_MeatPos[(int)R]);
        Lump.SetRestartFall();
        return RESET_MEAT_IN;
    }

    MG010_MOVE_ ReceiveNewLump()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_SOZAI_MOTU);
        Lump.Slap();
        Holder.Give();
        ForgetContacts();
        return BeginPatty();
    }
}
