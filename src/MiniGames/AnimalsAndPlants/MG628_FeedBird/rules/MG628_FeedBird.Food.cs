/*
 * Follows a berry from flick to reward or miss. ThrowFood picks the house by speed and column and
 * reserves it, FlyFood checks each berry in every frame, and Feed or Miss settles the result. The
 * target is fixed at the throw, so whether it succeeds depends on a hungry bird being there when
 * the berry comes near. IsUsed keeps a second berry from being sent to the same house.
 */
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG628;

// How berries fly, and what they earn.
sealed partial class MG628_FeedBird
{
    const SE SE_FOOD_JUMP = SE.SE_MOYACHI_CHIGIRI_UGOKASU;
    const float HitDistance = 20, SplatSize = 1.2f;
    const int I_MIDDLE_SCORE = 100, I_LONG_SCORE = 200;

    static readonly Vector3 SplatOffset = new(35, 40, 0);

    /// <summary>By how fast the bird was fed, from slow to fast.</summary>
    static readonly (int Points, GAME_HOUSE_GOOD_DISP_KIND Kind)[] Ratings =
        [(1000, NONE), (1500, NICE), (1800, GREAT), (2000, EXCELLENT)];

    void ThrowFood(Basket basket, eTPSPEED speed)
    {
        int row = speed switch { eTPSPEED.NORMAL => 1, eTPSPEED.FAST or eTPSPEED.MAX => 2, _ => 0 };
        // Houses are numbered row by row: a fast flick from column 1 goes to 3 * 2 + 1 = 7.
        var house = m_compHouseData[I_FOOD_MAX * row + basket.Column];
        // The flick is then lost, but the basket isn't locked and the combo goes on.
        if (house.IsUsed) return;
        house.IsUsed = true;
        m_compFoodTaskList.Add(MG628_FeedBird_Food.Entry(FoodTemplate, Hill, basket.Object.LocalPosition, house));
        SoundManager.playSEone(SE_FOOD_JUMP, vol: 0.75f);
    }

    void FlyFood()
    {
        for (int i = 0; i < m_compFoodTaskList.Count; i++)
        {
            var food = m_compFoodTaskList[i];
            var way = food.Object.LocalPosition - food.Target.Object.LocalPosition;
            food.Target.Bird?.Watch(food.Object.Position);
            // Only height and depth count, in the hill's units. With 12 and 16 between them the
            // distance is exactly 20, which is not yet a hit.
            if (food.Target.Bird is { IsFed: false } bird && new Vector2(way.Y, way.Z).Length() < HitDistance) Feed(bird, food);
            if (!food.m_bIsEnd) continue;
            // A berry whose flight is over is a miss unless the bird at its house has been fed.
            if (food.Target.Bird is not { IsFed: true }) Miss(food.Target);
            // Stepping back keeps the berry that moves into this place from being skipped.
            m_compFoodTaskList.RemoveAt(i--);
            food.Object.Destroy();
        }
    }

    void Feed(MG628_FeedBird_Bird bird, MG628_FeedBird_Food food)
    {
        var house = food.Target;
        var place = MGMaker.GetScreenPos(house.Object).WithZ(0);
        // The eating speed is the index, so its values must match the order of Ratings. The best
        // one in the top row earns 2000 + 200 = 2200.
        var (points, kind) = Ratings[(int)bird.getEatSpeed()];
        bird.HitFood();
        food.Vanish();
        // Must come before OpenTurns, which compares the new count with its limits.
        m_iEatNum++;
        eff_PT_ox.SpreadHearts(m_objEffHeart, (place + HeartOffset).WithZ(defineApl.Z_EFF), HeartSize);
        OpenTurns();
        Reward(points + house.Row switch { 1 => I_MIDDLE_SCORE, 2 => I_LONG_SCORE, _ => 0 }, kind,
            place - new Vector3(0, RatingBelow, 0));
    }

    void Miss(MG628_FeedBird_House house)
    {
        var basket = m_objFoodCup[house.Column];
        task_ChallengeCombo.ResetComboNum();
        basket.Lock();
        // Releases what ThrowFood reserved, so the house can be aimed at again once the basket is
        // refilled.
        house.IsUsed = false;
        var place = MGMaker.GetScreenPos(basket.Object) + SplatOffset;
        eff_Gusha.Entry(m_objGushaData, place.WithZ(defineApl.Z_EFF))?.Set_Scale(SplatSize);
        Explain(house);
    }

    void Explain(MG628_FeedBird_House target)
    {
        // Looks only in the basket's own column, as its berries can't reach another. If a bird
        // waits in row 2 and the berry went to row 0, the flick was too gentle.
        var missed = Array.Find(m_compHouseData, house => house.Column == target.Column && house.Bird is { IsWaiting: true });
        Caption.Say(missed is null ? Tip.NobodyThere : missed.Row > target.Row ? Tip.TooGentle : Tip.TooHard);
    }
}
