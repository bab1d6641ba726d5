/*
 * Plays one scoop of the spoon. Set_Pick starts the dig, and OnUpdate waits for that jump to end,
 * then drops it, starts the flick and plans the hiding. IsEnd reports the moment of the flick, at
 * which scr058_Bud lets the sprout fly.
 */
namespace Kelu.MiniGames.MG058;

/// <summary>The spoon of one sprout: it digs in, flicks and leaves.</summary>
public sealed class scr058_Spoon : Component
{
    const SE SE_PICK = SE.SE_WD1_KYOTSU_HALF_CUT;

    static readonly Vector3 SPOON_POS_START = new(-2, 1, 0), SPOON_ROT_START = new(60, 0, 330);
    static readonly Vector3 SPOON_POS_SET = new(0, -0.5f, 0), SPOON_ROT_SET = new(0, 0, 360);
    static readonly Vector3 SPOON_POS_END = new(-0.5f, 1, 0), SPOON_ROT_END = new(0, 0, 30);
    static readonly float SPOON_FRAME_SET = qzSysDef.qzCHG_FPS(5), SPOON_FRAME_END = qzSysDef.qzCHG_FPS(2);
    static readonly float SPOON_FRAME_FADE = qzSysDef.qzCHG_FPS(8);

    /// <summary>Holds the spoon as it lies in the hand.</summary>
    public SceneObject OBJ_GROUP = null!;

    SceneObject? RES_SPOON;
    task_ModelCircleJump? m_scrCircleJump;

    public static scr058_Spoon? Entry(SceneObject parent, SceneObject? template, SceneObject? spoon)
    {
        if (!Given.Template(template)) return null;

        var actor = template.Copy(parent).At(0, 0, 0).GetInTree<scr058_Spoon>()!;
        actor.RES_SPOON = spoon;
        return actor;
    }

    public static void LoadSound() => SoundManager.loadSE(SE_PICK);

    public void Set_Pick()
    {
        OBJ_GROUP.Active = true;
        Object.At(SPOON_POS_START).LocalAngles = SPOON_ROT_START;
        m_scrCircleJump = Jump(SPOON_POS_SET, SPOON_ROT_SET, SPOON_FRAME_SET, removesItself: false);
    }

    /// <summary>
    /// Also true before Set_Pick, since there is no jump yet, so ask only after it.
    /// </summary>
    public bool IsEnd() => m_scrCircleJump == null;

    protected override void OnStarted()
    {
        if (RES_SPOON is { } spoon) PlayerHand.Gripping(spoon.Copy(OBJ_GROUP).At(0, 0, 0), Tools.Spoon);
        OBJ_GROUP.Add<ReachingHand>();
        // Set_Pick may already have run by now; without it the spoon stays hidden.
        OBJ_GROUP.Active = m_scrCircleJump != null;
    }

    protected override void OnUpdate()
    {
        // With no jump the left side is null, which isn't true either, so this returns both while
        // idle and while digging.
        if (m_scrCircleJump?.IsEnd() != true) return;

        m_scrCircleJump.Release();
        m_scrCircleJump = null;
        // Nobody holds on to this jump, so it has to remove itself, unlike the first, which is
        // polled and released here.
        Jump(SPOON_POS_END, SPOON_ROT_END, SPOON_FRAME_END, removesItself: true);
        // Frames divided by frames per second give the seconds that After takes.
        After(SPOON_FRAME_FADE / qzSysDef._FPS_UPDATE, () => OBJ_GROUP.Active = false);
        SoundManager.playSEone(SE_PICK);
    }

    task_ModelCircleJump Jump(Vector3 place, Vector3 angles, float frames, bool removesItself)
    {
        var jump = task_ModelCircleJump.Entry(
            Object, place, 0, frames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, removesItself, in_bCheckKinematic: true);
        jump.SetRotate(angles);
        return jump;
    }
}
