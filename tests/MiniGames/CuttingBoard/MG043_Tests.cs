/*
 * Taps the meat of MG043_Slap and reads from the change of m_iSlapNo what each blow earned: 10 on
 * fresh flesh, 1 on a dent. Blow measures its offsets from the middle of the meat, so the tests
 * can place blows relative to each other.
 */
using Kelu.MiniGames.MG043;

namespace Kelu.Tests;

/// <summary>What a blow is worth, and what is seen of it.</summary>
public class MG043_Tests : MiniGameTest
{
    static MG043_Food Meat => Scenes.Find<MG043_Main>()!.m_scrFood;

    [Theory]
    [InlineData(0, 85)]
    [InlineData(2, 60)]
    [InlineData(3, 60)]
    public void FleshBesideADentIsFreshAndTheDentItselfIsnt(int variant, float apart)
    {
        Launch.Open("MG043_Slap", new() { Variant = variant });
        WaitForPlay();
        Hand.Frames(2);

        Assert.Equal(10, Blow(0, 0));
        Assert.Equal(10, Blow(apart, 0));
        Assert.Equal(10, Blow(0, apart));
        // About 14 units from the first dent. It is blamed at once, because it returns to an older
        // dent instead of repeating the blow just made.
        Assert.Equal(1, Blow(10, 10));
        Assert.Equal(Tip.FreshSpot, Meat.Mishap);
    }

    [Fact]
    public void ADoubleClickCountsTwiceAndIsNoMistakeButHammeringOneSpotIs()
    {
        Launch.Open("MG043_Slap");
        WaitForPlay();
        Hand.Frames(2);

        Assert.Equal(10, Blow(0, 0));
        // The second blow in a row on one spot earns little but is forgiven; the third brings the
        // mishap.
        Assert.Equal(1, Blow(0, 0));
        Assert.Null(Meat.Mishap);
        Assert.Equal(1, Blow(0, 0));
        Assert.Equal(Tip.FreshSpot, Meat.Mishap);
    }

    [Fact]
    public void DentsStayInSight()
    {
        Launch.Open("MG043_Slap", new() { Variant = 2 });
        WaitForPlay();
        Hand.Frames(2);
        for (int i = 0; i < 3; i++) Blow(60 * i, 0);
        Hand.Wait(6);

        Assert.Equal(3, Meat.OBJ_FOOD.GetAllInTree<MG043_Dent>().Count);
        // After the wait the first spot is worth 10 again, although its dent is still there.
        Assert.Equal(10, Blow(0, 0));
    }

    /// <summary>It points at each fresh spot in turn.</summary>
    [Theory, InlineData(0), InlineData(2), InlineData(3)]
    public void WhoClicksALittleBesideTheHandStillHitsTheMeat(int variant)
    {
        Launch.Open("MG043_Slap", new() { Variant = variant });
        WaitForPlay();

        for (int i = 0; i < 10; i++)
        {
            // FreshSpot is read anew in each round, since a blow can change where it is.
            int before = Meat.m_iSlapNo;
            Hand.Tap(Hand.PlaceOf(Meat.FreshSpot) + new Vector2(0, 20));
            Hand.Wait(0.1f);
            Assert.NotEqual(before, Meat.m_iSlapNo);
        }
    }

    /// <summary>Clicks so many design units beside the meat's middle, and answers what that earned.</summary>
    int Blow(float right, float up)
    {
        int before = Meat.m_iSlapNo;
        Hand.Tap(Hand.PlaceOf(Meat.OBJ_FOOD.PointToWorld(Vector3.UnitY)) + new Vector2(right, up));
        Hand.Wait(0.1f);
        return Meat.m_iSlapNo - before;
    }
}
