using Kelu.MiniGames.MG054;

namespace Kelu.Tests;

public class MG054_Tests : MiniGameTest
{
    static MG054_DieDrawing Game => (MG054_DieDrawing)_GameMainCommon.s_GameMainObj!;

    static Vector2 FreePlace => Hand.PlaceOf(Game.Hints[1].mdl.Position, Game.Hints[1].mdl.Layer);

    /// <summary>Offsets are in design units; the cutter is about 141 wide.</summary>
    [Theory]
    [InlineData(110, nameof(Tip.NoRoom))]
    [InlineData(145, nameof(Tip.Torn))]
    [InlineData(175, nameof(Tip.Shake))]
    public void AStampNeedsRoomBesideAHole(float offset, string answer)
    {
        Begin();
        Stamp(FreePlace);
        ShakeFree();
        Stamp(FreePlace + new Vector2(qzInputLength.ConvF(offset), 0));

        Assert.Equal(answer, $"{Game.Advice}");
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    public void OnlyAQuickShakeFreesTheShape(int framesPerSecond)
    {
        Begin();
        Hand.FramesPerSecond = framesPerSecond;
        Stamp(FreePlace);
        Swing(seconds: 0.6f);
        Assert.Equal(0, Game.s_GoodHoleNum);

        Swing(seconds: 0.1f);
        Hand.Wait(0.5f);
        Assert.Equal(1, Game.s_GoodHoleNum);
    }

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
        var (middle, way) = (Hand.PlaceOf(Game.StuckMould!.Position), new Vector2(qzInputLength.ConvF(45), 0));
        Hand.Press(middle);
        for (int i = 0; i < 7 && Game.StuckMould != null; i++, way = -way) Hand.MoveTo(middle + way, seconds);
        Hand.Release();
    }
}
