/*
 * Runs the sign through a cycle of states that OnUpdate drives: waiting unseen, popping in,
 * rocking, popping out, then waiting again. Callers load the template, place a copy with SetInit
 * and call one of the SetInAnim methods; SetOutAnim, a frame limit or the game's time-up ends the
 * rocking. Each change of state goes through Begin, which restarts s_Cnt, the counter from which
 * both size and tilt are computed.
 */
namespace Kelu.Game;

/// <summary>
/// The sign that says "it's done!" (dekitayo): it pops in, rocks and pops out. At hard difficulty the player gets none.
/// </summary>
public sealed class task_DekitayoIconAnim : Component
{
    internal const string TemplatePath = _heslip_Folder.COMMON + nameof(task_DekitayoIconAnim);
    internal const float ICON_ANIM_SIZE = 2;

    const SE DEKITAYO_SE = SE.SE_BOUNAS_SHUTOKU;
    const float IN_ANIM_CNT = 10, DISP_ANIM_CNT = 30, DISP_ANIM_MOVE_R = 10;
    const float P_Z_DEKITAYO_ICON = 10, P_Z_LAST_DEKITAYO_ICON = defineApl.LAST_Z_EFF, TASK_POS_Z = -17;

    MOVE_DEKITAYO s_MoveFlag;
    float s_Cnt;
    bool m_AutoRelease;

    /// <summary>Used outside a mini-game, where neither difficulty nor time-up matters.</summary>
    bool m_notMG;

    /// <summary>Until it leaves by itself.</summary>
    float? framesLeft;

    enum MOVE_DEKITAYO { START_WAIT, IN_ANIM, DISP_ANIM, OUT_ANIM }

    /// <summary>Whether a mini-game gets it.</summary>
    public static bool ComesInGames => keluGameInfo.GET_MG_RANK() != MG_RANK_DEF.HARD;

    bool IsWithheld => !m_notMG && !ComesInGames;

    public static SceneObject Load()
    {
        SoundManager.loadSE(DEKITAYO_SE);
        return Widget.Load(TemplatePath);
    }

    public static SE GetDekitayoSENo() => DEKITAYO_SE;

    /// <summary>With z 0 it keeps the template's depth.</summary>
    public static task_DekitayoIconAnim SetInit(SceneObject template, SceneObject? parent, float x, float y, float z)
    {
        var icon = Widget.Put(template, parent, new Vector3(x, y, z == 0 ? template.LocalPosition.Z : z));
        // Unseen until Pop first gives it a size.
        icon.LocalScale = Vector3.Zero;
        return icon.Get<task_DekitayoIconAnim>()!;
    }

    public void Set2DLast()
    {
        Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_LAST);
        // OnStarted leaves this depth alone, since it replaces only a Z of 0.
        Object.LocalPosition = Object.LocalPosition with { Z = TASK_POS_Z };
        foreach (var picture in Object.Children)
            picture.LocalAngles = Widget.FacingLast;
    }

    public void SetInAnim()
    {
        // A sign that is coming or rocking carries on without a second sound; one on its way out
        // may start again.
        if (IsWithheld || s_MoveFlag is not (MOVE_DEKITAYO.START_WAIT or MOVE_DEKITAYO.OUT_ANIM))
            return;
        // Pop doesn't touch the angle, so the tilt at which the last rocking stopped would still
        // be there.
        Object.LocalAngles = Object.LocalAngles with { Z = 0 };
        SoundManager.playSEone(DEKITAYO_SE);
        Begin(MOVE_DEKITAYO.IN_ANIM);
    }

    public void SetInAnim_AutoOut(float frames)
    {
        SetInAnim();
        // The limit includes the 10 counts of popping in: 40 leaves about 30 for rocking. Only
        // Rock checks it, so even a limit of 5 lets the sign open fully.
        framesLeft = frames;
    }

    public void SetInAnim_AutoOut_Kill(float frames, bool notMG)
    {
        // Must precede SetInAnim, which asks IsWithheld. A false doesn't undo an earlier
        // SetNotMgUse_ON.
        m_notMG |= notMG;
        m_AutoRelease = true;
        SetInAnim_AutoOut(frames);
    }

    public void SetNotMgUse_ON() => m_notMG = true;

    public void SetOutAnim()
    {
        if (!IsWithheld && s_MoveFlag is MOVE_DEKITAYO.IN_ANIM or MOVE_DEKITAYO.DISP_ANIM)
            Begin(MOVE_DEKITAYO.OUT_ANIM);
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        bool isLast = qzModelUtil.GetLayer(Object) == eSYS_LAYER_DEF.eL_2D_LAST;
        if (Object.LocalPosition.Z == 0)
            Object.LocalPosition = Object.LocalPosition with { Z = isLast ? P_Z_LAST_DEKITAYO_ICON : P_Z_DEKITAYO_ICON };
    }

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        // Without a limit this stays null, and Rock's test of null <= 0 is false, so the sign
        // stays.
        framesLeft -= qzSysDef.qzCOUNT_UP();
        if (s_MoveFlag == MOVE_DEKITAYO.DISP_ANIM)
            Rock();
        else if (s_MoveFlag != MOVE_DEKITAYO.START_WAIT)
            Pop(isComing: s_MoveFlag == MOVE_DEKITAYO.IN_ANIM);
    }

    void Pop(bool isComing)
    {
        float share = Maths.Clamp01(s_Cnt / IN_ANIM_CNT);
        // At count 5 the share is 0.5, which gives scale 1 in either direction.
        Object.LocalScale = new Vector3(ICON_ANIM_SIZE * (isComing ? share : 1 - share));
        if (share < 1)
            return;
        Begin(isComing ? MOVE_DEKITAYO.DISP_ANIM : MOVE_DEKITAYO.START_WAIT);
        if (!isComing && m_AutoRelease)
            Release();
    }

    void Rock()
    {
        // A full swing takes 30 counts: 7.5 gives 90 degrees and a tilt of 10, 22.5 gives a tilt
        // of -10.
        Object.LocalAngles = Object.LocalAngles with { Z = DISP_ANIM_MOVE_R * Maths.Sin(360 * s_Cnt / DISP_ANIM_CNT) };
        if (framesLeft <= 0 || (!m_notMG && _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END)))
        {
            // Otherwise a later SetInAnim without a limit would find the old one used up and leave
            // at once.
            framesLeft = null;
            SetOutAnim();
        }
    }

    void Begin(MOVE_DEKITAYO step) => (s_MoveFlag, s_Cnt) = (step, 0);
}
