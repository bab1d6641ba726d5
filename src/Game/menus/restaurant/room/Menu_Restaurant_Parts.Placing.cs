using static Kelu.Game.Menu_Restaurant_Parts._CATEGORY;

namespace Kelu.Game;

// Making the pieces of the room, and taking them away.
public sealed partial class Menu_Restaurant_Parts
{
    /// <summary>How much smaller than its model a piece is to the touch and to its neighbours.</summary>
    const float Slack = 1;

    /// <summary>Makes a piece, with a collider if it stands on the floor.</summary>
    public SceneObject? setPartsObj(_CATEGORY cate, SceneObject oya, int idNo, int xx, int yy, int yR)
    {
        var template = cate switch
        {
            TABLE => getData_Table(idNo),
            CHAIR => getData_Chair(idNo),
            F_ITEM => getData_F_Item(idNo),
            W_ITEM => getData_W_Item(idNo),
            ENTRANCE => getData_Entrance(idNo),
            COUNTER => getData_Counter(idNo),
            ENTDOOR => getData_EntDoor(idNo),
            _ => null,
        };
        if (template == null)
        {
            qzDebug.Error("not exist Category!");
            return null;
        }
        var part = setPartsObj(template, oya, xx, yy, yR, 0);
        if (cate is TABLE or CHAIR or F_ITEM) AddCollider(part);
        return part;
    }

    public static SceneObject setPartsObj(SceneObject bObj, SceneObject oya, int xx, int yy, int yR, float h) =>
        bObj.Copy(oya).At(PlaceOf(xx, yy).WithY(h)).Turned(0, 90 * yR, 0);

    /// <summary>Gives a whole floor or wall another design.</summary>
    public void changePartsTexture(_CATEGORY cate, SceneObject obj, int idNo)
    {
        if (cate is FLOOR or WALL)
            qzModel_Material.SetTextureAuto(obj, cate == FLOOR ? getData_Floor(idNo) : getData_Wall(idNo));
        else if (cate is NONE or MAX) qzDebug.Error("not exist Category!");
    }

    /// <summary>A new piece, which is not saved yet.</summary>
    public SceneObject? setNewObj(SceneObject oya, int indexNo, _CATEGORY cate, int x, int y, int rot)
    {
        if (setPartsObj(cate, oya, indexNo, x, y, rot) is not { } part) return null;
        if (cate is TABLE or F_ITEM) m_buf_setNum++;
        part.Add(new ObjDat
        {
            bfDat = new() { category = (byte)cate, indexNo = (byte)indexNo, x = (byte)x, y = (byte)y, rot = (byte)rot },
        });
        return part;
    }

    /// <summary>Sets up what the save has in the room.</summary>
    /// <param name="lvUp">Only what lies in the part that the room has just gained.</param>
    public void setUserSaveObj(SceneObject oyaFloor, SceneObject oyaWall_L, SceneObject oyaWall_R, bool lvUp)
    {
        if (!lvUp)
        {
            m_buf_setNum = 0;
            ForgetChairs();
        }
        var (room, before) = (Menu_Restaurant.getMyFieldNow(0), Menu_Restaurant.getMyFieldNow(1));
        foreach (var (slot, data) in SavedParts())
        {
            if (lvUp && data.x < before.X && data.y < before.Y || data.x >= room.X || data.y >= room.Y) continue;
            var parent = data.Category == W_ITEM ? data.rot == 0 ? oyaWall_L : oyaWall_R : oyaFloor;
            if (setPartsObj(data.Category, parent, data.indexNo, data.x, data.y, data.rot) is not { } part) return;
            part.Add(new ObjDat { bno = slot, bfDat = data });
            if (data.Category is TABLE or F_ITEM) m_buf_setNum++;
            if (data.Category == CHAIR) EntryChairBuffer(slot, data);
        }
    }

    /// <summary>The first slot of the save that is free for a piece of the player's, or -1.</summary>
    public int GetUserSaveBuf_Free()
    {
        for (int slot = _LOCAL_DATA._USER_LIST_ID_TOP; slot < keluSaveData.RESTAURANT_SAVE_SET_PARTS_MAX; slot++)
        {
            if (keluSaveData.GET_SAVE_RESTAURANT_PARTS(slot)?.category == 0) return slot;
        }
        qzDebug.Error("buffer is full.");
        return -1;
    }

    /// <summary>Takes a table, chair or floor item out of the room. It still belongs to the player.</summary>
    public void DeleteUserSaveBuf(SceneObject delObj)
    {
        if (delObj.Get<ObjDat>() is not { bfDat.Category: TABLE or CHAIR or F_ITEM } part) return;
        if (part.bfDat.Category == CHAIR && GetChairDat(part.bno) is { } chair)
        {
            m_chair_dat.Remove(chair);
            chair.Object.DestroyAtOnce();
        }
        if (part.bfDat.Category != CHAIR) m_buf_setNum--;
        if (part.bno != -1) keluSaveData.CLR_SAVE_RESTAURANT_PARTS(part.bno);
        delObj.Destroy();
    }

    static void AddCollider(SceneObject part)
    {
        var (least, most) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var renderer in part.GetAllInTree<MeshRenderer>())
        {
            if (renderer.Mesh is not { } mesh || renderer.ShadowOnly) continue;
            foreach (var position in mesh.Positions)
            {
                var point = part.PointFromWorld(renderer.Object.PointToWorld(position));
                (least, most) = (Vector3.Min(least, point), Vector3.Max(most, point));
            }
        }
        part.Add(new BoxCollider { Center = (least + most) / 2, Size = most - least - new Vector3(Slack, 0, Slack) });
    }
}
