namespace Kelu.MiniGames.MG113;

/// <summary>Food that gets done by degrees. Its models change only now and then, which nobody notices.</summary>
sealed class CookedFood(Action<float> show)
{
    const int Degrees = 50;

    int _shown = -1;

    /// <summary>From 0, as it goes into the pot, to 1.</summary>
    public float Done
    {
        set
        {
            int degree = (int)(Degrees * value);
            if (degree == _shown) return;
            _shown = degree;
            show((float)degree / Degrees);
        }
    }
}
