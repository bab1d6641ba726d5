/*
 * Hangs a sprite under a tab's icon holder and gives it the holder's layer, so that cameras treat
 * both alike.
 */
namespace Kelu.Game;

/// <summary>One tab of <see cref="task_CustomBoardTabs"/>.</summary>
public sealed class task_CustomBoardTabOne : Component
{
    public SceneObject m_objIcon = null!;

    public SceneObject SetTabIcon(Sprite sprtData)
    {
        var icon = qzSprite.EntrySprite(sprtData);
        qzModelUtil.SetParent(icon, m_objIcon);
        icon.SetLayerOfTree(m_objIcon.Layer);
        return icon;
    }
}
