namespace Kelu.MiniGames.MG052;

/// <summary>
/// A dough: how large it is before and after, and how it grows in between. Its x is its width and its z its length.
/// </summary>
sealed class MG052_Nobasu_Ingred : Component
{
    const float COMMAND_ANIM_PLUS_SCALE = 0.05f;

    public float p_TimeLimit = 10800;

    /// <summary>Its looks. With two of them the doughs take turns.</summary>
    public SceneObject[] p_IngredMainObj = [];

    /// <summary>What it is replaced by when it is done, to be folded: nothing, or the middle and what turns over it.</summary>
    public SceneObject[] p_EndIngredData = [];

    public int p_DoughNum = 1;

    /// <summary>The strokes for each dough.</summary>
    public int p_OneCommandMax = 10;

    public float p_MinScaleX = 0.5f, p_MinScale = 0.5f, p_MaxScaleX = 1, p_MaxScale = 1, p_YScale = 1;

    /// <summary>Its size at a scale of 1.</summary>
    public Vector3 Size;

    float s_Cnt, s_AnimCntMax;
    float s_StartSize, s_StartSizeX, s_AfterSize, s_AfterSizeX;
    bool s_ScaleAnimFlag;

    public static MG052_Nobasu_Ingred GetTask(SceneObject dough) => dough.Get<MG052_Nobasu_Ingred>()!;

    /// <summary>Alternates between the looks, beginning with the second.</summary>
    public void SetIngredDisp(int clearCount)
    {
        if (!MG052_Nobasu.IsChanging()) return;
        bool isOdd = clearCount % 2 == 1;
        p_IngredMainObj[0].Active = isOdd;
        p_IngredMainObj[1].Active = !isOdd;
    }

    /// <summary>How long a stroke must be at present: half the dough.</summary>
    public float GetNowCommandDiv() => Object.LocalScale.Z * Size.Z / 2;

    public void SetSizeChangeAnim(float ratio, float frames)
    {
        (s_StartSize, s_StartSizeX) = (s_AfterSize, s_AfterSizeX);
        s_AfterSize = float.Lerp(p_MinScale, p_MaxScale, ratio);
        s_AfterSizeX = float.Lerp(p_MinScaleX, p_MaxScaleX, ratio);
        (s_Cnt, s_AnimCntMax, s_ScaleAnimFlag) = (0, frames, true);
        Object.Scaled(s_StartSizeX, p_YScale, s_StartSize);
    }

    protected override void OnCreated()
    {
        (s_AfterSize, s_AfterSizeX) = (p_MinScale, p_MinScaleX);
        Object.Add(new BoxCollider { Size = Size });
        Object.Scaled(p_MinScaleX, p_YScale, p_MinScale);
    }

    /// <summary>The length swells a little beyond its goal and settles on it.</summary>
    protected override void OnUpdate()
    {
        if (!s_ScaleAnimFlag) return;

        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), s_AnimCntMax);
        float share = s_Cnt / s_AnimCntMax;
        float from = share < 0.5f ? s_StartSize : s_AfterSize;
        float length = from + (s_AfterSize + COMMAND_ANIM_PLUS_SCALE - from) * Maths.Sin(180 * share);
        Object.Scaled(float.Lerp(s_StartSizeX, s_AfterSizeX, share), p_YScale, length);
        s_ScaleAnimFlag = s_Cnt < s_AnimCntMax;
    }
}
