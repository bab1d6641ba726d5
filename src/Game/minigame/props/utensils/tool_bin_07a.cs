/*
 * Shows one colour of a bottle's contents by freezing a colour clip at the second that equals the
 * colour's number, beginning with colour 0.
 */
namespace Kelu.Game;

/// <summary>A small bottle whose contents change colour: its clip, on the second layer, has one colour a second.</summary>
public sealed class tool_bin_07a : Component
{
    public const string COLOR_ANIM_NAME = "tool_bin_07a__a00";
    public const int COLOR_ANIM_LAYER_NO = 1;

    public static readonly Color[] Colors =
    [
        Palette.Rose, Palette.Cherry, Palette.Lilac, Palette.KnifeGrip, Palette.Mint, Palette.Pea, Palette.Lemon,
        Palette.Tangerine, Palette.Cocoa, Palette.Sky,
    ];

    public static tool_bin_07a? GetComponentSub(SceneObject obj) => obj.GetInTree<tool_bin_07a>(includeInactive: true);

    public void SetColor(int n)
    {
        if (Object.GetInTree<Animator>(includeInactive: true) is not { } animator) return;
        float length = qzModelAnim_Mecanim.MaxTime_DirectClipNeme(animator, COLOR_ANIM_NAME);
        // The start is a share of the clip: colour 3 in a clip of 10 seconds starts at 0.3. Zero
        // speed then holds it there.
        animator.Play(COLOR_ANIM_NAME, start: n / length, layer: COLOR_ANIM_LAYER_NO);
        animator.Speed = 0;
    }

    protected override void OnCreated() => SetColor(0);
}
