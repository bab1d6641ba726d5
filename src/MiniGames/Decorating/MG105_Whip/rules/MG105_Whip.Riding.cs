namespace Kelu.MiniGames.MG105;

// Long pastries carry the tool along as they grow, and the camera follows it. A guide shows how long they get.
sealed partial class MG105_Whip
{
    public const string ToolPlace = "pos_tool_00";

    const float F_POS_CAMERA_Z = -2, FADE_GUIDE_CNT = 10;

    static readonly Vector3 VEC_POS_GUIDE = new(1, 0.6f, 0), VEC_SCA_GUIDE = new(0.9f, 1, 1);

    SceneObject? s_SingleGuideObj;

    /// <summary>Where the current pastry begins, in the world.</summary>
    Vector3 s_LocateIngredPos;

    task_ModelCircleJump? s_MoveTask;

    bool Rides => s_BaseModelData.p_GuideData != null;

    void Mount(SceneObject pastry, int n)
    {
        if (s_MoveTask != null) s_MoveTask.Release();
        s_ItemObj.SetParent(pastry.Descendant(ToolPlace));
        s_LocateIngredPos = s_ItemObj.Parent!.Position;
        DropGuide();
        s_SingleGuideObj = s_BaseModelData.p_GuideData!.Copy(Object)
            .At(s_BaseModelData.GetIngredPos(n) + VEC_POS_GUIDE).Scaled(VEC_SCA_GUIDE.X, VEC_SCA_GUIDE.Y, VEC_SCA_GUIDE.Z);
    }

    /// <summary>Leaves the spoiled pastry, and gives the place to which the tool goes back: where it began.</summary>
    Vector3 Dismount()
    {
        s_ItemObj.SetParent(Object);
        SetPointCamera(RETRY_ANIM_CNT);
        return Object.PointFromWorld(s_LocateIngredPos + s_NowItemPos);
    }

    void setCameraFollow()
    {
        var rig = p_Camera.Object.Parent!;
        rig.Position = rig.Position.WithX(s_ItemObj.Parent!.Position.X);
    }

    void DropGuide()
    {
        if (s_SingleGuideObj is not { } guide) return;
        s_SingleGuideObj = null;
        Tween.FadeTo(guide, 0, FADE_GUIDE_CNT / qzSysDef._FPS_UPDATE);
        guide.Destroy(afterSeconds: FADE_GUIDE_CNT / qzSysDef._FPS_UPDATE);
    }
}
