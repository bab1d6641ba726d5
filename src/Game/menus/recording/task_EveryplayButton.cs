/*
 * Draws the round button whose badge shows whether recording is on. Entry copies the template and
 * shows the saved state; after that OnUpdate follows the save data until SetManualChangeFlag hands
 * the badge to the owner, who then calls SetEveryplayOnDisp. Both badges exist from the start, and
 * Show keeps just one of them active.
 */
namespace Kelu.Game;

/// <summary>
/// The button for the recording settings. Its badge tells whether recording is on: as saved, or as its owner says.
/// </summary>
public sealed class task_EveryplayButton : Component
{
    const float Size = 48, BadgeSize = 22;

    public task_SpriteButton m_compSPButton_SignIn = null!;
    public SceneObject OnBadge = null!, OffBadge = null!;

    bool m_bEveryplayONDisp, m_bManualChangeFlag;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "RecordingState");
        // A corner of half the size, 24 of 48, makes the tile a circle.
        var button = Buttons.Tile(root, "RecordingSettings", Size, Size, colors: Slabs.White, corner: Size / 2).Staying();
        Ui.Picture(button.Content, "video_camera", 36);
        return root.Add(new task_EveryplayButton
        {
            m_compSPButton_SignIn = button,
            OnBadge = Badge(button, Symbol.Check, Slabs.Good),
            OffBadge = Badge(button, Symbol.Close, Slabs.Silver),
        }).Object;
    });

    public static task_EveryplayButton Entry(SceneObject template, SceneObject objOya)
    {
        var icon = Placing.Copy<task_EveryplayButton>(template, objOya);
        icon.Object.SetLayerOfTree(objOya.Layer);
        // Show sets the first state without the fade that SetEveryplayOnDisp would play.
        icon.Show(keluSaveData.GET_SAVE_EVERYPLAY_ON());
        return icon;
    }

    public void SetEveryplayOnDisp(bool in_Flag)
    {
        // OnUpdate calls this again and again, so without this check the badge's fade would start
        // anew each time.
        if (in_Flag == m_bEveryplayONDisp) return;
        Show(in_Flag);
        (in_Flag ? OnBadge : OffBadge).FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, task_SpriteButton.FRAME_ANIM_IN);
    }

    /// <summary>From now on the owner says what to show.</summary>
    public void SetManualChangeFlag() => m_bManualChangeFlag = true;

    protected override void OnUpdate()
    {
        if (!m_bManualChangeFlag) SetEveryplayOnDisp(keluSaveData.GET_SAVE_EVERYPLAY_ON());
    }

    static SceneObject Badge(task_SpriteButton button, Symbol symbol, SlabColors colors) =>
        Ui.Image(button.Content, Symbols.Sticker(symbol, BadgeSize, colors), 15, -14).Object;

    void Show(bool isOn) => (m_bEveryplayONDisp, OnBadge.Active, OffBadge.Active) = (isOn, isOn, !isOn);
}
