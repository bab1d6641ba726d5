namespace Kelu.MiniGames.MG177;

/// <summary>A lump that is rolled out, and how far.</summary>
sealed class MG177_HandNobasu_Ingred : Component
{
    /// <summary>What is scaled and touched, and the part of it that turns.</summary>
    public SceneObject p_IngredMainObj = null!, p_RotateObj = null!;

    public int p_LumpMax;

    /// <summary>How far the finger must go for each lump.</summary>
    public float p_CommandMaxLen;

    public Vector3 p_MinScale, p_MaxScale;

    public static MG177_HandNobasu_Ingred GetTask(SceneObject GameObj) => GameObj.Get<MG177_HandNobasu_Ingred>()!;

    public int GetCommandMaxLen() => (int)p_CommandMaxLen;

    public int GetLumpMax() => p_LumpMax;

    public SceneObject GetIngredMainObj() => p_IngredMainObj;

    public void SetPlusRotate(float in_PlusX) => p_RotateObj.LocalAngles += new Vector3(0, 0, in_PlusX);

    public void SetScaleRatio(float in_Ratio) => p_IngredMainObj.LocalScale = Vector3.Lerp(p_MinScale, p_MaxScale, in_Ratio);

    protected override void OnCreated()
    {
        p_IngredMainObj.LocalScale = p_MinScale;
        func_HeslipLocal.SetObj_MeshBoxCollider(p_IngredMainObj);
    }
}
