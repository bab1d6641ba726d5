/*
 * Builds the oven's dial from painted layers, and the round start and stop buttons that go with
 * it. OvenMeter stacks the layers by depth, gives the zones a clip that widens them, and hands the
 * parts to a keluOvenMeter. DialButton makes the buttons as templates of their own, and OvenButton
 * loads them into the same root. Piece undoes the scales, so its callers paint in screen units.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

// The oven's dial, at the right of the screen, with its two buttons below.
public sealed partial class MeterTemplates
{
    /// <summary>
    /// Sizes here are those seen on the screen, so pictures are shrunk by the scales of the dial and of its parts.
    /// </summary>
    const float DialScale = 2, DialShown = DialScale * keluOvenMeter.s_MeterScale;

    /// <summary>
    /// The ring reaches from 134 - 52 = 82 out to 134, which leaves 12 units of cream rim up to the
    /// body's edge at 146.
    /// </summary>
    const float DialRadius = 146, RingRadius = 134, RingWidth = 52, DialButtonSize = 96;

    /// <summary>The sides of the pictures: a little more than what they show, for they are large.</summary>
    const float DialSide = 2 * DialRadius + 40, RingSide = 2 * RingRadius + 4;

    static readonly Vector2 DialPlace = new(272, 130);

    static SceneObject OvenMeter()
    {
        var root = Ui.Group(null, nameof(keluOvenMeter));
        // Places under the root are divided by s_MeterScale alone, those under the dial by
        // DialShown, as the dial doubles its children once more.
        var place = DialPlace / keluOvenMeter.s_MeterScale;
        var dial = Ui.Group(root, "Dial", place.X, place.Y);
        dial.LocalScale = new Vector3(DialScale, DialScale, 1);
        dial.Add(new MG_Meter { pno = MG_METER_PAT_NO.MG_METER_PAT_8 });

        // The meter takes its first child for its model; depths put the rest under it.
        var zones = Ui.Group(dial, keluOvenMeter.BaseName, z: 0.2f);
        // The whole ring is painted in the Over colour first, so that is what shows wherever the
        // zones above leave it free.
        Piece(dial, "Body", 0.4f, p => p
            .Slab(Circle(DialRadius), new(Color.White, Slabs.Cream.Bottom, Slabs.Cream.Lip))
            .Fill(Ring(RingRadius, RingWidth), Slabs.Over.Face));
        var early = RingPiece(dial, "Early", 0.3f, Slabs.Low);
        RingPiece(zones, "Fair", 0, Slabs.Fair);
        RingPiece(zones, "Good", -0.01f, Slabs.Good);
        RingPiece(zones, MG_Meter.sLightName, -0.02f, new(Color.White, Color.White, Color.White)).Object.Active = false;
        var star = Ui.Group(zones, "StarPlace", y: (RingRadius - RingWidth / 2) / DialShown, z: -0.03f);
        Ui.Image(star, Pictures.Shadowed("star", 44)).Object.LocalScale = new Vector3(1 / DialShown);
        // A clockwise arc of share f spans 360f degrees, and turning it back by half of that keeps
        // its middle at the star. Good ends at 0.5, or 180 degrees, so it turns 90; Fair starts at
        // 0.125, or 45 degrees, turned by 22.5. Fair thus stays 22.5 degrees wider than Good on
        // either side, and the light must keep the numbers of Good.
        zones.Animate(Filling().Set("Fair", FillAmount, 0.125f, 0.625f).TurnZ("Fair", 22.5f, 112.5f)
            .Set("Good", FillAmount, 0, 0.5f).TurnZ("Good", 0, 90)
            .Set(MG_Meter.sLightName, FillAmount, 0, 0.5f).TurnZ(MG_Meter.sLightName, 0, 90));
        Piece(dial, "Middle", 0.1f, p => p.Sunk(Circle(RingRadius), depth: 3)
            .Fill(Circle(RingRadius - RingWidth), Slabs.Cream.Face).Sunk(Circle(RingRadius - RingWidth), strength: 0.15f),
            width: RingSide, height: RingSide);
        var needle = Ui.Group(dial, keluOvenMeter.MovementName);
        Piece(needle, "Needle", 0, p =>
        {
            var hand = Polygon((-9, 0), (9, 0), (3, RingRadius - 10), (-3, RingRadius - 10)).Grown(4) + Circle(20);
            p.Shadow(hand, drop: 4, blur: 4).Lip(hand, Slabs.Violet.Lip, 3).Fill(hand, Slabs.Violet.Face).Shine(hand);
        }, width: 76);

        var meter = root.Add(new keluOvenMeter
        {
            m_PmtObj = dial,
            EarlyZone = early,
            Star = star,
            m_StartButton = OvenButton(root, eMeterNo.startButton, -22),
            m_StopButton = OvenButton(root, eMeterNo.stopButton, 94),
        });
        // The buttons are made before the meter, so their way back to it can only be set here.
        meter.m_StartButton.m_Main = meter.m_StopButton.m_Main = meter;
        dial.Active = meter.m_StartButton.Object.Active = meter.m_StopButton.Object.Active = false;
        return root;
    }

    static keluOvenMeterButton OvenButton(SceneObject root, eMeterNo kind, float x)
    {
        // On the screen the buttons stand at x 250 and 366, y -88: 116 apart, which leaves 20
        // units between two of 96.
        var place = new Vector2(DialPlace.X + x, DialPlace.Y - DialRadius - 72) / keluOvenMeter.s_MeterScale;
        return Widget.Put(MG_Meter.Load(kind), root, new Vector3(place, 0)).Get<keluOvenMeterButton>()!;
    }

    static SceneObject DialButton(bool starts)
    {
        const float Size = DialButtonSize / keluOvenMeter.s_MeterScale;
        var button = starts
            ? Buttons.Round(null, Symbol.Play, diameter: Size, colors: Slabs.Good, name: "ovenBtnStart")
            : Buttons.Round(null, Symbol.Stop, diameter: Size, colors: Slabs.Over, name: "ovenBtnStop");
        return button.Shown().Object.Add(new keluOvenMeterButton { m_SpriteButton = button, m_bWitch = starts }).Object;
    }

    static SpriteRenderer RingPiece(SceneObject parent, string name, float z, SlabColors colors)
    {
        var piece = Piece(parent, name, z, p => p.Fill(Ring(RingRadius, RingWidth), colors.Face), RingSide, RingSide, colors);
        piece.Fill = SpriteFill.Clockwise;
        return piece;
    }

    static SpriteRenderer Piece(
        SceneObject parent, string name, float z, Action<Painter> paint, float width = DialSide, float height = DialSide,
        object? variant = null)
    {
        var sprite = Painter.Sprite($"Oven{name}", width, height, paint, variant);
        var piece = Ui.Image(parent, sprite, name: name);
        (piece.Object.LocalPosition, piece.Object.LocalScale) =
            (new Vector3(0, 0, z), new Vector3(1 / DialShown, 1 / DialShown, 1));
        return piece;
    }
}
