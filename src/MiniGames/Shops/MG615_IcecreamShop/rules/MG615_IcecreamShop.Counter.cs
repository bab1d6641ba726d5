namespace Kelu.MiniGames.MG615;

// Choosing a container, filling it, and dragging it about.
sealed partial class MG615_IcecreamShop
{
    const int ICE_MAX = 10;
    const float CHASE_BACK_FRAME = 10;

    /// <summary>The tubs, from the player's left.</summary>
    public ClickPlace[] m_oIce_Case = [];

    IceContainer _cone = null!, _cup = null!;
    IceContainer? _inUse, _next;
    ContainerButtons _buttons = null!;
    bool _takesFlavours;

    /// <summary>What is in the middle, or comes there.</summary>
    public IceContainer? Filled => _next != null ? _next : _inUse;

    public bool CanBeFilled => Filled != null && (m_eProcCmd == Step.Play || _takesFlavours);

    public SceneObject ButtonOf(MG615_USE_TYPE use) => _buttons.Of(use);

    void Choose(MG615_USE_TYPE use)
    {
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        _buttons.MarkReset(use);
        _buttons.SetTouch(false);
        _next = use == MG615_USE_TYPE.CORN ? _cone : _cup;
        _inUse?.GoBack();
        _takesFlavours = _inUse != _next;
        if (_takesFlavours) BringNext();
        m_eProcCmd = Step.Change;
    }

    void BringNext()
    {
        _next!.Come();
        _takesFlavours = true;
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
    }

    /// <summary>The chosen container comes while the other goes. One that was there already is emptied first.</summary>
    void Change()
    {
        if (_inUse != null && _inUse.IsAtRest)
        {
            _inUse.Arrive();
            bool isSame = _inUse == _next;
            _inUse = null;
            if (isSame) BringNext();
        }
        if (_inUse != null || !_next!.IsAtRest) return;
        _next.Arrive();
        (_inUse, _next, _takesFlavours) = (_next, null, false);
        _buttons.SetTouch(true);
        m_eProcCmd = Step.Play;
    }

    void TakeFlavours()
    {
        if (!CanBeFilled || Filled!.Flavours.Count >= ICE_MAX) return;
        int tub = Array.FindIndex(m_oIce_Case, static tub => tub.Watch() == ClickStep.Done);
        if (tub < 0) return;
        _buttons.SetTouch(false);
        Filled.Take(tub, Object.PointFromWorld(m_oIce_Case[tub].Object.Position), Object);
        Parlour.Dip(m_oIce_Case[tub].Object);
    }

    /// <summary>Somebody waits for the flavour of the last scoop twice, one on the other.</summary>
    bool IsSameWantedOnTop() => Filled is { Flavours: [.., var last] flavours, Use: var use }
        && m_liOrder.Exists(order => order.IsWaiting && order.Wish.Use == use
            && order.Wish.Flavours.Take(flavours.Count + 1).SequenceEqual([.. flavours, last]));

    /// <summary>Who clicked it may take hold of it at once.</summary>
    bool IsOnIceCream(Vector2 place) => _inUse is { IsFilled: true }
        && qzCommon.chkPointCellIn(place.WithZ(0), _inUse.Object, SceneCameras.Main, MGMULTI_NO_DEF.MAX);

    bool IsTakenUp() => _inUse is { IsFilled: true } && qzCommon.chkTPcellJust(_inUse.Object);

    void TakeUp()
    {
        _inUse!.Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        m_eProcCmd = Step.Chase;
    }

    void Chase()
    {
        var container = _inUse!.Object;
        var touch = qzInput.GetTpDat();
        if (touch.m_bTouchOn)
        {
            container.Position = MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Y, container.Position.Y, touch.m_vec3Touch);
            return;
        }
        if (OrderBelow(container) is { } order)
        {
            Serve(order);
            m_eProcCmd = Step.Play;
            return;
        }
        container.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_DEFALUT);
        _inUse.Come(CHASE_BACK_FRAME);
        m_eProcCmd = Step.Return;
    }
}
