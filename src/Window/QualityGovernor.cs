namespace Kelu.Window;

/// <summary>
/// Chooses the quality from the time that frames really take: a step down as soon as they are too slow, a step up after a long
/// easy stretch, but never again to a level that has failed. It judges each scene apart, so that one busy game doesn't spoil all.
/// </summary>
public sealed class QualityGovernor(Quality start, Quality best)
{
    const int FramesBetweenSamples = 10;
    const int SamplesJudged = 9;
    const double TooSlowMilliseconds = 15;
    const double EasyMilliseconds = 5;
    const int EasySamplesToRise = 60;

    readonly Dictionary<string, Verdict> _verdicts = [];
    Verdict _verdict = new(start < best ? start : best, best);
    string? _scene;
    int _frame;
    int _samples;
    int _slowSamples;
    int _easyInARow;

    public Quality Quality => _verdict.Level;

    /// <summary>The level that most scenes have settled on. New ones start with it.</summary>
    public Quality Usual
    {
        get
        {
            var levels = _verdicts.Values.Where(it => it.WasJudged).Select(it => it.Level).Order().ToList();
            return levels.Count > 0 ? levels[levels.Count / 2] : Quality;
        }
    }

    public void Follow(string scene)
    {
        if (scene == _scene) return;
        if (!_verdicts.ContainsKey(scene)) _verdicts[scene] = new(Usual, best);
        (_scene, _verdict) = (scene, _verdicts[scene]);
        (_samples, _slowSamples) = (0, 0);
    }

    /// <summary>Counts a frame and says whether to measure it. Measuring waits for the graphics card, so few are.</summary>
    public bool WantsSample() => ++_frame % FramesBetweenSamples == 0;

    public void Judge(double milliseconds)
    {
        _easyInARow = milliseconds < EasyMilliseconds ? _easyInARow + 1 : 0;
        if (_easyInARow >= EasySamplesToRise && Quality < _verdict.Best) (_verdict.Level, _easyInARow) = (Quality + 1, 0);

        // Loading and a gliding camera are slow for a moment at any level; only a clear majority counts.
        if (milliseconds > TooSlowMilliseconds) _slowSamples++;
        if (++_samples < SamplesJudged) return;
        if (_slowSamples >= SamplesJudged - 2 && Quality > Quality.Lowest) _verdict.Best = --_verdict.Level;
        (_samples, _slowSamples, _verdict.WasJudged) = (0, 0, true);
    }

    sealed class Verdict(Quality level, Quality best)
    {
        public Quality Level = level;
        public Quality Best = best;
        public bool WasJudged;
    }
}
