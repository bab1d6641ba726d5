namespace Kelu.Game;

/// <summary>Shows with a knob on a bar how far a list has been scrolled.</summary>
public sealed class task_DispScrollBar : Component
{
    public static readonly Vector3 BASE_BAR_SCALE = new(0.5f, 1, 1);

    const float P_Y_SCROLL_POS_MIN_DEF = 189;
    const float P_Y_SCROLL_POS_MAX_DEF = -189;

    /// <summary>The knob.</summary>
    public SceneObject p_ScrollPosObj = null!;

    public SceneObject p_ScrollBarObj = null!;

    float P_Y_SCROLL_POS_MIN = P_Y_SCROLL_POS_MIN_DEF;
    float P_Y_SCROLL_POS_MAX = P_Y_SCROLL_POS_MAX_DEF;
    SceneObject? s_ScrollCheckObj;
    float s_ScrollMin;
    float s_ScrollMax;

    public static SceneObject Template => UiTemplates.Of<task_DispScrollBar>();

    float s_ScrollDiv => s_ScrollMax - s_ScrollMin;

    /// <summary>Follows an object whose local y runs from the least to the most. Without such a range it is invisible.</summary>
    public static task_DispScrollBar SetInit(
        SceneObject in_PrefabData, SceneObject? in_OyaModel, Vector3 in_SetPos, SceneObject in_ScrollCheckObj, float in_ScrollMin,
        float in_ScrollMax)
    {
        var bar = Placing.Copy<task_DispScrollBar>(in_PrefabData, in_OyaModel, in_SetPos);
        (bar.s_ScrollCheckObj, bar.s_ScrollMin, bar.s_ScrollMax) = (in_ScrollCheckObj, in_ScrollMin, in_ScrollMax);
        bar.p_ScrollPosObj.Active = bar.p_ScrollBarObj.Active = bar.s_ScrollDiv > 0;
        return bar;
    }

    public void SetScale(Vector3 in_Scale)
    {
        p_ScrollBarObj.LocalScale = in_Scale * BASE_BAR_SCALE;
        (P_Y_SCROLL_POS_MIN, P_Y_SCROLL_POS_MAX) = (P_Y_SCROLL_POS_MIN_DEF * in_Scale.Y, P_Y_SCROLL_POS_MAX_DEF * in_Scale.Y);
    }

    // Late, so that the knob does not trail the list by a frame.
    protected override void OnLateUpdate()
    {
        if (s_ScrollDiv <= 0 || s_ScrollCheckObj == null) return;
        float share = (s_ScrollCheckObj.LocalPosition.Y - s_ScrollMin) / s_ScrollDiv;
        p_ScrollPosObj.LocalPosition =
            p_ScrollPosObj.LocalPosition.WithY(Maths.Lerp(P_Y_SCROLL_POS_MIN, P_Y_SCROLL_POS_MAX, share));
    }
}
