namespace Kelu.Game;

/// <summary>
/// A customer of a flat shop: an animal that looks over a round board, on which its order is pictured. Its place is the board's
/// middle.
/// </summary>
public sealed class OrderBalloon : Component
{
    const float GuestSize = 0.64f, GuestAt = 18, OnGround = -54, OutOfSight = -180, SinkFrames = 10, SecondsToStay = 0.8f;
    const float TreatSize = 0.8f;

    /// <summary>From the guest's feet, beside the marks of praise.</summary>
    static readonly Vector2 Paw = new(66, 30);

    SceneObject _board = null!;

    public LivingFigure Guest { get; private set; } = null!;

    /// <summary>Where the order is pictured, some 100 units across.</summary>
    public SceneObject Picture { get; private set; } = null!;

    public static OrderBalloon Build(SceneObject parent, Guest guest)
    {
        var balloon = Ui.Group(parent, "Balloon");
        balloon.Add(new FlatCircleCollider { Radius = Guests.BoardRadius });
        var figure = Guests.Build(balloon, guest);
        figure.Object.LocalPosition = new(0, GuestAt, 1);
        figure.Object.LocalScale = new(GuestSize, GuestSize, 1);
        var board = Ui.Group(balloon, "Board");
        Ui.Image(board, Guests.Board(guest));
        return balloon.Add(new OrderBalloon { Guest = figure, _board = board, Picture = Ui.Group(board, "Picture", z: -1) });
    }

    /// <summary>Lets the board swell and shrink between two sizes, in so many frames each way.</summary>
    public void Breathe(float frames, float largest, float smallest) =>
        task_CellFade.EntryTask(_board, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, frames, -1, largest, smallest);

    /// <summary>Whether a press begins on it in this frame: it may be on its way, so the press need not end there.</summary>
    public bool IsClicked() => qzCommon.chkTPcellJust_Camera(Object, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM));

    /// <summary>The order is over: the animal gets down to the ground without its board, and soon out of sight.</summary>
    public void TakeLeave()
    {
        _board.Active = false;
        Sink(OnGround);
        After(SecondsToStay, () => Sink(OutOfSight));
    }

    /// <summary>The animal takes what it wanted, and keeps it.</summary>
    public void Give(TreatStack treat) => treat.HandTo(Guest.Trunk, Paw, TreatSize, SinkFrames);

    void Sink(float y) => task_ModelCircleJump.Entry(Guest.Object, new(0, y, 1), 0, SinkFrames, in_bAutoRelease: true);
}
