using Kelu.MiniGames.MG003;

namespace Kelu.Tests;

public class MG003_Tests : MiniGameTest
{
    const int Onion = 0, Curry = 1, Paella = 6;

    static MG003_Saute_Main Game => Scenes.Find<MG003_Saute_Main>()!;

    static Vector2 PanMiddle => Hand.PlaceOf(Game.m_cmpLinkedSaibashi.c_objTpChecker.Position);

    [Fact]
    public void FoodThatIsNotStirredScorchesAfterFiveSecondsAndTheDishIsLost()
    {
        var onion = Begin(Onion);

        Hand.Wait(2.1f);
        Assert.True(onion.IsSticking);
        Hand.Wait(2.4f);
        Assert.False(onion.IsBurnt);
        Hand.Wait(0.7f);
        Assert.Equal(4, onion.m_iSauteLevel);

        WaitForReport();
        Assert.Equal(MINIGAMESCORE.BAD_ZERO, keluGameInfo.GET_GAME_SCORE());
        Assert.Equal(MINIGAME_ENDCOND_DEF.KOGE, keluGameInfo.GET_MG_ENDCOND());
    }

    [Fact]
    public void StirredFoodGoesThroughEveryLookAndStillBurnsWhenItsTimeIsOver()
    {
        var onion = Begin(Onion);

        foreach (float frames in (float[])[346, 691, 1361, 2160])
        {
            int next = onion.m_iSauteLevel + 1;
            StirUntil(() => onion.m_iSauteLevel == next);
            Assert.Equal(frames, onion.m_fSautePoint, tolerance: 3);
        }

        Assert.False(onion.IsScorchState());
        WaitForReport();
        Assert.Equal(MINIGAMESCORE.BAD_ZERO, keluGameInfo.GET_GAME_SCORE());
    }

    [Theory]
    [InlineData(MG_RANK_DEF.NORMAL, 363)]
    [InlineData(MG_RANK_DEF.EASY, 271)]
    public void ALaterIngredientWaitsForItsTurn(MG_RANK_DEF difficulty, float frames)
    {
        var onion = Begin(Curry, difficulty);
        var carrot = Game.Slots[1];

        Hand.Tap(carrot.m_objIcon.Object);
        StirUntil(() => carrot.HasHadItsTurn);

        Assert.Null(carrot.m_objIngred);
        Assert.Equal(frames, onion.m_fSautePoint, tolerance: 3);
    }

    [Fact]
    public void FoodAfterOneThatWasLeftOutScorchesToo()
    {
        Begin(Curry);
        StirUntil(() => Game.Slots[2].HasHadItsTurn);
        var potato = Add(2);

        Hand.Wait(5.2f);

        Assert.True(potato.IsScorchState());
    }

    [Fact]
    public void TheEndSwitchIsDeadUntilTheFoodIsWorthAStar()
    {
        Begin(Onion);
        Hand.Tap(Game.m_objEndIcon.Object);
        Hand.Wait(0.5f);
        Assert.True(Game.IsCooking);

        StirUntil(() => Game.IsWorthServing);
        Hand.Tap(Game.m_objEndIcon.Object);
        Hand.Frames(2);
        Assert.False(Game.IsStoveLit);
        WaitForReport();
        Assert.Equal(MINIGAMESCORE.BAD, keluGameInfo.GET_GAME_SCORE());
    }

    [Theory]
    [InlineData(Paella)]
    [InlineData(Curry)]
    public void TheWildestStirringThrowsNothingOut(int variant)
    {
        Begin(variant);

        for (int frame = 0; frame < 240; frame++)
        {
            Hand.Press(PanMiddle + new Vector2(Chance.Range(-260f, 260f), Chance.Range(-170f, 170f)));
            if (frame % 17 == 0) Hand.Release();
        }

        Hand.Release();
        Hand.Wait(1);
        Assert.All(Game.Slots[0].m_objIngred!.Object.GetAllInTree<RigidBody>(), piece =>
        {
            var place = piece.Object.Position - MG003_Saute_IngredGrain.c_vec3Pos_Center;
            Assert.InRange(place.WithY(0).Length(), 0, 8.8f);
            Assert.InRange(place.Y, 0.5f, 5);
        });
    }

    void Open(int variant, MG_RANK_DEF difficulty = MG_RANK_DEF.NORMAL)
    {
        Launch.Open(MG003_Scene.Name, new() { Variant = variant, Difficulty = difficulty });
        WaitForPlay();
        Hand.Wait(0.5f);
    }

    MG003_Saute_Ingred Begin(int variant, MG_RANK_DEF difficulty = MG_RANK_DEF.NORMAL)
    {
        Open(variant, difficulty);
        return Add(0);
    }

    MG003_Saute_Ingred Add(int slot)
    {
        Hand.Tap(Game.Slots[slot].m_objIcon.Object);
        Hand.Frames(2);
        return Game.Slots[slot].m_objIngred!;
    }

    void StirUntil(Func<bool> isEnough)
    {
        Hand.WaitUntil(() =>
        {
            Hand.Place(PanMiddle + 70 * new Vector2(Maths.Cos(400 * Time.Now), Maths.Sin(400 * Time.Now)));
            return isEnough();
        });
        Hand.Release();
    }
}
