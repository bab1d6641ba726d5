namespace Kelu.Game;

/// <summary>
/// The buttons of a table, which stay on the screen and are all switched off by a press. They are addressed by the numbers
/// of their templates; where that has a default, it means all of them.
/// </summary>
public sealed class task_ButtonManager : Component
{
    sealed class CBUTTON_BUFF(int index, task_SpriteButton button)
    {
        public readonly int m_iIndex = index;
        public readonly task_SpriteButton m_tkBtnMan = button;
        public SceneObject? m_oKeepOut;
    }

    const int All = -1;
    const int None = -1;

    readonly List<CBUTTON_BUFF> m_BtnList = [];
    int m_nTchNo = None;

    public static task_ButtonManager Entry(SceneObject?[] oObj, CBUTTON_DATA[] CData, SceneObject? oParent)
    {
        var manager = new SceneObject("BtnManager", oParent).Add<task_ButtonManager>();
        for (int row = 0; row < CData.Length; row++)
            if (CData[row].m_nMdlNo != None) manager.EntryButtonList(row, oObj, CData, oParent);
        return manager;
    }

    public void EntryButtonList(int nTblNo, SceneObject?[] oObj, CBUTTON_DATA[] CData, SceneObject? oParent)
    {
        var row = CData[nTblNo];
        var button = task_SpriteButton.EntrySpriteButtonEx(
            oObj[row.m_nMdlNo]!, oParent, row.m_v3BtnPos, row.m_v3BtnSca, eSYS_LAYER_DEF.eL_2D_COM);
        button.SetText(row.m_eTEXT == eKELU_TEXT.MAX ? "" : keluTextTable.Get(row.m_eTEXT));
        if (row.m_eTEXT != eKELU_TEXT.MAX)
        {
            button.SetTextPosition(row.m_v3TxtPos);
            button.SetTextScale(row.m_v3TxtSca);
            button.SetTextColor(row.m_eTxtCol);
        }
        m_BtnList.Add(new(row.m_nMdlNo, button));
        button.Shown().m_bColorOff = true;
    }

    public void DelButtonList(int nArrayNo)
    {
        if (getMdlNo(nArrayNo) is not { } entry) return;
        entry.m_tkBtnMan.ReleaseSpriteButton();
        m_BtnList.Remove(entry);
    }

    /// <summary>Whether a button was pressed in this frame. If so, all are off until they are turned on again.</summary>
    public bool CheckTouch()
    {
        if (m_BtnList.Find(static entry => entry.m_tkBtnMan.IsButtonTouch()) is not { } pressed) return false;
        m_nTchNo = pressed.m_iIndex;
        SetTouchOn(false);
        return true;
    }

    public int GetTouchNo() => m_nTchNo;

    public int GetTouchNo_Error() => m_BtnList.Find(static entry => entry.m_tkBtnMan.IsButtonTouchError())?.m_iIndex ?? None;

    public task_SpriteButton? GetCompButton(int nArrayNo)
    {
        var button = getMdlNo(nArrayNo)?.m_tkBtnMan;
        if (button == null) qzDebug.Report("task_ButtonManager : GetCompButton() nArrayNoがオーバーしています。" + nArrayNo);
        return button;
    }

    public void SetTouchOn(bool bCmd, int nArrayNo = All)
    {
        if (bCmd) m_nTchNo = None;
        Change(nArrayNo, bCmd, static (button, on) => button.SetButtonTouchOn(on));
    }

    public void SetOpen(bool bCmd, int nArrayNo = All) => Change(nArrayNo, bCmd, static (button, on) => button.m_bDef_Open = on);

    public void SetEndAnim(bool bCmd, int nArrayNo = All) =>
        Change(nArrayNo, bCmd, static (button, on) => button.m_bTouchEndAnim = on);

    public void SetFreeTouch(bool bCmd, int nArrayNo = All) =>
        Change(nArrayNo, bCmd, static (button, on) => button.m_bFreeTouch = on);

    public void SetColChange(bool bCmd, int nArrayNo = All) =>
        Change(nArrayNo, bCmd, static (button, on) => button.m_bColorOff = on);

    public void SetActive(bool bActive, int nArrayNo = All) =>
        Change(nArrayNo, bActive, static (button, on) => button.Object.Active = on);

    public void SetTextAnchor(TextAnchor eTextAnchor, int nArrayNo = All) =>
        Change(nArrayNo, eTextAnchor, static (button, anchor) => button.SetTextAnchor(anchor));

    public void SetParent(SceneObject? oParent, int nArrayNo) =>
        getMdlNo(nArrayNo)?.m_tkBtnMan.Object.SetParent(oParent, keepWorldPose: false);

    public void SetScaleAnim(int nArrayNo) => getMdlNo(nArrayNo)?.m_tkBtnMan.SetButtonAnimAction(bRand: true);

    /// <summary>An unknown number means all buttons.</summary>
    public void SetColor(BUTTON_SE_DEF eColor, int nArrayNo = All) =>
        Change(KnownOrAll(nArrayNo), eColor, static (button, kind) => button.SetColor(kind));

    /// <summary>Gives the sounds of a locked button. An unknown number means all buttons.</summary>
    public void SetButtonSE_Ex(BUTTON_SE_DEF eColor, int nArrayNo = All) =>
        Change(KnownOrAll(nArrayNo), eColor, static (button, kind) => button.SetButtonSEPer_Ex(kind, false, SE.KELU4_MGCOM_FUKU,
            SE.SE_NONE));

    public void SetButtonText(string? strText, int nArrayNo) => getMdlNo(nArrayNo)?.m_tkBtnMan.SetText(strText);

    public void SetButtonTextLineSpacing(float fSpace, int nArrayNo) => getMdlNo(nArrayNo)?.m_tkBtnMan.SetTextLineSpacing(fSpace);

    /// <summary>Lays a cover over a locked button, at a place in the world.</summary>
    public void MakeKeepOut(Sprite sprite, int nArrayNo, Vector3 v3Pos, Vector3 v3Sca)
    {
        if (getMdlNo(nArrayNo) is not { } entry) return;
        entry.m_oKeepOut = qzSprite.EntrySprite(sprite);
        entry.m_oKeepOut.SetParent(entry.m_tkBtnMan.Object);
        (entry.m_oKeepOut.Position, entry.m_oKeepOut.LocalScale) = (v3Pos, v3Sca);
    }

    // Menus ask about buttons that they have left out, so a miss is no warning.
    CBUTTON_BUFF? getMdlNo(int nArrayNo)
    {
        foreach (var entry in m_BtnList)
            if (entry.m_iIndex == nArrayNo) return entry;
        qzDebug.Report("task_ButtonManager : getMdlNo() データがありません。" + nArrayNo);
        return null;
    }

    int KnownOrAll(int number) => getMdlNo(number)?.m_iIndex ?? All;

    void Change<T>(int number, T value, Action<task_SpriteButton, T> change)
    {
        if (number == All)
            foreach (var entry in m_BtnList) change(entry.m_tkBtnMan, value);
        else if (getMdlNo(number) is { } entry) change(entry.m_tkBtnMan, value);
    }
}
