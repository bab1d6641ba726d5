namespace Kelu.Game;

// The top menu calls these on the template, so they use nothing that the screen builds.
public sealed partial class Menu_MovieTheater_task_Recipe
{
    const float THUMB_BTN_SCL = 1.257f;
    const int INFO_THUMB_COL_ID = CATE_NUM_MAX;

    static readonly Vector3 THUMB_WAKU_SCL = new(0.99f, 0.95f, 1);

    static readonly Color32[] CATE_COL_COL1 =
    [
        new(255, 183, 228, 255), new(143, 233, 255, 255), new(218, 193, 255, 255), new(255, 236, 142, 255),
        new(150, 255, 138, 255), new(197, 113, 120, 255),
    ];

    static readonly Color32[] CATE_COL_COL2 =
    [
        new(255, 84, 152, 255), new(70, 201, 255, 255), new(191, 116, 255, 255), new(255, 157, 0, 255),
        new(0, 220, 103, 255), new(197, 113, 120, 255),
    ];

    public SceneObject m_objThmbFrame = null!;

    public static Color ColorOf(int category) => CATE_COL_COL2[category];

    /// <param name="cate">−1 asks for the movie that is held, in the colours of the top menu's offer.</param>
    public SceneObject entryThumbObj(SceneObject Oya, Vector3 Pos, Vector3 Scl, int cate, int no)
    {
        var frame = entryThumbPartsOne(Oya, cate < 0 ? INFO_THUMB_COL_ID : cate);
        if (cate < 0) (cate, no) = Math.DivRem(Math.Max(0, getStaticOpenNo()), THUMB_NUM_MAX);
        return MovieThumbnails.WithPicture(frame, FilmStills.OfRecipe(cate, getTblIndex(cate, no, false)),
            THUMB_BTN_SCL, Pos, Scl);
    }

    public SceneObject entryThumbPartsOne(SceneObject Oya, int cate) =>
        MovieThumbnails.Frame(m_objThmbFrame, Oya, Harmony.Face(CATE_COL_COL2[cate]), Harmony.Wash(CATE_COL_COL1[cate]),
            Harmony.Face(CATE_COL_COL1[cate]), THUMB_WAKU_SCL);
}
