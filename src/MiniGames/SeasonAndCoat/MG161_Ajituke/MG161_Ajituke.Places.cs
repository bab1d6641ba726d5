/*
 * Looks after the five places and the bottles in them. DropInTime counts towards the next bottle
 * and Drop chooses its place; TendBottles then follows each bottle, books its portion when it has
 * poured and frees the place when it is gone. A null in s_MoveItemTask means a free place, and
 * every index there also belongs to the ghost and the disc of the same number. The pace, the count
 * of portions and the state of play come from the other part of the class.
 */
namespace Kelu.MiniGames.MG161;

// The five places in front of the dish, and the bottles that come and go there.
sealed partial class MG161_Ajituke
{
    const int Places = 5;
    const float ITEM_MOVE_CNT_MAX = 60, ITEM_MOVE_CNT_MIN = 30, ITEM_WAIT_CNT_MAX = 60, ITEM_WAIT_CNT_MIN = 30;
    const float ITEM_SET_CNT_MAX = 60, ITEM_SET_CNT_MIN = 20;
    const float P_Y_ANIM_ITEM = 9, P_Z_ANIM_ITEM = -1, P_Z_ITEM_SET = 12, DIV_X_ITEM_SET = 7;
    const float DIV_X_ITEM_ANIM_SET = 8, DIV_X_ITEM_ANIM_LR = 2.5f, DIV_X_ITEM_ANIM_CENTER = 2, DIV_Y_ITEM_MOVE = 25;
    const float SHADOW_ALPHA = 0.5f;

    readonly SceneObject[] s_ShadowItemObj = new SceneObject[Places];

    /// <summary>On the coaster of each place a disc, which grows while a bottle comes down.</summary>
    readonly SceneObject[] _marks = new SceneObject[Places];
    /// <summary>
    /// Drop fills a slot and Tend empties it, in the same step in which it destroys the bottle's
    /// object.
    /// </summary>
    readonly MG161_Ajituke_Item?[] s_MoveItemTask = new MG161_Ajituke_Item?[Places];

    /// <summary>The places that had a bottle in this round; each gets one before any gets the next.</summary>
    readonly HashSet<int> s_SetPosBit = [];

    /// <summary>
    /// Counts towards the next bottle. What is left over after a drop is carried on, and a missed
    /// click sets it back to 0.
    /// </summary>
    float s_SetCnt;
    int s_TouchTaskNo;

    bool IsEmpty => Array.TrueForAll(s_MoveItemTask, bottle => bottle == null);

    /// <summary>A place whose bottle can be clicked, or −1.</summary>
    public int ReadyPlace => Array.FindIndex(s_MoveItemTask, bottle => bottle != null && bottle.CheckCommandTiming());

    /// <summary>The middle of a bottle that stands in a place.</summary>
    public Vector3 MiddleOf(int place) => s_ShadowItemObj[place].Position;

    /// <summary>
    /// The five kinds must follow one another in the enum, starting with tool_bin_100.
    /// </summary>
    static eRES_TOOL_COMMON KindOf(int place) => eRES_TOOL_COMMON.tool_bin_100 + place;

    /// <summary>
    /// Centred on the middle place: x is −14, −7, 0, 7 and 14.
    /// </summary>
    static Vector3 PlaceOf(int place) => new(DIV_X_ITEM_SET * (place - (Places - 1) / 2f), 0, P_Z_ITEM_SET);

    /// <summary>
    /// The places are 8 apart here, and each side is pushed 2.5 outwards, which leaves a gap in the
    /// middle: x is −16.5, −8.5, 4.5, 12.5 and 20.5.
    /// </summary>
    static Vector3 PlaceOverDish(int place)
    {
        float x = DIV_X_ITEM_ANIM_CENTER + DIV_X_ITEM_ANIM_SET * (place - (Places - 1) / 2f);
        return new(x + (x > 0 ? DIV_X_ITEM_ANIM_LR : -DIV_X_ITEM_ANIM_LR), P_Y_ANIM_ITEM, P_Z_ANIM_ITEM);
    }

    /// <summary>A pale bottle without a label, which marks the place and takes the clicks.</summary>
    SceneObject BuildGhost(int place)
    {
        // The ghost's origin is raised by this much, so that the collider and MiddleOf refer to
        // the middle of the bottle; the bottle and the coaster are lowered again by the same
        // amount.
        const float half = 3.5f;
        var ghost = Object.AddChild("Ghost").At(PlaceOf(place) + half * Vector3.UnitY);
        ghost.Add(new BoxCollider { Size = new(6.2f, 9, 5), IsTrigger = true });
        // The bottle must be the ghost's first child, as ShowPlace and Click switch it through
        // Children[0].
        var bottle = BuildBottle(ghost, place).At(0, -half, 0);
        foreach (var label in bottle.Children) if (label.Name == SpiceLabel.Name) label.Active = false;
        qzModel_Material.SetAlpha_AllRenders(bottle, SHADOW_ALPHA);
        _marks[place] = Coaster.Build(ghost, s_BaseIngredObj.Spices[place].Color).At(0, -half, 0).Children[0];
        return ghost;
    }

    static SceneObject BuildBottle(SceneObject parent, int place)
    {
        var bottle = Tool_Common.Entry(Tool_Common.Load(KindOf(place))!, KindOf(place));
        bottle.SetParent(parent, keepWorldPose: false);
        return bottle;
    }

    void TendBottles()
    {
        for (int place = 0; place < Places; place++)
        {
            if (s_MoveItemTask[place] is { } bottle) Tend(bottle, place);
            // This comes after Tend, so a place freed just now is shown as free at once. In the
            // later states it must not run, because the ghosts are then fading out and will be
            // destroyed.
            if (s_MoveFlag is MG161_MOVE.COMMAND or MG161_MOVE.NG_ANIM) ShowPlace(place);
        }
    }

    void ShowPlace(int place)
    {
        // The ghost is hidden only while a real bottle stands there to be clicked. An empty place
        // compares as unequal and so shows it, with a nearness of 0 that hides the disc.
        s_ShadowItemObj[place].Children[0].Active = s_MoveItemTask[place]?.s_MoveFlag != MG161_INGRED_MOVE.COMMAND;
        Coaster.Show(_marks[place], s_MoveItemTask[place]?.Nearness ?? 0);
    }

    void Tend(MG161_Ajituke_Item bottle, int place)
    {
        if (bottle.s_MoveFlag == MG161_INGRED_MOVE.OK_ANIM_END)
        {
            // SetOut has to take the bottle out of OK_ANIM_END, or the same portion would be
            // counted again in the next call.
            bottle.SetOut();
            // Makes the second bottle due at once: the pace has risen to at least 1 of 20 by the
            // next check, so the interval is 58 or less, and 60 exceeds it.
            if (s_ClearNum == 0) s_SetCnt = ITEM_SET_CNT_MAX;
            p_MeterTask.Set(++s_ClearNum, 2);
            s_SpdRatioNum = Math.Min(s_SpdRatioNum + 1, SPEED_RATIO_CLEAR_MAX);
            s_BaseIngredObj.Season(place);
            p_EffectTask.EntryPTLightEx(s_BaseIngredObj.Object);
        }
        else if (bottle.s_MoveFlag == MG161_INGRED_MOVE.END)
        {
            bottle.Object.Destroy();
            s_MoveItemTask[place] = null;
        }
    }

    /// <summary>The second bottle only comes when the first portion is on the dish.</summary>
    void DropInTime()
    {
        if (s_ClearNum == 0 && !IsEmpty) return;
        s_SetCnt += qzSysDef.qzCOUNT_UP();
        // The interval shrinks from 60 to 20 with the pace; at half pace it is 40. Subtracting it
        // below, where 0 could have been set, keeps the rhythm from drifting.
        float interval = float.Lerp(ITEM_SET_CNT_MAX, ITEM_SET_CNT_MIN, s_SpdRatio);
        if (s_SetCnt < interval) return;
        s_SetCnt -= interval;
        Drop();
    }

    void Drop()
    {
        // An occupied place is always in s_SetPosBit, so what remains here is free as well as
        // unused in this round.
        int[] places = [.. Enumerable.Range(0, Places).Where(place => !s_SetPosBit.Contains(place))];
        if (places.Length == 0)
        {
            // A new round starts with the free places, and those still occupied are entered as
            // used. With bottles in 1 and 3 the choice is 0, 2 and 4, and 1 and 3 sit the round
            // out even if they become free. If all five are taken, nothing drops.
            places = [.. Enumerable.Range(0, Places).Where(place => s_MoveItemTask[place] == null)];
            s_SetPosBit.Clear();
            s_SetPosBit.UnionWith(Enumerable.Range(0, Places).Except(places));
        }
        if (places.Length == 0) return;

        int chosen = places[Chance.Range(0, places.Length)];
        s_SetPosBit.Add(chosen);
        var holder = Object.AddChild("ItemObj").AsMover();
        // The times are worked out now and stay with the bottle, so a later change of pace only
        // affects the bottles after it. At half pace it falls for 45 counts and waits for 45.
        s_MoveItemTask[chosen] = holder.Add(new MG161_Ajituke_Item
        {
            s_BaseModel = BuildBottle(holder, chosen),
            s_StartPos = PlaceOf(chosen) + DIV_Y_ITEM_MOVE * Vector3.UnitY,
            s_EndPos = PlaceOf(chosen),
            s_InCntMax = float.Lerp(ITEM_MOVE_CNT_MAX, ITEM_MOVE_CNT_MIN, s_SpdRatio),
            s_WaitCntMax = float.Lerp(ITEM_WAIT_CNT_MAX, ITEM_WAIT_CNT_MIN, s_SpdRatio),
            Sprinkle = mouth => s_BaseIngredObj.Sprinkle(chosen, mouth),
            s_YajiTask = s_YajiData,
        });
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
    }

    /// <summary>Only bottles that nobody has clicked leave.</summary>
    void SendAway(int except = -1)
    {
        // Bottles that are pouring are left alone, because their portions are still to be counted.
        for (int place = 0; place < Places; place++)
            if (place != except
                && s_MoveItemTask[place] is { s_MoveFlag: MG161_INGRED_MOVE.IN or MG161_INGRED_MOVE.COMMAND } bottle)
                bottle.SetOut();
    }
}
