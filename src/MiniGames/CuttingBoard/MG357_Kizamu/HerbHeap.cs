namespace Kelu.MiniGames.MG357;

/// <summary>Herbs on the board: tufts that hop aside under the blade, and are whole at first and fine at last.</summary>
sealed class HerbHeap : Component
{
    /// <summary>The share of its width by which the heap has spread in the end.</summary>
    const float Spreading = 0.22f;

    /// <summary>So far from the edge the herbs still hop.</summary>
    const float Reach = 6;

    public Tuft[] Tufts = [];

    /// <summary>From 0 for whole herbs to 1 for finely chopped ones.</summary>
    public float Fineness
    {
        get;
        set
        {
            field = value;
            foreach (var tuft in Tufts) tuft.Show((int)MathF.Round(value * (Tuft.Looks - 1)), 1 + Spreading * value);
        }
    }

    /// <param name="x">Where the edge comes down.</param>
    public void Toss(float x)
    {
        foreach (var tuft in Tufts)
            if (MathF.Abs(tuft.Object.LocalPosition.X - x) is var away and < Reach) tuft.Hop(1 - away / Reach);
    }
}
