using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG359.MG359_STATE;

namespace Kelu.MiniGames.MG359;

enum MG359_STATE { COMMAND, MISS, END_EFFECT }

// The clicks, and what follows from them: chips, slides and slips.
sealed partial class MG359_CrushIce
{
    const int ChipsPerModel = 20, ChipsPerFill = 16;
    const float SHADOW_TIME = 15, ChipHeight = 12, ChipFrames = 45, ChipSpin = 10, FadeFrames = 15, Jolt = 0.05f;

    /// <summary>If it goes so far beside the middle, the player is told how to get the block back.</summary>
    const float Risky = 5;

    const float SideOfBlock = 45;

    /// <summary>Onto the top of the block.</summary>
    static readonly Vector3 ArrowOffset = new(0, 125, 0);

    /// <summary>The height of picks and chips, by the block's look.</summary>
    static readonly float[] Heights = [9.4f, 8.4f, 6.56f, 3.76f, 3.76f];

    readonly Queue<MG359_CrushIce_ItemTask> s_StabList = [];
    readonly Queue<task_ModelCircleJump> s_FragmentList = [];
    public MG359_STATE s_MoveFlag { get; private set; }
    STAB_PICK s_StabState;
    int s_MeterCount, s_IngredNum, s_FragmentCount, s_ShadowCount;

    /// <summary>The block is about to slip off, and takes no more clicks.</summary>
    bool s_NotTouch;

    /// <summary>The chips so far.</summary>
    public override int Done => s_MeterCount;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy =>
        _ending is { } ending ? !ending.IsDone : s_MoveFlag == MISS || s_StabList.Count > 0 || s_FragmentList.Count > 0;

    protected override SceneObject[] Pictured => [_basin];

    public Tip? Advice => s_MoveFlag switch
    {
        MISS => Tip.Lost,
        END_EFFECT => Tip.Done,
        _ when Block.Goal > Risky => Tip.SlipsLeft,
        _ when Block.Goal < -Risky => Tip.SlipsRight,
        _ => Tip.Click,
    };

    protected override void JustStart() => s_Yaji.Line_MdlFollowOfs(Block.Object, ArrowOffset, MG_LINE_PAT_TOUCH);

    protected override void Play()
    {
        if (s_MoveFlag == COMMAND) AwaitTap();
        if (s_StabList.TryPeek(out var pick) && pick.IsEndAnim) FinishStab(s_StabList.Dequeue());
        if (s_FragmentList.TryPeek(out var chip) && chip.IsEnd()) LandChip(s_FragmentList.Dequeue());
        if (Block.s_IsMoving) MoveIce();
    }

    void AwaitTap()
    {
        if (Done >= Goal)
        {
            BeginEnding();
            return;
        }

        // On the side that pushes the block back.
        s_Yaji.at_ofs = ArrowOffset.WithX(MathF.Abs(Block.Goal) > Risky ? MathF.CopySign(SideOfBlock, Block.Goal) : 0);
        if (s_NotTouch || !qzCommon.chkTPcellJust_Camera(Block.Object, p_Camera)) return;

        var touch = qzInput.GetTpDat().Point;
        float x = qzScreenUtil.qzGetPointOnSquare(p_Camera, touch.X, touch.Y, Vector3.Zero, Vector3.UnitX, Vector3.UnitY)
            .m_vec3HitPosition.X;
        s_StabState = MG359_CrushIce_ItemTask.KindAt(x - Block.X, s_StabState);
        s_StabList.Enqueue(MG359_CrushIce_ItemTask.SetInit(_pick, Block.Object, Heights[s_IngredNum], s_StabState));
        SoundManager.playSEone(SE.SE_TAP_GIRI_KATAIMONO);
    }

    void FinishStab(MG359_CrushIce_ItemTask pick)
    {
        pick.SetReleaseAnim();
        if (s_MoveFlag == END_EFFECT)
        {
            SoundManager.playSEone(SE.SE_ITAMERU_HERA);
            return;
        }

        SoundManager.playSEone(SE.SE_KONAFURUI);
        Block.Body.Slap(Jolt);
        CreateFragment(pick.Object.LocalPosition.WithY(Heights[s_IngredNum]));
        s_MeterTask.Set(++s_MeterCount, 2);
        if (s_MeterCount % ChipsPerModel == 0) ChangeIceModel();
        // While the block is off the board, the last picks still chip it, but no longer push.
        if (s_MoveFlag == COMMAND)
        {
            s_NotTouch = !Block.Knock(pick.Knock);
            s_ShadowCount = 0;
        }
    }

    void CreateFragment(Vector3 onBlock)
    {
        var place = onBlock + new Vector3(Block.X, 0, 0);
        var chip = p_FragmentData.Copy(Object).At(place);
        s_FragmentList.Enqueue(task_ModelCircleJump.Entry(chip, _basin.LocalPosition, ChipHeight, ChipFrames)!);
        var spin = task_ModelRolling.Entry(chip, 1);
        spin.AddSpeed(ChipSpin);
        spin.SetRollIncrease(ChipSpin);
        Burst(place.WithZ(INGRED_GOAL_POS.Z), 1);
        Burst(place.WithZ(INGRED_GOAL_POS.Z), 0.5f);
    }

    void Burst(Vector3 place, float scale)
    {
        var burst = eff_PT_Common.EntryParticle(s_CrashEffect, eRES_EFF_PT.PT_ice_00_00, Object, place)!;
        qzModelUtil.SetLayer(burst, eSYS_LAYER_DEF.eL_3D_01);
        qzParticle.SetScaleAll(burst, scale);
    }

    void ChangeIceModel()
    {
        if (s_IngredNum == Block.p_IngredModel.Length - 1) return;

        var worn = Block.p_IngredModel[s_IngredNum++];
        Block.p_IngredModel[s_IngredNum].Active = true;
        task_CellFade.EntryTask_Kill(worn, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FadeFrames, useBase: true, killObject: true);
    }

    void LandChip(task_ModelCircleJump chip)
    {
        chip.Object.Destroy();
        SoundManager.playSEone(SE.SE_KYOTSU_MIZU_NI_HAIRU);
        _tub.Splash(Vector3.Zero);
        if (s_FragmentCount++ % ChipsPerFill == 0) _tub.AddIce(FadeFrames);
    }

    void MoveIce()
    {
        Block.Slide();
        if (s_MoveFlag == COMMAND && Block.IsOffBoard)
        {
            s_MoveFlag = MISS;
            StartRoutine(Miss());
        }
        else if (Block.Count > SHADOW_TIME * s_ShadowCount)
        {
            s_ShadowCount++;
            p_AnimMat.Copy(Object).At(Block.Object.LocalPosition);
        }
    }
}
