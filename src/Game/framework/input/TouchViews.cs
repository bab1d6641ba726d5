using System.Runtime.InteropServices;

namespace Kelu.Game;

/// <summary>
/// The touches as one reader knows them, in three views: those that are there now, those that began or ended in this frame, and
/// those of the frame before.
/// </summary>
sealed class TouchViews
{
    public const int NoFinger = -1;

    public readonly TPData[] Now = NewView();
    public readonly TPData[] Just = NewView();
    public readonly TPData[] Before = NewView();

    /// <summary>The fingers that are down, as they are when they rest.</summary>
    readonly List<Touch> _held = [];

    readonly List<Touch> _seen = [];

    /// <summary>Until it lifts, this finger alone answers those who ask for no slot.</summary>
    public int SelectedFinger = NoFinger;

    /// <summary>
    /// Goes on to the next frame. What has changed while the reader rested happens to it now: a finger that is new begins, and one
    /// that is gone ends where it was.
    /// </summary>
    public void Take(ReadOnlySpan<Touch> touches)
    {
        _seen.Clear();
        foreach (var touch in touches)
        {
            bool isNew = touch.IsDown && !Contains(_held, touch);
            _seen.Add(isNew ? touch with { Phase = TouchPhase.Began } : touch);
        }

        foreach (var held in _held)
        {
            if (!Contains(_seen, held))
            {
                _seen.Add(held with { Phase = TouchPhase.Ended });
            }
        }

        Show(CollectionsMarshal.AsSpan(_seen));
        Hold(touches);
    }

    /// <summary>Goes on to the next frame as if nothing touched.</summary>
    public void Ignore(ReadOnlySpan<Touch> touches)
    {
        Show([]);
        Hold(touches);
    }

    /// <summary>
    /// Goes on to the next frame as if every finger rested: what is held stays held, and nothing begins or ends.
    /// </summary>
    public void Rest() => Show(CollectionsMarshal.AsSpan(_held));

    public int FindSlot(int fingerId)
    {
        for (int slot = 0; slot < Now.Length; slot++)
        {
            if (Now[slot].m_iFingerId == fingerId)
            {
                return slot;
            }
        }

        return -1;
    }

    static bool Contains(List<Touch> touches, Touch finger)
    {
        foreach (var touch in touches)
        {
            if (touch.FingerId == finger.FingerId)
            {
                return true;
            }
        }

        return false;
    }

    static TPData[] NewView() => [.. Enumerable.Range(0, qzInput.TOUCH_MAX).Select(_ => new TPData())];

    static TOUCH_STATE_DEF getStatus(TouchPhase phase) => TOUCH_STATE_DEF.BEGAN + (int)phase;

    static void Remember(TPData now, TPData before)
    {
        before.m_vec3Touch = now.m_vec3Touch.WithZ(0);
        before.m_bTouchOn = now.m_bTouchOn;
        before.m_bTouchOn_Ended = now.m_bTouchOn_Ended;
        before.m_eStatus = now.m_eStatus;
        before.m_iFingerId = now.m_iFingerId;
    }

    /// <summary>The position stays: games read where a finger was after it has gone.</summary>
    static void Clear(TPData record)
    {
        record.m_bTouchOn = record.m_bTouchOn_Ended = false;
        record.m_eStatus = TOUCH_STATE_DEF.NONE;
        record.m_iFingerId = NoFinger;
    }

    static void Record(Touch touch, TPData now, TPData just)
    {
        now.m_eStatus = just.m_eStatus = getStatus(touch.Phase);
        now.m_iFingerId = just.m_iFingerId = touch.FingerId;
        now.m_bTouchOn_Ended = just.m_bTouchOn_Ended = !touch.IsDown;
        now.m_bTouchOn = touch.IsDown;
        just.m_bTouchOn = touch.Phase == TouchPhase.Began;

        // An ended touch carries its own last place; the slot's could be that of another finger that has just left it.
        now.m_vec3Touch = touch.Position.WithZ(0);
        if (just.m_bTouchOn || just.m_bTouchOn_Ended)
        {
            just.m_vec3Touch = now.m_vec3Touch;
        }
    }

    void Hold(ReadOnlySpan<Touch> touches)
    {
        _held.Clear();
        foreach (var touch in touches)
        {
            if (touch.IsDown)
            {
                _held.Add(touch with { Phase = TouchPhase.Stationary, Delta = Vector2.Zero });
            }
        }
    }

    void Show(ReadOnlySpan<Touch> touches)
    {
        for (int slot = 0; slot < Now.Length; slot++)
        {
            Remember(Now[slot], Before[slot]);
            Clear(Now[slot]);
            Clear(Just[slot]);
            if (slot < touches.Length)
            {
                Record(touches[slot], Now[slot], Just[slot]);
            }
        }

        // It may have lifted and come down again between two frames.
        int selected = FindSlot(SelectedFinger);
        if (selected < 0 || Just[selected].m_bTouchOn)
        {
            SelectedFinger = NoFinger;
        }
    }
}
