/*
 * Closes and opens the curtain with four doors that slide in from both sides. BuildDoors must come
 * first. After that MoveDoors, called repeatedly, starts a slide in _CLOSING or _OPENING and stays
 * in the matching wait state until ReleaseDoorsIfArrived finds the slides ended. The slides under
 * way are kept in an array indexed, like the position tables, by DOUJOU_CURTAIN.
 */
using static Kelu.Game.eKELU_CURTAIN_PROC;

namespace Kelu.Game;

// The dojo's (doujou) four sliding doors.
public sealed partial class KeluCurtain
{
    public enum DOUJOU_CURTAIN { OUT_LEFT, LEFT, RIGHT, OUT_RIGHT, MAX }

    static readonly float F_TIME_MOVE_CURTAIN = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3[] VEC_POS_CURTAIN_ARRAY = [new(1272, 0, 0), new(1272, 0, 1), new(-1272, 0, 1), new(-1272, 0, 0)];
    /// <summary>
    /// Neighbours end 424 apart. The inner doors have Z 1 and the outer ones 0, so overlapping
    /// doors don't share a plane.
    /// </summary>
    static readonly Vector3[] VEC_POS_CLOSE_CURTAIN_ARRAY = [new(636, 0, 0), new(212, 0, 1), new(-212, 0, 1), new(-636, 0, 0)];

    SceneObject? m_objDoujouCurtain_Top;
    SceneObject[] m_objDoujouCurtainArray = [];
    readonly task_ModelCircleJump?[] m_compModelCircleJump_DoujouArray = new task_ModelCircleJump?[(int)DOUJOU_CURTAIN.MAX];

    SceneObject Doors => m_objDoujouCurtain_Top!;

    public void SetPos_DoujouCurtain(Vector3 vec3Pos) => Doors.LocalPosition = vec3Pos;

    public void SetSca_DoujouCurtain(Vector3 vec3Sca) => Doors.LocalScale = vec3Sca;

    public void SetLayerDoujouCurtain(eSYS_LAYER_DEF eLayer)
    {
        Doors.SetLayerOfTree((int)eLayer);
        // A half turn about Y reverses X, so on a layer that gets it the OUT_LEFT door, placed at
        // 1272, starts from the side of -1272.
        Doors.LocalAngles = new(0, qzModel_Camera.IsCameraEngixType(eLayer) ? 0 : 180, 0);
    }

    public void SetDoujouCurtain_Default()
    {
        SetLayerDoujouCurtain(eSYS_LAYER_DEF.eL_2D_LAST);
        SetPos_DoujouCurtain(Vector3.Zero);
        SetSca_DoujouCurtain(Vector3.One);
    }

    void BuildDoors()
    {
        m_objDoujouCurtain_Top?.Destroy();
        m_objDoujouCurtain_Top = Object.AddChild("DoujyouTop").Hidden();
        m_objDoujouCurtainArray =
            Array.ConvertAll(VEC_POS_CURTAIN_ARRAY, place => m_prefabDoujouCurtain.Copy(Doors).At(place).Scaled(1));
        // Runs after the copies are made, so that the layer reaches the doors as well as their
        // parent.
        SetLayerDoujouCurtain((eSYS_LAYER_DEF)Object.Layer);
    }

    void MoveDoors()
    {
        switch (m_eProc)
        {
            case _CLOSING:
                Doors.Active = true;
                SlideDoors(VEC_POS_CLOSE_CURTAIN_ARRAY, outerWait: 0);
                SoundManager.playSE(SE.SE_REIZOUKO_CLOSE);
                Enter(_CLOSING_WAIT);
                break;
            case _CLOSING_WAIT when ReleaseDoorsIfArrived():
                Enter(_CLOSED);
                break;
            case _OPENING:
                // A hidden door would never arrive, and the doors are hidden if they were rebuilt while closed.
                Doors.Active = true;
                // The outer doors need half the time and wait for the other half first, so that
                // all four arrive together. When closing they don't wait and arrive before the
                // inner ones.
                SlideDoors(VEC_POS_CURTAIN_ARRAY, outerWait: F_TIME_MOVE_CURTAIN / 2);
                Enter(_OPENING_WAIT);
                break;
            case _OPENING_WAIT when ReleaseDoorsIfArrived():
                Doors.Active = false;
                Enter(_OPENED);
                break;
        }
    }

    void SlideDoors(Vector3[] targets, float outerWait)
    {
        for (int i = 0; i < targets.Length; i++)
        {
            bool isOuter = (DOUJOU_CURTAIN)i is DOUJOU_CURTAIN.OUT_LEFT or DOUJOU_CURTAIN.OUT_RIGHT;
            float frames = isOuter ? F_TIME_MOVE_CURTAIN / 2 : F_TIME_MOVE_CURTAIN;
            var slide = task_ModelCircleJump.Entry(m_objDoujouCurtainArray[i], targets[i], 0, frames);
            if (isOuter) slide.SetStartWait(outerWait);
            m_compModelCircleJump_DoujouArray[i] = slide;
        }
    }

    /// <summary>
    /// Releases nothing until the last slide has ended. A null entry counts as arrived, so with a
    /// cleared array the answer is true at once.
    /// </summary>
    bool ReleaseDoorsIfArrived()
    {
        if (Array.Exists(m_compModelCircleJump_DoujouArray, slide => slide != null && !slide.IsEnd())) return false;
        foreach (var slide in m_compModelCircleJump_DoujouArray)
            if (slide != null) slide.Release();
        Array.Clear(m_compModelCircleJump_DoujouArray);
        return true;
    }
}
