namespace Kelu.Game;

/// <summary>
/// The bar of the skill test's points, 320 wide on a board that stretches it to twice its width, as both do. It is filled by
/// scaling its part <see cref="FillName"/> along x.
/// </summary>
sealed class SkillMeter : Component
{
    public const string FillName = "meter_coin_01_02";

    /// <summary>The scale at which the bar is full.</summary>
    public const float Full = 10;

    const float Width = 320, Height = 30, Stretch = 2;

    SceneObject _fill = null!;
    GaugeLook _bar = null!;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "SkillMeter");
        var face = Ui.Group(root, "Face").Scaled(1 / Stretch, 1, 1);
        return root.Add(new SkillMeter
        {
            _fill = root.AddChild(FillName).Scaled(0, 1, 1),
            _bar = Ui.ProgressBar(face, width: Width, height: Height, colors: Slabs.Gold),
        }).Object;
    });

    protected override void OnLateUpdate() => _bar.Value = _fill.LocalScale.X / Full;
}
