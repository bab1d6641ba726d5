namespace Kelu.Game;

/// <summary>Kelu at her counter, and the guests: who is in the queue, who waits for a seat, and whose dish is ready.</summary>
public sealed partial class Menu_Restaurant_CharaFunc : Component
{
    /// <summary>Whether the guest at the counter waits for the player to choose a seat, or has been given one.</summary>
    public enum TABLE_STAT { NONE, WAIT, OK, MAX }

    /// <summary>The dishes that are ready at one covered dish, oldest first. Only that one is seen.</summary>
    public sealed record Lst_Cloche(SceneObject m_cloche, List<SceneObject> m_icon) : IShared;

    static readonly float LOOK_ME_FRM = qzSysDef.qzCHG_FPS60(16);
    static readonly Vector3 KeluForward = new(1, 0, 1), FacingPlayer = new(340, 45, 0), FacingGuests = new(360, 90, 0);

    public Menu_Restaurant m_main = null!;
    public SceneObject m_obj_Kelu = null!;
    public readonly List<CHARA_FUNC> m_lst_Chara = [];

    /// <summary>Guests so far, and those who have ordered or been turned away.</summary>
    public int m_KyakuCnt, m_KyakuOk;

    public readonly List<Lst_Cloche> m_lst_Cloche = [];
    public TABLE_STAT m_tableOk;

    /// <summary>The seat that the waiting guest has been given.</summary>
    public Menu_Restaurant_Parts.ChairDat? m_cdat;

    public static Menu_Restaurant_CharaFunc SetCharacterFunc(Menu_Restaurant main, SceneObject oya) =>
        oya.AddChild("charaFunc").Add(new Menu_Restaurant_CharaFunc { m_main = main });

    public void setKelu(SceneObject oya, Vector3 pos, Vector3 rot)
    {
        m_obj_Kelu = m_main.getAssetComp(0).m_CharaDat.m_dat_Kelu.Copy(oya).At(pos);
        m_obj_Kelu.LocalAngles = rot;
        setKeluAnim(0);
    }

    public SceneObject getKeluObj() => m_obj_Kelu;

    public void setKeluAnim(int no) => m_obj_Kelu.Get<RestaurantFigure>()!.Act(no);

    /// <summary>Turns Kelu to the player, or back to her guests.</summary>
    public void setKeluLookMe(bool on)
    {
        var turn = task_ModelCircleJump.Entry(
            m_obj_Kelu, on ? KeluForward : Vector3.Zero, 0, LOOK_ME_FRM, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_X, true);
        turn.SetRotate(!on ? FacingGuests : FacingPlayer.X - m_obj_Kelu.LocalAngles.X > 180 ? FacingPlayer - new Vector3(360, 0, 0)
            : FacingPlayer);
    }

    /// <summary>Lets a guest in, unless two are on their way to the counter already.</summary>
    public void setChara(Vector3 pos, Vector3 rot)
    {
        if (m_KyakuCnt - m_KyakuOk > 1) return;
        var kinds = m_main.getAssetComp(0).m_CharaDat.m_dat_Chara;
        var costumes = kinds[qzRand.qzGetRand(kinds.Length)].Chara;
        var guest = Object.AddChild("Chara", pos);
        var model = costumes[qzRand.qzGetRand(costumes.Length)].Copy(guest);
        model.LocalAngles = rot;
        m_lst_Chara.Add(guest.Add(new CHARA_FUNC
        {
            m_oya = this, m_main = m_main, m_objChara = model, m_pos = pos, m_myNo = m_KyakuCnt,
        }));
        m_lst_Chara[^1].setCharaAnim(1);
        m_KyakuCnt++;
    }

    public void setDispChara(bool on)
    {
        foreach (var guest in m_lst_Chara) guest.Show(on);
    }

    public bool isCharaAllRegiPass() => m_KyakuCnt == m_KyakuOk;

    /// <summary>The experience of orders that have not been credited.</summary>
    public int getCharaLostExp()
    {
        int exp = 0;
        foreach (var guest in m_lst_Chara)
        {
            if (guest.m_eatRcpNo != RECIPE_NO_DEF.NONE) exp += guest.Exp;
        }
        return exp;
    }

    public bool IsTableWait() => m_tableOk == TABLE_STAT.WAIT;

    public void SetTableWait(Menu_Restaurant_Parts.ChairDat cdat) => (m_cdat, m_tableOk) = (cdat, TABLE_STAT.OK);

    /// <summary>A dish is ready. It is hidden while older ones wait at the same place.</summary>
    public void addWaitCloche(SceneObject clobj, SceneObject rcpicn)
    {
        if (m_lst_Cloche.Find(list => list.m_cloche == clobj) is not { } waiting) m_lst_Cloche.Add(new(clobj, [rcpicn]));
        else
        {
            if (waiting.m_icon.Count > 0) Fade(rcpicn, 0);
            waiting.m_icon.Add(rcpicn);
        }
    }

    /// <summary>Whether a dish can be seen, and so touched.</summary>
    public bool IsOffered(SceneObject rcpicn) => m_lst_Cloche.Exists(list => list.m_icon is [var first, ..] && first == rcpicn);

    public void removeWaitCloche(SceneObject rcpicn, bool skip)
    {
        if (m_lst_Cloche.Find(list => list.m_icon.Contains(rcpicn)) is { } waiting)
        {
            if (waiting.m_icon is [var first, var second, ..] && first == rcpicn) Fade(second, 1);
            waiting.m_icon.Remove(rcpicn);
        }
        if (!skip) Fade(rcpicn, 1);
    }

    static void Fade(SceneObject icon, float alpha) => qzModel_Material.SetAlpha_AllRendersEx(icon, alpha);
}
