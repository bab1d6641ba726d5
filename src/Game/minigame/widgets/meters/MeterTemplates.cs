/*
 * Registers the builders of the meter templates, and builds the bars that fill, with the helpers
 * that the gauges share. Meter makes the root with its pattern and model; AddBar puts trough, bar
 * and light into the model and returns the clip that fills it. The builders may add tracks of
 * their own to that clip before they attach it to the model. Tracks find their targets by name, so
 * the names given to the pictures and those in the clips must agree.
 */
using static Kelu.Game.eMeterNo;
using static Kelu.Game.MG_METER_PAT_NO;

namespace Kelu.Game;

/// <summary>
/// The meters that fill: the norma bar, the bars of time, and plain ones. Every fill animation is 100 frames long.
/// </summary>
public sealed partial class MeterTemplates : IContent
{
    const float FillSeconds = 100 / qzSysDef._FPS_UPDATE;
    const float BarWidth = 436, BarHeight = 30;
    const float BarY = 280;

    /// <summary>The shares of the norma from which the runner gives one, two and three stars.</summary>
    static readonly float[] StarShares = [0.33f, 0.66f, 1];

    /// <summary>
    /// Lets a clip drive how much of a named picture is seen, from 0 for nothing to 1 for the
    /// whole.
    /// </summary>
    static readonly Animated<float> FillAmount =
        Animated.Of<SpriteRenderer, float>(bar => bar.FillAmount, (bar, share) => bar.FillAmount = share);

    public void Register(Catalogue catalogue)
    {
        Add(MG_Meter_Bar, NormaBar);
        Add(MG_Meter_00_01, () => PlainBar(MG_METER_PAT_0, 150, 14));
        Add(MG_meter_00_08, TurnCounter);
        Add(MG_Meter_06_00, () => PlainBar(MG_METER_PAT_4, 300, 24));
        Add(MG_Meter_08_00, () => PlainBar(MG_METER_PAT_2, 300, 24));
        Add(MG_Meter_21_00, () => PlainBar(MG_METER_PAT_8, 300, 24));
        // P_Y_NORMA_METER is taken off here, so the bar comes to the norma bar's height once its
        // meter is placed at that offset.
        Add(MG_Meter_16_00, () => PlainBar(MG_METER_PAT_1, BarWidth, BarHeight, y: BarY - MG_Meter.P_Y_NORMA_METER));
        Add(MG_Meter_24_00, () => TimeBar(180, 18, Vector2.Zero));
        Add(MG_ChallengeMeter, () => TimeBar(420, 22, new Vector2(0, 296)));
        Add(MG_Meter_19_00, () => ZoneGauge(MG_METER_PAT_6, 132, 18));
        Add(MG_meter_20_00, () => ZoneGauge(MG_METER_PAT_7, 720, 64));
        Add(MG_Meter_22_00, () => ZoneGauge(MG_METER_PAT_9, 720, 64));
        Add(MG_Meter_10_00, () => UprightGauge(MG_METER_PAT_5, TossZones));
        Add(MG_Meter_10_07, () => UprightGauge(MG_METER_PAT_3, PressZones));
        Add(MG_meter_10_icon_01, () => PressPictures(Palette.Dough));
        Add(MG_meter_10_icon_09, () => PressPictures(Palette.MeatDone));
        Add(MG_meter_10_icon_10, () => PressPictures(Palette.MeatHalf));
        Add(MG_meter_10_icon_13, () => PressPictures(Palette.Cod));
        Add(MG_meter_10_icon_14, () => PressPictures(Palette.EggBrown));
        Add(MG_Meter_24_icon_00, ClockIcon);
        Add(MG_meter_com_icon_00, HereSign);
        // The enum must be named here, as MG_MeterIcon alone means the component class of this
        // namespace.
        Add(eMeterNo.MG_MeterIcon, Verdicts);
        Add(MG_Meter_25_00, DistanceBar);
        Add(MG_Meter_25_01, CastingGauge);
        Add(MG_OvenMeter, OvenMeter);
        Add(startButton, () => DialButton(starts: true));
        Add(stopButton, () => DialButton(starts: false));

        // The member's name becomes part of the key, so renaming one in eMeterNo moves its
        // template.
        void Add(eMeterNo kind, Func<SceneObject> build) => catalogue.Template($"{_Qv_Folder.METER}{kind}", build);
    }

    /// <summary>
    /// Linear, so that a share of the clip's time is the same share of the fill; the stars and the
    /// colour changes are timed by that.
    /// </summary>
    static Clip Filling() => Clip.Once("Fill", FillSeconds, Ease.Linear);

    static MG_Meter Meter(MG_METER_PAT_NO pattern, out SceneObject model)
    {
        var root = Ui.Group(null, nameof(MG_Meter));
        // The model goes in before anything else, since a pattern without a model name takes the
        // first child.
        model = Ui.Group(root, MG_Meter.mgMeterTbl[(int)pattern].Model ?? "Model");
        return root.Add(new MG_Meter { pno = pattern });
    }

    /// <summary>Adds an empty trough with its bar and light, and returns the clip that fills it.</summary>
    static Clip AddBar(SceneObject model, float width, float height, SlabColors? colors = null)
    {
        Ui.Image(model, UiSprites.Gauge(width, height));
        Ui.Image(model, UiSprites.GaugeFill(width, height, colors), name: "Bar").FillAmount = 0;
        Ui.Image(model, MeterArt.Light(width, height), name: MG_Meter.sLightName).Object.Active = false;
        return Filling().Set("Bar", FillAmount, 0f, 1f);
    }

    static SceneObject PlainBar(MG_METER_PAT_NO pattern, float width, float height, float y = 0)
    {
        var meter = Meter(pattern, out var model);
        model.LocalPosition = new Vector3(0, y, 0);
        model.Animate(AddBar(model, width, height));
        return meter.Object;
    }

    // Three stars stand where the grades begin, and each lights up as the bar reaches it.
    static SceneObject NormaBar()
    {
        var meter = Meter(MG_METER_PAT_0, out var model);
        meter.m_isMgMeter = true;
        meter.Object.LocalPosition = new Vector3(0, BarY, defineApl.Z_MG_METER);
        var fill = AddBar(model, BarWidth, BarHeight);
        for (int i = 0; i < StarShares.Length; i++)
        {
            float share = StarShares[i];
            float size = share < 1 ? 42 : 58;
            // A share becomes a distance from the bar's middle: 0.33 gives -0.17 * 436, about -74,
            // and 1 gives 218, the right end.
            var place = Ui.Image(model, MeterArt.StarSocket(size), (share - 0.5f) * BarWidth, 1).Object;
            Ui.Image(place, UiSprites.Star(size), name: $"Star{i}").Object.Popping().Active = false;
            // Each star comes a thousandth of the clip early, so the last one lights up at 0.999
            // and not only at the clip's very end.
            fill = fill.Show($"Star{i}", false, ((share - 0.001f) * FillSeconds, true));
        }
        model.Animate(fill);
        return meter.Object;
    }

    // It fills as the time passes, and warns by its colour as the clock does.
    static SceneObject TimeBar(float width, float height, Vector2 place)
    {
        var meter = Meter(MG_METER_PAT_10, out var model);
        model.LocalPosition = new Vector3(place, 0);
        // The picture changes at a half and at three quarters of the clip while the fill runs on,
        // both on the child named Bar.
        model.Animate(AddBar(model, width, height).Sprites("Bar",
            UiSprites.GaugeFill(width, height),
            (0.5f * FillSeconds, UiSprites.GaugeFill(width, height, Slabs.Fair)),
            (0.75f * FillSeconds, UiSprites.GaugeFill(width, height, Slabs.Over))));
        meter.m_IconPos = Ui.Group(model, "pos_icon", -width / 2 - 14);
        return meter.Object;
    }

    static SceneObject ClockIcon()
    {
        const float Radius = 21;
        var clock = Ui.Image(null, UiSprites.ClockBody(Radius)).Object;
        Ui.Image(clock, UiSprites.ClockHand(Radius), turn: -50);
        return clock;
    }
}
