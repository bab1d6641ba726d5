namespace Kelu.Game;

// The meters of the fishing game: how far a cast goes, and how near the fish is.
public sealed partial class MeterTemplates
{
    const float CastLength = 270, CastWidth = 40, DistanceWidth = 400, DistanceHeight = 26;

    // Near, middle and far lie over one another and all begin at the foot; what they leave free at the top is the best cast.
    static SceneObject CastingGauge()
    {
        var meter = Meter(MG_METER_PAT_NO.MG_METER_PAT_11, out var model);
        var names = MG_Meter.mgMeterTbl[(int)meter.pno];
        (meter.m_BlueMeterWidth, meter.m_YellowMeterWidth, meter.m_RedMeterWidth) = (1, 0.8f, 0.5f);
        Ui.Image(Ui.Group(model, "Trough", z: 0.3f), MeterArt.Upright(CastLength, CastWidth, []));
        Rise(names.Blue!, Slabs.Good);
        Rise(names.Yellow!, Slabs.Fair);
        Rise(names.Red!, Slabs.Low);
        Ui.Picture(model, "star", CastWidth, y: CastLength / 2 - CastWidth / 2);
        Ui.Image(model, MeterArt.Rim(CastLength, CastWidth), turn: 90);
        Ui.Image(model, MeterArt.Light(CastLength, CastWidth), turn: 90, name: MG_Meter.sLightName).Object.Active = false;
        var slider = Ui.Group(model, "Marker", y: -CastLength / 2);
        Ui.Image(slider, MeterArt.Needle(CastWidth), turn: 90);
        meter.m_MeterPos = Ui.Group(slider, "Verdict", x: CastWidth * 1.6f);
        model.Animate(Filling().MoveY("Marker", 0, CastLength));
        return meter.Object;

        void Rise(string name, SlabColors colors) => Ui.Group(model, name, y: -CastLength / 2, z: 0.2f)
            .Add(new SpriteRenderer { Sprite = MeterArt.Riser(CastWidth, CastLength, colors) });
    }

    // A fish swims ahead of the bar towards the player's basket.
    static SceneObject DistanceBar()
    {
        var meter = Meter(MG_METER_PAT_NO.MG_METER_PAT_12, out var model);
        model.At(0, -6, 0);
        var fill = AddBar(model, DistanceWidth, DistanceHeight);
        Ui.Picture(model, "basket", 58, DistanceWidth / 2 + 12, 6);
        Ui.Image(Ui.Group(model, "Fish", -DistanceWidth / 2), Pictures.Shadowed("fish", 48)).FlipX = true;
        model.Animate(fill.MoveX("Fish", 0, DistanceWidth - 20));
        return meter.Object;
    }
}
