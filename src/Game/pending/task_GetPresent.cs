/*
 * Shows a present for a fixed time, measured by one age that OnUpdate advances. EntryPressentItem
 * builds the picture and starts at age zero; the other entries make a bare object that is already
 * at the leaving stage. The caller polls IsOutStart and IsEnd and then calls Release, since the
 * object does not destroy itself.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the showing of a present: its picture and name shine for a while.</summary>
public sealed class task_GetPresent : Component
{
    const float ShownSeconds = 2.5f, LeavingSeconds = 0.2f;
    const float Depth = -20;

    /// <summary>
    /// Turns the child by name, so the name must match the one that EntryPressentItem gives the
    /// rays image.
    /// </summary>
    static readonly Clip Shine = Clip.Loop("Shine", 8, Ease.Linear).Spin("Rays", new(0, 0, 360));

    float _age;

    public enum MODE_TYPE { NONE, RECIPE, TOOL, SEAL }

    public static SceneObject Template => null!;

    public static task_GetPresent EntryQuest(MODE_TYPE eType, SceneObject template, QZ_FILE_SERVER_DATA?[]? file, int iType,
        int iCol, SceneObject objOya) => Entry();

    public static task_GetPresent EntryLoginStamp(MODE_TYPE eType, SceneObject template, QZ_FILE_SERVER_DATA?[]? file, int iType,
        int iCol, SceneObject objOya) => Entry();

    public static task_GetPresent EntryTicket(SceneObject template, SceneObject objOya) => Entry();

    public static task_GetPresent EntryCoin(SceneObject template, SceneObject objOya, keluGameInfo.KELU_TICKET_ITEM eItem) =>
        Entry();

    public static task_GetPresent EntryPressentItem(SceneObject? template, SceneObject objOya, Sprite sprite, string strName)
    {
        var present = Ui.Group(objOya, "Present", z: Depth);
        Ui.Image(present, UiSprites.Rays(620), name: "Rays");
        Ui.Image(present, sprite, y: 20);
        Ui.Title(present, strName, 300, y: -150);
        present.Animate(Shine);
        SoundManager.playSE(SE.MGCOM_PRIZE_GIVE);
        return present.Popping().Add<task_GetPresent>();
    }

    public bool IsOutStart() => _age >= ShownSeconds;

    public bool IsEnd() => _age >= ShownSeconds + LeavingSeconds;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        _age += Time.Delta;
        // Shrinks the object over the leaving time: at age 2.6 the scale is 1 - 0.1 / 0.2 = 0.5.
        // Max keeps it at zero if the caller releases late.
        if (IsOutStart()) Object.Scaled(MathF.Max(0, 1 - (_age - ShownSeconds) / LeavingSeconds));
    }

    /// <summary>
    /// Starting at ShownSeconds makes IsOutStart true at once and IsEnd true 0.2 seconds later.
    /// </summary>
    static task_GetPresent Entry() => new SceneObject(nameof(task_GetPresent)).Add(new task_GetPresent { _age = ShownSeconds });
}
