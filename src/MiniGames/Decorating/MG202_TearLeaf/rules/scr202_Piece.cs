namespace Kelu.MiniGames.MG202;

/// <summary>A piece of food that stretches when it is pulled, flies onto the dish, or fades away with its tray.</summary>
sealed class scr202_Piece : Component
{
    public const string ModelName = "Model";

    const float PULL_LENGTH = 2, JUMP_HEIGHT = 15, JUMP_FRAME = 40, PIECE_FADE_FRAME = 20;
    const float BOFUN_TIME = 1 / 6f, BOFUN_FRAME = 20;

    /// <summary>A longer light would hide the dish.</summary>
    const float LightFrames = 12;
    const SE SE_FRY = SE.SE_KYOTSU_TOBUOTO_HANYOU;

    static readonly Vector3 PULL_SCALE = new(0.9f, 0.9f, 1.2f), JUMP_ROT = new(720, 720, 0);
    static readonly Vector3 JUMP_SCALE = new(0.5f, 1, 1.5f), JUMP_SCALE2 = new(1.5f, 1, 0.5f);
    static readonly Vector3 BOFUN_SCALE = new(1.2f, 0.8f, 1.2f), BOFUN_SCALE2 = new(0.8f, 1.2f, 0.8f);

    Routine? _flight;

    public bool IsFlying => _flight?.IsDone == false;

    public static scr202_Piece Entry(SceneObject place, SceneObject template)
    {
        var model = template.Copy(place);
        return model.Add<scr202_Piece>();
    }

    /// <param name="per">How far it is pulled, from 0 to 1.</param>
    /// <param name="rot">The way, in degrees.</param>
    public void Set_Scale(float per, float rot)
    {
        Object.LocalScale = Vector3.One + (PULL_SCALE - Vector3.One) * per;
        Object.LocalPosition = Object.LocalPosition.WithZ(-PULL_LENGTH * per);
        Object.LocalAngles = Object.LocalAngles.WithY(rot);
    }

    public Routine Set_Fry(SceneObject spot, eff_PT_LightEx light) => _flight = StartRoutine(Fly(spot, light));

    public void Set_FadeOut() => task_CellFade.EntryTask_Kill(
        Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, PIECE_FADE_FRAME, 0, killObject: true);

    IEnumerator<Wait> Fly(SceneObject spot, eff_PT_LightEx light)
    {
        Object.SetParent(spot);
        var jump = task_ModelCircleJump.Entry(Object, Vector3.Zero, JUMP_HEIGHT, JUMP_FRAME);
        jump.SetRotate(JUMP_ROT);
        jump.SetScale(Vector3.One);
        SoundManager.playSE(SE_FRY);
        Pop(JUMP_SCALE, JUMP_SCALE2);
        yield return Wait.Until(jump.Finish);
        light.EntryPTLightEx_Frame(Object, EFF_PT_LIGHT_EX_TYPE.BIG, LightFrames);
        Pop(BOFUN_SCALE, BOFUN_SCALE2);
        yield return Wait.Seconds(2 * BOFUN_FRAME / qzSysDef._FPS_UPDATE);
    }

    void Pop(Vector3 first, Vector3 last) =>
        task_Bofun.Entry(Object, Object.Child(ModelName)!, first, last, BOFUN_TIME, SE.SE_MAX, 0, true);
}
