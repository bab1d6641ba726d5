/*
 * Scrolls ground, land and clouds past a walking pair and tints the picture by a clock, _hour,
 * that runs from 0 up to 3 and wraps. The constructor builds the layers and sets the first light.
 * After that SetSpeed gives the pace for both the scrolling and the clock, and each call of
 * LetTimePass moves the clock on and recolours the lights and the stars through Shine.
 */
namespace Kelu.MiniGames.MG664;

/// <summary>The country that passes by, in the light of a day that goes on as the pair does.</summary>
sealed class Landscape
{
    /// <summary>From one time of day to the next at speed 1.</summary>
    const float F_TIME_CHANGE_SKY = 3600;

    const float F_RATIO_GROUND_SCROLL = 5, F_RATIO_BG_OBJECT_SCROLL = 3, CloudDepth = -1, LandDepth = -5, GroundDepth = -10;

    /// <summary>Afternoon, evening and night, and back to the afternoon.</summary>
    static readonly Curve<Color> Sky = new(
        [Palette.Rgb(0x87DFFF), (0.35f, Palette.Rgb(0xD2D4FF)), (0.65f, Palette.Rgb(0xFFDCC6)), (1, Palette.Rgb(0xFFA760)),
        (1.5f, Palette.Rgb(0xC274B8)), (2, Palette.Rgb(0x2E328C)), (2.6f, Palette.Rgb(0x9AA6F4)), Palette.Rgb(0x87DFFF)],
        length: 3, Ease.Linear);

    /// <summary>
    /// Starlight rises from 1.5 to 1.9 and fades from 2.3 to 2.6, so at 1.7 it is 0.5. Both ends
    /// are 0, so nothing jumps when the clock wraps.
    /// </summary>
    static readonly Curve<float> Stars = new([0, (1.5f, 0), (1.9f, 1), (2.3f, 1), (2.6f, 0), 0], length: 3, Ease.Linear);

    readonly task_BG_Common m_cmpBG;
    readonly SpriteRenderer _stars;
    readonly SpriteRenderer[] _lights;
    float _speed, _hour;

    public Landscape(SceneObject parent)
    {
        m_cmpBG = task_BG_Common.Entry(parent, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_COM);
        Scroll(parent, Countryside.Ground, F_RATIO_GROUND_SCROLL, new(0, Countryside.GroundHeight, GroundDepth));
        var land = Scroll(parent, Countryside.Farms, F_RATIO_BG_OBJECT_SCROLL, new(0, Countryside.LandHeight, LandDepth));
        // Only the second piece gets the village, so farms and village take turns as the two
        // pieces pass.
        land.Sprite = Countryside.Village;
        m_cmpBG.SetCloud(SceneObject.Template(Countryside.Cloud), -700, 700, 10, 240, CloudDepth);
        Ui.Image(parent, Countryside.Glow, y: 60);
        _stars = Ui.Image(parent, Countryside.Stars, y: 190);
        _lights = [Light(parent, 1, 1), Light(parent, LandDepth - 1, 0.5f), Light(parent, GroundDepth - 0.5f, 0.25f)];
        Shine();
    }

    public void SetSpeed(float speed)
    {
        _speed = speed;
        m_cmpBG.SetScrollSpeed(new(speed, 0, 0));
    }

    /// <summary>The day goes on as far as the pair walks.</summary>
    public void LetTimePass()
    {
        if (_speed == 0) return;
        // At speed 1 a whole day takes 3 * 3600 = 10800 counts. The remainder keeps _hour below 3,
        // the length of both curves.
        _hour = (_hour + _speed * qzSysDef.qzCOUNT_UP() / F_TIME_CHANGE_SKY) % 3;
        Shine();
    }

    static SpriteRenderer Light(SceneObject parent, float depth, float alpha)
    {
        var light = Ui.Image(parent, Sprite.White, name: "Light");
        light.Object.LocalPosition = new(0, 0, depth);
        light.Object.LocalScale = new(Backdrops.Width, Backdrops.Height, 1);
        light.Color = Color.White.WithAlpha(alpha);
        return light;
    }

    void Shine()
    {
        var color = Sky.At(_hour);
        // Each light keeps the alpha that Light gave it (1, 0.5 or 0.25); only the hue follows the
        // clock.
        foreach (var light in _lights) light.Color = color.WithAlpha(light.Color.A);
        float starlight = Stars.At(_hour);
        _stars.Enabled = starlight > 0;
        _stars.Color = Color.White.WithAlpha(starlight);
    }

    /// <summary>Returns the second of the two pieces that follow one another.</summary>
    SpriteRenderer Scroll(SceneObject parent, Sprite sprite, float ratio, Vector3 place)
    {
        var piece = Ui.Image(parent, sprite).Object;
        piece.LocalPosition = place;
        Vector3 way = new(Countryside.Width, 0, 0);
        // The ratio doubles as the tag by which the pieces are found again, so two layers need
        // different ratios, here 5 and 3.
        var tag = (task_BG_Common.TAG_DATA)ratio;
        m_cmpBG.SetScrollBG(piece, ratio, way, place - way, place + way, place - way, tag);
        return m_cmpBG.GetObj(tag)![1]!.Get<SpriteRenderer>()!;
    }
}
