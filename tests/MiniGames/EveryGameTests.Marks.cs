namespace Kelu.Tests;

// The cross that marks a mistake hides no word, no gauge and no row of jobs.
public partial class EveryGameTests
{
    const int FramesBetweenLooks = 20;

    /// <summary>How much of the picture's height the splat reaches from its middle, but for its tips.</summary>
    const float ReachOfASplat = 0.3f;

    int _framesOfMarks;

    void MarksMustHideNothing()
    {
        if (_framesOfMarks++ % FramesBetweenLooks != 0) return;
        foreach (var mark in Scenes.FindAll<eff_Gusha>().Where(static mark => mark.IsGrown))
        {
            var picture = mark.Object.GetInTree<SpriteRenderer>()!;
            var place = Hand.PlaceOf(picture.Bounds.Center, picture.Object.Layer) - Screen.Middle;
            Assert.DoesNotContain(ToBeRead.Plates, plate => plate.Touches(place, ReachOfASplat * picture.Bounds.Size.Y));
        }
    }
}
