/*
 * Builds and runs the row of page marks, one for each page, which show the current page and can be
 * touched. entryPageMark makes the row anew, setPageMark swaps the sprites when the page changes,
 * and setPageMarkRoll runs at the end of each OnUpdate to turn the marks that sit on a leaf. The
 * lists are parallel, with the page number as index, so they must be filled and cleared together.
 */
namespace Kelu.Game;

// The row of marks under the pages. Those of pages with something to cook sit on a leaf and turn.
public sealed partial class task_CombiMenu
{
    public enum eCM_PAGE_TEX_DEF { OFF, ON, ENTRY, MAX }

    /// <summary>
    /// Both the distance between marks and the diameter of their touch circles, so neighbouring
    /// circles meet without overlapping.
    /// </summary>
    const float PAGEMARK_W = 33;
    /// <summary>
    /// Also serves as the sign of a turning mark: setPageMarkRoll looks for this z. It must stay
    /// different from the z of VEC_POS_PAGEMARK.
    /// </summary>
    const float F_Z_PAGEMARK_ON = -2;

    static readonly float FRAME_PAGEMARK_ROLL = qzSysDef.qzCHG_FPS60(180);
    static readonly Vector3 VEC_POS_PAGEMARK_TOP = new(0, -264, -2), VEC_POS_PAGEMARK = new(0, 0, -1);
    static readonly Color COL_PAGEMARK_ENTRY = Harmony.Face(Palette.Rgb(0x99FF71)), COL_PAGEMARK_ENTRY_OL = Slabs.Good.Lip;

    public SceneObject m_objPageMarkOya = null!;
    public Sprite[] m_spPageIcon_Array = [];

    readonly List<SceneObject> m_listObjPageMarkTop = [], m_listObjPageMark = [];
    readonly List<task_SpriteButton> m_listCompSpButton_PageMark = [];
    float m_fFrame_PageMark;

    void entryPageMark(int iPageMax, int iPage)
    {
        ReleasePageMarks();
        for (int page = 0; page < iPageMax; page++)
        {
            // Centres the row on its parent: three pages give -33, 0 and 33, two give -16.5 and
            // 16.5.
            var top = Ui.Group(m_objPageMarkOya, $"MarkTop_{page}", PAGEMARK_W * (page - (iPageMax - 1) / 2f));
            bool isPlayable = IsPageEntry(m_eRecipeNo_Main, page);
            if (isPlayable)
            {
                var entry = m_spPageIcon_Array[(int)eCM_PAGE_TEX_DEF.ENTRY];
                // The leaf is drawn twice, full size in the outline colour and at 0.9 in the fill
                // colour, so that a rim remains visible.
                qzModel_Material.SetColor(entry.Put(top, Vector3.Zero), COL_PAGEMARK_ENTRY_OL);
                qzModel_Material.SetColor(entry.Put(top, VEC_POS_PAGEMARK, 0.9f), COL_PAGEMARK_ENTRY);
            }
            var mark = m_spPageIcon_Array[0].Put(top, isPlayable ? VEC_POS_PAGEMARK.WithZ(F_Z_PAGEMARK_ON) : VEC_POS_PAGEMARK);
            mark.Add(new FlatCircleCollider { Offset = Vector2.Zero, Radius = PAGEMARK_W / 2 });
            m_listObjPageMarkTop.Add(top);
            m_listObjPageMark.Add(mark);
            m_listCompSpButton_PageMark.Add(task_SpriteButton.EntrySpriteButton_AddComp(top, mark).Shown());
            // A lone page gets a hidden mark rather than none, which keeps the lists in step with
            // the pages.
            top.Active = iPageMax > 1;
        }
        setPageMark(iPage);
    }

    void setPageMark(int iPage)
    {
        for (int page = 0; page < m_listObjPageMark.Count; page++)
            qzSprite.SetSprite(m_listObjPageMark[page], m_spPageIcon_Array,
                (int)(page == iPage ? eCM_PAGE_TEX_DEF.ON : eCM_PAGE_TEX_DEF.OFF));
    }

    /// <summary>
    /// Gives the page number, or -1 if no mark is touched.
    /// </summary>
    int TouchedPageMark() => m_listCompSpButton_PageMark.FindIndex(static button => button.IsButtonTouch());

    void SetPageMarkTouch(bool on)
    {
        foreach (var button in m_listCompSpButton_PageMark) button.SetButtonTouchOn(on);
    }

    /// <summary>
    /// Empties the lists as well, because setPageMarkRoll goes on running and must not meet
    /// destroyed marks.
    /// </summary>
    void ReleasePageMarks()
    {
        foreach (var top in m_listObjPageMarkTop) top.Destroy();
        m_listObjPageMarkTop.Clear();
        m_listObjPageMark.Clear();
        m_listCompSpButton_PageMark.Clear();
    }

    void setPageMarkRoll()
    {
        m_fFrame_PageMark = (m_fFrame_PageMark + qzSysDef.qzCOUNT_UP()) % FRAME_PAGEMARK_ROLL;
        // With a period of 180, a count of 45 gives 90 degrees; even pages turn to 90 and odd ones
        // to 270, so neighbours turn in opposite directions.
        float angle = m_fFrame_PageMark * 360 / FRAME_PAGEMARK_ROLL;
        for (int page = 0; page < m_listObjPageMark.Count; page++)
        {
            var mark = m_listObjPageMark[page];
            if (mark.LocalPosition.Z == F_Z_PAGEMARK_ON) mark.LocalAngles = new(0, 0, page % 2 == 0 ? angle : 360 - angle);
        }
    }
}
