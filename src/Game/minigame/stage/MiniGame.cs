using static Kelu.Game._GameMainCommon;

namespace Kelu.Game;

/// <summary>
/// The usual shape of a game's main component: it registers with the runner, holds the count-down during its intro, and is
/// called only while play is under way. The methods stand in the order of their calls. A game of another shape replaces
/// single hooks with <see cref="_GameMainCommon"/>'s SetGameMain functions, or registers all by itself.
/// </summary>
public abstract class MiniGame : Component
{
    /// <summary>The clock has run out, and nothing holds that back.</summary>
    protected static bool IsTimeUp => IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END);

    /// <summary>The clock has run out, even if something holds the end back.</summary>
    protected static bool HasTimeRunOut => IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK);

    protected static bool IsCurtainAtRest => !_MainSystem.IsCurtainMoving;

    /// <summary>The game's root, at its station.</summary>
    protected SceneObject m_objMainParent => Object.Parent!;

    /// <summary>The root of its flat things.</summary>
    protected SceneObject m_objMainParent2D => keluGameContorl.GetComp_MGMain(m_objMainParent)!.m_objMGMain2D;

    protected virtual int GameStatusFlag => GAME_COMMON_TASK_TBL.F_GAME_STATUS_NONE;

    /// <summary>The variant that is to be played; 0, with a warning, in place of one that the game doesn't have.</summary>
    protected static int VariantUpTo(int highest)
    {
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        if (variant <= highest) return variant;
        qzDebug.Warning($"para [ {variant} ] is Over!!!");
        return 0;
    }

    /// <summary>The name of the item that stands for a variant of the current game in step select.</summary>
    protected static string ItemName(int variant) => $"MENU_GameSelect_{keluGameInfo.MG_GET_GAMENUM_TRUE():000}_{variant:00}";

    /// <summary>Lets a step item stand in for a model, where that is, until the camera has arrived.</summary>
    protected static SceneObject? PutOutItem(string item, SceneObject model)
    {
        var preview = Menu_GameSelect_Item.EntryObjItem(item, 1, Menu_GameSelect_Item.LoadObjItem(item));
        Menu_GameSelect_Item.SetObjItem_Start(preview, 0, model);
        Menu_GameSelect_Item.RunObjItem(preview, model.Position, model.Angles, Vector3.One);
        return preview;
    }

    /// <summary>Lets a step item wait at a place in the world until the camera has arrived, where no model succeeds it.</summary>
    protected static SceneObject? PutOutItem(string item, Vector3 place)
    {
        var preview = Menu_GameSelect_Item.EntryObjItem(item, 0, Menu_GameSelect_Item.LoadObjItem(item));
        Menu_GameSelect_Item.RunObjItem(preview, place);
        return preview;
    }

    /// <summary>The curtain is open, and the camera where it plays: the step item has given way to the game's models.</summary>
    protected static bool HasArrived(SceneObject? item) => IsCurtainAtRest && Menu_GameSelect_Item.IsObjItem_End(item);

    /// <summary>Keeps <see cref="IsTimeUp"/> false while an action must not be cut short.</summary>
    protected static void HoldTimeUp(bool hold)
    {
        if (hold) SetTimeEndNGTimingCntOne();
        else ClearTimeEndNGTimingCnt();
    }

    protected override void OnCreated()
    {
        SetGameMain_Obj(this);
        SetGameMain_LoadFunc(_ => Load());
        SetGameMain_InitSetFunc(_ => InitSet());
        SetGameMain_StartSetFunc(_ => BeginIntro());
        SetGameMain_GameMainFunc(_ => RunIntro());
        SetGameMain_JustStartFunc(_ => JustStart());
        SetGameMain_GameMainFunc_Fixed(_ => RunFixedStep());
        SetGameMain_ResultSetFunc(_ => ResultSet());
        SetGameMain_EndWaitFunc(_ => EndWait());
        SetGameMain_ReleaseFunc(_ => Release());
        SetGameMain_GameStatusFlag(GameStatusFlag);
    }

    /// <summary>Fetches templates and sounds.</summary>
    protected virtual void Load() { }

    /// <summary>Builds the models, and takes over the items from step select.</summary>
    protected virtual void InitSet() { }

    /// <summary>Sets the time limit. The curtain opens next.</summary>
    protected virtual void StartSet() { }

    /// <summary>The intro, every frame until it answers that it is over.</summary>
    protected virtual bool PreMainFunc() => true;

    /// <summary>The first action of play, when the count-down has ended.</summary>
    protected virtual void JustStart() { }

    /// <summary>
    /// Every frame of play, also while paused. Ends it with <see cref="GameEndInit"/>, at the latest when
    /// <see cref="IsTimeUp"/>.
    /// </summary>
    protected abstract void MainFunc();

    protected virtual void MainFunc_Fixed() { }

    /// <summary>Reports the grade with <see cref="GameResult"/>.</summary>
    protected abstract void ResultSet();

    /// <summary>
    /// What the result's picture shows in the kitchen: the food with the plate, tray or board that it lies on, and while nothing
    /// is done, the raw food. All else of the game is left out, and the camera comes as near as it can. It only answers, for
    /// it may be asked at any moment of play; a plate that has no part in play waits hidden. Score games name none, and keep
    /// their view.
    /// </summary>
    protected internal virtual SceneObject[] Pictured => [];

    /// <summary>For a dish with a face, or one that is tall: the camera's angle, where 360 is level.</summary>
    protected internal virtual float? PictureAngle => null;

    /// <summary>Every frame after the end of play.</summary>
    protected virtual void EndWait() { }

    protected virtual void Release() { }

    void BeginIntro()
    {
        SetGameStartWait();
        StartSet();
    }

    void RunIntro()
    {
        if (!PreMainFunc()) return;
        ReleaseGameStartWait();
        SetGameMain_GameMainFunc(_ => RunFrame());
    }

    void RunFrame()
    {
        if (IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) MainFunc();
    }

    void RunFixedStep()
    {
        if (IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) MainFunc_Fixed();
    }
}
