namespace Kelu.MiniGames.MG030;

/// <summary>A piece of food on a skewer.</summary>
sealed class MG030_IngredChild : Component
{
    const float BrowningSpeed = 4;

    /// <summary>By doneness level, from raw to burnt.</summary>
    public Material[] Looks = [];

    Material _shown = null!;
    int m_iBurnLevel;
    float _seconds = float.MaxValue;

    public void SetBurnLevel(int level) => (m_iBurnLevel, _seconds) = (level, 0);

    protected override void OnStarted()
    {
        _shown = Object.GetInTree<MeshRenderer>()!.Material;
        _shown.Approach(Looks[0], 1);
    }

    /// <summary>It rests between the levels, so that nothing has to be drawn anew.</summary>
    protected override void OnUpdate()
    {
        if (_seconds > 5 / BrowningSpeed) return;
        _seconds += Time.Delta;
        _shown.Approach(Looks[m_iBurnLevel], 1 - MathF.Exp(-BrowningSpeed * Time.Delta));
    }
}
