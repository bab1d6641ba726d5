/*
 * Checks where shapes can be stamped out of dough and how they are shaken loose. A stamp leaves
 * the shape stuck in the mould, and Swing has to free it before the next stamp. Begin, Stamp,
 * ShakeFree and Swing perform these steps, while the tests read Advice and Done. The places come
 * from the game's hints or from its cutter.
 */
using Kelu.MiniGames.MG054;

namespace Kelu.Tests;

public class MG054_Tests : MiniGameTest
{
    static MG054_DieDrawing Game => (MG054_DieDrawing)_GameMainCommon.s_GameMainObj!;

    static Vector2 FreePlace => PlaceOf(Game.Hints[1]);

    /// <summary>Offsets are in design units; the cutter is about 125 wide.</summary>
    [Theory]
    [InlineData(110, nameof(Tip.NoRoom))]
    [InlineData(132, nameof(Tip.Torn))]
    [InlineData(150, nameof(Tip.Shake))]
    public void AStampNeedsRoomBesideAHole(float offset, string answer)
    {
        Begin();
        Stamp(FreePlace);
        ShakeFree();
        // With a cutter 125 wide, an offset of 110 cuts into the first hole, 132 leaves a rim of
        // about 7 that tears, and 150 leaves about 25, which holds.
        Stamp(FreePlace + new Vector2(offset, 0));

        Assert.Equal(answer, $"{Game.Advice}");
    }

    /// <summary>The first stamps lie where they take up the room of several shapes; the others where the cutter waits.</summary>
    [Theory]
    [InlineData(0.17f, 0.5f, 0.83f)]
    [InlineData(0.5f, 0, 1)]
    [InlineData(0.33f, 0.67f, 0.05f)]
    public void ThereIsRoomForAllShapesWhereverTheFirstAreStamped(float one, float two, float three)
    {
        Begin();
        float[] first = [one, two, three];
        // The first and the last hint span the field, and the shares place the first stamps across
        // it at half its height.
        var (low, high) = (PlaceOf(Game.Hints[0]), PlaceOf(Game.Hints[^1]));
        var cutter = Game.Object.GetInTree<CutterHand>()!;
        for (int i = 0; i < MG054_DieDrawing.DIE_DRAWING_PLAY_MAX; i++)
        {
            Stamp(i < first.Length ? low + (high - low) * new Vector2(first[i], 0.5f)
                : Hand.PlaceOf(cutter.Object.Parent!.PointToWorld(cutter.Next!.Value + Vector3.UnitY)));
            // The request to shake shows that the stamp was accepted.
            Assert.Equal(Tip.Shake, Game.Advice);
            Swing(seconds: 0.1f);
            Hand.Wait(0.5f);
        }

        Assert.Equal(MG054_DieDrawing.DIE_DRAWING_PLAY_MAX, Game.Done);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    public void OnlyAQuickShakeFreesTheShape(int framesPerSecond)
    {
        Begin();
        // The same shakes must give the same result at both rates, so speed has to be judged by
        // time and not by frame.
        Hand.FramesPerSecond = framesPerSecond;
        Stamp(FreePlace);
        Swing(seconds: 0.6f);
        Assert.Equal(0, Game.Done);

        Swing(seconds: 0.1f);
        Hand.Wait(0.5f);
        Assert.Equal(1, Game.Done);
    }

    static Vector2 PlaceOf(MG_Line hint) => Hand.PlaceOf(hint.mdl.Position, hint.mdl.Layer);

    void Begin()
    {
        Launch.Open("MG054_DieDrawing", new() { Variant = 1 });
        WaitForPlay();
        Hand.Frames(2);
    }

    void Stamp(Vector2 place)
    {
        Hand.Tap(place);
        Hand.Wait(0.1f);
    }

    void ShakeFree()
    {
        Swing(seconds: 0.1f);
        Hand.WaitUntil(() => Game.IsAwaitingStamp, 1);
    }

    void Swing(float seconds)
    {
        // The mould must be stuck when this is called. Its place is read once, before the shaking
        // moves it.
        var (middle, way) = (Hand.PlaceOf(Game.StuckMould!.Position), new Vector2(45, 0));
        Hand.Press(middle);
        // After a first leg of 45 the legs are 90 long: 0.1 seconds each make 900 units a second,
        // 0.6 only 150. The loop stops as soon as the mould is free.
        for (int i = 0; i < 7 && Game.StuckMould != null; i++, way = -way) Hand.MoveTo(middle + way, seconds);
        Hand.Release();
    }
}
