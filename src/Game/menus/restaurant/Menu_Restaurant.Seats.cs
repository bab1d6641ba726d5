using static Kelu.Game.Menu_Restaurant_Parts;

namespace Kelu.Game;

// Giving a guest a seat: free chairs pulse, and the player touches one or its table.
public sealed partial class Menu_Restaurant
{
    const float CHAIR_SCL_MAX = 1.2f, CHAIR_SCL_MIN = 0.9f, CHAIR_JMP_H = 15;

    static readonly float CHAIR_SCL_FRM = qzSysDef.qzCHG_FPS60(20), CHAIR_JMP_FRM = qzSysDef.qzCHG_FPS60(20);

    /// <summary>What the player is touching, and its chair.</summary>
    SceneObject? m_table_tchObj, m_table_tchObjChair;

    bool AsksForSeat => !m_AutoTouch && m_chara.IsTableWait();

    IEnumerable<ObjDat> PartsInRoom => _room.Parts.Children.ToArray().Select(static part => part.Get<ObjDat>()!);

    /// <summary>What stands in front comes first, as it is what the player sees there.</summary>
    IEnumerable<ObjDat> PartsJustTouched => PartsInRoom.Where(static part => qzCommon.chkTPcellJust(part.Object))
        .OrderBy(static part => Vector3.Distance(part.Object.Position, SceneCameras.Main!.Object.Position));

    /// <summary>Whether the waiting guest has just been given a seat.</summary>
    public bool inputTableWait()
    {
        if (!AsksForSeat)
        {
            m_table_tchObj = null;
            return false;
        }
        if (m_table_tchObj == null)
        {
            if (qzInput.IsTpDatJust()) TouchSeat();
            return false;
        }
        if (qzInput.IsTpDat()) return false;
        var (touched, chair) = (m_table_tchObj, m_table_tchObjChair!);
        m_table_tchObj = null;
        if (!qzCommon.chkTPcellJustEnded_Camera(touched, SceneCameras.Main)
            || m_cmpParts.IsGetChair(SlotOf(chair)) is not { } free)
            return false;
        free.ChangeStat(ChairDat.STAT._RESERVED);
        m_chara.SetTableWait(free);
        task_ModelCircleJump.Entry(chair, chair.LocalPosition, CHAIR_JMP_H, CHAIR_JMP_FRM, in_bAutoRelease: true);
        return true;
    }

    /// <summary>Lets the free chairs pulse, and the guide point to one of them.</summary>
    /// <param name="check">Only the guide, and only if it may come.</param>
    public void setTableWaitScaleEffect(bool check)
    {
        if (!AsksForSeat || check && !IsTouchMark(TOUCH.CHAIR)) return;
        ObjDat[] free = [.. PartsInRoom.Where(part =>
            part.bfDat.Category == _CATEGORY.CHAIR && m_cmpParts.GetChairStat(part.bno) == ChairDat.STAT._NONE)];
        if (!check) Array.ForEach(free, static chair => Pulse(chair.Object));
        if (free.MinBy(chair => (IsHidden(chair.Object), chair.bfDat.x * chair.bfDat.x + chair.bfDat.y * chair.bfDat.y)) is { } best)
            entryTouchMark(TOUCH.CHAIR, best.Object);
    }

    /// <summary>Whether a guest sits in front of a chair, and would seem to be meant.</summary>
    bool IsHidden(SceneObject chair)
    {
        const float GuestWidth = 0.7f * GRID_SIZE, GuestHeight = 2 * GRID_SIZE;
        var eye = SceneCameras.Main!.Object;
        return m_chara.m_lst_Chara.Exists(guest =>
        {
            var way = chair.Position - guest.Object.Position;
            return MathF.Abs(Vector3.Dot(way, eye.Right)) < GuestWidth && Vector3.Dot(way, eye.Up) is > 0 and < GuestHeight;
        });
    }

    /// <summary>A chair has become free.</summary>
    public void addTableWaitScaleEffect(int bno)
    {
        if (!AsksForSeat) return;
        foreach (var part in PartsInRoom.Where(part => part.bno == bno && task_CellFade.GetComponent(part.Object) == null))
            Pulse(part.Object);
    }

    /// <param name="jmpRel">Also puts chairs that hop back on the floor. The guide may then come again.</param>
    public void cancelTableWaitScaleEffect(bool jmpRel)
    {
        foreach (var part in PartsInRoom)
        {
            task_CellFade.GetComponent(part.Object)?.ReleaseTask(restore: true);
            if (!jmpRel || part.Object.Get<task_ModelCircleJump>() is not { } hop) continue;
            hop.Release();
            part.Object.LocalPosition = part.Object.LocalPosition.WithY(0);
        }
        cancelTouchMark(TOUCH.CHAIR, !jmpRel);
    }

    static int SlotOf(SceneObject part) => part.Get<ObjDat>()!.bno;

    static void Pulse(SceneObject chair) => task_CellFade.EntryTask(
        chair, eCELLFADE_TYPE.SCALE_Y, eCELLFADE_MODE.INOUT, CHAIR_SCL_FRM, -1, CHAIR_SCL_MAX, CHAIR_SCL_MIN, useBase: true);

    void TouchSeat()
    {
        if (qzCommon.chkTPCellCnt(eSYS_LAYER_DEF.eL_2D_COM) > 0) return;
        foreach (var part in PartsJustTouched)
        {
            if (part.bfDat.Category is not (_CATEGORY.TABLE or _CATEGORY.CHAIR)) continue;
            var chair = part.bfDat.Category == _CATEGORY.CHAIR ? part
                : PartsInRoom.FirstOrDefault(other => IsGetPosObjDat(part, other));
            if (chair == null || m_cmpParts.IsGetChair(chair.bno) == null) continue;
            (m_table_tchObj, m_table_tchObjChair) = (part.Object, chair.Object);
            return;
        }
    }
}
