namespace Kelu.MiniGames.MG046;

/// <summary>The coats of a piece of food, one over the other. They grow smoothly, though the rules go in steps.</summary>
sealed class CoatStack : Component
{
    public static readonly Animated<float> Covering =
        Animated.Of<CoatStack, float>(it => it.Covered, (it, value) => it.Covered = value);

    const float CoatsASecond = 1.6f;

    /// <summary>From the first to the last.</summary>
    public Coating[] Coats = [];

    /// <summary>Seeds that stick to it, a handful after the other.</summary>
    public SceneObject[] Seeds = [];

    float _shown;

    /// <summary>How many coats it has got; at 0.5 it is half in the first.</summary>
    public float Covered { get; set; }

    protected override void OnLateUpdate()
    {
        if (_shown == Covered) return;

        _shown = Maths.MoveTowards(_shown, Covered, CoatsASecond * Time.Delta);
        for (int i = 0; i < Coats.Length; i++)
        {
            // What lies under a whole coat needn't be drawn.
            Coats[i].Amount = i + 1 < Coats.Length && _shown >= i + 2 ? 0 : _shown - i;
        }

        for (int i = 0; i < Seeds.Length; i++) Seeds[i].Active = _shown > (i + 0.5f) / Seeds.Length;
    }
}
