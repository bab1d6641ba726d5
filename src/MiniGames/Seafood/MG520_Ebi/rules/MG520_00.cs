namespace Kelu.MiniGames.MG520;

/// <summary>The shrimp's controller: the places where it is worked, and its animations.</summary>
sealed class MG520_00 : PartedModel
{
    // By number.
    public const int HeadShaken = 0, HeadOff = 1, BackOff = 2, LegsOff = 3;

    public static readonly string[] anmName = ["MG520_00_00__a00", "MG520_00_00__a01", "MG520_00_00__a02", "MG520_00_00__a03"];

    /// <summary>Carries the animator.</summary>
    public SceneObject obj = null!;

    public SceneObject HeadLocator = null!, BackLocator = null!, LegsLocator = null!;

    /// <summary>What comes off: head, shell and legs.</summary>
    public SceneObject[] Waste = [];

    protected override IReadOnlyList<(SceneObject Model, string State)> Animations =>
        field ??= [.. anmName.Select(state => (obj, state))];
}
