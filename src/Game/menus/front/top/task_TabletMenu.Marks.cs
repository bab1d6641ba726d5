/*
 * Keeps four sets of buttons that are to carry a mark, and hangs the marks on the buttons that are
 * shown. The sets outlive the lists, whereas a mark belongs to one BUTTON_DATA and has to be made
 * again with it. AddButton calls PlaceMark for each new button, which looks the button up in the
 * sets. A change to a set therefore shows at the next build, except through SetNewList_Direct,
 * which also places the mark at once.
 */
namespace Kelu.Game;

// The owner queues marks by button; they are placed whenever a list with that button is built.
public sealed partial class task_TabletMenu
{
    static readonly float FRAME_ANIM_NEW = qzSysDef.qzCHG_FPS60(15);

    public Vector3 VEC_POS_NEW = new(-146, 32, -6), VEC_SCA_NEW = Vector3.One;
    public Vector3 VEC_POS_NEW_ARRIVAL = new(-140, 30, -6), VEC_SCA_NEW_ARRIVAL = new(0.7f, 0.7f, 1);
    public Vector3 VEC_POS_NEW_ICON = new(0, 27, -1), VEC_SCA_NEW_ICON = new(0.7f, 0.7f, 1);
    public Vector3 VEC_POS_FOODON_ICON = new(-164, 20, -6), VEC_SCA_FOODON_ICON = new(0.5f, 0.5f, 1);
    public Vector3 VEC_POS_COIN_ICON = new(-164, 20, -6), VEC_SCA_COIN_ICON = new(0.9f, 0.9f, 1);
    public Sprite[] m_sprite_New_Array = [], m_sprite_New_Arrival_Array = [];
    public Sprite m_spriteIcon_Foodon = null!, m_spriteIcon_Coin = null!;

    readonly HashSet<BUTTON_DEF> m_eNew_List = [], m_eNewArrival_List = [], m_eIconFoodon_List = [], m_eIconCoin_List = [];

    public void SetNewList(BUTTON_DEF eButton, bool bArrival = false) =>
        (bArrival ? m_eNewArrival_List : m_eNew_List).Add(eButton);

    /// <summary>Also marks the button that is shown now, unless it carries something already.</summary>
    public void SetNewList_Direct(BUTTON_DEF eButton, bool bArrival)
    {
        SetNewList(eButton, bArrival);
        // The pattern also fails when the button isn't in the shown list, and then only the set
        // remembers it.
        if (GetButtonData(eButton) is { m_objNew: null, m_objIcon: null } button) PlaceNewMark(button, bArrival);
    }

    public bool IsNewList(BUTTON_DEF eButton) => m_eNew_List.Contains(eButton) || m_eNewArrival_List.Contains(eButton);

    /// <summary>
    /// Only the sets forget the button. A mark in view stays until SetNewAnimOut fades it or the
    /// list is replaced.
    /// </summary>
    public void DelNewList(BUTTON_DEF eButton)
    {
        m_eNew_List.Remove(eButton);
        m_eNewArrival_List.Remove(eButton);
    }

    /// <summary>
    /// Does nothing if the button isn't shown or has no new mark. The sets are left as they are, so
    /// without DelNewList the mark is back at the next build.
    /// </summary>
    public void SetNewAnimOut(BUTTON_DEF eButton) =>
        GetButtonData(eButton)?.m_objNew?.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_NEW);

    public void SetIconFoodon_List(BUTTON_DEF eButton) => m_eIconFoodon_List.Add(eButton);

    public bool IsIconFoodon_List(BUTTON_DEF eButton) => m_eIconFoodon_List.Contains(eButton);

    public void DelIconFoodon_List(BUTTON_DEF eButton) => m_eIconFoodon_List.Remove(eButton);

    public void SetIconCoin_List(BUTTON_DEF eButton) => m_eIconCoin_List.Add(eButton);

    public bool IsIconCoin_List(BUTTON_DEF eButton) => m_eIconCoin_List.Contains(eButton);

    public void DelIconCoin_List(BUTTON_DEF eButton) => m_eIconCoin_List.Remove(eButton);

    static void PlaceIcon(BUTTON_DATA button, Sprite sprite, Vector3 place, Vector3 scale)
    {
        button.m_objIcon = Ui.Image(button.m_compSpriteButton.Content, sprite).Object.At(place);
        button.m_objIcon.LocalScale = scale;
        task_CellFade.EntryTask_DefInOut(button.m_objIcon, useBase: true);
    }

    /// <summary>
    /// A button gets one mark at most: the ingredient goes before the coin, and the coin before a
    /// new mark. One that is in both new sets counts as plainly new, not as an arrival.
    /// </summary>
    void PlaceMark(BUTTON_DATA button)
    {
        if (IsIconFoodon_List(button.m_eButton)) PlaceIcon(button, m_spriteIcon_Foodon, VEC_POS_FOODON_ICON, VEC_SCA_FOODON_ICON);
        else if (IsIconCoin_List(button.m_eButton)) PlaceIcon(button, m_spriteIcon_Coin, VEC_POS_COIN_ICON, VEC_SCA_COIN_ICON);
        else if (IsNewList(button.m_eButton)) PlaceNewMark(button, isArrival: !m_eNew_List.Contains(button.m_eButton));
    }

    void PlaceNewMark(BUTTON_DATA button, bool isArrival)
    {
        // A round button has one place for both kinds of new mark, so there the kind decides only
        // the pictures.
        var (place, scale) = button.m_eMode == MODE_DEF.ICON ? (VEC_POS_NEW_ICON, VEC_SCA_NEW_ICON)
            : isArrival ? (VEC_POS_NEW_ARRIVAL, VEC_SCA_NEW_ARRIVAL)
            : (VEC_POS_NEW, VEC_SCA_NEW);
        button.m_objNew = keluFunc_Menu.EntryNewIcon(
            isArrival ? m_sprite_New_Arrival_Array : m_sprite_New_Array, button.m_compSpriteButton.Content, place, Vector3.Zero,
                scale);
    }
}
