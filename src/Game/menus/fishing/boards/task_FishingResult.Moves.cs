/*
 * Holds the coroutines that move the fish and its effects, which Present runs in turn: Fall,
 * Celebrate, Wiggle while the player looks, and PutAway. They share m_objFish and the two buttons
 * given to Entry, which serve as targets for the flights. Celebrate reads the save to decide what
 * is new and writes nothing to it. SendStars and PutAway both end with Pop on the button that was
 * reached.
 */
namespace Kelu.Game;

// How the catch arrives, is celebrated and leaves.
public sealed partial class task_FishingResult
{
    public const string NewRecord = "NewRecord";

    const float CIRCLE_STAR_RADIUS = 100, FISH_WAIT_ANIM_ROT = 10, FISH_WAIT_ANIM_ROT_SPD = 200;
    const int CIRCLE_STAR_MAX = 15, FISH_WAIT_ANIM_ROT_CNT = 2, WAIT_FRAME_MIN = 20, WAIT_FRAME_MAX = 80, STARLINE_FRAME_MAKE = 3;

    static readonly float NEW_RECORD_IN_FRAME = qzSysDef.qzCHG_FPS60(10), CIRCLE_STAR_FRAME = qzSysDef.qzCHG_FPS60(45);
    static readonly float CIRCLE_STAR_WAIT_FRAME = qzSysDef.qzCHG_FPS60(90), STARLINE_FRAME = qzSysDef.qzCHG_FPS60(30);
    static readonly Vector3 NEW_RECORD_POS = new(130, 64, -4), CIRCLE_STAR_OFFSET = new(0, 10, -3);

    IEnumerator<Wait> Fall()
    {
        var jump = task_ModelCircleJump.Entry(m_objFish, JUMP_FISH_END_POS, 0, JUMP_FRAME_FALL);
        yield return Wait.Until(() =>
        {
            float share = Math.Min(jump.GetNowFrame() / jump.GetMaxFrame(), 1);
            // The fish falls upright for the first 70 percent and then makes one full turn: a
            // share of 0.7 gives 0 degrees, 0.85 gives 180 and 1 gives 360. The cap at 1 above
            // keeps it from turning further.
            m_objFish.LocalAngles = new(0, 0, 360 * Math.Max(share - FALLING_ROT_START, 0) / (1 - FALLING_ROT_START));
            return jump.IsEnd();
        });
        jump.Release();
        m_objFish.LocalAngles = Vector3.Zero;
    }

    IEnumerator<Wait> Celebrate()
    {
        // The owner must not record this catch before the celebration is over. With the save
        // already updated, the kind would be known and its weight no longer greater, and nothing
        // would be shown.
        bool isFirst = keluSaveData.GET_SAVE_FISHING_COLLECTION_OPEN((int)m_eFishType) == qzSaveData.OPEN_FLG.NONE;
        // A weight equal to the record is no record. For a first catch the weight doesn't count.
        if (!isFirst && m_fFishWeight <= keluSaveData.GET_SAVE_FISHING_COLLECTION_WEIGHT((int)m_eFishType)) yield break;

        // Rubbish gets no record mark, yet the first of its kind still goes on to the ring and the
        // stars.
        if (!IsRubbish)
        {
            var mark = Placing.Sprite(m_spriteNewRecord, m_cmpKeluDialog.GetMainObj(), NEW_RECORD_POS, Vector3.Zero, Vector3.One);
            mark.Name = NewRecord;
            mark.SetLayerOfTree(Object.Layer);
            task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, NEW_RECORD_IN_FRAME, 1, 0.6f, 3,
                useBase: true);
            task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, NEW_RECORD_IN_FRAME, useBase: true);
            yield return FrameCounter.Frames(NEW_RECORD_IN_FRAME);
        }
        // A heavier catch of a known kind ends here with its mark only.
        if (!isFirst) yield break;

        var ring = eff_PT_CircleKira.Entry(m_clsLoad.m_prefabCircleStar, 0, 0, CIRCLE_STAR_RADIUS, CIRCLE_STAR_RADIUS,
            CIRCLE_STAR_FRAME, CIRCLE_STAR_MAX);
        ring?.SetPosion(m_objFish.Position + CIRCLE_STAR_OFFSET);
        yield return FrameCounter.Frames(CIRCLE_STAR_WAIT_FRAME);
        yield return Wait.For(StartRoutine(SendStars()));
    }

    IEnumerator<Wait> SendStars()
    {
        // An empty carrier makes the flight and the light follows it, so the fish itself stays on
        // the board.
        var carrier = Ui.Group(Object, "objOnlyKiraLine").At(m_objFish.LocalPosition.WithZ(FISH_MAIN_POS.Z));
        var flight = task_ModelCircleJump.Entry(carrier, PlaceOf(m_objButton_Collection, carrier), 0, STARLINE_FRAME);
        var light = eff_PT_Common.InstantiateCustomEffect<eff_PT_LightEx>(m_clsLoad.m_prefabStarLine, Object);
        light?.SetLigthType(EFF_PT_LIGHT_EX.COLORFUL_00, m_clsLoad.m_prefabStarLine_Task);
        light?.EntryFollow(carrier, STARLINE_FRAME_MAKE);
        yield return Wait.Until(flight.IsEnd);
        // The light lets go before its carrier is destroyed.
        light?.ReleaseFollow();
        carrier.Destroy();
        yield return Wait.For(StartRoutine(Pop(m_objButton_Collection)));
    }

    IEnumerator<Wait> Wiggle()
    {
        // Runs without end; Present stops it when a button has been chosen.
        while (true)
        {
            yield return FrameCounter.Frames(qzRand.qzGetRand(WAIT_FRAME_MIN, WAIT_FRAME_MAX + 1));
            var sway = task_ModelEffect_Yureru.Entry(m_objFish, eMODELEFFECT_MODE_DEF.ROT_Z, FISH_WAIT_ANIM_ROT_SPD,
                FISH_WAIT_ANIM_ROT);
            sway.Set_YureCntMax(FISH_WAIT_ANIM_ROT_CNT);
            yield return Wait.Until(sway.Is_YureruEnd);
            sway.Releas_Yureru();
        }
    }

    /// <summary>The fish flies into today's basket; rubbish goes with the board.</summary>
    IEnumerator<Wait> PutAway()
    {
        if (IsRubbish)
        {
            // Present has already called Dismiss, so under the main object of the dialog the
            // rubbish leaves together with it.
            m_objFish.SetParent(m_cmpKeluDialog.GetMainObj());
            yield break;
        }
        // Stopping Wiggle can cut it off in the middle of a sway, before its own release, and the
        // sway would then disturb the flight.
        task_ModelEffect_Yureru.Release(m_objFish);
        var jump = task_ModelCircleJump.Entry(m_objFish, PlaceOf(m_objButton_Harvest, m_objFish), JUMP_HARVEST_HEIGHT,
            JUMP_HARVEST_FRAME);
        // The fish shrinks to nothing on its way to the basket.
        jump.SetScale(Vector3.Zero);
        yield return Wait.Until(jump.Finish);
        yield return Wait.For(StartRoutine(Pop(m_objButton_Harvest)));
    }

    /// <summary>Where a button is on this board, at the depth of what flies there.</summary>
    Vector3 PlaceOf(SceneObject button, SceneObject traveller) =>
        Object.PointFromWorld(button.Position).WithZ(traveller.LocalPosition.Z);

    IEnumerator<Wait> Pop(SceneObject button)
    {
        var pop = task_Bofun.Entry_Relative(Object, button, new(0.7f, 0.7f, 1), Vector3.One, PopSeconds, SE.SE_NONE, 0, false);
        yield return Wait.Until(pop.isEnd);
        pop.Release();
    }
}
