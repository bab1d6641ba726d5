/*
 * Plays the steaming game as a chain of steps held in s_MoveFlag. Load copies the variant's data,
 * which InitSet needs to build the utensil and the lid, and StartSet hangs the smoke on the centre
 * found there. PreMainFunc then drives the intro up to the first step that waits for the player,
 * and JustStart sets up the input for it. From there MainFunc runs the steps, and ResultSet grades
 * the flags that they leave behind.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG027.MG027_MOVE_;

namespace Kelu.MiniGames.MG027;

/// <summary>The steps of the game.</summary>
enum MG027_MOVE_
{
    /// <summary>
    /// A run need not pass through all of these: the cloth steps need cloths, PRE_IN_INGRED_ANIM
    /// needs something to pour, and the two FAST_NG steps lead back to COMMAND_SWITCH_ON.
    /// </summary>
    PRE_INGRED_FALL, PRE_INGRED_AFTER_WAIT, PRE_IN_INGRED_ANIM, PRE_CLOTH_COMMAND, PRE_CLOTH_ANIM, PRE_FUTA_FALL,
    PRE_FUTA_AFTER_WAIT, PRE_SWITCH_CAMERA_MOVE, COMMAND_SWITCH_ON, SWITCH_ON_ANIM, COMMAND_SWITCH_OFF, NG_ANIM, FAST_NG_ANIM,
    FAST_NG_RETURN_ANIM, PRE_FUTA_OPEN_CAMERA_MOVE, COMMAND_FUTA_OUT, FUTA_OUT_ANIM, CLOTH_OPEN_ANIM, END_WAIT,
}

/// <summary>
/// Steaming: fold the cloths over the food if there are any, click to heat, and click again once the food is done and before it
/// burns. Then swipe the lid (futa) off. Whoever looks too early only loses time.
/// </summary>
sealed partial class MG027_Steam : MiniGame
{
    const int HighestVariant = 2, ClothVariant = 2;

    /// <summary>One template for each variant.</summary>
    public SceneObject[] p_FileData = [];
    public float SMOKE_SIZE = 1;

    /// <summary>Where in its animation the food is done, in seconds.</summary>
    public float GOOD_ANIM_FRAME = 1;

    /// <summary>
    /// Starts at PRE_INGRED_FALL without being assigned, because that is the enum's zero value; it
    /// has to stay first.
    /// </summary>
    MG027_MOVE_ s_MoveFlag;
    /// <summary>
    /// Time spent in the current step; Begin sets it back to 0.
    /// </summary>
    float s_Cnt;
    int _variant;
    MG027_Steam_Data _data = null!;
    SceneObject? _utensilItem;
    SceneObject _utensil = null!, _lid = null!, _center = null!;
    SceneObject? _locators;
    SceneObject[] _pieces = [];
    tool_mushiki_00? _cloths;
    eff_PT_Smoke_00 s_SmokeTask = null!;
    MG027_Steam_FutaAnim? s_FutaAnimTask;
    qzMoveCamera? _cameraMove;

    static Camera MAIN_CAMERA => SceneCameras.Main!;

    /// <summary>
    /// A parameter above the highest variant falls back to 0, so 3 plays the clams.
    /// </summary>
    public static int ChosenVariant()
    {
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        return variant <= HighestVariant ? variant : 0;
    }

    protected override void Load()
    {
        _variant = VariantUpTo(HighestVariant);
        _data = p_FileData[_variant].Copy(Object).Get<MG027_Steam_Data>()!;
        _data.load(_variant);
        SoundManager.loadSE(SimmerSound, BoilSound, SteamSound);
        qzModel_CameraMain.Set_MoveCameraInfo_MG(_data.UP_CAMERA_DATA);
    }

    protected override void InitSet()
    {
        _utensil = _data.p_ToolData.Copy(Object);
        var basket = tool_mushiki_Base.GetComponentSub(_utensil);
        var pan = tool_frypan_00_00.GetComponentSub(_utensil);
        _utensil.LocalPosition = pan?.GetBasePos() ?? Vector3.Zero;
        _center = pan?.GetCenterObj() ?? _utensil;
        _locators = _data.p_LocatorData?.Copy(_center).At(0, 0, 0);

        // In a steamer the basket says where the lid belongs, otherwise the centre does. The lid
        // hangs under an object at that place, so a local position of zero means closed, and
        // P_Y_INGRED_START is the height it falls from.
        var lidPlace = Object.PointFromWorld((basket?.GetFutaPosObj() ?? _center).Position);
        _lid = _data.p_FutaData.Copy(Object.AddChild("Lid's place", lidPlace)).At(0, P_Y_INGRED_START, 0).AsMover();
        s_FutaAnimTask = MG027_Steam_FutaAnim.AddComp(_lid);
        qzModel_Colider.SetActiveAll(_lid, true);
        HandOverItems();
    }

    protected override void StartSet()
    {
        s_SmokeTask = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00)!.Copy(_center).At(0, _data.SmokeHeight, 0)
            .Scaled(SMOKE_SIZE, 1, SMOKE_SIZE)
            .Get<eff_PT_Smoke_00>()!;
        TimeSystem.setLimit(_variant == ClothVariant ? MOCHI_TIME : p_TimeLimit);
    }

    /// <summary>
    /// RunIntro is not called before the utensil's item has arrived, so until then no food drops
    /// and s_Cnt stands still.
    /// </summary>
    protected override bool PreMainFunc() =>
        HasArrived(_utensilItem) && RunIntro();

    protected override void JustStart()
    {
        // RunIntro stops at one of two steps, and each needs its own input: the switch or the
        // swipes over the cloths.
        if (s_MoveFlag == COMMAND_SWITCH_ON) SetSwitch();
        else SetClothCommand();
    }

    protected override void MainFunc()
    {
        MainFunc_Main();
        // A hold is asked for in every step except the four that wait for the player.
        HoldTimeUp(s_MoveFlag is not (PRE_CLOTH_COMMAND or COMMAND_SWITCH_ON or COMMAND_SWITCH_OFF or COMMAND_FUTA_OUT));
        if (!IsTimeUp) return;
        // In the two switch steps the icon is still open and has to be closed before the game
        // ends.
        if (s_MoveFlag is COMMAND_SWITCH_ON or COMMAND_SWITCH_OFF) Switch!.CloseIntoIcon();
        _GameMainCommon.GameEndInit();
    }

    protected override void ResultSet()
    {
        if (s_KogeFlag && _data.p_NGKogeFlag) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        // The order matters, as several flags can be set at once. Food taken off the heat in time
        // is worth NORMAL even if the lid stays on. Burnt food, or a stove never lit, gives
        // BAD_ZERO. Heating that was begun but not ended in time leaves BAD.
        _GameMainCommon.GameResult(
            s_GoodEndFlag ? MINIGAMESCORE.GOOD
            : s_SwitchEndFlag ? MINIGAMESCORE.NORMAL
            : s_KogeFlag || !s_SwitchStartFlag ? MINIGAMESCORE.BAD_ZERO
            : MINIGAMESCORE.BAD);
    }

    protected override SceneObject[] Pictured => [_utensil];

    void HandOverItems()
    {
        var startPlace = new SceneObject("StartPos", Object).At(0, P_Y_INGRED_START, 0);
        var dish = Menu_GameSelect_Item.EntryObjItem(ItemName(_variant), 1, Menu_GameSelect_Item.LoadObjItem(ItemName(_variant)));
        Menu_GameSelect_Item.SetObjItem_Start(dish, 0, startPlace);
        Menu_GameSelect_Item.RunObjItem(dish, startPlace.Position);

        string name = _data.p_MenuItemName;
        // Only this second item is kept, since PreMainFunc waits for it and not for the dish.
        _utensilItem = Menu_GameSelect_Item.EntryObjItem(name, 1, Menu_GameSelect_Item.LoadObjItem(name));
        Menu_GameSelect_Item.SetObjItem_Start(_utensilItem, 0, _utensil);
        Menu_GameSelect_Item.RunObjItem(_utensilItem, _utensil.Position);
    }

    /// <summary>
    /// Steps return their successor through this, so that each one counts from 0.
    /// </summary>
    MG027_MOVE_ Begin(MG027_MOVE_ step)
    {
        s_Cnt = 0;
        return step;
    }

    void MoveCamera(MOVE_CAMERA_PARA target, float frames)
    {
        // Only one move is tracked, so the old one is released before its reference is
        // overwritten.
        ReleaseCamera();
        _cameraMove = qzMoveCamera.Entry(MAIN_CAMERA, target, frames);
    }

    void ReleaseCamera()
    {
        _cameraMove?.Release();
        _cameraMove = null;
    }

    /// <summary>
    /// Without a strength the last one stays, which lets Heat shift the mix from white to black
    /// frame by frame.
    /// </summary>
    void SetSmoke(float white, float black, _ePPT_SMOKE_00_STRENGTH_DEF? strength = null)
    {
        if (strength is { } thickness)
        {
            s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE, thickness);
            s_SmokeTask.SetStrength(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_BLACK, thickness);
        }

        s_SmokeTask.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE, white);
        s_SmokeTask.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_BLACK, black);
    }
}
