using static Kelu.Game.WidgetArt;

namespace Kelu.Game;

// The meters whose marker moves over zones.
public sealed partial class MeterTemplates
{
    const float UprightLength = 260, UprightWidth = 34;

    /// <summary>The scale at which games show an upright gauge.</summary>
    const float UprightScale = 2.5f;

    /// <summary>A press succeeds from half the gauge on, and bursts the food at its end.</summary>
    static readonly GaugeZone[] PressZones =
        [new(0, Slabs.Low), new(0.3f, Slabs.Fair), new(0.5f, Slabs.Good), new(0.85f, Slabs.Over)];

    /// <summary>A toss is high from a third of the gauge on, and too high from two thirds.</summary>
    static readonly GaugeZone[] TossZones = [new(0, Slabs.Low), new(1 / 3f, Slabs.Good), new(2 / 3f, Slabs.Over)];

    /// <summary>A gauge with zones, 142 units wide, as a part of a scene. It stays hidden until it is faded in.</summary>
    public static MG_Meter Small(SceneObject? parent)
    {
        var meter = MG_Meter.Load(eMeterNo.MG_Meter_19_00).Copy(parent).Get<MG_Meter>()!;
        meter.m_Disp = false;
        return meter;
    }

    // The zones are square strips that the rules place. A rim lies over them and rounds their ends.
    static SceneObject ZoneGauge(MG_METER_PAT_NO pattern, float width, float height)
    {
        var meter = Meter(pattern, out var model);
        var names = MG_Meter.mgMeterTbl[(int)pattern];
        (meter.m_YellowMeterPos, meter.m_YellowMeterWidth) = (0.35f, 0.5f);
        (meter.m_BlueMeterPos, meter.m_BlueMeterWidth) = (0.5f, 0.2f);

        Ui.Image(Ui.Group(model, "Trough", z: 0.3f), MeterArt.Trough(width, height));
        var beyond = Strip("Beyond", Slabs.Over);
        if (names.Red is not null)
            Strip(names.Red, Slabs.Over);
        Strip(names.Yellow!, Slabs.Fair);
        Strip(names.Blue!, Slabs.Good);
        Ui.Image(model, MeterArt.Rim(width, height));
        Ui.Image(model, MeterArt.Light(width, height), name: MG_Meter.sLightName).Object.Active = false;
        var star = Ui.Image(model, Pictures.Sprite("star", height)).Object;
        meter.Object.Add(new ZoneTrim { Meter = meter, Width = width, Star = star, Beyond = beyond });

        // The marker's origin, where the verdict sits, hangs below the gauge.
        float drop = height * 1.45f;
        float faceScale = Math.Max(0.72f, height / 36);
        var slider = Ui.Group(model, "Marker", -width / 2);
        Ui.Image(slider, MeterArt.Needle(height));
        meter.m_MeterPos = Ui.Group(slider, "Verdict", y: -drop);
        meter.m_MeterPos.LocalScale = new Vector3(faceScale, faceScale, 1);
        model.Animate(Filling().MoveX("Marker", 0, width));
        return meter.Object;

        SceneObject Strip(string name, SlabColors colors) =>
            Ui.Group(meter.Object, name, -width / 2, z: 0.2f)
                .Add(new SpriteRenderer { Sprite = MeterArt.Strip(width, height, colors) }).Object;
    }

    static SceneObject UprightGauge(MG_METER_PAT_NO pattern, GaugeZone[] zones)
    {
        var meter = Meter(pattern, out var model);
        model.LocalScale = new Vector3(1 / UprightScale, 1 / UprightScale, 1);
        Ui.Image(model, MeterArt.Upright(UprightLength, UprightWidth, zones));
        var fill = Filling().MoveY("Marker", 0, UprightLength);
        if (zones.Length == 0)
        {
            var bar = UiSprites.GaugeFill(UprightLength, UprightWidth, Slabs.Primary);
            Ui.Image(model, bar, turn: 90, name: "Bar").FillAmount = 0;
            fill = fill.Set("Bar", FillAmount, 0f, 1f);
        }
        Ui.Image(model, MeterArt.Light(UprightLength, UprightWidth), turn: 90, name: MG_Meter.sLightName).Object.Active = false;
        Ui.Group(model, MG_Meter.TopLocator, y: UprightLength / 2 + 28);

        // Beside the foot: below it stands the kitchen timer.
        Ui.Group(model, MG_Meter.BottomLocator, -62, -UprightLength / 2 + 16);
        var marker = Ui.Group(model, "Marker", y: -UprightLength / 2);
        Ui.Image(marker, UiSprites.GaugeMarker(UprightWidth), turn: 90);
        Ui.Group(marker, MG_Meter.MovingLocator, x: 66);
        model.Animate(fill);
        return meter.Object;
    }

    static SceneObject PressPictures(Color food) => Ui.Group(null, "SubIcons").Add(new MG_Meter_Icon
    {
        top = Template("Burst", Pictures.Shadowed("collision", 58)),
        move = SceneObject.Template(() =>
        {
            var turner = Shrunk("Turner", Badge("Turner", 64, StoveArt.PaintTurner), 1);
            turner.Animate(Clip.Loop("Tremble", 0.16f).TurnZ("Picture", 0, 7, -7, 0));
            return turner;
        }),
        bottom = [Template("Food", Badge("Patty", 76, p => StoveArt.PaintPatty(p, food), food))],
    }).Object;

    static SceneObject HereSign()
    {
        var sign = Ui.Group(null, "Here");
        Ui.Picture(sign, "backhand_index_pointing_down", 90, y: 72);
        return sign;
    }

    static SceneObject Verdicts()
    {
        return Ui.Group(null, nameof(MG_MeterIcon)).Add(new MG_MeterIcon
        {
            good = Verdict(Smiley.Delighted),
            normalLow = Verdict(Smiley.Calm),
            normalHigh = Verdict(Smiley.Worried),
            badLow = Verdict(Smiley.Cold),
            badHigh = Verdict(Smiley.Dizzy),
        }).Object;

        static SceneObject Verdict(Smiley mood) => SceneObject.Template(() =>
        {
            var face = Shrunk($"{mood}", Face(mood, 88), 2 * MG_Meter.METER_ICON_SCALE);
            face.Animate(Clip.Once("Pop", 0.2f).Scale("Picture", 0.7f, 1.2f, 1));
            return face;
        });
    }
}
