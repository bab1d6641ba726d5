namespace Kelu.Window;

/// <summary>
/// Chooses the quality from the time that frames really take: a step down as soon as they are too slow, a step up after a long
/// easy stretch, but never again to a level that has failed.
/// </summary>
public sealed class QualityGovernor(Quality start, Quality best)
{
    const int FramesBetweenSamples = 10;
    const int SamplesJudged = 9;
    const double TooSlowMilliseconds = 13;
    const double EasyMilliseconds = 5;
    const int EasySamplesToRise = 60;

    Quality _best = best;
    int _frame;
    int _samples;
    int _slowSamples;
    int _easyInARow;

    public Quality Quality { get; private set; } = start < best ? start : best;

    /// <summary>Counts a frame and says whether to measure it. Measuring waits for the graphics card, so few are.</summary>
    public bool WantsSample() => ++_frame % FramesBetweenSamples == 0;

    public void Judge(double milliseconds)
    {
        _easyInARow = milliseconds < EasyMilliseconds ? _easyInARow + 1 : 0;
        if (_easyInARow >= EasySamplesToRise && Quality < _best) (Quality, _easyInARow) = (Quality + 1, 0);

        // Loading and a gliding camera are slow for a moment at any level; only a clear majority counts.
        if (milliseconds > TooSlowMilliseconds) _slowSamples++;
        if (++_samples < SamplesJudged) return;
        if (_slowSamples >= SamplesJudged - 2 && Quality > Quality.Lowest) _best = --Quality;
        (_samples, _slowSamples) = (0, 0);
    }
}
