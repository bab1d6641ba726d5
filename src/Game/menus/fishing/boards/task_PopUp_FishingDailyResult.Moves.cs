/*
 * Plays the moving scenes of the exchange, which Present runs in a fixed order: the catch is laid
 * out and appears, a truck carries it off, and ingredients and coins take its place. Fish, truck
 * and reward all hang under m_objParent, so their local positions can be compared directly. The
 * list that BuildFish returns has to reach TakeAway, which hands each fish to Hop. The coin that
 * ShowReward returns is kept by Present, which animates it after the second button.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

// The fish, the truck that fetches them, and what it leaves.
public sealed partial class task_PopUp_FishingDailyResult
{
    const int I_FISH_LINE_MAX = 15, I_FOOD_LINE_MAX = 6;
    const float F_POS_X_FISH_AD_MAX = 130, FishRowWidth = 510, F_POS_X_FOOD_AD_MAX = 120, F_POS_X_FOOD_AD_MIN = 104;
    const float F_POS_Y_LINE = 66, F_POS_Y_FISH_AD = 10, F_ROT_FISH_RAND_MIN = -30, FoodRowStep = 104, FishHeight = 8,
        FoodHeight = 36;
    const float F_SPEED_TRUCK_SHAKE = 80, F_PARA_TRUCK_SHAKE = 5, HopHeight = 90;

    static readonly float F_TIME_TRUCK_IN = qzSysDef.qzCHG_FPS60(40), F_TIME_FISH_IN = qzSysDef.qzCHG_FPS60(5);
    static readonly float F_TIME_FISH_OUT = qzSysDef.qzCHG_FPS60(20), F_TIME_TRUCK_FADE = qzSysDef.qzCHG_FPS60(6);
    static readonly float F_TIME_FOOD_IN = qzSysDef.qzCHG_FPS60(30), F_TIME_CHARA_IN = qzSysDef.qzCHG_FPS60(20);
    /// <summary>
    /// Hop aims at the stop and not at the truck itself, so the truck has to stand there while fish
    /// are in the air.
    /// </summary>
    static readonly Vector3 VEC_POS_TRUCK_INIT = new(-780, -226, -8), VEC_POS_TRUCK_STOP = new(200, -226, -8);
    static readonly Vector3 VEC_POS_TRUCK_END = new(850, -226, -8), BedOfTruck = new(-74, 30, 1);

    /// <summary>Places the things of a row around its middle.</summary>
    static float RowX(int index, int total, int lineMax, float step) =>
        (index % lineMax - (Math.Min(total - index / lineMax * lineMax, lineMax) - 1) / 2f) * step;

    /// <summary>
    /// Three fish would get 510 / 3 = 170 each, are held to 130 and lie at x -130, 0 and 130.
    /// Twenty get 34 each, and the five in the second row are centred by themselves, from -68 to
    /// 68.
    /// </summary>
    List<SceneObject> BuildFish()
    {
        var fish = new List<SceneObject>();
        // An empty catch is harmless here: (0 - 1) / 15 + 1 gives one row, the step is cut from
        // infinity to 130, and the loop adds nothing.
        int total = _harvest.Fish.Length, rows = (total - 1) / I_FISH_LINE_MAX + 1;
        // The fewer there are, the larger they lie there.
        float step = Math.Min(FishRowWidth / Math.Min(total, I_FISH_LINE_MAX), F_POS_X_FISH_AD_MAX), size = 0.9f + step / 160;
        for (int i = 0; i < total; i++)
        {
            var (row, column) = Math.DivRem(i, I_FISH_LINE_MAX);
            float x = RowX(i, total, I_FISH_LINE_MAX, step);
            // Neighbours lie 10 higher and lower by turns. With two rows the first fish is at 8 +
            // 33 + 10 = 51, the second at 31.
            float y = FishHeight + F_POS_Y_LINE * ((rows - 1) / 2f - row) + (column % 2 == 0 ? 1 : -1) * F_POS_Y_FISH_AD;
            var icon = Menu_Fishing_Prefab_Tbl.GetFishIcon(m_prefaFishIconTbl, (Menu_Fishing_Tbl.FISH_TYPE)_harvest.Fish[i])!;
            icon.SetParent(m_objParent, keepWorldPose: false);
            icon.At(x, y, -3 - 0.05f * i).Turned(0, 0, qzRand.qzGetRandF(F_ROT_FISH_RAND_MIN, 0)).Scaled(size);
            fish.Add(icon);
        }
        return fish;
    }

    IEnumerator<Wait> ShowFish(List<SceneObject> fish)
    {
        var effect = task_ModelEffect_In.EntryList(fish, eME_IN_MODE._001_002, m_objParent);
        effect.SetRestartSpeedPer(F_TIME_FISH_IN);
        effect.SetSeStart_List(SE.SE_1ST_FINGER_TEST);
        yield return Wait.Until(effect.Finish);
    }

    IEnumerator<Wait> TakeAway(List<SceneObject> fish, SceneObject board)
    {
        // Nobody waits for this jump: the character drops out of sight while the truck is already
        // driving in.
        if (m_objChara != null)
            task_ModelCircleJump.Entry(m_objChara, VEC_POS_CHARA_INIT, 30, F_TIME_CHARA_IN, in_bAutoRelease: true);
        var truck = Ui.Group(m_objParent, "Truck").At(VEC_POS_TRUCK_INIT);
        var picture = Ui.Image(truck, m_spTruck).Object;
        yield return Wait.For(StartRoutine(Drive(truck, picture, VEC_POS_TRUCK_STOP)));

        var bounce = task_CellFade.EntryTask(truck, SCALE, OUTIN, F_TIME_TRUCK_FADE, -1, 1, 0.94f, useBase: true);
        for (int i = 0; i < fish.Count; i++)
        {
            // A fish starts every F_TIME_FISH_IN but flies for F_TIME_FISH_OUT, so several are in
            // the air at once.
            StartRoutine(Hop(fish[i], truck, i));
            yield return FrameCounter.Frames(F_TIME_FISH_IN);
        }
        // Gives the last fish time to land. If the truck left earlier, that fish would come down
        // at the empty stop and then snap over to the truck.
        yield return FrameCounter.MoreThan(F_TIME_FISH_OUT);
        bounce.ReleaseTask(true);
        // Runs while the truck leaves. The fish are no children of the board, so they don't shrink
        // with it.
        StartRoutine(ScaleOut(board));
        yield return Wait.For(StartRoutine(Drive(truck, picture, VEC_POS_TRUCK_END)));
        truck.Destroy();
    }

    static IEnumerator<Wait> Drive(SceneObject truck, SceneObject picture, Vector3 place)
    {
        Play(SE.SE_PASTA_MACHINE);
        // Shakes the picture inside the group, because the group itself is being moved by the jump
        // below.
        var rattle = task_ModelEffect_Yureru.Entry(picture, eMODELEFFECT_MODE_DEF.TRANS_Y, F_SPEED_TRUCK_SHAKE,
            F_PARA_TRUCK_SHAKE, 0);
        yield return Wait.Until(task_ModelCircleJump.Entry(truck, place, 0, F_TIME_TRUCK_IN).Finish);
        rattle.Releas_Yureru();
        SoundManager.stopSE(SE.SE_PASTA_MACHINE);
    }

    /// <summary>Lands on the bed, behind its wall, and leaves with the truck.</summary>
    IEnumerator<Wait> Hop(SceneObject fish, SceneObject truck, int number)
    {
        Play(SE.SE_WD1_MG088_BALLOON_TOBU);
        // Scatters the seats without chance, the sine taking degrees: fish 1 sits 44 * sin 137° =
        // 30 to the right of the bed's middle and 4 up, fish 2 sits 44 to the left and 8 up.
        var seat = BedOfTruck + new Vector3(44 * Maths.Sin(137 * number), 4 * (number % 4), 0.05f * number);
        // In flight the fish is 2 in front of the truck; only its seat, at depth 1 and more, puts
        // it behind the wall.
        fish.LocalPosition = fish.LocalPosition.WithZ(VEC_POS_TRUCK_STOP.Z - 2);
        var place = (VEC_POS_TRUCK_STOP + seat).WithZ(fish.LocalPosition.Z);
        var jump = task_ModelCircleJump.Entry(fish, place, HopHeight, F_TIME_FISH_OUT);
        jump.SetScale(Vector3.One);
        yield return Wait.Until(jump.Finish);
        fish.SetParent(truck);
        fish.LocalPosition = seat;
    }

    /// <summary>Shows the ingredients and the coins, and gives the coin.</summary>
    task_DispCoin ShowReward()
    {
        Play(SE.MENU_WIPE_IN);
        var rays = Ui.Image(m_objParent, UiSprites.Rays(640), y: -20);
        rays.Color = Color.White.WithAlpha(0.45f);
        task_CellFade.EntryTask_Kill(rays.Object, SCALE, IN, F_TIME_FOOD_IN, useBase: true);
        var reward = Ui.Group(m_objParent, "Foodon");
        int total = _harvest.Foods.Count, rows = (total - 1) / I_FOOD_LINE_MAX + 1;
        // Five cells at 120 reach from -240 to 240, six at 104 from -260 to 260; a full row needs
        // the narrower step.
        float step = total < I_FOOD_LINE_MAX ? F_POS_X_FOOD_AD_MAX : F_POS_X_FOOD_AD_MIN;
        for (int i = 0; i < total; i++)
        {
            float x = RowX(i, total, I_FOOD_LINE_MAX, step);
            float y = FoodHeight + FoodRowStep * ((rows - 1) / 2f - i / I_FOOD_LINE_MAX);
            var cell = Ui.Image(reward, UiSprites.Card(94, 94, Slabs.Cream, corner: 26), x, y).Object;
            Data_Foodon.GetIconDataObj(m_prefabFoodData, _harvest.Foods[i])!.Put(cell, new(0, 2, -1), 1.5f);
        }
        var plate = Ui.Image(reward, UiSprites.Card(214, 74, Slabs.Cream, corner: 37), VEC_POS_WEIGHT_BOARD.X,
            VEC_POS_WEIGHT_BOARD.Y).Object;
        // Has to be made before the coin: Present later hides the plate's first child, and that
        // must be this text.
        Texts.Body(plate, $"{task_DispCoinTbl.GetCoin(_harvest.Reason)}", 42, 34, width: 110);
        var coin = task_DispCoin.SetInit(_harvest.Reason, m_prefabGetCoin, plate, new(-54, 2, -5), bKeepWorld: false)!;
        coin.SetCoinNumDispOFF();
        task_CellFade.EntryTask_Kill(reward, ALPHA, IN, F_TIME_FOOD_IN);
        task_CellFade.EntryTask_Pos(reward, IN, F_TIME_FOOD_IN, 1, new(0, 30, 0));
        return coin;
    }

    IEnumerator<Wait> Sparkle()
    {
        yield return FrameCounter.Frames(F_TIME_FOOD_IN);
        var ring = eff_PT_CircleKira.Entry_Z(m_prefabKira, 0, 0, Object.Position.Z - 14, 255, 255);
        // The variable is never set again, so the wait ends when the ring is destroyed and
        // compares equal to null, or at once if there was none.
        yield return Wait.Until(() => ring == null);
    }
}
