/*
 * Moves one train of eleven wagons and keeps what is seen in step with the colours in its
 * MacaronRing. Run leads from Rest through Drag and Snap back to Rest; _offset says how far the
 * wagons are shifted, and Place turns it into positions. Release also tells the ring which cell
 * now stands in the middle. To serve, GetMacaroon takes a part off and RemakeMacaroon then fills
 * the same wagon, which leads through Refill to Rest.
 */
namespace Kelu.MiniGames.MG662;

/// <summary>
/// A toy train that runs around without end, with a macaron's part on each wagon. It follows the finger, and stops with a wagon
/// before each customer.
/// </summary>
sealed class MG662_Macaroon_Lane : Component
{
    public const float LANE_WIDTH = 135;

    /// <summary>
    /// One full round is 11 * 135 = 1485; shifting the train by that much changes nothing to be
    /// seen.
    /// </summary>
    const float Length = MacaronRing.Cells * LANE_WIDTH, LaneHeight = 108;
    const float CHASE_MOVE_LEN = 20, AUTO_MOVE_FRAME = 3, MACAROON_APPEAR_FRAME = 5;

    MG662_Macaroon _game = null!;
    SceneObject[] m_clsLane_Array = [];
    SceneObject[] _parts = [];
    MACAROON_MODE m_eMacaroonMode;
    Step m_nProcNo;
    float _offset, _grabbedAt, _soundAt, _snapFrom, _snapTo, _time;
    /// <summary>
    /// A cell and not a column, so it still names the emptied wagon if the train has moved. It is
    /// -1 until GetMacaroon sets it, and RemakeMacaroon must not run before that.
    /// </summary>
    int _taken = -1;

    enum Step { Rest, Drag, Snap, Refill }

    /// <summary>
    /// Its Middle changes in Release and not while dragging, so until then WayFor and GetMacaroon
    /// go by where the train last stood.
    /// </summary>
    public MacaronRing Ring { get; private set; } = null!;

    /// <summary>Nothing can be served from it meanwhile.</summary>
    public bool IsMove => m_nProcNo != Step.Rest;

    float FingerX => qzScreenUtil.GetTouchWorldPos(qzScreenUtil.eSCREEN_UTIL_BOUND._Z, Object.Position.Z,
        qzInput.GetTpDat().m_vec3Touch, Camera).X;

    static Camera Camera => qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!;

    public static MG662_Macaroon_Lane Entry(MG662_Macaroon game, MACAROON_MODE mode, MACAROON_TYPE first, Vector3 place)
    {
        var lane = Ui.Group(game.Object, $"{mode}").At(place);
        // The collider spans the whole round and belongs to the lane, not to the wagons, so a
        // touch between two wagons grabs the train too.
        lane.Add(new FlatBoxCollider { Size = new(Length, LaneHeight) });
        var ring = new MacaronRing(mode, first);
        var wagons = Enumerable.Range(0, MacaronRing.Cells).Select(_ => Ui.Group(lane, "Wagon")).ToArray();
        foreach (var wagon in wagons) Ui.Image(wagon, Railway.Wagon(mode));
        var train = lane.Add(new MG662_Macaroon_Lane
        {
            _game = game,
            m_eMacaroonMode = mode,
            Ring = ring,
            m_clsLane_Array = wagons,
            _parts = [.. wagons.Select((wagon, cell) => MacaronArt.Put(wagon, mode, ring[cell]))],
        });
        // Without this the wagons would lie on top of each other until the first drag.
        train.Place();
        return train;
    }

    /// <summary>By how many wagons it must move to the right to have what a customer wants.</summary>
    public int WayFor(MG662_Macaroon_Order order) => Ring.WayFor(order.Column, order.Wanted);

    public void Run()
    {
        switch (m_nProcNo)
        {
            case Step.Rest when _game.IsOpen && !qzInput.IsTouchSelect() && qzCommon.chkTPcell_Camera(Object, Camera):
                SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
                _soundAt = FingerX;
                // Remembers the finger's place less the present shift, so the train doesn't jump
                // to the finger when it is grabbed.
                _grabbedAt = _soundAt - _offset;
                m_nProcNo = Step.Drag;
                break;
            case Step.Drag when _game.IsOpen && qzInput.IsTpDat(): Follow(FingerX); break;
            // Reached when the finger lifts, but also when the game closes during a drag, so the
            // train still comes to stand before the columns.
            case Step.Drag: Release(); break;
            case Step.Snap: Snap(); break;
            case Step.Refill when FrameCounter.Reaches(ref _time, MACAROON_APPEAR_FRAME):
                SoundManager.playSEone(SE.SE_HOTDOG_SAUSAGE_OCHIRU);
                m_nProcNo = Step.Rest;
                break;
        }
    }

    /// <summary>Hands over the part before a customer, where it is.</summary>
    public SceneObject GetMacaroon(int column)
    {
        _taken = Ring.CellAt(column);
        var part = _parts[_taken];
        part.SetParent(_game.Object);
        return part;
    }

    /// <summary>Puts another part onto the wagon that has been emptied.</summary>
    public void RemakeMacaroon()
    {
        var part = _parts[_taken] = MacaronArt.Put(m_clsLane_Array[_taken], m_eMacaroonMode, Ring.Refill(_taken));
        // Both fades last as long as the Refill step, so IsMove holds while the new part appears.
        task_CellFade.EntryTask_Kill(
            part, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, MACAROON_APPEAR_FRAME, 1, 1, 1.3f, useBase: true);
        task_CellFade.EntryTask_Kill(part, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, MACAROON_APPEAR_FRAME);
        m_nProcNo = Step.Refill;
    }

    void Follow(float x)
    {
        if (MathF.Abs(x - _soundAt) >= CHASE_MOVE_LEN)
        {
            _soundAt = x;
            SoundManager.playSEoneShot(SE.SE_KYOTSU_KOSURI_ARAI);
        }
        _offset = x - _grabbedAt;
        Place();
    }

    void Release()
    {
        // A shift of 300 is 2.2 wagons and becomes 2, so the train snaps to 270.
        float wagons = MathF.Round(_offset / LANE_WIDTH);
        (_snapFrom, _snapTo, _time, m_nProcNo) = (_offset, wagons * LANE_WIDTH, 0, Step.Snap);
        // Moving right brings cells with lower numbers to the middle: after 2 wagons it is cell 5
        // - 2 = 3. Repeat keeps the result within 0 to 10.
        Ring.Middle = (int)Maths.Repeat(MacaronRing.Cells / 2 - wagons, MacaronRing.Cells);
    }

    void Snap()
    {
        // Capping the time makes the last step end exactly on _snapTo.
        _time = MathF.Min(_time + qzSysDef.qzCOUNT_UP(), AUTO_MOVE_FRAME);
        _offset = float.Lerp(_snapFrom, _snapTo, _time / AUTO_MOVE_FRAME);
        Place();
        if (_time < AUTO_MOVE_FRAME) return;
        // Wrapped after the snap, not before: otherwise the train could run almost a whole round
        // between two neighbouring places.
        _offset = Maths.Repeat(_offset, Length);
        (_time, m_nProcNo) = (0, Step.Rest);
    }

    /// <summary>Wagons that leave the picture at one side come back at the other.</summary>
    void Place()
    {
        for (int cell = 0; cell < m_clsLane_Array.Length; cell++)
        {
            // Half a wagon is added so that cell 5 stands at 0 when nothing is shifted: 5.5 * 135
            // - 742.5. Cells 0 and 10 then stand at -675 and 675.
            float x = Maths.Repeat((cell + 0.5f) * LANE_WIDTH + _offset, Length) - Length / 2;
            m_clsLane_Array[cell].LocalPosition = new(x, 0, 0);
        }
    }
}
