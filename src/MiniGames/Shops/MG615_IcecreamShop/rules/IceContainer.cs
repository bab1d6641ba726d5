namespace Kelu.MiniGames.MG615;

/// <summary>The cone or the cup. It waits at the side, comes to the middle to be filled, and is dragged to a customer.</summary>
sealed class IceContainer : Component
{
    const float CHANGE_FRAME = 10, FILL_Y_POS = 2.5f, CupFloor = 1, ConeFloor = 0;

    static readonly POSSCAROT CORN_MSR = new(new(50, 12, 20), new(1.3f, 1, 1.3f), Vector3.Zero);
    static readonly POSSCAROT CUP_MSR = new(new(-50, 0, 20), Vector3.One, Vector3.Zero);
    static readonly Vector3 USE_CORN_POS = new(0, 12, 4.5f), USE_CUP_POS = new(0, 0.5f, -2);
    static readonly Vector3 USE_COMMON_SIZE = new(1.5f, 1.5f, 1.5f);

    /// <summary>The heights of the containers, from their origins, and what a scoop adds.</summary>
    const float ConeFoot = -8, ConeRim = 0.6f, CupFoot = -1.5f, CupRim = 4, ScoopHeight = 2.5f;

    readonly List<IceScoop> _scoops = [];
    BoxCollider _grip = null!;
    task_ModelCircleJump? _move;
    bool _comes;

    public MG615_USE_TYPE Use { get; private set; }

    /// <summary>The flavours that were clicked, from the lowest scoop up.</summary>
    public List<int> Flavours { get; } = [];

    public bool IsAtRest => _move?.IsEnd() != false;

    /// <summary>All that was clicked lies on it.</summary>
    public bool IsFilled => _scoops.TrueForAll(static scoop => scoop.HasLanded);

    /// <summary>A scoop is on its way.</summary>
    public bool IsBeingFilled => _scoops.Exists(static scoop => !scoop.IsEnd);

    /// <summary>Where it is filled.</summary>
    public Vector3 UsePlace => Use == MG615_USE_TYPE.CORN ? USE_CORN_POS : USE_CUP_POS;

    POSSCAROT Waiting => Use == MG615_USE_TYPE.CORN ? CORN_MSR : CUP_MSR;

    public static IceContainer Entry(SceneObject parent, MG615_USE_TYPE use)
    {
        var root = IceArt.Container(parent, use);
        var container = root.Add(new IceContainer { Use = use, _grip = root.Add(new BoxCollider()) });
        container.Reset();
        return container;
    }

    /// <summary>To the middle, where it is filled.</summary>
    public void Come(float frames = CHANGE_FRAME)
    {
        Object.Active = _comes = true;
        Move(new(UsePlace, USE_COMMON_SIZE, Vector3.Zero), frames);
    }

    /// <summary>To the side, where it loses its scoops.</summary>
    public void GoBack()
    {
        _comes = false;
        Move(Waiting, CHANGE_FRAME);
    }

    /// <summary>To be called once a move has ended.</summary>
    public void Arrive()
    {
        _move?.Release();
        _move = null;
        if (_comes) return;
        Empty();
        Reset();
    }

    /// <summary>A scoop of a flavour is fetched and put on top.</summary>
    public void Take(int flavour, Vector3 tub, SceneObject counter)
    {
        int number = Flavours.Count;
        Flavours.Add(flavour);
        float floor = Use == MG615_USE_TYPE.CUP ? CupFloor : ConeFloor;
        _scoops.Add(IceScoop.Entry(counter, this, flavour, tub, floor + number * FILL_Y_POS));
        FitGrip();
    }

    /// <summary>Gives away what is in it, with a copy of itself, and is empty again.</summary>
    public SceneObject HandOver()
    {
        var sold = IceArt.Container(Object.Parent!, Use);
        (sold.Position, sold.LocalScale) = (Object.Position, Object.LocalScale);
        foreach (var scoop in _scoops) scoop.GiveTo(sold);
        _scoops.Clear();
        Flavours.Clear();
        sold.SetLayerOfTree(Object.Layer);
        Reset();
        return sold;
    }

    void Empty()
    {
        foreach (var scoop in _scoops) scoop.Release();
        _scoops.Clear();
        Flavours.Clear();
    }

    /// <summary>It waits out of sight.</summary>
    void Reset()
    {
        Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        (Object.LocalPosition, Object.LocalScale, Object.Active) = (Waiting.GetPos(), Waiting.GetScale(), false);
        FitGrip();
    }

    /// <summary>It is taken up by what is seen of it, and leaves the tubs behind it free.</summary>
    void FitGrip()
    {
        var (foot, rim) = Use == MG615_USE_TYPE.CORN ? (ConeFoot, ConeRim) : (CupFoot, CupRim);
        float top = rim + ScoopHeight * Flavours.Count;
        (_grip.Center, _grip.Size) = (new(0, (foot + top) / 2, 0), new(7, top - foot, 4));
    }

    void Move(POSSCAROT to, float frames)
    {
        _move?.Release();
        _move = task_ModelCircleJump.Entry(Object, to.GetPos(), 0, frames);
        _move.SetScale(to.GetScale());
    }
}
