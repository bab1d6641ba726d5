namespace Kelu.Game;

/// <summary>On the button of the item store: a pulsing mark while a gift of the campaign is ready.</summary>
public sealed class task_ButtonItemStore : Component
{
    const float PulseFrames = 10, PulseScale = 1.75f;

    static readonly Vector3 VEC3_POS_MARK = new(15, 15, -1);

    public Sprite m_sprtMark = null!;

    protected override void OnCreated()
    {
        bool isReady = _MenuSystem.CHK_MM_MODE_ITEM_GIFT_CAMPAIGN() && keluSaveData.CHECK_SAVE_ITEM_GIFT_CAMPAIGN() > 0;
        if (isReady && Object.Get<task_SpriteButton>() is { } button)
        {
            var mark = Ui.Image(button.Content, m_sprtMark, name: "GiftMark").Object.At(VEC3_POS_MARK);
            task_CellFade.EntryTask(mark, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, PulseFrames, -1, PulseScale, 1,
                useBase: true);
        }
        Remove();
    }
}
