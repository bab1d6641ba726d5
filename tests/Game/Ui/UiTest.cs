namespace Kelu.Tests;

/// <summary>The base of tests that build pieces of interface on an empty page of a running game.</summary>
public abstract class UiTest : GameTest
{
    protected UiTest()
    {
        Launch.StartServices();
        Page = Ui.Group(null, "Page");
        Hand.Frames(2);
    }

    protected SceneObject Page { get; }

    /// <summary>A pixel that no button covers.</summary>
    protected static Vector2 Corner => new(8, 8);

    protected static float AlphaOf(SceneObject board) => board.Get<Renderer>()!.SharedMaterial.Color.A;

    /// <summary>Whether the player reads the object's letters from left to right.</summary>
    protected static bool ReadsRightly(SceneObject part) =>
        Hand.PlaceOf(part.Position + part.Right, part.Layer).X > Hand.PlaceOf(part.Position, part.Layer).X;

    /// <summary>Taps presents and coins away.</summary>
    protected void TapOnUntil(Func<bool> done)
    {
        for (int taps = 0; taps < 150 && !done(); taps++)
        {
            Hand.Tap(Corner);
            Hand.Wait(0.5f);
        }

        Assert.True(done());
    }

    /// <summary>Counts, from now on, the frames in which something is so.</summary>
    protected Tally Count(Func<bool> condition) => Page.Add(new Tally { Condition = condition });

    protected sealed class Tally : Component
    {
        public Func<bool> Condition = null!;
        public int Frames;

        protected override void OnLateUpdate() => Frames += Condition() ? 1 : 0;
    }
}
