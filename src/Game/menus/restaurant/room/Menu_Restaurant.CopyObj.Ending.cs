using static Kelu.Game.Menu_Restaurant_Parts;

namespace Kelu.Game;

public sealed partial class Menu_Restaurant
{
    // Putting the pieces down, or out of the room.
    public sealed partial class COPY_OBJ
    {
        void Place()
        {
            for (int index = 0; index < m_baseObj.Length; index++)
            {
                if (m_baseObj[index] is { } part) Place(part, CellOf(index), RotationOf(index));
            }
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
            End();
        }

        /// <summary>As if it had not been lifted. A new piece has no place to go back to.</summary>
        void PutBack()
        {
            if (m_baseObj[0]!.Get<ObjDat>()!.bno == -1)
            {
                Discard();
                return;
            }
            foreach (var part in m_baseObj) part?.Active = true;
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
            End();
        }

        void Discard()
        {
            foreach (var part in m_baseObj)
            {
                if (part != null) _restaurant.m_cmpParts.DeleteUserSaveBuf(part);
            }
            SoundManager.playSE(SE.SE_JYOUCHU_ICON_FADE_OUT);
            End();
        }

        void Place(SceneObject part, (int X, int Y) cell, int rotation)
        {
            var (parts, record) = (_restaurant.m_cmpParts, part.Get<ObjDat>()!);
            var data = record.bfDat;
            (data.x, data.y, data.rot) = ((byte)cell.X, (byte)cell.Y, (byte)rotation);
            if (record.bno == -1)
            {
                record.bno = parts.GetUserSaveBuf_Free();
                if (record.bno == -1)
                {
                    parts.DeleteUserSaveBuf(part);
                    return;
                }
                if (data.Category == _CATEGORY.CHAIR) parts.EntryChairBuffer(record.bno, data);
            }
            else if (data.Category == _CATEGORY.CHAIR) parts.SetChairStat(record.bno, ChairDat.STAT._MOVE);
            keluSaveData.SET_SAVE_RESTAURANT_PARTS(record.bno, data.category, data.indexNo, data.x, data.y, data.rot);
            part.Active = true;
            part.At(PlaceOf(cell.X, cell.Y)).Turned(0, 90 * rotation, 0);
            task_ModelCircleJump.Entry(part, part.LocalPosition, HopHeight, HopFrames, in_bAutoRelease: true);
        }

        void End()
        {
            _isDown = true;
            // Until the furniture board is back.
            _restaurant.m_compMenuRoot.SetButtonTouch(false);
            _board.Leave();
            Object.Destroy();
        }
    }
}
