/*
 * Builds a goldfish's body, tail and shadow once, and poses them whenever Turn is called. Wag
 * phase and smoothed heading last from call to call, so Turn needs the frames that have passed
 * since the one before.
 */
namespace Kelu.MiniGames.MG655;

enum FishMood { Calm, Flapping, Fleeing, Caught }

/// <summary>Turns a goldfish to where it heads, and wags its tail the faster, the more excited it is.</summary>
sealed class FishLooks
{
    const float F_TIME_NORMAL_ANIM = 30, F_TIME_GOLD_ANIM = 10, F_TIME_QUICK_ANIM = 5;
    const float Wag = 24, Sway = 15, BodyDepth = -6, ShadowDepth = -4;

    static readonly Vector2 ShadowOffset = new(5, -13);

    readonly SceneObject _body, _tail, _shadow;
    readonly SpriteRenderer _trunk;
    readonly Sprite _calm, _startled;
    readonly float _calmFrames;
    float? _heading;
    /// <summary>
    /// A random start keeps the fish from wagging in step.
    /// </summary>
    float _phase = qzRand.qzGetRand(360);

    public FishLooks(SceneObject fish, FISH_TYPE type)
    {
        (_calm, _startled) = (GoldfishArt.Body(type, isStartled: false), GoldfishArt.Body(type, isStartled: true));
        _calmFrames = type == FISH_TYPE.GOLD ? F_TIME_GOLD_ANIM : F_TIME_NORMAL_ANIM;
        _shadow = Ui.Group(fish, "Shadow", ShadowOffset.X, ShadowOffset.Y, ShadowDepth);
        Ui.Image(_shadow, GoldfishArt.Shadow(type));
        _body = Ui.Group(fish, "FishModel", z: BodyDepth);
        _tail = Ui.Image(_body, GoldfishArt.Tail(type), GoldfishArt.TailRoot(type)).Object;
        _trunk = Ui.Image(_body, _calm);
    }

    public void Turn(float heading, float frames, FishMood mood)
    {
        // Half a wave takes 30 frames for a calm fish, 10 for a calm golden one and 5 in another
        // mood.
        _phase = (_phase + 180 * frames / (mood == FishMood.Calm ? _calmFrames : F_TIME_QUICK_ANIM)) % 360;
        // Going 1 - e^-0.2, or 18 %, of the way per frame turns equally fast at any frame rate;
        // the first call takes the heading as it is.
        _heading = Maths.LerpAngle(_heading ?? heading, heading, 1 - MathF.Exp(-0.2f * frames));
        float wave = Maths.Sin(_phase), sway = mood == FishMood.Caught ? Sway * wave : -0.12f * Wag * wave;
        _tail.LocalAngles = new(0, 0, Wag * wave);
        _body.LocalAngles = _shadow.LocalAngles = new(0, 0, _heading.Value + sway);
        _trunk.Sprite = mood is FishMood.Fleeing or FishMood.Caught ? _startled : _calm;
    }
}
