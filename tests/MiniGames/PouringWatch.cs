namespace Kelu.Tests;

/// <summary>Watches a play, to tell whether any liquid is seen in its vessel before it is poured, or only after that.</summary>
sealed class PouringWatch
{
    /// <summary>So many frames are nothing to the eye.</summary>
    const int Grace = 5;

    readonly Dictionary<Liquid, int> _seen = [];

    public List<string> Faults { get; } = [];

    public void SeeFrame()
    {
        foreach (var liquid in Scenes.FindAll<Liquid>())
        {
            bool isSeen = liquid.Fill > 0 && liquid.Object.Scale.X > 0.01f;
            _seen[liquid] = isSeen ? _seen.GetValueOrDefault(liquid) + 1 : 0;
            if (_seen[liquid] == Grace && Scenes.FindAll<MG_InIngredAnim>().Find(IsElsewhere) is { } pour)
                Faults.Add($"{liquid.Object.Path} is seen while {pour.Object.Name} still holds it, or is empty.");
        }
    }

    static bool IsElsewhere(MG_InIngredAnim pour) =>
        pour.Get_InAnimStart() && !pour.IsEnd() && (pour.Poured == 0 || pour.IsEnd_IntoIngred());
}
