/*
 * Plays the oven's door and fire clips on one animator and the switch's clip on another. Because
 * door and fire share an animator, starting one replaces the other, so a caller that wants both in
 * turn waits for CheckAnimEnd. The private Play is the way to start an oven clip, as it also keeps
 * the name that CheckAnimEnd looks for.
 */
namespace Kelu.Game;

/// <summary>The oven: a door, a dial, a switch and a fire.</summary>
public sealed class tool_oven_00 : Component
{
    public const string OPEN_ANIM_NAME = "tool_oven_00__a00", CLOSE_ANIM_NAME = "tool_oven_00__a01";
    public const string FIRE_CHANGE_ANIM_NAME = "tool_oven_00__a02", FIRE_OFF_ANIM_NAME = "tool_oven_00__a03";
    public const string SwitchState = "tool_oven_02__a00";

    public SceneObject p_MainModel = null!, p_DialModel = null!, p_SwitchModel = null!;

    /// <summary>Where the dish goes, and where the smoke of a burnt one comes out.</summary>
    public SceneObject p_IngredSetPosObj = null!, p_KogeSmokePosObj = null!;

    Animator _oven = null!, _switch = null!;
    /// <summary>
    /// Starts with the state that OnCreated holds, since Hold does not set this name.
    /// </summary>
    string s_LastPlayAnimID = FIRE_CHANGE_ANIM_NAME;

    public static tool_oven_00? GetOvenComponent(SceneObject obj) => obj.Get<tool_oven_00>();

    public SceneObject GetIngredSetPosObj() => p_IngredSetPosObj;

    public SceneObject GetKogeSmokePosObj() => p_KogeSmokePosObj;

    public void SetOpenAnim(float spd = 1) => MoveDoor(OPEN_ANIM_NAME, spd);

    public void SetCloseAnim(float spd = 1) => MoveDoor(CLOSE_ANIM_NAME, spd);

    public void SetSwitchON(float spd = 1)
    {
        // OnCreated and SetSwitchOFF leave the switch at speed 0, so this alone sets its clip
        // going.
        _switch.Speed = 1;
        Play(FIRE_CHANGE_ANIM_NAME, spd);
    }

    public void SetSwitchOFF(float spd = 1)
    {
        Hold(_switch, SwitchState);
        Play(FIRE_OFF_ANIM_NAME, spd);
    }

    /// <summary>Whether what was started last has played to its end.</summary>
    public bool CheckAnimEnd() => _oven.State().Hash == Animator.Hash($"{_oven.LayerName(0)}.{s_LastPlayAnimID}")
        && _oven.State().NormalizedTime >= 1;

    protected override void OnCreated()
    {
        _oven = p_MainModel.GetInTree<Animator>(includeInactive: true)!;
        _switch = p_SwitchModel.GetInTree<Animator>(includeInactive: true)!;
        Hold(_oven, FIRE_CHANGE_ANIM_NAME);
        Hold(_switch, SwitchState);
    }

    static void Hold(Animator animator, string state)
    {
        animator.Play(state);
        animator.Speed = 0;
    }

    void MoveDoor(string state, float speed)
    {
        Play(state, speed);
        SoundManager.playSEone(SE.SE_KYOTSU_RANGE_SWITCH);
    }

    void Play(string state, float speed)
    {
        // CheckAnimEnd compares the animator's state with this name, so the finished clip before
        // it doesn't count as the end of the new one.
        s_LastPlayAnimID = state;
        _oven.Play(state);
        // Needed on each call, as Hold leaves the animator at speed 0.
        _oven.Speed = speed;
    }
}
