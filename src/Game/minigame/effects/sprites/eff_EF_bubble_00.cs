/*
 * Makes columns of bubbles that rise and sway. entryOne builds one column at a given place, and
 * entryScreen switches on a timer in OnUpdate that keeps calling entryOne at random places along
 * the bottom edge. A column is a bubble_One that moves as a whole, while its bubbles are added
 * below one another as children over time. When the rise ends the column destroys itself and its
 * bubbles with it.
 */
namespace Kelu.Game;

/// <summary>Lets strings of bubbles rise: one where asked, or one after another from the bottom of the screen.</summary>
public sealed class eff_EF_bubble_00 : Component
{
    // In frames; the ranges are what chance takes off.
    const float ENTRY_FRM = 120;
    const int ENTRY_FRM_RAND = 30;
    const float MOVE_FRM = 300;
    const int MOVE_FRM_RAND = 120;

    public Sprite p_EffectData = null!;

    MODE m_mode;
    float m_Z;
    int m_setNum;
    float m_entFrm;

    public enum MODE { NONE, RUN, END }

    public static eff_EF_bubble_00 SetInit(SceneObject? oya, SceneObject in_EffectObj) =>
        in_EffectObj.Copy(oya).Get<eff_EF_bubble_00>()!;

    /// <param name="scl">The size of the first bubble; those behind it are smaller.</param>
    /// <param name="swingW">How far the first bubble sways to each side, in <paramref name="swingF"/> frames.</param>
    public bubble_One entryOne(Vector3 pos, Vector3 scl, float moveH, float moveFrm, int setNum, float swingW, float swingF)
    {
        // The fields must be filled before Rise, which adds the first bubble at once and reads
        // them.
        var column = Object.AddChild("one", pos).Add(new bubble_One
        {
            m_org = p_EffectData, m_scl = scl, m_num = setNum, m_swgW = swingW, m_swgF = swingF,
        });
        column.Rise(moveH, moveFrm);
        return column;
    }

    /// <summary>
    /// The first column comes after 120 counted frames, not at the call. The values can be changed
    /// while it runs and apply to the next column.
    /// </summary>
    public void entryScreen(float Z, int setNum) => (m_mode, m_Z, m_setNum) = (MODE.RUN, Z, setNum);

    protected override void OnUpdate()
    {
        if (m_mode != MODE.RUN) return;
        m_entFrm += qzSysDef.qzCOUNT_UP();
        if (m_entFrm < ENTRY_FRM) return;
        // Shifts the random number by half the width, because x is 0 in the middle of the screen.
        float x = qzRand.qzGetRand((int)qzSysDef.SCREEN_WIDTH + 1) - qzSysDef.SCREEN_WIDTH / 2;
        // Starting at the bottom edge and rising 1.25 screen heights, a column's origin ends a
        // quarter of a height above the top edge.
        entryOne(new(x, -qzSysDef.SCREEN_HEIGHT / 2, m_Z), Vector3.One, qzSysDef.SCREEN_HEIGHT * 1.25f,
            MOVE_FRM - qzRand.qzGetRand(MOVE_FRM_RAND), m_setNum, bubble_One.SWING_W, bubble_One.SWING_FRM);
        // A random head start in place of 0 makes the gaps uneven: with 20 the next column comes
        // after 100 frames.
        m_entFrm = qzRand.qzGetRand(ENTRY_FRM_RAND);
    }

    /// <summary>One string of bubbles, which is gone when it has risen.</summary>
    public sealed class bubble_One : Component
    {
        public const float SWING_W = 32, SWING_FRM = 120;

        const float WAIT_FRM = 20;
        const float NEXT_H = -30;
        const float FADE_FRM = 8;
        const float SCALE_FRM = 16;
        const float Shrunk = 0.75f;

        internal Sprite m_org = null!;
        internal Vector3 m_scl;
        internal int m_num;
        internal float m_swgW, m_swgF;

        task_ModelCircleJump m_cjmp = null!;
        int m_ent;
        float m_frm;

        public void Release() => Object.Destroy();

        internal void Rise(float height, float frames)
        {
            // Moves the column's own object, so bubbles added later join the same rise.
            m_cjmp = task_ModelCircleJump.Entry(Object, Object.LocalPosition + new Vector3(0, height, 0), 0, frames,
                eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_X);
            AddBubble();
        }

        protected override void OnUpdate()
        {
            // The end of the rise wins over bubbles still to come: if the time is too short for
            // all of them, the rest are never added.
            if (m_cjmp.IsEnd())
            {
                Release();
                return;
            }
            // After the last bubble the column just waits for its rise to end.
            if (m_ent >= m_num) return;
            m_frm += qzSysDef.qzCOUNT_UP();
            if (m_frm < WAIT_FRM) return;
            m_frm = 0;
            AddBubble();
        }

        void AddBubble()
        {
            // Falls with each bubble: for 4 bubbles the shares are 1, 0.75, 0.5 and 0.25, at
            // heights 0, -30, -60 and -90. Size and sway both use it, so a sway of 32 becomes 32,
            // 24, 16 and 8.
            float share = (m_num - m_ent) / (float)m_num;
            var bubble = qzSprite.EntrySprite(m_org);
            // The parent comes first, because the position and scale set next are local to the
            // column.
            bubble.SetParent(Object, keepWorldPose: false);
            (bubble.LocalPosition, bubble.LocalScale) = (new(0, NEXT_H * m_ent, 0), m_scl * share);
            m_ent++;

            var sway = task_ModelWarning.Entry(bubble);
            sway.Set_Frame(m_swgF, 1);
            sway.Set_MoveLen(m_swgW * share, 0, 0);
            sway.Set_SE(SE.SE_MAX);
            sway.Set_Mode(eMODELWARNING_MODE.LOOP);
            task_CellFade.EntryTask_Kill(bubble, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, FADE_FRM, useBase: true);
            task_CellFade.EntryTask(bubble, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, SCALE_FRM, -1, 1, Shrunk, useBase: true);
        }
    }
}
