namespace Kelu.Art;

/// <summary>An arrow, and a hand that performs its gesture.</summary>
public sealed class StrokeGuide : GuideRenderer
{
    public GuideFigure Figure { get; set; } = GuideFigures.Swipe;

    /// <summary>A ring closes in on the start, for a gesture that must come at the right moment.</summary>
    public bool CountsDown { get; set; }

    /// <summary>It isn't time yet: the arrow is pale, and no hand calls on the player.</summary>
    public bool Asks { get; set; }

    /// <summary>The hand calls on the player to do the same.</summary>
    public bool HasHand { get; set; } = true;

    public override void AddQuads(QuadList quads)
    {
        float presence = Asks ? 0.4f : 1;
        if (Figure.HeadAtFoot > 0) AddArrow(quads, Figure.Picture, Figure.HeadAtFoot, presence);
        else AddFlat(quads, Figure.Picture, alpha: presence);
        if (Asks) return;
        if (Figure.MarksStart || CountsDown) AddUpright(quads, GuideSprites.Spot, scale: 1 + 0.08f * Maths.Sin(360 * Progress));
        if (CountsDown) AddUpright(quads, GuideSprites.Ripple, scale: 1.5f - Between(0, 0.4f), alpha: 1 - Between(0.35f, 0.5f));
        if (Figure.Motion == HandMotion.None || !HasHand) return;

        // A lifted hand is nearer to the eye, and so larger.
        bool lifts = Figure.Motion is HandMotion.Stroke or HandMotion.Flick;
        float height = lifts ? 1 - Between(0, 0.16f) + Between(0.84f, 1) : 0;
        float alpha = lifts ? 1 - Between(0.88f, 1) : 1;
        var place = Figure.HandPath(ShareOfPath());
        // With a mouse too the button stays down all the way.
        AddUpright(quads, GuideSprites.Ripple, place, scale: 0.5f + 0.3f * height, alpha: (1 - height) * alpha);
        AddUpright(quads, GuideSprites.HandFromBelow, place, new Vector2(6, -8) * height, 1 + 0.14f * height, alpha);
    }

    /// <summary>Where in the scene the hand points at this share of its way, from 0 to 1.</summary>
    public Vector3 PlaceOnPath(float share) => Vector3.Transform(InPlane(Figure.HandPath(share)), Object.Matrix);

    float ShareOfPath() => Figure.Motion switch
    {
        HandMotion.Stroke => Between(0.18f, 0.84f),
        HandMotion.Flick => Between(0.4f, 0.62f),
        HandMotion.ToAndFro => 0.5f + 0.5f * Maths.Sin(360 * Progress),
        _ => Progress,
    };
}
