/*
 * Shows Kelu's poses: Act sets one and starts a countdown, and OnUpdate returns to waiting when it
 * runs out.
 */
using static Kelu.Game.eCHARA_POSE_CATEGORY_DEF;

namespace Kelu.Game;

/// <summary>Kelu behind the restaurant's counter.</summary>
sealed class RestaurantKelu : RestaurantFigure
{
    const float Size = 0.17f, ReactionSeconds = 1.6f;

    keluControl _kelu = null!;
    float _seconds;

    public static SceneObject Template => SceneObject.Template(() =>
    {
        var root = new SceneObject("Kelu");
        var kelu = Characters.SceneKelu();
        qzModelUtil.SetParent(kelu.Object, root);
        kelu.Object.Scaled(Size);
        return root.Add(new RestaurantKelu { _kelu = kelu }).Object;
    });

    public override void Act(int no)
    {
        _kelu.SetAnim_KeluControl(no switch { 4 => BAD, 5 => GOOD, _ => WAIT }, eCHARA_POSE_TYPE_DEF.NO1);
        _seconds = no == 0 ? 0 : ReactionSeconds;
    }

    protected override void OnUpdate()
    {
        // The first test keeps a waiting Kelu from being posed again each frame. Act(0) sets the
        // time to 0, so the return happens once.
        if (_seconds > 0 && (_seconds -= Time.Delta) <= 0) Act(0);
    }
}
