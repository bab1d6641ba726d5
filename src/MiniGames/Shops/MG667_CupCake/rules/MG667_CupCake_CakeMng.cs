/*
 * Lays out the five kinds of one layer in shuffled order and keeps track of which is picked. Run
 * turns a click into Pick, which moves the pin and lets the part pulse; Picked then tells the
 * kind. TakeOut hides the slot and hands a copy to the game, and Refill shows the slot again and
 * clears the choice. TakeOut needs a picked part and Refill needs an earlier TakeOut, as both use
 * m_nTouchNo as an index unchecked.
 */
namespace Kelu.MiniGames.MG667;

/// <summary>A row of one layer, each kind once. One of them may be picked; a pin marks it.</summary>
sealed class MG667_CupCake_CakeMng : Component
{
    const float CAKE_WIDTH = 156, CAKE_COLI_RAD = 52;
    const float CAKE_REMAKE_IN_FRAME = 5, PIN_IN_FRAME = 10, PIN_APPEAR_POS_Y = 30, PulseSeconds = 0.25f;

    MG667_CupCake _game = null!;
    CupcakePart m_eObjType;
    /// <summary>
    /// The kind in each slot, from left to right; m_clsCake has the same order, so one index serves
    /// both.
    /// </summary>
    int[] m_eCakeType = [];
    ClickPlace[] m_clsCake = [];
    SceneObject m_objPin = null!;
    task_Bofun? m_cmpImpact;
    task_ModelCircleJump? _pinDrop;
    /// <summary>
    /// The picked slot, or -1 for none. It outlasts TakeOut, because Refill must know which slot to
    /// fill; meanwhile _isOut makes Picked null.
    /// </summary>
    int m_nTouchNo = -1;
    bool _isOut;

    /// <summary>The kind that is picked.</summary>
    public int? Picked => m_nTouchNo < 0 || _isOut ? null : m_eCakeType[m_nTouchNo];

    public static MG667_CupCake_CakeMng Entry(MG667_CupCake game, CupcakePart part, Vector3 place)
    {
        var row = Ui.Group(game.Object, $"{part}").At(place);
        int[] kinds = [.. Enumerable.Range(0, CupcakeOrders.Kinds)];
        qzRand.Shaffle(kinds);
        return row.Add(new MG667_CupCake_CakeMng
        {
            _game = game,
            m_eObjType = part,
            m_eCakeType = kinds,
            m_clsCake = [.. kinds.Select((kind, i) =>
            {
                // Centred on the row: with five kinds the slots lie at -312, -156, 0, 156 and 312.
                var slot = Ui.Group(row, $"{part} {kind}", CAKE_WIDTH * (i - (CupcakeOrders.Kinds - 1) / 2f));
                Ui.Image(slot, CupcakeArt.Of(part, kind), name: "Looks");
                return ClickPlace.BuildDisc(slot, CAKE_COLI_RAD);
            })],
            m_objPin = Ui.Image(row, Stall.Pin).Object.Hidden(),
        });
    }

    /// <summary>
    /// The kind must be from 0 to 4; for another one IndexOf gives -1 and the access throws.
    /// </summary>
    public SceneObject PartOf(int kind) => m_clsCake[Array.IndexOf(m_eCakeType, kind)].Object;

    public void Run()
    {
        if (!_game.MayServe) return;
        for (int i = 0; i < m_clsCake.Length; i++)
            if (m_clsCake[i].Watch() == ClickStep.Begun) Pick(i);
    }

    /// <summary>Hands over the picked part, where it is.</summary>
    public SceneObject TakeOut()
    {
        m_cmpImpact?.Release(true);
        m_cmpImpact = null;
        m_objPin.Active = false;
        _isOut = true;
        var slot = m_clsCake[m_nTouchNo].Object;
        slot.Active = false;
        var part = Ui.Group(_game.Object, "Part");
        // The copy hangs under the game and not under the row, so it takes the slot's world
        // position; a local one would put it elsewhere.
        part.Position = slot.Position;
        Ui.Image(part, CupcakeArt.Of(m_eObjType, m_eCakeType[m_nTouchNo]));
        return part;
    }

    /// <summary>There is more of what was taken out.</summary>
    public void Refill()
    {
        var slot = m_clsCake[m_nTouchNo].Object;
        slot.Active = true;
        task_CellFade.EntryTask_Kill(slot, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, CAKE_REMAKE_IN_FRAME, 1, 1, 1.3f);
        task_CellFade.EntryTask_Kill(slot, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, CAKE_REMAKE_IN_FRAME);
        (m_nTouchNo, _isOut) = (-1, false);
    }

    void Pick(int number)
    {
        var slot = m_clsCake[number].Object;
        m_cmpImpact?.Release(true);
        m_cmpImpact = task_Bofun.Entry_Relative(
            slot, slot.Child("Looks"), new(1.2f, 1.2f, 1), Vector3.One, PulseSeconds, SE.SE_NONE, -1, bKill: false);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        _game.Stallholder.Watch(slot.Position);
        // Compare before m_nTouchNo changes: a second click on the same part pulses again but
        // leaves the pin where it is.
        if (number != m_nTouchNo) DropPin(slot.LocalPosition);
        m_nTouchNo = number;
    }

    void DropPin(Vector3 place)
    {
        // A drop that is still running would go on moving the pin towards the slot picked before.
        _pinDrop?.Release();
        m_objPin.Active = true;
        m_objPin.LocalPosition = new(place.X, PIN_APPEAR_POS_Y, -2);
        _pinDrop = task_ModelCircleJump.Entry(m_objPin, new(place.X, 0, -2), 0, PIN_IN_FRAME);
        task_CellFade.EntryTask_Kill(m_objPin, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, PIN_IN_FRAME);
    }
}
