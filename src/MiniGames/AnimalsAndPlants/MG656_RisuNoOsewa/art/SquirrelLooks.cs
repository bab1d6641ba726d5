/*
 * Shows each step of a squirrel with a clip, a face and a turn of the tail, while the squirrel
 * itself decides when. Build hangs a swaying group under the squirrel; Wait starts the sway,
 * GetCross and Eat end it, and Leave follows one of those two. The clips take their lengths from
 * the squirrel's frame counts, at 60 to the second, so that they end with their step.
 */
using static Kelu.MiniGames.MG656.MG656_RisuNoOsewa_task_Risu;

namespace Kelu.MiniGames.MG656;

/// <summary>How a squirrel comes out, begs, sulks and munches.</summary>
sealed class SquirrelLooks : Component
{
    const string Looks = "Looks", Head = "Head", Paws = "Paws", Acorn = "Acorn";
    const string Coming = "Come", Waiting = "Wait", Eating = "Eat", Leaving = "Leave", Cross = "Cross";
    const float ClosedTail = 30, TailSeconds = 0.5f, Forever = 100;
    const float F_SPEED_SHAKE = 35, F_PARA_SHAKE = 8;

    static readonly Color[] Furs = [Squirrel.Russet, Squirrel.Smoky, Squirrel.Chestnut];

    /// <summary>
    /// Every CrossFrames that a hole can have needs its own CrossFor here, since GetCross finds the
    /// clip by that number, as in Cross40.
    /// </summary>
    static readonly AnimationController Moves = new(
        Clip.Once(Coming, F_TIME_IN / 60).Scale(Looks, 0, 1, 1.1f, 1),
        Clip.Loop(Waiting, 40 / 60f).MoveY(Paws, 0, 5, 0),
        CrossFor(40), CrossFor(20),
        Clip.Once(Eating, F_TIME_SUCCESS / 60).Show(Acorn, true).MoveY(Acorn, 26, (5 / 60f, 0), 0)
            .Squash(Looks, 1, (0.06f, 0.86f), (0.16f, 1.1f), (0.25f, 1), 1)
            .MoveY(Head, 0, -3, 0, -3, 0, -3, 0, -3, 0, -3, 0, -3, 0, -3, 0),
        Clip.Once(Leaving, F_TIME_OUT / 60).Scale(Looks, 1, 0));

    LivingFigure _figure = null!;
    SceneObject _tail = null!;
    Animator _motion = null!;
    task_ModelEffect_Yureru? m_compShake;

    public static SquirrelLooks Build(SceneObject squirrel, int kind)
    {
        var sway = Ui.Group(squirrel, "Sway");
        // The kind is tree + hole, so neighbouring holes of a tree differ in fur: tree 1, hole 2
        // gives 3 % 3 = 0, Russet.
        var figure = Squirrel.Build(Ui.Group(sway, Looks), Furs[kind % Furs.Length]);
        // Stays hidden until the Eating clip shows it; the clip finds it by this name.
        Ui.Image(figure.Object.Child("Body"), Squirrel.Acorn, 0, 58, name: Acorn).Object.Hidden();
        var tail = figure.Object.Descendant("Tail")!;
        tail.LocalAngles = new(0, 0, -ClosedTail);
        return sway.Add(new SquirrelLooks { _figure = figure, _tail = tail, _motion = sway.Animate(Moves) });
    }

    public void LookAt(Vector3 place) => _figure.Face.LooksAt = place;

    public void Wait()
    {
        _motion.Play(Waiting, 0.05f);
        TurnTail(0);
        m_compShake = task_ModelEffect_Yureru.Entry(Object, eMODELEFFECT_MODE_DEF.ROT_Z, F_SPEED_SHAKE, F_PARA_SHAKE);
    }

    public void GetCross(float frames)
    {
        StandStill();
        _figure.Face.Feel(Mood.Grumpy, Forever);
        _motion.Play($"{Cross}{frames}");
        TurnTail(-ClosedTail);
    }

    /// <summary>It stamps so hard that bark flies.</summary>
    public void Puff() => BarkChips.Burst(Object.Parent!);

    public void Eat()
    {
        StandStill();
        // Brings its eyes back to itself, wherever a dropped acorn had drawn them.
        LookAt(Object.Position);
        _figure.Face.Feel(Mood.Laughing, Forever);
        _motion.Play(Eating);
        TurnTail(-ClosedTail);
    }

    public void Leave() => _motion.Play(Leaving);

    /// <summary>It swells with anger, shakes, and draws in its head.</summary>
    static Clip CrossFor(float frames) => Clip.Once($"{Cross}{frames}", frames / 60)
        .Stretch(Looks, Vector3.One, new Vector3(1, 1.15f, 1)).MoveY(Head, 0, -4).MoveX(Looks, 0, 3, -3, 3, -3, 3, -3, 3, 0);

    /// <summary>
    /// There is no sway to end if the squirrel is fed while it still comes out, or once it is
    /// cross.
    /// </summary>
    void StandStill()
    {
        m_compShake?.Releas_Yureru();
        m_compShake = null;
    }

    void TurnTail(float degrees)
    {
        // A turn lasts half a second, and an acorn may come sooner; the old turn must not pull
        // against the new one.
        Tween.Stop(_tail);
        Tween.TurnToLocal(_tail, new(Z: degrees), TailSeconds, Ease.OutSine);
    }
}
