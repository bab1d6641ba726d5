namespace Kelu.Art;

/// <summary>A hand that taps a spot, or presses it and holds.</summary>
public sealed class TapGuide : GuideRenderer
{
    /// <summary>The moment of the round at which the finger arrives on the spot.</summary>
    const float Down = 0.25f;

    /// <summary>The moment at which a finger that holds lifts again.</summary>
    const float Lift = 0.86f;

    /// <summary>The share of the round for which a finger that holds stays down.</summary>
    public const float Held = Lift - Down;

    public bool Holds { get; set; }

    /// <summary>How much of its hold has passed, from 0 to 1.</summary>
    public float HeldSoFar => Maths.Clamp01((Progress - Down) / Held);

    /// <summary>The hand carries a question mark: this is one of several things that could be tapped.</summary>
    public bool Asks { get; set; }

    /// <summary>The hand comes from below, for a spot that has its subject or the screen's edge right above it.</summary>
    public bool ComesFromBelow { get; set; }

    public override void AddQuads(QuadList quads)
    {
        float lift = Holds ? Lift : 0.36f;
        float height = 1 - Between(0.05f, Down) + Between(lift, Math.Min(lift + 0.34f, 1));
        AddUpright(quads, GuideSprites.Spot, scale: 0.82f + 0.18f * height);
        if (!Holds) AddRipple(quads, (Progress - Down) / 0.6f);
        else if (Progress > Down && Progress < lift) AddRipple(quads, 3 * (Progress - Down) / (lift - Down) % 1);

        var shift = new Vector2(4, ComesFromBelow ? -20 : 20) * height;
        AddUpright(quads, ComesFromBelow ? GuideSprites.HandFromBelow : GuideSprites.HandFromAbove, shift: shift,
            scale: 0.94f + 0.08f * height);
        if (Asks) AddUpright(quads, GuideSprites.Question, shift: shift / 2 + new Vector2(-40, 66), scale: 0.8f);
    }
}
