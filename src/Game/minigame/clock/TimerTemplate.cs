/*
 * Puts the kitchen timer together from painted legs, bells and a dial, each with its own
 * animation. Build gives the parts to a keluTimer or a class derived from it, and Register offers
 * the result under keluTimer.TimerFile, from where Entry_Main copies it. While it runs, keluTimer
 * sets the speed of the rattling parts and passes the time used to the dial's MG_Meter.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// The look of the kitchen timer: an alarm clock on two legs, 100 units wide, whose dial fills with the time used.
/// </summary>
sealed class TimerTemplate : IContent
{
    const float Radius = 42;

    static readonly Animated<float> FillAmount =
        Animated.Of<SpriteRenderer, float>(pie => pie.FillAmount, (pie, share) => pie.FillAmount = share);

    static Sprite Bells => Painter.Sprite("TimerBells", 130, 130, p => p
        .Fill(Line(6, (0, 30), (0, 54)) + Circle(6).At(0, 54), Slabs.Silver.Face)
        .Slab(Pie(22, 0, 180).Grown(2).At(0, 40).Turned(36) + Pie(22, 0, 180).Grown(2).At(0, 40).Turned(-36), Slabs.Gold, lip: 3,
            shadow: false));

    static Sprite Legs => Painter.Sprite("TimerLegs", 130, 130, p => p
        .Fill(Line(9, (-18, -30), (-27, -53), (-36, -53)) + Line(9, (18, -30), (27, -53), (36, -53)), Palette.TextViolet));

    static Sprite Body => Painter.Sprite("TimerBody", 130, 130, p => p
        .Slab(Circle(Radius), Slabs.Low, lip: 4)
        .Fill(Circle(Radius * 0.79f), (Slabs.White.Bottom, Slabs.White.Top)));

    /// <summary>
    /// The parts are set before the component is added, so they are there when Prepare first needs
    /// them.
    /// </summary>
    public static T Build<T>(SceneObject? parent) where T : keluTimer, new()
    {
        var root = Ui.Group(parent, "MG_Timer");
        var legs = Rattling(root, Legs, seconds: 0.4f, degrees: 12);
        var bells = Rattling(root, Bells, seconds: 0.14f, degrees: 7);
        return root.Add(new T { m_pLeg = legs, m_pBell = bells, m_PmtObj = Dial(root) });
    }

    public void Register(Catalogue catalogue) => catalogue.Template(keluTimer.TimerFile, () => Build<keluTimer>(null).Object);

    /// <summary>
    /// The clip swings the part to both sides and back to 0, so the loop has no jump. At speed 0 it
    /// stands still.
    /// </summary>
    static SceneObject Rattling(SceneObject root, Sprite sprite, float seconds, float degrees)
    {
        var part = Ui.Image(root, sprite).Object;
        part.Animate(Clip.Loop("Rattle", seconds).TurnZ("", 0, degrees, 0, -degrees, 0));
        return part;
    }

    static SceneObject Dial(SceneObject root)
    {
        // The clip lasts 100 frames, one for each step of keluTimer's MeterMax. The pie therefore
        // changes colour at 50 and 75, where the bells and then the legs start.
        const float Seconds = 100 / qzSysDef._FPS_UPDATE;
        var meter = Ui.Group(root, "Meter");
        var model = Ui.Image(meter, Body).Object;
        Ui.Image(model, Disc(Slabs.Good), name: "Pie").Fill = SpriteFill.Clockwise;
        Ui.Image(model, UiSprites.ClockHand(Radius), name: "Hand");
        model.Animate(Clip.Once("Fill", Seconds, Ease.Linear)
            .Set("Pie", FillAmount, 0f, 1f)
            .Sprites("Pie", Disc(Slabs.Good), (0.5f * Seconds, Disc(Slabs.Fair)), (0.75f * Seconds, Disc(Slabs.Over)))
            .TurnZ("Hand", 0, -360));
        return meter.Add<MG_Meter>().Object;

        static Sprite Disc(SlabColors colors) => UiSprites.ClockPie(Radius, colors);
    }
}
