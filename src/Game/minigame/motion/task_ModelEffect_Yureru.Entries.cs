/*
 * Turns the many ways of starting a sway into one speed and range, which Enter writes into the
 * model's single sway component. Nothing moves yet at that point: the component is set back to
 * Step.Start, and its next update stops the old tweens and begins the swing. The Change methods go
 * through Change first, which may keep the present sway or restore the old pose before it enters
 * the new one.
 */
using Mode = Kelu.Game.eMODELEFFECT_MODE_DEF;

namespace Kelu.Game;

public sealed partial class task_ModelEffect_Yureru
{
    /// <summary>
    /// The ranges are local values, not offsets from where the model stands: a model at height 200
    /// comes down to swing between -15 and 15. That is 30 units at 12 a second, so 2.5 seconds one
    /// way.
    /// </summary>
    public const float YURAYURA_SPEED_TRANS_Y = 12, YURAYURA_PARA_TRANS_Y_START = -15, YURAYURA_PARA_TRANS_Y_END = 15;
    public const float YURAYURA_SPEED_ROT_X = 45, YURAYURA_PARA_ROT_X_START = -45, YURAYURA_PARA_ROT_X_END = 45;
    public const float YURAYURA_SPEED_ROT_Y = 45, YURAYURA_PARA_ROT_Y_START = -45, YURAYURA_PARA_ROT_Y_END = 45;
    public const float YURAYURA_SPEED_ROT_Z = 45, YURAYURA_PARA_ROT_Z_START = -45, YURAYURA_PARA_ROT_Z_END = 45;
    public const float YURAYURA_SPEED_SCALE = 0.8f, YURAYURA_PARA_SCALE_START = 0.8f, YURAYURA_PARA_SCALE_END = 1;
    public const float YURAYURA_SPEED_PUNYUPUNYU = 1.5f, YURAYURA_PARA_PUNYUPUNYU_START = 0.7f, YURAYURA_PARA_PUNYUPUNYU_END =
        1.2f;
    /// <summary>
    /// Start lies above end, so the first swing goes towards -15. One way is 30 degrees and takes a
    /// second.
    /// </summary>
    public const float F_YURAYURA_SPEED_ROT_Z = 30, F_YURAYURA_PARA_ROT_Z_START = 15, F_YURAYURA_PARA_ROT_Z_END = -15;

    public static task_ModelEffect_Yureru Entry(SceneObject objModel, Mode eMode) =>
        Enter(objModel, eMode, Defaults(eMode), false);

    /// <summary>Sways between minus and plus <paramref name="fPara"/>, at so many units or degrees a second.</summary>
    public static task_ModelEffect_Yureru Entry(SceneObject objModel, Mode eMode, float fSpeed, float fPara) =>
        Enter(objModel, eMode, AroundZero(eMode, fSpeed, fPara), false);

    /// <summary>
    /// Without the random start, the model first moves from its present pose to fPara_End, and only
    /// then to and fro. The start may be larger than the end.
    /// </summary>
    public static task_ModelEffect_Yureru Entry(
        SceneObject objModel, Mode eMode, float fSpeed, float fPara_Start, float fPara_End) =>
        Enter(objModel, eMode, new(fSpeed, fPara_Start, fPara_End), false);

    /// <summary>Starts anywhere in the range, so that neighbours do not sway in step.</summary>
    public static task_ModelEffect_Yureru EntryRand(SceneObject objModel, Mode eMode) =>
        Enter(objModel, eMode, Defaults(eMode), true);

    public static task_ModelEffect_Yureru EntryRand(SceneObject objModel, Mode eMode, float fSpeed, float fPara) =>
        Enter(objModel, eMode, AroundZero(eMode, fSpeed, fPara), true);

    /// <summary>A model that already sways in this mode is not disturbed.</summary>
    /// <param name="bInit">Whether it first goes back to the pose from which its old sway began.</param>
    public static task_ModelEffect_Yureru Change_Yureru(SceneObject objModel, Mode eMode, bool bRand, bool bInit) =>
        Change(objModel, eMode, Defaults(eMode), bRand, bInit);

    public static task_ModelEffect_Yureru Change_Yureru(
        SceneObject objModel, Mode eMode, float fSpeed, float fPara_Start, float fPara_End, bool bRand, bool bInit) =>
        Change(objModel, eMode, new(fSpeed, fPara_Start, fPara_End), bRand, bInit);

    /// <summary>The usual gentle sway.</summary>
    public static task_ModelEffect_Yureru Change_YureruRotZ_Slow(SceneObject objModel, bool bRand = true, bool bInit = true) =>
        Change(objModel, Mode.ROT_Z, new(F_YURAYURA_SPEED_ROT_Z, F_YURAYURA_PARA_ROT_Z_START, F_YURAYURA_PARA_ROT_Z_END), bRand,
            bInit);

    /// <summary>
    /// Does nothing for null or for a model without a sway.
    /// </summary>
    public static void Release(SceneObject? objModel, bool bInit = true) =>
        objModel?.Get<task_ModelEffect_Yureru>()?.Releas_Yureru(bInit);

    /// <summary>
    /// Other modes get zeros, which are not used, since Begin starts no tween for them.
    /// </summary>
    static EFF_YURERU_PARA Defaults(Mode mode) => mode switch
    {
        Mode.TRANS_Y => new(YURAYURA_SPEED_TRANS_Y, YURAYURA_PARA_TRANS_Y_START, YURAYURA_PARA_TRANS_Y_END),
        Mode.ROT_X => new(YURAYURA_SPEED_ROT_X, YURAYURA_PARA_ROT_X_START, YURAYURA_PARA_ROT_X_END),
        Mode.ROT_Y => new(YURAYURA_SPEED_ROT_Y, YURAYURA_PARA_ROT_Y_START, YURAYURA_PARA_ROT_Y_END),
        Mode.ROT_Z => new(YURAYURA_SPEED_ROT_Z, YURAYURA_PARA_ROT_Z_START, YURAYURA_PARA_ROT_Z_END),
        Mode.SCALE => new(YURAYURA_SPEED_SCALE, YURAYURA_PARA_SCALE_START, YURAYURA_PARA_SCALE_END),
        Mode.PUNYUPUNYU => new(YURAYURA_SPEED_PUNYUPUNYU, YURAYURA_PARA_PUNYUPUNYU_START, YURAYURA_PARA_PUNYUPUNYU_END),
        _ => default,
    };

    static EFF_YURERU_PARA AroundZero(Mode mode, float speed, float reach)
    {
        // Such a range would take the scale through 0 and mirror the model. Scales need the
        // overload with a start and an end.
        if (mode == Mode.SCALE) qzDebug.Error("not support ScaleMode");
        return new(speed, -reach, reach);
    }

    static task_ModelEffect_Yureru Change(SceneObject model, Mode mode, EFF_YURERU_PARA range, bool random, bool restores)
    {
        var sway = model.Get<task_ModelEffect_Yureru>();
        // The new speed and range are dropped here: a ROT_Z sway running at 45 stays at 45 when
        // Change_YureruRotZ_Slow asks for 30. A sway without a tween, such as one that has not
        // begun or has come to rest, is entered anew.
        if (sway != null && sway.m_eMode == mode && Tween.Count(model) > 0) return sway;
        // Must come before the pose is restored, or the old tween would go on moving the model
        // away from it.
        Tween.Stop(model);
        // Must come before Enter, which records the present pose as the one to go back to. Without
        // it, a sway caught at 10 degrees makes those 10 degrees the new rest angle.
        if (restores) sway?.RestorePose();
        return Enter(model, mode, range, random);
    }

    static task_ModelEffect_Yureru Enter(SceneObject model, Mode mode, EFF_YURERU_PARA range, bool random)
    {
        // Reuses the component, so a model has one sway at a time, and a reference from an earlier
        // call now controls the new one. The limit from Set_YureCntMax is not reset here.
        var sway = model.GetOrAdd<task_ModelEffect_Yureru>();
        (sway.m_fSpeed, sway.m_fPara_Start, sway.m_fPara_End) = range;
        (sway.m_eMode, sway.m_bStartRand, sway.m_sProc) = (mode, random, Step.Start);
        (sway.m_vec3Pos_Init, sway.m_vec3Rot_Init, sway.m_vec3Sca_Init) =
            (model.LocalPosition, model.LocalAngles, model.LocalScale);
        return sway;
    }
}
