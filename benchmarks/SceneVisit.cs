using Kelu.Game;

namespace Kelu.Benchmarks;

/// <summary>
/// One visit to a scene with a stopwatch, from behind the closed curtain on: a game is played by its hand, and on a menu one of
/// the buttons may be pressed. The hand plays at few frames a second, so that two visits to everything take a quarter of an hour.
/// </summary>
sealed class SceneVisit
{
    const int FramesPerSecond = 20, StarsToWin = 3;
    const double RealFrame = 1000 / 60.0;
    const float LongestCurtain = 3, SecondsToLook = 1.5f, SecondsAfterPress = 1;

    readonly FrameTimes _times = new();
    readonly GameWindow _window;
    readonly string _scene;
    readonly Hand _hand;

    public SceneVisit(GameWindow window, string scene)
    {
        (_window, _scene, _hand) = (window, scene, new(Time) { FramesPerSecond = FramesPerSecond });
        Launch.StartServices();
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        new Hand().WaitUntil(() => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE);
        Launch.Open(scene);
        if (!_hand.TryWaitUntil(() => _MenuSystem.GET_CURTAIN_STATUS() != CURTAIN_MODE.CLOSE, LongestCurtain))
            _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
    }

    /// <summary>What a player sees. While the curtain is closed nobody notices a slow frame.</summary>
    public IEnumerable<FrameTimes.Frame> InSight => _times.Frames.Where(frame => !frame.Hidden && frame.Scene == _scene);

    /// <summary>For how long the curtain stays closed, where no frame is shown for less than a screen takes.</summary>
    public double ToEnter => _times.Frames.TakeWhile(frame => frame.Hidden).Sum(frame => Math.Max(frame.Whole, RealFrame));

    /// <param name="seconds">So much of the play is seen, and then how it ends.</param>
    public void Play(float seconds)
    {
        float played = 0;
        GameContent.PlayerOf(_scene)!.PlayThrough(StarsToWin, RunFrame, FramesPerSecond);
        _hand.Wait(SecondsAfterPress);

        void RunFrame(FrameInput input, float length)
        {
            if (keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN) played += length;
            if (played < seconds) Time(input, length);
            else World.Current.Step(input, length);
        }
    }

    /// <summary>Looks at a menu, presses the button of this name, and answers what buttons there were.</summary>
    public List<string> Press(string button)
    {
        _hand.Wait(SecondsToLook);
        var offered = RecipePlayer.OfferedButtons;
        if (offered.Find(it => it.Object.Name == button) is { } chosen) _hand.Tap(chosen.Object);
        _hand.Wait(SecondsAfterPress);
        return [.. offered.Select(it => it.Object.Name).Distinct()];
    }

    void Time(FrameInput input, float length) => _times.Measure(World.Current, input, length, _window);
}
