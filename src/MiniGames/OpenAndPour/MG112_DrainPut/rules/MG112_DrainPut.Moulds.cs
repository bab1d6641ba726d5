/*
 * Takes the game from mould to mould as a state machine: in each frame Play hands control to the
 * method for s_MoveFlag, and what that returns is the next state. Pour leads to AwaitEnd, directly
 * if the mould is well filled or by way of Overflow if not; then AwaitExit, AwaitNext and perhaps
 * AwaitDrop change the mould, and Reset goes back to COMMAND. These states also call RunBowl, so
 * that the bowl keeps moving between moulds. What is poured is counted as it leaves the bowl, and
 * again when PlusWaterInNum reports that it has landed.
 */
using static Kelu.MiniGames.MG112.MG112_MOVE_COMMAND_FLAG;
using static Kelu.MiniGames.MG112.MOVE_DRAIN_PUT_;

namespace Kelu.MiniGames.MG112;

// One mould after the other: filled, judged and carried away.
sealed partial class MG112_DrainPut
{
    /// <summary>What counts as full enough, and as too full.</summary>
    public const float INGRED_OK_ANIM_FRAME = 3.1f, INGRED_NG_ANIM_FRAME = 3.4f;

    const float WATER_FALL_CNT = 30, END_WAIT_CNT = 60, PRE_INGRED_FALL_CNT = 30, P_Y_FALL_START = 20;

    /// <summary>How far above the filling the verdict appears, on the screen.</summary>
    static readonly Vector3 DIV_Y_EFFECT = new(0, 70, 0);

    /// <summary>
    /// Set by Carry and emptied by ReleaseMove; AwaitExit and AwaitNext rely on its being there.
    /// </summary>
    MG_IngredMove? s_IngredMove;
    SceneObject? s_FallIngredObj;
    /// <summary>
    /// s_InWaterNumAll includes what is still falling, s_InWaterNum only what has landed. Both
    /// start again with each mould, while _pouredInPlay runs on, as all moulds share one bowl.
    /// s_Cnt serves several states, so whichever finishes with it must leave it at 0.
    /// </summary>
    float s_Cnt, s_InWaterNum, s_InWaterNumAll, _pouredInPlay;
    int s_WaterTaskNum, s_ClearNum;
    bool s_ClearFlag;

    /// <summary>Moulds filled well.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is not (COMMAND or END) || s_WaterTaskNum > 0;

    /// <summary>The fill line shows that there is enough in the mould.</summary>
    public bool s_GuideColorFlag { get; private set; }

    public bool CanPour => s_MoveFlag == COMMAND;

    /// <summary>The whole bowl, and the point about which it turns.</summary>
    public SceneObject Bowl => _bowl;
    public Vector3 Pivot => _pivot.Position;

    /// <summary>
    /// The order of the cases matters: once 3.1 has been poured, the first one answers even with
    /// null, so Watch no longer appears while the rest falls.
    /// </summary>
    public Tip? Advice => s_MoveFlag switch
    {
        // Enough is on its way, and who must read this first still lets go before it runs over.
        COMMAND when s_InWaterNumAll >= INGRED_OK_ANIM_FRAME => s_CommandFlag == MOVE_COMMAND ? Tip.Stop : null,
        // What is still falling may be enough.
        COMMAND when s_WaterInFlag || s_WaterTaskNum > 0 => Tip.Watch,
        COMMAND => s_InWaterNumAll > 0 ? Tip.More : Tip.Tilt,
        NG_ANIM => Tip.Spilt,
        END_WAIT => s_ClearFlag ? null : Tip.Spilt,
        _ => null,
    };

    /// <summary>Something poured has landed.</summary>
    public void PlusWaterInNum(float amount)
    {
        s_InWaterNum += amount;
        s_WaterTaskNum = Math.Max(s_WaterTaskNum - 1, 0);
        // Only while pouring does the filling follow what lands; in the other states late drops
        // are counted but leave its look alone.
        if (s_MoveFlag == COMMAND) _filling.Amount = s_InWaterNum;
        if (s_GuideColorFlag || s_InWaterNum < INGRED_OK_ANIM_FRAME) return;
        s_GuideColorFlag = true;
        _line.Show(FillLine.Enough);
        SoundManager.playSE(SE.SE_JYOUCHU_OK);
    }

    protected override void Play()
    {
        s_MoveFlag = s_MoveFlag switch
        {
            COMMAND => Pour(),
            NG_ANIM => Overflow(),
            END_WAIT => AwaitEnd(),
            OUT_MOVE => AwaitExit(),
            NEXT_IN_MOVE => AwaitNext(),
            NEXT_IN_FALL => AwaitDrop(),
            _ => s_MoveFlag,
        };
    }

    MOVE_DRAIN_PUT_ Pour()
    {
        float power = RunBowl(canTouch: true);
        // With a frame count of 1 and full power, 0.035 a frame gives 3.1 in about 89 frames. From
        // there on it is 0.0035, so the last 0.3 before running over takes about 86 more, which is
        // the time left for letting go.
        if (s_InWaterNumAll >= INGRED_OK_ANIM_FRAME) power *= MG112_DrainPut_Data.p_WaterPower_OK_Ratio;
        float amount = power * MG112_DrainPut_Data.p_MaxPlusAnimFrame * qzSysDef.qzCOUNT_UP();
        if (amount > 0)
        {
            s_InWaterNumAll += amount;
            s_WaterTaskNum++;
            MG112_DrainPut_WaterInFunc.Init(s_WaterTaskObj, amount, WATER_FALL_CNT);
            _pouredInPlay += amount;
            // Spilt moulds can bring the share above 1, and Lerp doesn't stop there. A share of
            // 0.5 gives 0.51, but 1.2 would give 0.216, which the lower limit raises to 0.3.
            float share = _pouredInPlay / (CLEAR_MAX * INGRED_NG_ANIM_FRAME);
            _bowlLiquid.Fill = MathF.Max(float.Lerp(FullBowl, LeastInBowl, share), LeastInBowl);
        }

        // A mould is judged good only when nothing is falling any more. Pouring in this very frame
        // has just raised s_WaterTaskNum, so the bowl must have stopped first.
        if (s_WaterTaskNum == 0 && s_InWaterNum >= INGRED_OK_ANIM_FRAME)
        {
            (s_ClearFlag, s_Cnt) = (true, 0);
            s_ClearNum++;
            MG_Count.plusMgCnt();
            eff_PT_ox.EntryEff_Heart(p_MaruData, _filling.Object, DIV_Y_EFFECT);
            _guide.Object.Active = false;
            _filling.Settle();
            return END_WAIT;
        }

        // It runs over by what has left the bowl, not by what has landed. Waiting for
        // s_GuideColorFlag as well means that drops landing later can't set the line from TooMuch
        // back to Enough.
        if (!s_GuideColorFlag || s_InWaterNumAll < INGRED_NG_ANIM_FRAME) return COMMAND;
        _line.Show(FillLine.TooMuch);
        _filling.Overflow();
        SoundManager.playSE(SE.SE_EVENT_IKI_FUKU);
        // Who still holds the bowl up mustn't fill the next mould with it.
        s_CommandFlag = TOUCH_COMMAND;
        return NG_ANIM;
    }

    MOVE_DRAIN_PUT_ Overflow()
    {
        // The bowl stays at its angle and the stream may go on, but the power returned is dropped,
        // so nothing more is counted.
        RunBowl(canTouch: false, isStill: true);
        if (!_filling.HasOverflown) return NG_ANIM;
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(_filling.Object) + DIV_Y_EFFECT, eff_Gusha.UntilTakenAway);
        s_Cnt = 0;
        return END_WAIT;
    }

    MOVE_DRAIN_PUT_ AwaitEnd()
    {
        RunBowl(canTouch: false);
        if (!FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT)) return END_WAIT;
        s_Cnt = 0;
        if (IsOver) return END;

        _filling.Set();
        // Only a well filled mould gets the effect, and only its filling is awaited by _others.
        Carry(eINGRED_MOVE_MODE.OUT, s_ClearFlag ? p_IngredMoveData : null, MG_IngredMove.MOVE_WIDTH);
        if (s_ClearFlag) _others.Await(s_IngredMove!);
        else SoundManager.playSE(SE.SE_JYOUCHU_CANCEL);
        return OUT_MOVE;
    }

    MOVE_DRAIN_PUT_ AwaitExit()
    {
        RunBowl(canTouch: false);
        if (!s_IngredMove!.Get_End()) return OUT_MOVE;
        ReleaseMove();
        // Drops still in the air would otherwise land in the next mould and count there, so they
        // go before the sums are set to 0.
        foreach (var late in s_WaterTaskObj.GetAll<MG112_DrainPut_WaterInFunc>()) late.Remove();
        (s_InWaterNum, s_InWaterNumAll, s_WaterTaskNum, s_GuideColorFlag) = (0, 0, 0, false);
        _guide.Object.Active = false;
        // A good filling is handed over to _others and must not be destroyed here; a spilt one
        // ends here.
        if (s_ClearFlag) _others.Take(_filling);
        else _filling.Object.Destroy();
        _mould.At(P_X_INGRED_BASE, 0, 0).Scaled(1);
        SetIngredModel();
        BringMould();
        return NEXT_IN_MOVE;
    }

    MOVE_DRAIN_PUT_ AwaitNext()
    {
        RunBowl(canTouch: false);
        if (!s_IngredMove!.Get_End()) return NEXT_IN_MOVE;
        ReleaseMove();
        // This can't be cleared earlier, because AwaitEnd and AwaitExit still choose by it.
        s_ClearFlag = false;
        return s_GameData.p_StartFallIngred == null ? Reset() : NEXT_IN_FALL;
    }

    MOVE_DRAIN_PUT_ AwaitDrop()
    {
        RunBowl(canTouch: false);
        return DropStartIngred() ? Reset() : NEXT_IN_FALL;
    }

    MOVE_DRAIN_PUT_ Reset()
    {
        _guide.Object.Active = true;
        _line.Show(FillLine.TooLittle);
        return COMMAND;
    }

    /// <summary>What goes in first falls from above, and becomes the filling's lowest layer.</summary>
    bool DropStartIngred()
    {
        if (s_GameData.IsStartIngredInside) return true;
        if (s_FallIngredObj == null)
        {
            s_FallIngredObj = s_GameData.p_StartFallIngred!().AsMover();
            s_FallIngredObj.SetParent(_mould);
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        }

        bool hasLanded = FrameCounter.Reaches(ref s_Cnt, PRE_INGRED_FALL_CNT);
        float fallen = Maths.Clamp01(s_Cnt / PRE_INGRED_FALL_CNT);
        // After 15 of 30 frames it is halfway down and 0.76 as high as at first; on landing it is
        // flattened to 0.04.
        s_FallIngredObj.At(0, float.Lerp(P_Y_FALL_START, _filling.Floor, fallen), 0).Scaled(1, 1 - 0.96f * fallen * fallen, 1);
        if (!hasLanded) return false;
        SoundManager.playSE(SE.SE_TAMAGOWARI_BUTSUKERU);
        s_FallIngredObj.Destroy();
        (s_FallIngredObj, s_Cnt) = (null, 0);
        _filling.ShowBase();
        return true;
    }

    void BringMould() => Carry(eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH);

    void Carry(eINGRED_MOVE_MODE mode, SceneObject? effect, float width) =>
        s_IngredMove = MG_IngredMove.Entry(_mould, mode, effect, width, in_fHeight: 0, changeAt: _mould.Position);

    void ReleaseMove()
    {
        s_IngredMove!.Release();
        s_IngredMove = null;
    }
}
