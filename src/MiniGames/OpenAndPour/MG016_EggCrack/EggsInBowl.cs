namespace Kelu.MiniGames.MG016;

/// <summary>What has been opened so far: yolks that jostle in the rising white.</summary>
sealed class EggsInBowl : Component
{
    const float LevelAtFirst = 0.2f, LevelOfAnEgg = 0.05f, FullAt = 0.55f, RisingASecond = 0.35f;

    /// <summary>More would not find room; then the oldest one sinks.</summary>
    const int MostYolks = 9;

    static readonly LiquidLook White =
        new(Palette.Butter.Lighter(0.3f), Palette.EggCream) { Opacity = 0.8f, StreakShare = 0.35f, Gloss = 0.95f };

    readonly Queue<SceneObject> _yolks = [];
    Liquid _white = null!;
    Floating _floating = null!;
    int _count;

    public static EggsInBowl Build(SceneObject bowl)
    {
        var white = Liquid.In(bowl, Tools.Bowl, fill: 0, White);
        var floating = Floating.In(bowl, Tools.Bowl.Hollow!);
        floating.Liquid = white;
        return bowl.Add(new EggsInBowl { _white = white, _floating = floating });
    }

    /// <summary>One more egg lands in the middle, and the others make way.</summary>
    public void Take()
    {
        if (_count++ == 0) _white.Fill = LevelAtFirst / 2;
        var yolk = Eggs.Yolk(null).Scaled(1.3f).NeverShaded();
        yolk.Add<Jelly>().Slap(0.5f);
        // Off the middle, or two yolks wouldn't know which way to give way.
        float way = 82 * _count;
        yolk.At(0.5f * Maths.Cos(way), _white.HeightAt(0, 0), 0.5f * Maths.Sin(way));
        _floating.Add(yolk, radius: 2.5f, rise: -0.1f);
        _yolks.Enqueue(yolk);
        if (_yolks.Count > MostYolks) _yolks.Dequeue().Active = false;
        _white.Plop(0, 0);
    }

    protected override void OnUpdate()
    {
        if (_count == 0) return;

        float goal = Math.Min(LevelAtFirst + LevelOfAnEgg * (_count - 1), FullAt);
        _white.Fill = Math.Min(_white.Fill + RisingASecond * Time.Delta, goal);
    }
}
