namespace Kelu.Game;

/// <summary>What moves a fish that is filleted, in the order in which it happens.</summary>
public enum FishMotion { Landing, Head, Tail, FrontTop, BackTop, BackBottom, FrontBottom }

/// <summary>The controller of a fish that is filleted: its parts, and the places where they are worked.</summary>
public sealed class FishParts : PartedModel
{
    public RawFish Fish = null!;

    /// <summary>The whole fish, which makes way for its parts when play starts.</summary>
    public SceneObject Whole = null!;

    public SceneObject Parts = null!, head = null!, tail = null!, top = null!, bone = null!;

    /// <summary>What is left without head and tail. It can be turned.</summary>
    public SceneObject obj = null!;

    /// <summary>The middle of that.</summary>
    public SceneObject Middle = null!;

    // The places stay where they are when the fish is turned.
    public SceneObject HEAD = null!, TAIL = null!, TOP = null!, BOTTOM = null!;

    protected override IReadOnlyList<(SceneObject Model, string State)> Animations =>
        field ??= [.. Enum.GetValues<FishMotion>().Select(it => (it == FishMotion.Landing ? Whole : Parts, $"{it}"))];

    public void play(FishMotion motion) => play((int)motion);

    public void play(FishMotion motion, float share) => play((int)motion, share);

    public void changeObj() => (Whole.Active, Parts.Active) = (false, true);
}
