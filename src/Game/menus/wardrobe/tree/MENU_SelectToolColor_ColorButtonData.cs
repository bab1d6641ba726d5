namespace Kelu.Game;

/// <summary>How a colour is obtained.</summary>
public enum SELECT_TOOL_COLOR_OPEN_KIND { PRESENT, QUEST, ITEM_STORE, FB_LOGIN }

/// <summary>The faces of a colour button.</summary>
public sealed record MENU_BUTTON_ON_SPRITE_DATA(Sprite OffSprite, Sprite OnSprite) : IShared;

/// <summary>What is known of each colour of one item, in the order of the colours.</summary>
public sealed class MENU_SelectToolColor_ColorButtonData : Component
{
    public SELECT_TOOL_COLOR_OPEN_KIND[] p_OpenKindData = [];
    public MENU_BUTTON_ON_SPRITE_DATA[] p_SpriteData = [];

    /// <summary>The item in its colours, as a sample.</summary>
    public Sprite[] p_ModelSpriteData = [];

    public float p_ButtonOnSpriteScale = 1;

    public SELECT_TOOL_COLOR_OPEN_KIND GetOpenKind(int in_TblNo) => p_OpenKindData.ElementAtOrDefault(in_TblNo);

    public bool CheckOpenKindOne(SELECT_TOOL_COLOR_OPEN_KIND in_CheckKind) => p_OpenKindData.Contains(in_CheckKind);
}
