using System.Reflection;

namespace Kelu.Game;

/// <summary>
/// Somebody who knows how to play one mini-game, for the tests and for <c>./play --hand</c>. It may look at the game as a
/// person looks at the screen, but acts only through the hand. A class that derives from this is found by itself.
/// </summary>
public abstract partial class MiniGamePlayer
{
    /// <summary>No game lasts longer than this, in seconds, at any difficulty.</summary>
    const float LongestPlay = 600;

    // What tells an ordinary player from a good one, apart from the hand.
    const float OrdinarySlowness = 1.7f;
    const int OrdinaryMovesPerSlip = 10;

    readonly Random _dice = new(1);

    /// <summary>The name of the game's scene.</summary>
    public abstract string Scene { get; }

    /// <summary>So long does it play for points, in seconds. Games in which skill wins time would otherwise never end.</summary>
    public float LongestChallenge { get; set; } = 100;

    protected Hand Hand { get; private set; } = null!;

    /// <summary>
    /// Whether it thinks as slowly and errs as often as an ordinary player. <see cref="OrdinaryHand"/> is for the hand.
    /// </summary>
    public bool IsOrdinary { get; set; }

    /// <summary>Whether it plays a challenge, for as many points as it can get in the time.</summary>
    protected static bool IsForPoints => keluGameInfo.CHK_MENU_MODE_CHALLENGE();

    /// <summary>What this play aims at, from 3 to 0. A play for points aims at 3.</summary>
    protected int Stars { get; private set; }

    public static IEnumerable<MiniGamePlayer> AllIn(IEnumerable<Assembly> assemblies) =>
        from type in assemblies.SelectMany(assembly => assembly.GetTypes())
        where !type.IsAbstract && type.IsAssignableTo(typeof(MiniGamePlayer))
        orderby type.FullName
        select (MiniGamePlayer)Activator.CreateInstance(type, nonPublic: true)!;

    /// <summary>
    /// Whether the game's rules can give this many stars in a variant: a counter of two, for one, never gives two.
    /// </summary>
    public virtual bool CanEarn(int stars, int variant) => true;

    /// <summary>
    /// Which of the game's own numbers keeps an ordinary hand from two stars at the easy difficulty; null where nothing does.
    /// </summary>
    public virtual string? WhyTooHardForAnOrdinaryHand(int variant) => null;

    /// <summary>
    /// What no hand or arrow can show, so that copying them earns no star at the easy difficulty; null where it does.
    /// </summary>
    public virtual string? WhyCopyingIsNotEnough => null;

    /// <summary>Whether a score game gives points even to somebody who only watches.</summary>
    public virtual bool EarnsByWatching => false;

    /// <summary>Waits for the count-down and plays until the game has a grade.</summary>
    /// <param name="runFrame">Runs one frame of the given length.</param>
    public void PlayThrough(int stars, Action<FrameInput, float> runFrame, int framesPerSecond = 60)
    {
        new Hand(runFrame) { FramesPerSecond = framesPerSecond }.WaitUntil(IsPlayUnderWay);

        float played = 0;
        Stars = stars;
        Hand = new(RunFrameOfPlay) { FramesPerSecond = framesPerSecond };
        // The hand's calls only return when they are done, so exceptions are the way out of them.
        try
        {
            try
            {
                Play();
            }
            catch (Enough)
            {
                Hand = new(RunFrameOfPlay) { FramesPerSecond = framesPerSecond };
            }
            while (true) Hand.Frames();
        }
        catch (GameOver)
        {
        }

        void RunFrameOfPlay(FrameInput input, float seconds)
        {
            runFrame(input, seconds);
            if (!IsPlayUnderWay()) throw new GameOver();
            bool hadEnough = played > LongestChallenge;
            if ((played += seconds) > LongestPlay) throw new TimeoutException($"{Scene} does not end.");
            if (!hadEnough && played > LongestChallenge && IsForPoints) throw new Enough();
        }
    }

    /// <summary>
    /// Plays for <see cref="Stars"/>, from the end of the count-down. It is cut short when the game ends, so it may loop for
    /// ever; if it returns first, the hand rests until the time is up.
    /// </summary>
    protected abstract void Play();

    /// <summary>Looks and decides for this long; an ordinary player takes longer.</summary>
    protected void Think(float seconds) => Hand.Wait(IsOrdinary ? OrdinarySlowness * seconds : seconds);

    /// <summary>Whether this move is to go wrong, as some do for an ordinary player.</summary>
    protected bool Slips() => IsOrdinary && _dice.Next(OrdinaryMovesPerSlip) == 0;

    static bool IsPlayUnderWay() => _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE);

    sealed class GameOver : Exception;

    sealed class Enough : Exception;
}

/// <summary>A player that looks at the game's main component.</summary>
public abstract class MiniGamePlayer<TGame> : MiniGamePlayer where TGame : Component
{
    protected static TGame Game => (TGame)_GameMainCommon.s_GameMainObj!;
}
