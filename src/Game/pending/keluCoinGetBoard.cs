namespace Kelu.Game;

/// <summary>
/// Stand-in for the board that offers coins for an advert. It ends at once, with no advert watched and no coin given. The item
/// store is to offer it too: once a day as the player comes in, and then by a button.
/// </summary>
public sealed class keluCoinGetBoard : Component
{
    public bool m_bAdKoukokuBtnOn;

    public static SceneObject? Template => null;

    public static keluCoinGetBoard Entry(SceneObject? template, SceneObject objOya, eOTAMESHI_KOUKOKU eKoukoku) =>
        new SceneObject(nameof(keluCoinGetBoard)).Add<keluCoinGetBoard>();

    /// <summary>The restaurant's offer, for an advert of a kind that can be shown.</summary>
    public static keluCoinGetBoard EntryRestaurant(SceneObject? template, SceneObject objOya, eAdType eType, Vector3 position) =>
        objOya.AddChild(nameof(keluCoinGetBoard)).Add<keluCoinGetBoard>();

    public void SetLoadObject_StatusCard(Menu_StatusCard.LoadObject? coinGet, Menu_StatusCard.LoadObject? cardIcon) { }

    public void SetRecipeMenu_KoukokuButtonOn() { }

    public bool IsProcEnd() => true;

    public void Release() => Object.Destroy();
}
