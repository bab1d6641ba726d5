namespace Kelu.Game;

/// <summary>What a button of the challenge screen offers.</summary>
public enum CHALLENGE_OFFER { NONE, PLAY, PLAY_NEW, BUY, SOON }

/// <summary>
/// The button of a challenge: its icon on a tile or before a shop, with marks that tell whether it can be played.
/// </summary>
public sealed class task_SelectOneChallenge : Component
{
    const float SwaySpeed = 10, SwayAngle = 7;

    task_SpriteButton p_ButtonTask = null!;
    SceneObject s_ButtonIconObj = null!;
    Vector2 _corner;
    SceneObject? _marks;

    public static task_SelectOneChallenge SetInit(
        SceneObject parent, string name, Vector3 place, float scale, ChallengeTile tile, Sprite icon, float iconScale)
    {
        var button = Buttons.Of(parent, name, tile.Paint, tile.Size).Shown();
        button.Object.At(place).Scaled(scale, scale, 1);
        return button.Object.Add(new task_SelectOneChallenge
        {
            p_ButtonTask = button,
            _corner = tile.Size / 2,
            s_ButtonIconObj = Ui.Image(button.Content, icon, y: tile.IconY).Object.Scaled(iconScale, iconScale, 1),
        });
    }

    public task_SpriteButton GetButtonTask() => p_ButtonTask;

    public SceneObject GetButtonIconObj() => s_ButtonIconObj;

    public void Set_ButtonTouchOn(bool on) => p_ButtonTask.SetButtonTouchOn(on);

    public void Show(CHALLENGE_OFFER offer)
    {
        bool isOpen = offer is CHALLENGE_OFFER.PLAY or CHALLENGE_OFFER.PLAY_NEW;
        p_ButtonTask.SetButtonFreeTouch(!isOpen);
        if (isOpen) p_ButtonTask.SetButtonSE(BUTTON_SE_DEF.KETTEI);
        else p_ButtonTask.SetButtonSE(BUTTON_SE_DEF.CANCEL, false, SE.SE_NONE, SE.KELU4_MGCOM_FUKU);
        task_ModelEffect_Yureru.Release(s_ButtonIconObj);
        if (isOpen)
            task_ModelEffect_Yureru.EntryRand(s_ButtonIconObj, eMODELEFFECT_MODE_DEF.ROT_Z, SwaySpeed, SwayAngle);

        if (_marks != null) _marks.Destroy();
        _marks = Ui.Group(p_ButtonTask.Content, $"{offer}");
        switch (offer)
        {
            case CHALLENGE_OFFER.PLAY_NEW:
                Ui.Image(_marks, keluFunc_Menu.NewMark(38), 11 - _corner.X, _corner.Y - 13);
                break;
            case CHALLENGE_OFFER.BUY:
                Ui.Image(_marks, Symbols.Sticker(Symbol.Lock, 32), 9 - _corner.X, 13 - _corner.Y);
                Ui.Picture(_marks, "shopping_bags", 30, _corner.X - 7, _corner.Y - 9);
                break;
            case CHALLENGE_OFFER.SOON:
                StoreSprites.Ribbon(_marks, eKELU_TEXT.IST_SOON, Slabs.Violet, y: 0);
                break;
        }
    }
}
