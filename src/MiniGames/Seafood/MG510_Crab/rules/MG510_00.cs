namespace Kelu.MiniGames.MG510;

/// <summary>
/// The controller of a crab, or of one of its legs. What moves by itself has animators, which stand still at first.
/// </summary>
sealed class MG510_00 : Component
{
    const int Layer = 0;

    /// <summary>The crab's body; or the meat of a leg, with all that comes along when it is pulled.</summary>
    public SceneObject head = null!;

    /// <summary>
    /// The crab's legs in the order of cutting, one side after the other; or the part of a leg that bends, and the shell.
    /// </summary>
    public SceneObject[] pos = [];

    /// <summary>Where each leg is worked.</summary>
    public SceneObject[] Locators = [];

    /// <summary>The meat of a leg without the tip.</summary>
    public SceneObject? Flesh;

    /// <summary>The cracks of a leg, which show one after the other.</summary>
    public SceneObject[] Cracks = [];

    /// <summary>Whether the head's animation has played half way.</summary>
    public bool IsHalfWay => qzModelAnim_Mecanim.GetNowNormalizeTime(HeadAnimator, Layer) >= 0.5f;

    Animator HeadAnimator => head.Get<Animator>()!;

    public void playHead() => qzModelAnim_Mecanim.SetResume(HeadAnimator);

    /// <summary>From a leg to the last.</summary>
    public void playLegs(int idx)
    {
        foreach (var leg in pos.AsSpan(idx)) qzModelAnim_Mecanim.SetResume(leg.Get<Animator>());
    }

    /// <summary>Stops and rewinds everything.</summary>
    public void Rest()
    {
        Rest(HeadAnimator);
        foreach (var leg in pos) Rest(leg.Get<Animator>()!);
    }

    /// <summary>Shows how near a leg is to breaking.</summary>
    public void Crack(int swings, int needed)
    {
        for (int i = 0; i < Cracks.Length; i++) Cracks[i].Active = i * needed < swings * Cracks.Length;
    }

    /// <summary>Leaves most of the meat in the shell.</summary>
    public void Tear() => Flesh!.LocalScale *= new Vector3(0.35f, 1, 1);

    static void Rest(Animator animator)
    {
        qzModelAnim_Mecanim.SetStop(animator);
        qzModelAnim_Mecanim.SetReset(animator, Layer);
    }
}
