/*
 * Keeps a front and a side view of one car in a common group, whose animator moves both. Build
 * shows the front and hides the side; Turn blends from one to the other, and HideFront has to
 * follow once that blend is over. DriveOff then adds rolling tires and exhaust. Moods go to the
 * faces of both views, so they carry over from one view to the other.
 */
namespace Kelu.MiniGames.MG666;

/// <summary>How a car looks and moves: two views of it, each with a face in its windscreen.</summary>
sealed class CarLooks : Component
{
    /// <summary>
    /// These names are also the paths by which the Turning clip finds the two groups, so both uses
    /// must agree.
    /// </summary>
    const string Front = "Front", Side = "Side";
    const string Resting = "Rest", Coming = "Come", Hopping = "Hop", Turning = "Turn", Driving = "Drive";
    const float Ground = 14, Forever = 100, TireSpeed = 10;

    /// <summary>
    /// An empty path moves the whole group. Coming, Hopping and Turning pass into Resting by
    /// themselves, while Driving loops until something else is played. Turning squeezes the front
    /// to 0.6 of its width as the side widens from 0.6, which looks like one body turning.
    /// </summary>
    static readonly AnimationController Moves = new AnimationController(
        Clip.Loop(Resting, 2.4f).Squash("", 1, 1.012f, 1),
        Clip.Once(Coming, 0.5f).Scale("", 0.8f, 1).MoveY("", 0, 15, 0, 15, 0, 15, 0),
        Clip.Once(Hopping, 1 / 3f).MoveY("", 0, 20, 0, 20, 0).Squash("", 1, 1.06f, 0.94f, 1.04f, 1),
        Clip.Once(Turning, 1 / 3f).Stretch(Front, Vector3.One, new Vector3(0.6f, 1, 1))
            .Stretch(Side, new Vector3(0.6f, 1, 1), Vector3.One),
        Clip.Loop(Driving, 1 / 6f).MoveY("", 0, 20, 0)).Then(Coming, Resting).Then(Hopping, Resting).Then(Turning, Resting);

    /// <summary>
    /// At the right end of the side view, which is the rear since the car looks to the left.
    /// </summary>
    static readonly Vector2 Exhaust = new(262, -44);

    Animator _animator = null!;
    SceneObject _front = null!, _side = null!;
    LivingFace[] _faces = [];

    public static CarLooks Build(SceneObject car, int color)
    {
        var looks = Ui.Group(car, "Looks", y: Ground);
        var (front, side) = (Ui.Group(looks, Front), Ui.Group(looks, Side));
        Ui.Image(front, CarArt.Front(color), y: CarArt.Height);
        // So that the turn doesn't stumble. Its parts are small.
        Ui.Image(side, CarArt.Side(color), y: CarArt.Height).Object.ShowSoon();
        return looks.Add(new CarLooks
        {
            _front = front,
            _side = side.Hidden(),
            _faces =
            [
                LivingFace.Build(front, CarArt.FrontFace.X, CarArt.FrontFace.Y, 2.1f, Mood.Shy),
                LivingFace.Build(side, CarArt.SideFace.X, CarArt.SideFace.Y, 1.5f, Mood.Shy),
            ],
            _animator = looks.Animate(Moves),
        });
    }

    /// <summary>
    /// A part goes into the view that it belongs to, and so fades and hops along with it.
    /// </summary>
    public SceneObject ViewOf(CarPart part) => part.IsFront ? _front : _side;

    public void RollIn(float frames)
    {
        Fade(_front, eCELLFADE_MODE.IN, frames);
        _animator.Play(Coming);
    }

    public void Enjoy()
    {
        _animator.Play(Hopping);
        Feel(Mood.Laughing, 0.9f);
    }

    public void Suffer() => Feel(Mood.Surprised, 1.5f);

    public void Turn(float frames)
    {
        Fade(_front, eCELLFADE_MODE.OUT, frames);
        // Build has hidden the side, so it must be active before it can be seen fading in. For the
        // given frames both views are drawn.
        _side.Active = true;
        Fade(_side, eCELLFADE_MODE.IN, frames);
        _animator.Play(Turning);
    }

    /// <summary>The turn is over.</summary>
    public void HideFront() => _front.Active = false;

    public void DriveOff(SceneObject[] tires)
    {
        Feel(Mood.Singing, Forever);
        _animator.Play(Driving);
        // The same speed serves as increase, limit and starting push, with no decrease, so the
        // tires roll at full pace from the start.
        foreach (var tire in tires)
        {
            var roll = task_ModelRolling.Entry(tire, 2);
            roll.SetRollDecrease(0);
            roll.SetRollIncrease(TireSpeed);
            roll.SetRollSpdMax(TireSpeed);
            roll.AddSpeed(TireSpeed);
        }
        var exhaust = Ui.Group(Object, "Exhaust", Exhaust.X, Exhaust.Y, -8);
        // World space leaves the puffs where they came out while the car drives on; they blow to
        // the right, away from its rear.
        exhaust.Add(new ParticleEmitter
        {
            Sprites = [ParticleSprites.Puff], Rate = 22, Space = ParticleSpace.World, Direction = Vector3.UnitX,
            Shape = EmitterShape.Cone(18), Speed = (60, 130), Drag = 2, Lifetime = (0.5f, 0.7f), Size = (44, 70),
            Rotation = (-25, 25), SizeOverLife = [0.4f, 1, 0.9f, 0],
        });
    }

    static void Fade(SceneObject view, eCELLFADE_MODE mode, float frames) =>
        task_CellFade.EntryTask_Kill(view, eCELLFADE_TYPE.ALPHA, mode, frames, useBase: true);

    void Feel(Mood mood, float seconds)
    {
        foreach (var face in _faces) face.Feel(mood, seconds);
    }
}
