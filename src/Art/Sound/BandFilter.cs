namespace Kelu.Art;

/// <summary>A band-pass filter whose centre may move from sample to sample (a state-variable filter).</summary>
internal struct BandFilter
{
    const double HighestHz = 16000;

    double _band;
    double _low;
    double _step;
    double _damping;

    /// <summary><paramref name="sharpness"/> is the centre divided by the width of the band.</summary>
    public void Tune(double hz, double sharpness)
    {
        _step = Math.Tan(Math.PI * Math.Clamp(hz, 20, HighestHz) / SoundRecipe.Rate);
        _damping = 1 / sharpness;
    }

    public double Pass(double sample)
    {
        double high = (sample - _low - (_step + _damping) * _band) / (1 + _step * (_step + _damping));
        double passed = _band + _step * high;
        _low += 2 * _step * passed;
        _band = passed + _step * high;
        return passed * _damping;
    }
}
