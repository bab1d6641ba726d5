/*
 * Offers the two buttons that stand beside the tray while foods are chosen. Build prepares the
 * signs, but the icons themselves are made by Open, which replaces the pair from the time before,
 * and Close sends them away. The game therefore calls Open before it asks for a press, closes the
 * pair or invites to serve.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG602;

/// <summary>A slip that shows the order once more, and a tick that serves the tray.</summary>
sealed class ShopButtons : Component
{
    const float OrderSize = 1.7f, ServeSize = 1.9f, TouchSize = 64, SlowPulse = 30;

    static readonly Vector3 VEC_POS_OK_BUTTON = new(330, 50, 0), VEC_POS_ORDER_BUTTON = new(-360, 50, 0);

    MG_Icon? _order, _serve;
    SceneObject _slip = null!, _tick = null!;

    /// <summary>
    /// Also true while there is no serve icon yet, so nothing counts as ready before the first
    /// Open.
    /// </summary>
    public bool AreOpening => _serve is not { m_bCheckEnable: true };

    /// <summary>
    /// Needs an icon from Open, as does everything below that uses the null-forgiving mark. The
    /// game opens the buttons on leaving Step.Board, before it can reach Choose.
    /// </summary>
    public bool IsOrderPressed => _order!.pCheckIntoIcon();

    public bool IsServePressed => _serve!.pCheckIntoIcon();

    public SceneObject Serve => _serve!.Object;

    public static ShopButtons Build(SceneObject flat) => Ui.Group(flat, "Buttons").Add(new ShopButtons
    {
        _slip = SceneObject.Template(static () =>
        {
            // The sprite is changed on a copy, so the loaded model keeps its own.
            var sign = MG_Icon.LoadMGIconModel(eRES_MG_ICON_MODEL_PROP.MG_info_14_00).Copy();
            sign.GetInTree<SpriteRenderer>(includeInactive: true)!.Sprite = Slip;
            return sign;
        }),
        _tick = MG_Icon.LoadMGIconModel(eRES_MG_ICON_MODEL_PROP.MG_info_03_00),
    });

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_1ST_FINGER_TEST);

    /// <summary>They come up anew each time the order has been read.</summary>
    public void Open(bool invitesToServe)
    {
        _order = Make(_order, _slip, VEC_POS_ORDER_BUTTON, OrderSize);
        _serve = Make(_serve, _tick, VEC_POS_OK_BUTTON, ServeSize);
        // Comes after Make, which turns the pulse off for both icons. Set earlier, it would be
        // lost with the old icon.
        InviteToServe(invitesToServe);
    }

    public void Close()
    {
        _order!.CloseIntoIcon();
        _serve!.CloseIntoIcon();
    }

    public void InviteToServe(bool on)
    {
        _serve!.SetIntoIconExpandEnable(on);
        _serve.SetIntoIconWaitExpandFrame(SlowPulse);
    }

    /// <summary>A slip of paper with lines and a burger on it.</summary>
    static Sprite Slip => Painter.Sprite("Order slip", 108, 108, p =>
    {
        p.Slab(Circle(36), Slabs.White, lip: 3).Slab(Circle(31).At(0, 1.5f), Slabs.Violet, lip: 3, shadow: false);
        var paper = Box(30, 38, 4).Turned(-6).At(0, 2);
        p.Shadow(paper, drop: 2, blur: 2, strength: 0.3f).Fill(paper, Color.White);
        var lines = Pill(19, 3).At(0, -7) + Pill(13, 3).At(-3, -13);
        // Has the same shift and tilt as the paper, so the burger and the lines stay square to its
        // edges.
        p.At(0, 2, () => p.Picture("hamburger", 18, 0, 6).Fill(lines, Slabs.Violet.Top), turn: -6);
    }, pixelsPerUnit: 4);

    MG_Icon Make(MG_Icon? old, SceneObject sign, Vector3 place, float size)
    {
        // There is no old icon at the first Open. Later the old one must go, or two would lie on
        // the same spot.
        if (old != null) old.Release();
        var icon = MG_Icon.Entry(MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_UpperIcon_01), Object, place).Get<MG_Icon>()!;
        icon.ChangeBaseIcon(sign);
        icon.SetIntoIconScale(size, size);
        icon.SetColliderSize(TouchSize, TouchSize);
        icon.SetType(_MG_ICON_TYPE_DEF._MG_ICON_TYPE_ONLY_PUSH);
        icon.SetJustTouch();
        icon.SetIntoIconExpandEnable(false);
        return icon;
    }
}
