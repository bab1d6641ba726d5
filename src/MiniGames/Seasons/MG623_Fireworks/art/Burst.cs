namespace Kelu.MiniGames.MG623;

/// <summary>A firework in the sky: sparks of light that fly apart, glow out and fall. It removes itself.</summary>
sealed class Burst : QuadRenderer
{
    const float OpeningSeconds = 1, SplitAfter = 0.28f, FlashSeconds = 0.7f, WhiteSeconds = 0.15f;
    const float SmileSeconds = 1, SmileWidth = 84, LastGlow = 0.45f;

    Firework _firework = null!;
    Color[] _tones = [];
    Sprite _glow = null!, _halo = null!, _smile = null!;
    float _radius, _rise, _age;

    static Sprite Glow => Painter.Sprite("Spark", 32, 32, static p =>
        p.Soft(Figure.Circle(9), Color.White.WithAlpha(0.75f), blur: 4).Fill(Figure.Circle(4.5f), Color.White));

    /// <summary>The sky around it is lit up.</summary>
    static Sprite Halo => Painter.Sprite("BurstHalo", 64, 64, static p => p.Soft(Figure.Circle(13), Color.White, blur: 8));

    static Sprite Smile => Painter.Sprite("SmileOfLight", 100, 80, static p =>
    {
        var smile = Figure.Arc(11, 15, 150, 7).At(-22, 6) + Figure.Arc(11, 15, 150, 7).At(22, 6) + Figure.Arc(19, 200, 140, 7);
        p.Soft(smile.Grown(4), Palette.Rgb(0xFFB347).WithAlpha(0.7f), blur: 5).Fill(smile, Palette.Rgb(0xFFF6C9));
    });

    /// <param name="tones">The leading colour, one that goes with it, pale gold and green.</param>
    /// <param name="rise">How far the ball's speed still carries it up.</param>
    public static void Show(SceneObject sky, Vector3 place, Firework firework, Color[] tones, float radius, float rise) =>
        sky.AddChild("Burst", place).Add(new Burst
        {
            _firework = firework, _tones = tones, _radius = radius, _rise = rise, _glow = Glow, _halo = Halo, _smile = Smile,
        });

    public override void AddQuads(QuadList quads)
    {
        quads.Transform = Matrix4x4.CreateTranslation(0, _rise * Opening(_age), 0) * quads.Transform;
        if (_age < FlashSeconds)
            AddLight(quads, _halo, Vector2.Zero, 1.4f * _radius, _tones[0].WithAlpha(0.55f * (1 - _age / FlashSeconds)));
        for (int i = 0; i < _firework.Sparks.Length; i++) AddSpark(quads, _firework.Sparks[i], i);
        if (_age < SmileSeconds) AddSmile(quads);
    }

    protected override void OnUpdate()
    {
        _age += Time.Delta;
        if (_age > _firework.Seconds) Object.Destroy();
    }

    void AddSpark(QuadList quads, in Spark spark, int number)
    {
        float life = _age / _firework.Seconds, fading = Maths.InverseLerp(LastGlow, 1, life);
        // Towards the end each twinkles by itself.
        float twinkle = fading == 0 ? 1 : 0.55f + 0.45f * Maths.Sin(1500 * _age + 137 * number);
        float strength = (1 - fading * fading) * twinkle;
        var color = _tones[(spark.Tone + (_firework.Changes && life > 0.4f ? 1 : 0)) % _tones.Length];

        var head = PlaceOf(spark, _age);
        var tail = PlaceOf(spark, MathF.Max(_age - _firework.Tail, 0));
        float width = 0.018f * _radius + 3.2f;
        AddTail(quads, tail, head, width, color.WithAlpha(0.8f * strength));
        AddLight(quads, _glow, head, 2.2f * width, Color.Lerp(Color.White, color, _age / WhiteSeconds).WithAlpha(strength));
        AddLight(quads, _glow, head, 0.9f * width, Color.White.WithAlpha(0.85f * strength));
    }

    static float Opening(float age)
    {
        float rest = 1 - Maths.Clamp01(age / OpeningSeconds);
        return 1 - rest * rest * rest;
    }

    Vector2 PlaceOf(in Spark spark, float age)
    {
        float open = Opening(age);
        var place = spark.Way * open;
        if (spark.Split != default && age > SplitAfter) place += spark.Split * Opening(age - SplitAfter);
        if (_firework.Twist != 0)
        {
            var (sin, cos) = MathF.SinCos(_firework.Twist * open * Maths.DegreesToRadians);
            place = new(cos * place.X - sin * place.Y, sin * place.X + cos * place.Y);
        }
        float fall = age / _firework.Seconds;
        return _radius * (place - new Vector2(0, _firework.Fall * fall * fall));
    }

    void AddTail(QuadList quads, Vector2 tail, Vector2 head, float width, Color color)
    {
        var way = head - tail;
        float length = way.Length();
        if (length < 1) return;
        var side = new Vector2(-way.Y, way.X) * (width / length);
        // The middle row of the spark's picture is all that its tail shows.
        QuadCorner Corner(Vector2 place, float across, float alpha) =>
            new(new(place, 0), new(across, 0.5f), color.WithAlpha(alpha * color.A));
        quads.Add(_glow.Texture, Corner(tail - side * 0.3f, 0, 0), Corner(tail + side * 0.3f, 1, 0), Corner(head + side, 1, 1),
            Corner(head - side, 0, 1));
    }

    static void AddLight(QuadList quads, Sprite light, Vector2 middle, float radius, Color color) => quads.Add(
        light.Texture, new Rect(middle.X - radius, middle.Y - radius, 2 * radius, 2 * radius), light.Uv, color);

    void AddSmile(QuadList quads)
    {
        float size = SmileWidth * (0.6f + 0.4f * Maths.Clamp01(_age / 0.2f)), height = 0.8f * size;
        float alpha = Maths.Clamp01(2 * (1 - _age / SmileSeconds));
        quads.Add(_smile.Texture, new Rect(-size / 2, -height / 2, size, height), _smile.Uv, Color.White.WithAlpha(alpha));
    }
}
