/*
 * Keeps what a keluControl has to remember between updates: its current step, the pose and
 * animations applied last, the running slide and the planned return. The other parts of the class
 * reach it through Run. Comparing the copies here with the public request fields shows what has
 * changed.
 */
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Category = Kelu.Game.eCHARA_POSE_CATEGORY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Face = Kelu.Game.eKELU_ANIM_FACE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Variant = Kelu.Game.eCHARA_POSE_TYPE_DEF;

namespace Kelu.Game;

public sealed partial class keluControl
{
    /// <summary>What one instance has applied last (the fields that end in _Bk) and what it has under way.</summary>
    public sealed class CLASS_KELUCONTORL
    {
        /// <summary>
        /// Begins as Start, so unless a slide is asked for earlier, the first update only moves on
        /// to Idle.
        /// </summary>
        public Step m_iProc;
        public List<int> m_clsAnimBodyHash_List = [];
        public List<int> m_clsAnimEyeHash_List = [];
        public List<int> m_clsAnimMouthHash_List = [];
        public List<int> m_clsAnimFaceHash_List = [];
        public keluControl_Effect? m_clsEffectComp;
        public SceneObject? m_clsEffectObj;
        public Category m_eCharPose_Category_Bk = Category.NONE;
        public Variant m_eCharPose_Type_Bk = Variant.NONE;
        /// <summary>
        /// NONE means that nothing counts as applied; a restart puts it back to that.
        /// </summary>
        public Body m_eAnim_Body_Bk = Body.NONE;
        public eKELU_ANIM_HAND_DEF m_eAnim_Hand_Bk = eKELU_ANIM_HAND_DEF.NONE;
        public Eye m_eAnim_Eye_Bk = Eye.NONE;
        public Mouth m_eAnim_Mouth_Bk = Mouth.NONE;
        public Face m_eAnim_Face_Bk = Face.NONE;
        /// <summary>
        /// Null when there is no slide. After a rebuild this decides whether the steps go on to
        /// Sliding or Idle.
        /// </summary>
        public task_ModelCircleJump? m_compCircleJump_Kelu;
        public eKELU_ANIM_PROC_DEF m_eAnimProc;
        public bool m_bActiveSkip;
        public float m_fBlendSpd;
        /// <summary>
        /// Separate from the return timer, so CancelReturn does not call off a slide out that is
        /// waiting.
        /// </summary>
        public task_Func? m_compTask_Func_MoveWait;
        public task_Func? m_compTask_Func_AnimChg;

        // What the character returns to when the timer above runs out: a pose, or single animations.
        public bool m_bAnimChg_CharPose = true;
        public Category m_eCharPose_Category_AnimChg;
        public Variant m_eCharPose_Type_AnimChg;
        public Body m_eAnim_Body_AnimChg = Body.NONE;
        public Eye m_eAnim_Eye_AnimChg = Eye.NONE;
        public Mouth m_eAnim_Mouth_AnimChg = Mouth.NONE;
        public Face m_eAnim_Face_AnimChg = Face.NONE;
    }
}
