/*
 * Tints an object in every update with a mix of white and the target colour, with s_Cnt running up
 * to ANIM_CNT and back as the share, until ReleaseFunc paints it white and removes the component.
 */
namespace Kelu.Game;

/// <summary>Makes an object pulse between white and a colour until it is released.</summary>
public sealed class task_FadeColorAnim : Component
{
    static readonly Color32 BASE_COLOR = new(255, 255, 255);
    static readonly float ANIM_CNT = qzSysDef.qzCHG_FPS60(30);

    float s_Cnt;
    Color32 s_AfterColor;
    bool s_ReturnFlag;

    public static void SetAnimStart(SceneObject in_Obj, Color32 in_AfterColor)
    {
        var pulse = in_Obj.GetOrAdd<task_FadeColorAnim>();
        (pulse.s_Cnt, pulse.s_AfterColor) = (0, in_AfterColor);
    }

    public static void ReleaseFunc(SceneObject? in_Obj)
    {
        if (in_Obj?.Get<task_FadeColorAnim>() is not { } pulse) return;
        qzModel_Material.SetColor_AllRendersEx(in_Obj, BASE_COLOR);
        pulse.RemoveAtOnce();
    }

    protected override void OnUpdate()
    {
        s_Cnt = Maths.Clamp(s_Cnt + (s_ReturnFlag ? -1 : 1) * qzSysDef.qzCOUNT_UP(), 0, ANIM_CNT);
        // Clamp lands exactly on 0 or ANIM_CNT, so the floats can be compared with == here.
        if (s_Cnt == (s_ReturnFlag ? 0 : ANIM_CNT)) s_ReturnFlag = !s_ReturnFlag;
        var color =
            new Color32(Mix(BASE_COLOR.R, s_AfterColor.R), Mix(BASE_COLOR.G, s_AfterColor.G), Mix(BASE_COLOR.B, s_AfterColor.B));
        qzModel_Material.SetColor_AllRendersEx(Object, color);
    }

    /// <summary>
    /// Halfway through, a channel going from 255 to 55 gives -200 / 2 + 255 = 155.
    /// </summary>
    byte Mix(byte from, byte to) => (byte)(s_Cnt * (to - from) / ANIM_CNT + from);
}
