/*
 * Fills one page with three small scenes, each built under its own scaled child of the counter. A
 * scene first adds its parts, then a clip that moves them, then an emitter. Clips find parts by
 * name, so the names "Ball", "Batter" and "Stroke" must be the same in the clip and where the part
 * is added.
 */
namespace Kelu.Art;

/// <summary>The gallery page of clips: keyed ones, a chain of states, a computed one, and particles to go with them.</summary>
sealed class AnimationGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Animation", Page);

    static void Page()
    {
        var counter = GalleryPage.Counter("Animation and particles", pitch: 30, distance: 135);
        BoilingPot(counter.AddChild("Pot", new(17, 0, 7)).Scaled(0.8f));
        HoppingDough(counter.AddChild("Dough", new(0, 0, 15)).Scaled(0.8f));
        Whisking(counter.AddChild("Bowl", new(-18, 0, 9)).Scaled(0.8f));
    }

    // Keys: bare values are spread evenly, (second, value) names a moment, (second, value, ease) also the way there.
    static void BoilingPot(SceneObject pot)
    {
        Tools.Pot.Build(pot);
        Tools.Lid.Build(pot).At(0, 8.5f, 0);
        // Eight even keys over 1.2 seconds rock the lid about every 0.17 seconds, while the five
        // for its height are 0.3 seconds apart. Both tracks begin and end at 0, as those of the
        // other clip do, so the change of state brings no jump.
        var simmer = Clip.Once("Simmer", 1.2f).TurnZ("lid", 0, 2, -2, 3, -3, 4, -4, 0).MoveY("lid", 0, 0.4f, 0.3f, 0.8f, 0);
        var boilOver = Clip.Once("Boil over", 1.1f)
            .MoveY("lid", 0, (0.35f, 7, Ease.OutQuad), (1.1f, 0, Ease.OutBounce))
            .TurnZ("lid", 0, (0.3f, 16), (0.65f, 0))
            .Squash("pot", 1, (0.08f, 0.92f), (0.25f, 1.06f), (0.45f, 1));
        // Both clips play only once, so it is this pair of links that keeps the pot going.
        pot.Animate(new AnimationController(simmer, boilOver).Then("Simmer", "Boil over").Then("Boil over", "Simmer"));

        pot.AddChild("Steam", new(0, 9, 0)).Add(new ParticleEmitter
        {
            Sprites = [Puff],
            Shape = EmitterShape.Cone(14, radius: 10) with { Hollow = true },
            Rate = 14,
            Prewarmed = true,
            Lifetime = (1.2f, 1.8f),
            Speed = (5, 7),
            Size = (4, 6),
            Sway = 0.8f,
            SizeOverLife = [0.3f, 1, 1.3f],
            AlphaOverLife = [0, (0.15f, 0.85f), 0],
        });
    }

    static void HoppingDough(SceneObject place)
    {
        // The clip and the emitter share these two numbers: the stars burst at 0.95, just as the
        // ball is back at 0, and the emitter's duration equals the loop, which keeps them in step.
        const float Seconds = 1.4f, Landing = 0.95f;
        place.Part("Ball", Materials.Dough, Foods.DoughBall);
        place.Animate(Clip.Loop("Hop", Seconds)
            .MoveY("Ball", 0, (0.35f, 0), (0.65f, 9, Ease.OutQuad), (Landing, 0, Ease.InQuad))
            .Squash("Ball", 1, (0.28f, 0.65f), (0.42f, 1.3f), (0.7f, 1), (Landing, 1.15f), (1.03f, 0.6f),
                (Seconds, 1, Ease.OutBack))
            .Spin("Ball", new(0, 360, 0)));

        place.Add(new ParticleEmitter
        {
            Sprites = [Pictures.Sprite("star")],
            Duration = Seconds,
            Bursts = [new(12, Landing)],
            Shape = EmitterShape.Cone(40, radius: 7) with { Hollow = true },
            Lifetime = (0.6f, 0.9f),
            Speed = (14, 20),
            Gravity = 3,
            Size = (1.6f, 2.6f),
            Spin = (-300, 300),
            SizeOverLife = [0, (0.15f, 1), (0.7f, 1), 0],
        });
    }

    // What a formula says better than keys is computed from the time.
    static void Whisking(SceneObject bowl)
    {
        const float Seconds = 0.7f;
        Tools.Bowl.Build(bowl);
        bowl.Part("Batter", Materials.Enamel, () => Shape.Ball(8.2f, 0.7f, 8.2f).Wobble(0.03f).Paint(Palette.Butter))
            .At(0, 5.2f, 0);
        Tools.Whisk.Build(bowl.AddChild("Stroke", new(0, 4, 0))).At(0, 5, 0).Turned(-90, 0, 0);
        bowl.Animate(Clip.Loop("Whisk", Seconds).Spin("Batter", new(0, 360, 0)).Computed((pose, time) =>
        {
            // One loop is one full circle, so the end meets the beginning. At 0.175 seconds the
            // angle is 90: the stroke is 3 to the side and its lean is 18 + 8 = 26 degrees.
            float angle = time / Seconds * 360;
            pose.Move("Stroke", new Vector3(Maths.Sin(angle), 0, Maths.Cos(angle)) * 3);
            pose.Turn("Stroke", -8 * Maths.Cos(angle), 0, 18 + 8 * Maths.Sin(angle));
        }));

        // The emitter hangs on the stroke, so drops start where the whisk is; in world space they
        // then fly on without following it. The stroke must have been added before this lookup.
        bowl.Descendant("Stroke")!.AddChild("Drops", new(0, 2, 0)).Add(new ParticleEmitter
        {
            Sprites = [Painter.Sprite("Blob", 32, 32, p => p.Fill(Figure.Circle(15), Color.White))],
            Colors = [Palette.Butter, Palette.Sunshine],
            Space = ParticleSpace.World,
            Facing = ParticleFacing.Flight,
            Streak = 0.04f,
            Rate = 22,
            Lifetime = 0.7f,
            Speed = (10, 16),
            Gravity = 4,
            Size = (0.5f, 0.9f),
        });
    }

    /// <summary>
    /// The radius of 20 leaves 12 to the edge of the picture, room for the blur to fade out.
    /// </summary>
    static Sprite Puff => Painter.Sprite("Puff", 64, 64, p => p.Soft(Figure.Circle(20), Color.White, blur: 4));
}
