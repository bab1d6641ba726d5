namespace Kelu.MiniGames.MG141;

/// <summary>What differs from variant to variant. A copy of it lies below the grater and shows what has been grated.</summary>
public sealed class MG141_OrosiGane_Ingred : Component
{
    const float ANIM_NUM_MAX = 4;

    /// <summary>The size of the first look when the first piece lands.</summary>
    const float SmallestSize = 0.55f;

    public float TIME_LIMIT = 10800;

    /// <summary>What has been grated, with an animation of one stage a second.</summary>
    public SceneObject p_BowlModelObj = null!;
    public string p_AnimName = "";
    public SceneObject p_ToolModelData = null!, p_MainModelObj = null!;
    public SceneObject? p_FallModelObj;
    public int p_CameraNo;
    public float p_BowlIngredY, p_IngredRY, p_IngredSizeW = 0.5f;

    /// <summary>The food's home on the grater.</summary>
    public Vector3 p_BasePosDev;

    /// <summary>Pieces fall into a bowl. Else they spray off, and there is no bowl.</summary>
    public bool p_FallAnimFlag;

    /// <summary>Haste makes the food fly off.</summary>
    public bool p_FuttobiNGFlag = true;
    public float P_X_NG_OUT_SET = -15, DIV_2D_BURUBURU = 160;

    Animator? s_AnimData;

    public void Show(float share)
    {
        p_BowlModelObj.Active = true;
        p_BowlModelObj.LocalScale = new(float.Lerp(SmallestSize, 1, Math.Min(share * ANIM_NUM_MAX, 1)));
        qzModelAnim_Mecanim.ChangeAnim_Second(s_AnimData, 0, 0, (int)(Math.Min(share, 1) * ANIM_NUM_MAX));
        qzModelAnim_Mecanim.SetStop(s_AnimData);
    }

    protected override void OnCreated()
    {
        s_AnimData = p_BowlModelObj.GetInTree<Animator>();
        qzModelAnim_Mecanim.SetTime(s_AnimData, qzModelAnim_Mecanim.GetStateHashID(s_AnimData, 0, p_AnimName), 0, 0, 0);
        qzModelAnim_Mecanim.SetStop(s_AnimData);
        p_BowlModelObj.Active = false;
    }
}

/// <summary>On a grater, the corners of the area in which the food can be moved.</summary>
public sealed class MG141_OrosiGane_Tool : Component
{
    public SceneObject p_MinPosObj = null!, p_MaxPosObj = null!;
}

/// <summary>A piece on its way into the bowl.</summary>
public sealed class MG141_OrosiGane_FallIngred : Component
{
    const float P_Y_END = 3, DIV_RX_IN_ANGLE = 20, FALL_SPD = 0.25f;

    public bool s_EndFlag { get; private set; }

    protected override void OnCreated() =>
        Object.LocalAngles = new(Chance.Range(-DIV_RX_IN_ANGLE, DIV_RX_IN_ANGLE), Chance.Range(0f, 360), 0);

    protected override void OnUpdate()
    {
        if (s_EndFlag) return;
        Object.LocalPosition -= new Vector3(0, FALL_SPD * qzSysDef.qzCOUNT_UP(), 0);
        s_EndFlag = Object.LocalPosition.Y <= P_Y_END;
    }
}
