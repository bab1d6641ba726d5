/*
 * Makes the two kinds of hand a tray can show: a pinching one with a trickle of particles, and a
 * flat one that pats. Both go through Build, which hangs the posed hand under a root of its own,
 * so moving the root moves the fingertips to a place. PatAt does that and starts the clip.
 */
namespace Kelu.MiniGames.MG046;

/// <summary>The player's hand, which lets powder trickle or pats it on. Its fingertips are at the origin.</summary>
sealed class FlouringHand : Component
{
    const string Patting = "Pat";
    const float Lifted = 4, Size = 0.8f;

    /// <summary>So high above the food powder falls from the fingertips.</summary>
    const float SprinklingHeight = 5;

    /// <summary>
    /// Wait keeps the hand hidden. A pat drops it from Lifted to the food within 0.07 seconds, has
    /// it up again at 0.33 and hides it there, just before the clip ends at 0.34.
    /// </summary>
    static readonly AnimationController Pats = new(
        Clip.Once("Wait").Show("Hand", false),
        Clip.Once(Patting, 0.34f).Show("Hand", true, (0.33f, false))
            .MoveY("Hand", Lifted, (0.07f, 0, Ease.InQuad), (0.33f, Lifted)));

    Animator? _pats;

    public static FlouringHand Trickling(SceneObject parent, Color powder)
    {
        var root = Build(parent, HandPose.Pinch, SprinklingHeight, yaw: -75);
        root.AddChild("Trickle", new(0, SprinklingHeight, 0)).Add(new ParticleEmitter
        {
            Sprites = [ParticleSprites.Bead], Color = powder, Rate = 70, MaxParticles = 40,
            Shape = EmitterShape.Cone(12, radius: 0.7f), Direction = -Vector3.UnitY,
            Lifetime = 0.4f, Speed = (5, 8), Size = (0.28f, 0.5f), Gravity = 30,
        });
        return root.Hidden().Add(new FlouringHand());
    }

    public static FlouringHand Pat(SceneObject parent)
    {
        var root = Build(parent, HandPose.Flat, height: 0, yaw: 0);
        return root.Add(new FlouringHand { _pats = root.Animate(Pats) });
    }

    /// <summary>
    /// Only for a hand made by Pat, as one made by Trickling has no animator in _pats.
    /// </summary>
    public void PatAt(Vector3 place)
    {
        Object.Position = place;
        _pats!.Play(Patting);
    }

    /// <summary>It reaches in from the near right.</summary>
    static SceneObject Build(SceneObject parent, HandPose pose, float height, float yaw)
    {
        var root = parent.AddChild(pose.ToString()).AsMover();
        var hand = root.AddChild("Hand", new(0, height, 0)).Turned(0, yaw, 0).AsMover().Add<ReachingHand>().Object;
        PlayerHand.Right(hand, pose).Object.At(-1.4f, 0.9f, 2.9f).Turned(-12, 28, 0).Scaled(Size);
        return root;
    }
}
