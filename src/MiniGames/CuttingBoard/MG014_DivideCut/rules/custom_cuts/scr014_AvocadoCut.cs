/*
 * Plays an avocado as one chain of coroutines: Steps runs Halve, then RemoveStone, then the spoon
 * moves inherited from ScoopingCut. s_MoveFlag is advanced as each stage begins, and the three
 * query methods only read it, so the polling caller sees progress through that field alone.
 * SetInit binds the food, the knife and the guides, which the steps then use without checking the
 * knife. RemoveStone starts from the pose in which Halve leaves the knife, so the two can't change
 * places.
 */
using static Kelu.MiniGames.MG014.AVOCADO_MOVE;

namespace Kelu.MiniGames.MG014;

/// <summary>
/// The order of the members counts, because GetCommandEndRatio compares them with &lt; and &lt;=. A
/// new stage has to stand where it falls in play.
/// </summary>
public enum AVOCADO_MOVE
{
    HOUCHOU_IN, ROLL_COMMAND, ROLL_END_ANIM, PRE_SEED_ANIM, SEED_COMMAND, SEED_BEAT_ANIM, SEED_OUT_ANIM,
    SKIN_ITEM_IN, SKIN_COMMAND, SKIN_ANIM, END,
}

/// <summary>An avocado in three moves: turn it against the knife ("houchou"), knock out the stone, scoop out the flesh.</summary>
public sealed class scr014_AvocadoCut : ScoopingCut
{
    /// <summary>
    /// Picks the animation in the spoon's func_SaveAnimID that ScoopingCut scrubs as the finger
    /// goes round.
    /// </summary>
    const int WideCircle = 0;

    public float FIRST_HOUCHOU_IN_CNT = 10;
    public float ROLL_END_ANIM_CNT = 40;
    public float PRE_SEED_ANIM_CNT = 20;
    public float SEED_BEAT_ANIM_CNT = 6;
    public float P_X_FIRST_HOUCHOU_END = -5;
    public float P_Y_FIRST_HOUCHOU_END = 5;
    public float P_Z_FIRST_HOUCHOU_END;
    public float P_X_FIRST_ROLL_AFTER = -8;
    public float P_X_BEAT;
    public float P_Y_BEAT_START = 10;
    public float P_Y_BEAT_END = 5;
    public float FIRST_HOUCHOU_R = 90;

    /// <summary>The half that comes off after the first turn.</summary>
    public SceneObject p_SkinObj = null!;
    public SceneObject p_SeedObj = null!;

    AVOCADO_MOVE s_MoveFlag;
    SceneObject s_HouchouObj = null!;
    SceneObject? s_TouchYajiData;
    Vector3 s_StartVec;

    public static scr014_AvocadoCut? SetInit(
        SceneObject model, SceneObject food, SceneObject knife, Camera camera, SceneObject? turnGuide, SceneObject? tapGuide) =>
        Bind<scr014_AvocadoCut>(model, camera, task =>
            (task.s_OyaObj, task.s_HouchouObj, task.s_RollYajiData, task.s_TouchYajiData) = (food, knife, turnGuide, tapGuide));

    public override bool CheckTimeEndTiming() => s_MoveFlag is ROLL_COMMAND or SEED_COMMAND or SKIN_COMMAND;

    public override bool CheckEnd() => s_MoveFlag == END;

    /// <summary>
    /// Steps up when a command is done, not when its closing animation is: ROLL_END_ANIM already
    /// gives 0.33, and SEED_BEAT_ANIM, lying past SEED_COMMAND, gives 0.66.
    /// </summary>
    public override float GetCommandEndRatio() => s_MoveFlag switch
    {
        < ROLL_END_ANIM => 0,
        <= SEED_COMMAND => 0.33f,
        <= SKIN_COMMAND => 0.66f,
        _ => 1,
    };

    protected override IEnumerator<Wait> Steps()
    {
        yield return Play(Halve());
        yield return Play(RemoveStone());
        s_MoveFlag = SKIN_ITEM_IN;
        yield return Play(BringSpoon(WideCircle));
        // Set only after BringSpoon, whose last act is to ask for the turn, so CheckTimeEndTiming
        // stays false while the spoon flies in.
        s_MoveFlag = SKIN_COMMAND;
        yield return Scoop();
        s_MoveFlag = SKIN_ANIM;
        yield return PopOut();
        s_MoveFlag = END;
    }

    IEnumerator<Wait> Halve()
    {
        var knife = s_HouchouObj;
        var against = new Vector3(P_X_FIRST_HOUCHOU_END, P_Y_FIRST_HOUCHOU_END, P_Z_FIRST_HOUCHOU_END);
        // Starts at the height of the goal, so that the glide below runs level.
        s_StartVec = knife.LocalPosition.WithY(against.Y);
        knife.At(s_StartVec).Turned(0, 0, FIRST_HOUCHOU_R);
        yield return Play(Glide(knife, against, FIRST_HOUCHOU_IN_CNT));
        AskForTurn(s_OyaObj, Object, TOUCH_CHECK_R);

        s_MoveFlag = ROLL_COMMAND;
        // The knife stays where it is and the model turns against it, by the angle read from the
        // roll command.
        yield return Play(FollowTurn(null, () => Object.Turned(0, s_RollCommand.qzGetRollCommandPicAngle(0), 0)));
        SoundManager.playSEone(SE.SE_KYOTSU_AJIMI_EAT);
        Object.Turned(0, 0, 0);
        // The half flies off while the knife glides back. Only the glide is waited for, and the
        // jump's task is released after it.
        s_MoveTask = p_SkinObj.HopOut();

        s_MoveFlag = ROLL_END_ANIM;
        yield return Play(Glide(knife, against with { X = P_X_FIRST_ROLL_AFTER }, ROLL_END_ANIM_CNT));
        s_MoveTask.Release();
    }

    IEnumerator<Wait> RemoveStone()
    {
        var knife = s_HouchouObj;
        s_MoveFlag = PRE_SEED_ANIM;
        yield return Play(Glide(knife, new(P_X_BEAT, P_Y_BEAT_START, knife.LocalPosition.Z), PRE_SEED_ANIM_CNT, tilt: 0));
        qzModelUtil.SetColliderOne(p_SeedObj, eColliderType.BOX, false);
        ShowTapGuide(s_TouchYajiData, p_SeedObj);

        s_MoveFlag = SEED_COMMAND;
        // A tap on the knife counts as well as one on the stone below it.
        yield return Wait.Until(() =>
            qzCommon.chkTPcellJust_Camera(p_SeedObj, s_pCamera) || qzCommon.chkTPcellJust_Camera(knife, s_pCamera));
        s_YajiData!.Change(INST_CHANGE_COMMAND.INST_OUT);
        SoundManager.playSEone(KnockingSound);

        s_MoveFlag = SEED_BEAT_ANIM;
        yield return Play(Glide(knife, knife.LocalPosition.WithY(P_Y_BEAT_END), SEED_BEAT_ANIM_CNT));
        // Hung on the knife after the blow, the stone is carried off by the knife's own hop and
        // destroyed once both are out.
        p_SeedObj.SetParent(knife);

        s_MoveFlag = SEED_OUT_ANIM;
        yield return Play(Complete(knife.HopOut(-MG_IngredMove.MOVE_WIDTH)));
        p_SeedObj.Destroy();
    }
}
