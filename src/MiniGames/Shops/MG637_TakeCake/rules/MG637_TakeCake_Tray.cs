/*
 * Shows one customer with a tray and the order on it, and slides them in and out together. Load
 * has to run before a tray leaves, as Leave uses the star that it puts into s_Star. Entry builds
 * the tray off to the right, Come brings it in and Leave sends it away, while HasStopped tells
 * whether a move is still going on. _places runs parallel to Order, so PlaceOf finds a faint
 * picture by the cake's index.
 */
namespace Kelu.MiniGames.MG637;

/// <summary>A customer with a tray, on which the cakes that are wanted are faintly to be seen.</summary>
sealed class MG637_TakeCake_Tray : Component
{
    public const float F_FRAME_TRAY = 15, F_FRAME_TRAY_INIT = 30;

    const float F_POS_MOVE_TRAY = -1160, F_HEIGHT_TRAY = 50, CakeApart = 172, Faint = 0.5f;

    static SceneObject? s_Star;

    SceneObject[] _places = [];
    MG_IngredMove? m_compMove;

    public MG637_INGRED[] Order { get; private set; } = [];

    public LivingFigure Guest { get; private set; } = null!;

    /// <summary>
    /// Without a move the comparison is null != false, so a tray that has not been called yet also
    /// counts as stopped.
    /// </summary>
    public bool HasStopped => m_compMove?.Get_End() != false;

    public static void Load()
    {
        s_Star = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_foodChange_00);
        SoundManager.loadSE(SE.MGCOM_KIRAKIRA, MG_IngredMove.EFF_SE);
    }

    /// <summary>It waits beside the picture until it may come.</summary>
    public static MG637_TakeCake_Tray Entry(SceneObject parent, MG637_INGRED[] order, Guest guest)
    {
        var tray = Ui.Group(parent, "Tray").At(Showcase.TrayPlace - new Vector3(F_POS_MOVE_TRAY, 0, 0));
        var figure = Guests.Build(tray, guest);
        figure.Object.LocalPosition = Showcase.GuestPlace;
        figure.Object.LocalScale = new(Showcase.GuestSize, Showcase.GuestSize, 1);
        Ui.Image(tray, Showcase.Tray);
        return tray.Add(new MG637_TakeCake_Tray
        {
            Order = order,
            Guest = figure,
            _places = [.. order.Select((cake, i) =>
            {
                // The row is centred on the tray: three cakes lie at -172, 0 and 172, two at -86
                // and 86. The 2f keeps the half that whole numbers would drop.
                var place = Ui.Group(tray, $"{cake}", (i - (order.Length - 1) / 2f) * CakeApart, Showcase.CakeOnTray, -2);
                Ui.Image(place, CakeArt.Of(cake), y: CakeArt.Rise).Color = Color.White.WithAlpha(Faint);
                return place;
            })],
        });
    }

    /// <summary>
    /// The cake must be in the order; otherwise the index is -1 and the lookup throws.
    /// </summary>
    public SceneObject PlaceOf(MG637_INGRED cake) => _places[Array.IndexOf(Order, cake)];

    public void Come(float frames)
    {
        Object.LocalPosition = Showcase.TrayPlace;
        Move(eINGRED_MOVE_MODE.IN, frames);
        SoundManager.playSEone(SE.MGCOM_KIRAKIRA);
    }

    /// <summary>A star hops over the counter while it is empty, and leaves the doors alone.</summary>
    public void Leave()
    {
        Move(eINGRED_MOVE_MODE.OUT, F_FRAME_TRAY);
        eff_foodChange.Entry(s_Star, F_FRAME_TRAY / 2, Showcase.TrayPlace + new Vector3(0, Showcase.CakeOnTray, 0));
        SoundManager.playSEone(MG_IngredMove.EFF_SE);
    }

    void Move(eINGRED_MOVE_MODE mode, float frames)
    {
        // The earlier move is released before a new one takes over the same tray.
        m_compMove?.Release();
        m_compMove = MG_IngredMove.Entry(Object, mode, null, F_POS_MOVE_TRAY, F_HEIGHT_TRAY, frames);
    }
}
