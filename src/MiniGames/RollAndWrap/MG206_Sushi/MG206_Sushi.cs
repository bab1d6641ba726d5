/*
 * Runs the making of six pieces as one coroutine: for each piece, Steps runs TakeRice, Squeeze,
 * TakeTopping and Squeeze again, then counts it, rings it with sparkles and puts it on the board.
 * Load, InitSet and StartSet prepare the effects, servings and hands, and PreMainFunc brings in
 * the left hand and the first tub. Moves are often begun in one place and awaited in another,
 * through _tubJump, _trayJump and _handMove, so the order of the routines matters.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG206;

enum Tip { Rice, Squeeze, Topping, Press }

/// <summary>
/// Nigiri sushi, piece by piece: rice is squeezed in the hands, and a topping of the player's choice pressed onto it. The grade
/// is how many are done in time.
/// </summary>
sealed partial class MG206_Sushi : StepwiseGame<Tip>
{
    public const int CLEAR_MAX = 6;

    const float DIV_Y_INGRED_MOVE = 20, MOVE_ANIM_CNT = 30, END_WAIT_CNT = 60;
    const int CIRCLE_KIRA_NUM = 20;

    /// <summary>The trays leave room for the hands.</summary>
    const float ServingSize = 0.86f;

    public static readonly MOVE_CAMERA_PARA NIGIRI_CAMERA_DATA = new(79.04025f, new(0, 6.914583f, -3.316155f), new(300, 0, 0));

    static readonly MOVE_CAMERA_PARA INGRED_CAMERA_DATA = new(120.7f, new(-14.7254f, 2.7761f, -4.808346f), new(300, 0, 0));
    /// <summary>
    /// A serving waits at x = -60, jumps 35 units to x = -25 when needed, and leaves to where it
    /// came from.
    /// </summary>
    static readonly Vector3 POS_INGRED_BASE_OUT = new(-60, 10, 0), POS_INGRED_BASE_IN = new(-25, 10, 0);
    static readonly Vector3 POS_HAND_START = new(0, 10, 50), POS_HAND_END = new(0, 10, 0);

    public float p_TimeLimit = 10800;

    /// <summary>The ring of sparkles around a finished piece.</summary>
    public float END_KIRA_W = 240, END_KIRA_H = 190;

    /// <summary>Templates: the rice in the tub, a portion of it, and what tub and tray stand on.</summary>
    public SceneObject p_RiceBaseData = null!, p_RiceData = null!, p_StandData = null!;

    /// <summary>Templates of the toppings, of which there are two each, and their places on the tray.</summary>
    public SceneObject[] p_IngredData = [];
    public Vector3[] p_SetPos = [];

    public FinishedRow Finished = null!;

    /// <summary>
    /// The toppings still on the tray, those of a kind side by side. TakeTopping removes the chosen
    /// one, so indices shift and must be worked out from what is left.
    /// </summary>
    readonly List<SceneObject> s_SetIngredList = [];
    Camera p_Camera = null!;
    SceneObject s_KiraParticle = null!, s_Tub = null!, s_RiceBase = null!, s_IngredPad = null!;
    SceneObject? p_IngredMoveEffect, _item;
    MG_Line s_YajiData = null!, s_LineYajiData = null!;
    task_ModelCircleJump? _handJump;

    /// <summary>
    /// Goes up as soon as the second squeeze is over, while the piece is still in the hand and the
    /// sparkles run.
    /// </summary>
    int s_ClearNum;

    /// <summary>How many pieces are finished.</summary>
    public override int Done => s_ClearNum;

    /// <summary>What is to be touched next, or stroked.</summary>
    public SceneObject Wanted => Step switch
    {
        Tip.Rice => s_RiceBase,
        Tip.Topping => s_SetIngredList[s_ClearNum % 2 == 0 ? 0 : ^1],
        _ => s_HandCommandPos,
    };

    protected override int Goal => CLEAR_MAX;

    protected override void Load()
    {
        VariantUpTo(0);
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        // Shows only while something is to be tapped; strokes have their own arrow in
        // s_LineYajiData.
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => Step is Tip.Rice or Tip.Topping);
        s_LineYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        s_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_IngredMoveEffect = MG_IngredMove.Load();
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        s_Tub = Serving(Kind.tool_tarai_00);
        // Hangs on the tub, so the rice comes and goes with it.
        s_RiceBase = p_RiceBaseData.Copy(s_Tub.Get<tool_tarai_00>()!.GetIngredPosObj()).At(0, 0, 0);
        s_IngredPad = Serving(Kind.tool_bat_00);
        // Has to run before the toppings are added: they become children of the tray too, and
        // would all be moved to its middle and narrowed.
        foreach (var part in s_IngredPad.Children) part.At(NigiriFood.TrayMiddle, part.LocalPosition.Y, 0).Scaled(0.76f, 1, 1);
        // i / 2 gives the kinds 0, 0, 1, 1, 2, 2, so three templates and six places are needed.
        for (int i = 0; i < CLEAR_MAX; i++) s_SetIngredList.Add(p_IngredData[i / 2].Copy(s_IngredPad).At(p_SetPos[i]));

        // What the player strokes across while squeezing: it lies at (0, 15.26, 2), just above
        // where the right hand comes to rest, and stays hidden until Squeeze needs it.
        s_HandCommandPos = Object.AddChild("HandCommandPos", POS_HAND_END_R + DIV_HAND_COMMAND)
            .Scaled(SCALE_HAND_COMMAND.X, SCALE_HAND_COMMAND.Y, SCALE_HAND_COMMAND.Z).Hidden();
        s_HandCommandPos.Add(new BoxCollider { Size = Vector3.One, IsTrigger = true });
        _item = PutOutItem(ItemName(0), Object.PointToWorld(POS_INGRED_BASE_OUT));
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        s_HandL = Hand(eKELU_HAND_FILE_NO.Hand_02, eKELU_HAND_ANIM_NO.hand_02_MG206).At(POS_HAND_START);
        s_HandR = Hand(eKELU_HAND_FILE_NO.Hand_01, eKELU_HAND_ANIM_NO.hand_01_MG206).At(POS_HAND_START_R).Hidden();
        // The palm is part of the left hand's model, so rice that follows it goes along with the
        // hand's animation.
        s_RiceOyaObj = s_HandL.Child(LOCATER_NAME)!;
        TimeSystem.setLimit((int)p_TimeLimit);
    }

    /// <summary>The left hand comes in, and then the tub, so that the player sees it before the clock runs.</summary>
    protected override bool PreMainFunc()
    {
        // Gives false until everything is in place: the item first, then the hand, then the tub.
        if (!HasArrived(_item)) return false;
        // A tub jump exists only once the hand has arrived, so the rest can be skipped. It stays
        // in the field because TakeRice waits for the same jump.
        if (_tubJump is not null) return _tubJump.IsEnd();

        // Begun on the first call only; a new jump with each call would start over and not arrive.
        _handJump ??= Jump(s_HandL, POS_HAND_END, height: 0);
        if (!_handJump.Finish()) return false;
        _tubJump = Bring(s_Tub);
        return false;
    }

    /// <summary>
    /// Until a piece is finished the board is empty, so the tub is shown instead.
    /// </summary>
    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? Finished.Object : s_Tub];

    protected override bool EndsAside => true;

    static task_ModelCircleJump Jump(
        SceneObject model, Vector3 place, float height = DIV_Y_INGRED_MOVE, float frames = MOVE_ANIM_CNT,
        bool releases = false) =>
        task_ModelCircleJump.Entry(model, place, height, frames, in_bAutoRelease: releases)!;

    static Wait Until(task_ModelCircleJump jump) => Wait.Until(jump.Finish);

    static Wait Until(MG_IngredMove move) => Wait.Until(move.Finish);

    /// <summary>
    /// Nobody waits for this jump, so it is told to release itself, unlike those that are polled
    /// through Finish.
    /// </summary>
    static void Leave(SceneObject serving) => Jump(serving, POS_INGRED_BASE_OUT, releases: true);

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            yield return Wait.For(StartRoutine(TakeRice()));
            yield return Wait.For(StartRoutine(Squeeze()));
            yield return Wait.For(StartRoutine(TakeTopping()));
            // The same routine as for the rice, but TakeTopping has set s_IngredObj by now, so the
            // topping is pressed and no tray is called.
            yield return Wait.For(StartRoutine(Squeeze()));
            var place = qzModel_Matrix.Get_ScreenTranse(s_RiceObj!.Object);
            eff_PT_CircleKira.Entry(s_KiraParticle, place.X, place.Y, END_KIRA_H, END_KIRA_W, END_WAIT_CNT, CIRCLE_KIRA_NUM);
            MG_Count.plusMgCnt();
            s_ClearNum++;
            yield return FrameCounter.Frames(END_WAIT_CNT);
            // Comes before the hand goes out, since the rice follows the palm until then and would
            // leave with it.
            PutAway(s_RiceObj);
            yield return Until(MG_IngredMove.Entry(
                s_HandL, eINGRED_MOVE_MODE.OUT, p_IngredMoveEffect, changeAt: s_HandL.Position)!);
            // Ends after the sixth piece, before the hand is brought in again.
            if (s_ClearNum == CLEAR_MAX) yield break;

            // The move out has shifted the hand, so it is put back before the move in begins. That
            // one is not awaited here: TakeRice calls the tub first and then waits for both, so
            // they come together.
            s_HandL.At(POS_HAND_END);
            _handMove = MG_IngredMove.Entry(s_HandL, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH);
        }
    }

    void MoveCamera(MOVE_CAMERA_PARA view) => qzMoveCamera.Entry_Kill(p_Camera, view, MOVE_ANIM_CNT);

    task_ModelCircleJump Bring(SceneObject serving)
    {
        // The camera and the serving take the same 30 frames.
        MoveCamera(INGRED_CAMERA_DATA);
        serving.At(POS_INGRED_BASE_OUT).Active = true;
        return Jump(serving, POS_INGRED_BASE_IN);
    }

    /// <summary>A tray or a tub that comes when it is needed.</summary>
    SceneObject Serving(Kind tool)
    {
        var serving = Tool_Common.Load(tool)!.Copy(Object).At(POS_INGRED_BASE_OUT).Scaled(ServingSize).AsMover().Hidden();
        // The stand is a child of the serving, and so is moved, scaled and hidden with it.
        p_StandData.Copy(serving);
        return serving;
    }

    SceneObject Hand(eKELU_HAND_FILE_NO hand, eKELU_HAND_ANIM_NO animations) =>
        Hand_Common.SetInit(Hand_Common.Load(hand)!, Hand_Common.LoadAnim(animations), Object);
}
