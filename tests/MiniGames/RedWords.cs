namespace Kelu.Tests;

/// <summary>
/// Reads what a caption says in red about the moment, while somebody plays who knows the game. What <see cref="Caption.Say"/>
/// tells is past, and may stand a while, but not beyond the next success.
/// </summary>
sealed class RedWords
{
    /// <summary>Nobody can read what is gone after fewer.</summary>
    const int FewestFrames = 20;

    const float Click = 10, SameThing = 60;

    /// <summary>They are about catching the dough. Spinning it anew, which stretches it too, is no answer to them.</summary>
    static readonly Enum[] ForTheNextToss = [MiniGames.MG146.Tip.Early, MiniGames.MG146.Tip.Late];

    readonly List<Vector2> _answers = [];
    Caption? _caption;
    string? _words;
    int _frames;
    bool _isDown, _isAnswered;

    /// <summary>The player may still do what it had in mind before the last fumble.</summary>
    bool _isSurprised;

    Vector2 _pressed, _finger;

    /// <summary>What was said about a mistake, and the frames since the player has done better.</summary>
    Enum? _said;
    int _framesSinceSuccess;
    bool _hasTriedAgain, _hasSucceeded;
    int _progress;

    public HashSet<string> Faults { get; } = [];

    /// <summary>What is done so far, in points or in pieces.</summary>
    public static int Progress => MG_NumberScore.c_NowScore + ((_GameMainCommon.s_GameMainObj as CookingGame)?.Done ?? 0);

    /// <summary>What a caption says in red about the moment.</summary>
    public static string? ShownBy(Caption? caption) =>
        caption is { IsWarning: true, Band: { ActiveInTree: true } band } && Caption.Said?.ToString() != band.Name
            ? band.Name : null;

    /// <param name="isFumbling">What the hand does now isn't what the player wants.</param>
    public void ReadFrame(FrameInput input, bool isFumbling)
    {
        _frames++;
        Follow(input, isFumbling);
        CompareWithProgress();
        if (_caption == null) _caption = Scenes.FindAll<Caption>().FirstOrDefault();
        string? words = ShownBy(_caption);
        if (words == _words) return;

        bool isCutShort = words != null || _isAnswered || keluGameInfo.GET_MG_STATE() != MG_STATE_DEF.RUN;
        if (_words != null && _frames < FewestFrames && !isCutShort) Faults.Add($"\"{_words}\" flashes up.");
        (_words, _frames, _isAnswered) = (words, 0, false);
        _answers.Clear();
    }

    /// <summary>A success is what brings points, or the game nearer to its end.</summary>
    void CompareWithProgress()
    {
        if (keluGameInfo.GET_MG_STATE() != MG_STATE_DEF.RUN) return;

        int progress = Progress;
        if (!Equals(Caption.Said, _said)) (_said, _hasTriedAgain, _hasSucceeded) = (Caption.Said, false, false);
        else if (progress > _progress && _hasTriedAgain && !_hasSucceeded && !ForTheNextToss.Contains(_said))
            (_hasSucceeded, _framesSinceSuccess) = (true, 0);
        _progress = progress;
        if (_said != null && _hasSucceeded && ++_framesSinceSuccess == FewestFrames) Faults.Add($"\"{_said}\" outlasts a success.");
    }

    void Follow(FrameInput input, bool isFumbling)
    {
        bool wasDown = _isDown;
        _isDown = input.Fingers.Count > 0;
        if (_isDown) _finger = input.Fingers[0].Position;
        if (_isDown && !wasDown) (_pressed, _isAnswered) = (_finger, true);
        _hasTriedAgain |= _isDown && !wasDown && !isFumbling;
        if (isFumbling)
        {
            _answers.Clear();
            _isSurprised = true;
        }
        else if (wasDown && !_isDown)
        {
            _isAnswered = true;
            if (_words != null && !_isSurprised) Answer(_finger - _pressed);
            _isSurprised = false;
        }
    }

    /// <summary>Words that are true ask for one thing, and are gone when it is done.</summary>
    void Answer(Vector2 way)
    {
        var answer = way.Length() < Click ? _pressed : way;
        if (_answers.Exists(other => Vector2.Distance(answer, other) > SameThing))
            Faults.Add($"\"{_words}\" still stands while something else is right.");
        _answers.Add(answer);
    }
}
