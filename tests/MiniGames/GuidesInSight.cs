namespace Kelu.Tests;

/// <summary>What a newcomer goes by: the hands and arrows that are seen, and the caption.</summary>
static class GuidesInSight
{
    /// <summary>A guide that is paler says that it isn't meant now.</summary>
    const float PalestMeant = 0.3f;

    public static Caption? ShownCaption => Scenes.FindAll<Caption>().Find(caption => caption.Band is { ActiveInTree: true });

    public static string Saying => ShownCaption?.Band!.Name ?? "nothing";

    /// <summary>Those that call on the player to do something now.</summary>
    public static IEnumerable<MG_Line> Meant => Shown.Where(IsMeant);

    /// <summary>Also those that only say where, or ask whether it is time.</summary>
    public static IEnumerable<MG_Line> Shown =>
        from guide in Scenes.FindAll<MG_Line>()
        where guide.bActive && guide.mdl.ActiveInTree && !guide.IsDemonstration
            && guide.mdl.Get<GuideRenderer>() is { Enabled: true } look && look.Material.Color.A > PalestMeant
            && look is StrokeGuide or TapGuide
        select guide;

    public static bool IsMeant(MG_Line guide) => guide.ico == null && guide.mdl.Get<GuideRenderer>()
        is StrokeGuide { Asks: false, Figure.Motion: not HandMotion.None } or TapGuide { Asks: false };
}
