/*
 * Closes and opens the curtain with a quilt of panels that fade two at a time in the order held by
 * m_iAppList. BuildPanels makes them hidden and ShuffleAppList mixes the order. MovePanels then
 * changes panels step by step, waits for the last fades and takes the load icon through its own
 * steps. One counter, m_fCounter, times both the steps and the final wait.
 */
using static Kelu.Game.eKELU_CURTAIN_PROC;

namespace Kelu.Game;

public sealed partial class KeluCurtain
{
    const float c_fScl_Pannel = 2.5f;
    const int PanelsPerStep = 2;

    static readonly float c_fFrm_App = qzSysDef.qzCHG_FPS60(0.5f);
    static readonly float c_fFrm_Fade = qzSysDef.qzCHG_FPS60(1.5f);

    float c_fSize_Pannel = UsualPanelSize;
    int c_iNum_PutTate = 4; // rows
    int c_iNum_PutYoko = 8; // columns
    Sprite[] m_spriteArray = [];
    SceneObject[] m_objPannels = [];
    float m_fCounter;

    /// <summary>The order in which the panels change, and the place of the next one in it.</summary>
    int[] m_iAppList = [];
    /// <summary>
    /// Must be 0 when a run starts: at the end of the list ChangeNextPanels changes no panel and
    /// goes straight to the wait.
    /// </summary>
    int m_iCnt_NowApp;

    void BuildPanels()
    {
        foreach (var panel in m_objPannels) panel.Destroy();
        m_iAppList = [.. Enumerable.Range(0, c_iNum_PutYoko * c_iNum_PutTate)];
        // Panels are numbered down the columns: with 4 rows, 5 is column 1, row 1. PlacePanels
        // must divide in the same way.
        m_objPannels = Array.ConvertAll(m_iAppList, i => BuildPanel(column: i / c_iNum_PutTate, row: i % c_iNum_PutTate));
        PlacePanels();
    }

    /// <summary>
    /// Panels on one diagonal share a picture: with three pictures, column 1 row 1 and column 2 row
    /// 0 both get number 2.
    /// </summary>
    SceneObject BuildPanel(int column, int row)
    {
        // Without pictures the curtain must still close and open, or no scene could ever be left.
        var picture = m_spriteArray.Length > 0 ? m_spriteArray[(column + row) % m_spriteArray.Length] : CurtainArt.PlainPanel;
        var panel = qzSprite.EntrySprite(picture).Hidden();
        qzModelUtil.SetParent(panel, Object);
        qzSprite.SetSpriteLayer(panel, (eSYS_LAYER_DEF)Object.Layer);
        return panel;
    }

    // The window can take any shape at any time: the quilt grows until it covers it.
    void PlacePanels()
    {
        var quilt = c_fSize_Pannel * new Vector2(c_iNum_PutYoko, c_iNum_PutTate);
        // How far the quilt must grow in each direction; without an orthographic camera it is 0
        // and the growth stays 1. A quilt of 800 by 400 in a view of 1000 by 400 needs 1.25 and 1,
        // and the larger is used for both, so the panels keep their shape.
        var needed = Camera.Showing(Object.Layer) is { Orthographic: true } camera ? 2 * camera.HalfSizeAt(0) / quilt : default;
        float growth = Math.Max(1, Math.Max(needed.X, needed.Y));
        for (int i = 0; i < m_objPannels.Length; i++)
        {
            var (column, row) = Math.DivRem(i, c_iNum_PutTate);
            // The integer halves centre the quilt for even counts: 8 columns run from 3.5 to -3.5.
            var place = new Vector3(c_iNum_PutYoko / 2 - 0.5f - column, c_iNum_PutTate / 2 - 0.5f - row, 0);
            m_objPannels[i].At(place * c_fSize_Pannel * growth).Scaled(c_fScl_Pannel * growth, c_fScl_Pannel * growth, 1);
        }
    }

    /// <summary>
    /// Only swaps entries, so the list still holds each panel once and none is left out of a run.
    /// </summary>
    void ShuffleAppList()
    {
        int count = m_iAppList.Length;
        for (int i = 0; i < count; i++)
        {
            var (a, b) = (Chance.Range(0, count), Chance.Range(0, count));
            (m_iAppList[a], m_iAppList[b]) = (m_iAppList[b], m_iAppList[a]);
        }
    }

    void MovePanels()
    {
        if (!IsOpened()) PlacePanels();
        switch (m_eProc)
        {
            case _CLOSING:
                if (m_objLoadIcon == null) BuildLoadIcon();
                ChangeNextPanels(then: _CLOSING_WAIT);
                break;
            case _CLOSING_WAIT when HasWaited(c_fFrm_Fade):
                Enter(_CLOSED);
                SwingLoadIcon();
                break;
            case _OPENING:
                if (!m_bLoadIconOut) ShrinkLoadIcon();
                ChangeNextPanels(then: _OPENING_WAIT);
                break;
            case _OPENING_WAIT when HasWaited(c_fFrm_Fade):
                Enter(_OPENED);
                RemoveLoadIcon();
                break;
        }
    }

    /// <summary>
    /// Adds to the counter at each call, so it must be asked only once per update.
    /// </summary>
    bool HasWaited(float frames) => (m_fCounter += qzSysDef.qzUNSCALED_COUNT_UP()) >= frames;

    void ChangeNextPanels(eKELU_CURTAIN_PROC then)
    {
        if (!HasWaited(c_fFrm_App)) return;
        // Also makes the final wait count from 0 when the last panels start to change below.
        m_fCounter = 0;
        for (int i = 0; i < PanelsPerStep && m_iCnt_NowApp < m_iAppList.Length; i++)
        {
            var panel = m_objPannels[m_iAppList[m_iCnt_NowApp++]];
            if (m_eProc == _CLOSING) FadeIn(panel);
            else Fade(panel, eCELLFADE_MODE.OUT, CallBack_Opening);
        }
        if (m_iCnt_NowApp >= m_iAppList.Length) Enter(then);
    }

    void FadeIn(SceneObject panel)
    {
        panel.Active = true;
        Fade(panel, eCELLFADE_MODE.IN, null);
    }

    static void Fade(SceneObject panel, eCELLFADE_MODE mode, Action<task_CellFade, Component?>? ended)
    {
        // A fade-out that is still under way would otherwise tear a hole into the next closed curtain.
        panel.Get<task_CellFade>()?.RemoveAtOnce();
        // The panel must outlive its fade, as later runs use the same objects.
        task_CellFade.EntryTask_Kill(panel, eCELLFADE_TYPE.ALPHA, mode, c_fFrm_Fade, 1, 1, 0, useBase: false, killObject: false,
            ended);
        task_CellFade.GetComponent(panel)?.SetUseUnscaledDeltaTime();
    }

    static void CallBack_Opening(task_CellFade fade, Component? _) => fade.GetTask_CellAddr().Active = false;
}
