namespace Kelu.MiniGames.MG316;

/// <summary>The side of a sauce and of its bottle, as the player sees them.</summary>
enum MG316_INGRED_TYPE { L, R }

/// <summary>A bottle or a piping bag that hangs over the dish, and moves towards the player while it is held.</summary>
sealed class MG316_Bottle(MG316_INGRED_TYPE side)
{
    const int NoFinger = -1;
    const float P_Z_ITEM_END = 11.8f, ITEM_RETURN_SPD = -2, ITEM_RETURN_CNT = 20, NG_ITEM_MOVE_CNT = 10;

    /// <summary>So much faster than usual does the pointing hand press: holding on for long spills the sauce.</summary>
    const int QuickPress = 4;

    MG316_Kit _kit = null!;
    tool_source_bottle_Base? _squeezable;
    MG_IngredMove? _move;
    MG_Line _guide = null!;
    SceneObject _middle = null!;
    int _finger;
    float _returned;
    bool _isTipped;

    public MG316_INGRED_TYPE Side => side;

    public SceneObject Model { get; private set; } = null!;

    public Vector3 Middle => _middle.Position;

    public bool IsPressed { get; private set; }

    /// <summary>1 on the player's left, −1 on the right.</summary>
    float Sign => side == MG316_INGRED_TYPE.L ? 1 : -1;

    Vector3 Rest => new(Sign * _kit.ITEM_POS.X, _kit.ITEM_POS.Y, _kit.P_Z_ITEM_START);

    Vector3 Upright => new(0, 0, side == MG316_INGRED_TYPE.L ? _kit.RZ_ITEM_L : 360 - _kit.RZ_ITEM_L);

    /// <param name="isWanted">Whether its guide calls for it.</param>
    public void Bring(SceneObject parent, MG316_Kit kit, Func<bool> isWanted)
    {
        _kit = kit;
        Model = Tool_Common.Load(kit.Props[(int)side])!.Copy(parent).At(Rest).AsMover();
        Model.LocalAngles = Upright;
        if (kit.Print != null) Model.Part("Print", Materials.Enamel, kit.Print);
        var touched = kit.TouchCenter * new Vector3(-Sign, 1, 1);
        Model.Add(new BoxCollider { Center = touched, Size = kit.TouchSize, IsTrigger = true });
        _middle = Model.AddChild("Middle", new(0, kit.TouchCenter.Y, 0));
        _squeezable = Model.Get<tool_source_bottle_Base>();
        _move = MG_IngredMove.Entry(Model, eINGRED_MOVE_MODE.IN, null, -Sign * MG_IngredMove.MOVE_WIDTH);
        _guide = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS).When(isWanted);
        _guide.Haste = QuickPress;
    }

    public bool HasArrived()
    {
        if (_move == null) return true;
        if (!_move.Finish()) return false;
        _move = null;
        return true;
    }

    public void Leave() =>
        MG_IngredMove.Entry(Model, eINGRED_MOVE_MODE.OUT, null, Sign * MG_IngredMove.MOVE_WIDTH)!.SetAutoKill();

    public void Point() => _guide.Line_MdlFollow(_middle, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS);

    public void Press(TPData touch) => (IsPressed, _finger) = (true, touch.m_iFingerId);

    /// <summary>To be asked in each frame: a finger that comes back doesn't count.</summary>
    public bool IsLetGo()
    {
        if (_finger != NoFinger && !qzInput.IsTpDatFinger(_finger, bPauseUseOn: false)) _finger = NoFinger;
        return _finger == NoFinger;
    }

    public void Free() => IsPressed = false;

    public void Squeeze() => _squeezable?.ChangePushModel();

    public void Relax() => _squeezable?.ChangeBaseModel();

    /// <param name="ratio">How much of the way along the dish, from 0 to 1.</param>
    public void MoveAhead(float ratio) =>
        Model.LocalPosition = Rest.WithZ(float.Lerp(_kit.P_Z_ITEM_START, P_Z_ITEM_END, ratio));

    /// <summary>It falls on its face, and rights itself when the next dish comes.</summary>
    public void TipOver()
    {
        (_isTipped, _returned) = (true, 0);
        var fall = task_ModelCircleJump.Entry(Model, Model.LocalPosition, 0, NG_ITEM_MOVE_CNT, in_bAutoRelease: true);
        fall.SetRotateLoop(Upright, Upright.WithX(_kit.RX_ITEM_NG));
    }

    /// <summary>Goes back by a frame, and says whether it is at rest.</summary>
    public bool Return()
    {
        var place = Model.LocalPosition;
        Model.LocalPosition = place.WithZ(Math.Max(place.Z + ITEM_RETURN_SPD * qzSysDef.qzCOUNT_UP(), _kit.P_Z_ITEM_START));
        if (_isTipped)
        {
            _returned = Math.Min(_returned + qzSysDef.qzCOUNT_UP(), ITEM_RETURN_CNT);
            Model.LocalAngles = Upright.WithX(_kit.RX_ITEM_NG * (1 - _returned / ITEM_RETURN_CNT));
            _isTipped = _returned < ITEM_RETURN_CNT;
        }

        return !_isTipped && Model.LocalPosition.Z <= _kit.P_Z_ITEM_START;
    }
}
