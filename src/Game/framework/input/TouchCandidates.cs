namespace Kelu.Game;

/// <summary>
/// Walks, in slot order and without allocating, the records that are touching in one view of the snapshot. Every touch
/// test is a loop over it that selects the first finger to pass.
/// </summary>
public struct TouchCandidates(bool just, bool duringPause, bool selectedOnly)
{
    int nextSlot;

    public TPData Current { get; private set; } = qzInput.GetTpData_NonTouch();

    public readonly TouchCandidates GetEnumerator() => this;

    public bool MoveNext()
    {
        while (nextSlot < (selectedOnly ? 1 : qzInput.TOUCH_MAX))
        {
            Current = selectedOnly
                ? qzInput.GetTpDatSeach(just, duringPause)
                : qzInput.GetTpDatSeach_TouchNo(nextSlot, just, duringPause);
            nextSlot++;
            if (Current.m_bTouchOn)
            {
                return true;
            }
        }

        return false;
    }
}
