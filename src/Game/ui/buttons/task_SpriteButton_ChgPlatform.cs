using static Kelu.Game.qzSystem.SYS_PLATFORM;

namespace Kelu.Game;

/// <summary>Gives a button the sprites of the platform, and hides a share button where there is no social sign-in.</summary>
public sealed class task_SpriteButton_ChgPlatform : Component
{
    /// <summary>The places of the looks in a sheet.</summary>
    public enum BUTTON_TYPE { NONE, OFF, ON, MAX }

    public task_SpriteButton m_compSPButton = null!;
    public Sprite[] m_sprReciprIcon_Array_iOS = [];
    public Sprite[] m_sprReciprIcon_Array_Google = [];
    public Sprite[] m_sprReciprIcon_Array_Amazon = [];
    public Sprite[] m_sprReciprIcon_Array_Canvas = [];
    public bool m_bShareButton;

    public task_SpriteButton GetComp_SpButton() => m_compSPButton;

    protected override void OnStarted()
    {
        var sheet = qzSystem.GetPlatform() switch
        {
            iOS => m_sprReciprIcon_Array_iOS,
            GOOGLE => m_sprReciprIcon_Array_Google,
            AMAZON => m_sprReciprIcon_Array_Amazon,
            CANVAS => m_sprReciprIcon_Array_Canvas,
            _ => [],
        };
        if (sheet.Length > 0)
        {
            qzSprite.SetSprite(m_compSPButton.GetObj_Off(), sheet, (int)BUTTON_TYPE.OFF);
            if (m_compSPButton.GetObj_On() is { } pressed) qzSprite.SetSprite(pressed, sheet, (int)BUTTON_TYPE.ON);
        }
        if (m_bShareButton && !qzSystemPlugins.IsGoogle_SNSOn()) Object.Active = false;
    }
}
