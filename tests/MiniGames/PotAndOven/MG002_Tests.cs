using Kelu.MiniGames.MG002;

namespace Kelu.Tests;

public class MG002_Tests : MiniGameTest
{
    static MG002_Ageru_Sub Pot => ((MG002_Ageru)_GameMainCommon.s_GameMainObj!).Sub;

    /// <summary>Variant 1 has twelve small pieces, the others five.</summary>
    [Theory, Trait("Speed", "Slow")]
    [InlineData(0, 2, 1), InlineData(0, 3, 0.3f), InlineData(0, 5, 0.1f), InlineData(1, 4, 1), InlineData(1, 5, 0.3f)]
    public void ManyPiecesCoolTheOil(int variant, int pieces, float speed)
    {
        Launch.Open("MG002_Ageru", new() { Variant = variant });
        WaitForPlay();

        for (int i = 0; i < pieces; i++) Carry(Pot.m_listFood.FindLast(static piece => piece.IsRaw)!, Pot.OverPot);
        Hand.WaitUntil(() => Pot.m_sFoodNabeCnt == pieces, 3);
        Hand.Frames(2);

        Assert.Equal(speed, Pot.m_fFrameAdd_Nabe);
    }

    [Theory, InlineData(0, 2), InlineData(1, 4)]
    public void WhoGoesOnIsToldToWaitBeforeTheNextPiece(int variant, int room)
    {
        Launch.Open("MG002_Ageru", new() { Variant = variant });
        WaitForPlay();

        for (int i = 0; i < room; i++)
        {
            Assert.Equal(Tip.Fry, Pot.Advice);
            Carry(Pot.m_listFood.FindLast(static piece => piece.IsRaw)!, Pot.OverPot);
        }

        Assert.Equal(Tip.Cook, Pot.Advice);
    }

    [Fact]
    public void RawFoodIsNotServed()
    {
        Launch.Open("MG002_Ageru", new() { Variant = 0 });
        WaitForPlay();
        var piece = Pot.m_listFood.FindLast(static food => food.IsRaw)!;

        Carry(piece, Pot.OverServingTray);

        Hand.WaitUntil(piece.IsEnd_NG, 5);
        Assert.Equal(0, Pot.m_iFoodSuccessCnt);
    }

    [Fact]
    public void WhyAPieceIsLostIsSaidWhileAnotherIsGolden()
    {
        Launch.Open("MG002_Ageru", new() { Variant = 0 });
        WaitForPlay();
        var golden = Pot.m_listFood.FindLast(static food => food.IsRaw)!;
        Carry(golden, Pot.OverPot);
        Hand.WaitUntil(() => golden.IsRipe, 15);

        Carry(Pot.m_listFood.FindLast(static food => food.IsRaw)!, Pot.OverServingTray);
        Hand.Wait(1);

        Assert.True(golden.IsRipe);
        Assert.Equal(Tip.TooEarly, Scenes.Find<Caption<Tip>>()!.Shown);
    }

    [Theory, InlineData(0, 8.5f), InlineData(0, 11), InlineData(2, 8.5f)]
    public void WhatIsLetGoOverTheRimFallsIntoThePot(int variant, float beside)
    {
        Launch.Open("MG002_Ageru", new() { Variant = variant });
        WaitForPlay();

        for (int angle = 45; angle <= 360; angle += 72)
        {
            var way = new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle));
            Carry(Pot.m_listFood.FindLast(static piece => piece.IsRaw)!, Pot.OverPot + beside * way);
        }

        Hand.WaitUntil(() => Pot.m_listFood.TrueForAll(static piece => piece.IsFrying), 3);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2)]
    public void WhatIsPutBackAnywhereOnItsTrayLiesAsAtFirst(int variant)
    {
        Launch.Open("MG002_Ageru", new() { Variant = variant });
        WaitForPlay();

        foreach (var piece in Pot.m_listFood.Take(5))
        {
            var (place, angles) = (piece.Object.Position, piece.Object.LocalAngles);
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(0, 0), (-8, -8), (8, -8), (-8, 8), (8, 8)])
            {
                Carry(piece, Pot.RawTray.Position + new Vector3(x, 1.5f, z));
                Hand.Wait(0.2f);
                Assert.Equal((true, place, angles), (piece.IsRaw, piece.Object.Position, piece.Object.LocalAngles));
            }
        }
    }

    [Fact]
    public void WhatLayNearThePotFallsIntoItToo()
    {
        Launch.Open("MG002_Ageru", new() { Variant = 1 });
        WaitForPlay();
        var piece = Pot.m_listFood[8];

        Carry(piece, Pot.OverPot - new Vector3(10, 0, 0));

        Hand.WaitUntil(() => piece.IsFrying, 3);
    }

    [Fact]
    public void NothingHangsOnTheOuterEdgeOfTheRim()
    {
        Launch.Open("MG002_Ageru", new() { Variant = 1 });
        WaitForPlay();

        for (float beside = 11.5f; beside < 14; beside += 0.3f)
        {
            Carry(Pot.m_listFood.FindLast(static piece => piece.IsRaw)!, Pot.OverPot + beside * Vector3.UnitZ);
            Hand.Wait(1.5f);
            Assert.DoesNotContain(Pot.m_listFood, static piece =>
                piece.m_iProc == MG002_Ageru_Food.Step.Free && piece.Object.LocalPosition.X > -10);
        }
    }

    [Theory, InlineData(0, 60), InlineData(1, 60), InlineData(2, 60), InlineData(0, 5), InlineData(1, 5), InlineData(2, 5)]
    public void TheNearWallHidesNoFood(int variant, int framesPerSecond)
    {
        Hand.FramesPerSecond = framesPerSecond;
        Launch.Open("MG002_Ageru", new() { Variant = variant });
        WaitForPlay();

        Carry(Pot.m_listFood.FindLast(static piece => piece.IsRaw)!, Pot.OverPot + new Vector3(0, 0, 8));
        Hand.WaitUntil(() => Pot.m_sFoodNabeCnt == 1, 3);
        Hand.Wait(0.5f);

        var piece = Pot.m_listFood.Find(static food => food.IsFrying)!.Object;
        var bounds = piece.Get<BoxCollider>()!.Bounds;
        var nearSide = bounds.Center + 0.8f * bounds.Extents.Z * Vector3.UnitZ;
        var ray = SceneCameras.Main!.ScreenRay(Hand.PlaceOf(nearSide));
        Assert.Equal(piece, Physics.CastAll(ray).ToArray().First(static hit => !hit.Collider.IsTrigger).Collider.Object);
    }

    [Fact]
    public void WhatIsLetGoOverTheEdgeOfTheTrayIsServed()
    {
        Launch.Open("MG002_Ageru", new() { Variant = 0 });
        WaitForPlay();
        var piece = Pot.m_listFood.FindLast(static food => food.IsRaw)!;
        Carry(piece, Pot.OverPot);
        Hand.WaitUntil(() => piece.IsRipe, 15);

        Carry(piece, Pot.OverServingTray + new Vector3(7.5f, 0, 7.5f));

        Hand.WaitUntil(piece.IsEnd_OK, 3);
    }

    [Theory, InlineData(0), InlineData(1)]
    public void EachTrayKeepsWhatIsLaidAlongItsEdgeToTheOther(int variant)
    {
        Launch.Open("MG002_Ageru", new() { Variant = variant });
        WaitForPlay();
        var piece = Pot.m_listFood.FindLast(static food => food.IsRaw)!;
        Carry(piece, Pot.OverPot);
        Hand.WaitUntil(() => piece.m_iProc == MG002_Ageru_Food.Step.Float, 10);

        Carry(piece, Pot.RawTray.Position.WithY(Pot.OverServingTray.Y) + new Vector3(-4, 0, 8));
        Hand.Wait(2);
        Assert.Equal(MG002_Ageru_Food.Step.Free, piece.m_iProc);

        Carry(piece, Pot.OverPot);
        Hand.WaitUntil(() => piece.IsRipe, 15);
        Carry(piece, Pot.OverServingTray - new Vector3(0, 0, 8));
        Hand.WaitUntil(piece.IsEnd_OK, 3);
    }

    [Fact]
    public void NothingLeadsAnOverdonePieceBackIntoTheOil()
    {
        Launch.Open("MG002_Ageru", new() { Variant = 0 });
        WaitForPlay();
        var piece = Pot.m_listFood.FindLast(static food => food.IsRaw)!;
        Carry(piece, Pot.OverPot);
        Hand.WaitUntil(() => piece.IsOverdone && piece.m_iProc == MG002_Ageru_Food.Step.Float, 20);

        Hand.Press(Hand.PlaceOf(piece.Object));
        Hand.Frames(5);

        Assert.Same(piece, Pot.m_objTouch_Food);
        Assert.Null(Pot.Advice);
        Assert.DoesNotContain(Scenes.FindAll<MG_Line>(), static arrow => arrow.mdl.ActiveInTree);

        Hand.MoveTo(Hand.PlaceOf(Pot.RawTray), 0.2f);
        Hand.Release();
        Hand.WaitUntil(piece.IsEnd_NG, 5);
    }

    [Theory, InlineData(0, 2), InlineData(1, 4), InlineData(2, 3)]
    public void WhatIsLetGoInTheSamePlaceFriesSideBySide(int variant, int pieces)
    {
        Launch.Open("MG002_Ageru", new() { Variant = variant });
        WaitForPlay();

        for (int i = 0; i < pieces; i++) Carry(Pot.m_listFood.FindLast(static piece => piece.IsRaw)!, Pot.OverPot);
        Hand.Wait(5);

        SceneObject[] floating = [.. Pot.Pieces(static piece => piece.m_iProc == MG002_Ageru_Food.Step.Float)];
        Assert.Equal(pieces, floating.Length);
        Assert.All(floating, piece => Assert.DoesNotContain(
            floating, other => other != piece && Vector3.Distance(piece.Position, other.Position) < 2.5f));
    }

    [Fact]
    public void WhatIsServedInTheSamePlaceLiesSideBySide()
    {
        Launch.Open("MG002_Ageru", new() { Variant = 0 });
        WaitForPlay();
        MG002_Ageru_Food[] pieces = [.. Pot.m_listFood.TakeLast(2).Reverse()];

        foreach (var piece in pieces)
        {
            Carry(piece, Pot.OverPot);
            Hand.WaitUntil(() => piece.IsRipe, 15);
            Carry(piece, Pot.OverServingTray);
            Hand.WaitUntil(piece.IsEnd_OK, 3);
        }

        Assert.True(Vector3.Distance(pieces[0].Object.Position, pieces[1].Object.Position) > 4);
    }

    void Carry(MG002_Ageru_Food piece, Vector3 place)
    {
        Hand.Press(Hand.PlaceOf(piece.Object));
        Hand.Frames(2);
        Hand.MoveTo(Hand.PlaceOf(place), 0.2f);
        Hand.Release();
        Hand.Frames(3);
    }
}
