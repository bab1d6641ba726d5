namespace Kelu.Tests;

/// <summary>Finds red words that still scold while what they ask for is being done, and leads to a success.</summary>
sealed class ObeyedWords
{
    /// <summary>So long nobody minds them.</summary>
    const int MostFrames = 40;

    Caption? _caption;
    string? _obeyed;
    int _frames, _progress;
    bool _isDown;

    public HashSet<string> Faults { get; } = [];

    public void ReadFrame(FrameInput input)
    {
        if (keluGameInfo.GET_MG_STATE() != MG_STATE_DEF.RUN) return;
        if (_caption == null) _caption = Scenes.FindAll<Caption>().FirstOrDefault();
        string? words = RedWords.ShownBy(_caption);
        bool isDown = input.Fingers.Count > 0;
        if (isDown != _isDown) (_obeyed, _frames, _isDown) = (isDown ? null : words, 0, isDown);
        if (_obeyed == words) _frames++;
        if (_obeyed != null && _frames > MostFrames && RedWords.Progress > _progress) Faults.Add(_obeyed);
        _progress = RedWords.Progress;
    }
}
