namespace Kelu.Benchmarks;

/// <summary>
/// How loud a stereo stream is to the ear, after ITU-R BS.1770: filtered as the head hears it, in overlapping blocks, without the
/// blocks that are silent or far below the rest. Streaming services aim at about -14 LUFS, television at -23.
/// </summary>
sealed class LoudnessMeter
{
    const int StepsInBlock = 4;
    const int FramesInStep = Mixer.Rate / 10;
    const double SilenceGate = -70, RelativeGate = -10;

    readonly Filter[] _filters = [new(), new()];
    readonly List<double> _steps = [];
    double _power;
    int _frames;

    /// <summary>Of the whole; minus infinity for silence.</summary>
    public double Lufs
    {
        get
        {
            var blocks = Blocks.Where(block => Decibels(block) > SilenceGate).ToList();
            double gate = Decibels(Mean(blocks)) + RelativeGate;
            return Decibels(Mean([.. blocks.Where(block => Decibels(block) > gate)]));
        }
    }

    /// <summary>Of the loudest 0.4 seconds.</summary>
    public double LoudestLufs => Decibels(Blocks.DefaultIfEmpty().Max());

    IEnumerable<double> Blocks => Enumerable.Range(0, Math.Max(0, _steps.Count - StepsInBlock + 1))
        .Select(first => _steps.GetRange(first, StepsInBlock).Average());

    public void Hear(ReadOnlySpan<float> stereo)
    {
        for (int i = 0; i < stereo.Length; i++)
        {
            double heard = _filters[i % 2].Pass(stereo[i]);
            _power += heard * heard;
            if (i % 2 == 0 || ++_frames < FramesInStep) continue;
            _steps.Add(_power / FramesInStep);
            (_power, _frames) = (0, 0);
        }
    }

    static double Mean(List<double> powers) => powers.Count == 0 ? 0 : powers.Average();

    static double Decibels(double power) => -0.691 + 10 * Math.Log10(power);

    /// <summary>The standard's two stages at 48 kHz: the head lifts what is high, and the ear misses what is very low.</summary>
    sealed class Filter
    {
        readonly Stage _head = new(1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585);
        readonly Stage _ear = new(1, -2, 1, -1.99004745483398, 0.99007225036621);

        public double Pass(double sample) => _ear.Pass(_head.Pass(sample));
    }

    sealed class Stage(double b0, double b1, double b2, double a1, double a2)
    {
        double _before, _beforeThat;

        public double Pass(double sample)
        {
            double inner = sample - a1 * _before - a2 * _beforeThat;
            double passed = b0 * inner + b1 * _before + b2 * _beforeThat;
            (_before, _beforeThat) = (inner, _before);
            return passed;
        }
    }
}
