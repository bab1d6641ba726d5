using static Kelu.Game.Board_Common;

namespace Kelu.Game;

// The top menu calls these on the template, so they use nothing that the screen builds.
public sealed partial class Menu_MovieTheater_task_Kelu
{
    const float THUMB_BTN_SCL = 1.25f;

    static readonly Color32 UsualFrame = new(253, 182, 216, 255), Rim = new(255, 104, 176, 255), Ground = new(255, 217, 246, 255);

    public SceneObject m_objThmbFrame = null!;

    /// <param name="picNo">−1 asks for the normal movie that is held, −2 for the special one.</param>
    public SceneObject entryThumbObj(SceneObject Oya, Vector3 Pos, Vector3 Scl, int picNo)
    {
        int movie = Math.Max(0, picNo switch { -1 => getStaticOpenNo(false), -2 => getStaticOpenNoSp(), _ => picNo });
        return MovieThumbnails.WithPicture(entryThumbPartsOne(Oya, movie, true), FilmStills.OfKelu(movie),
            THUMB_BTN_SCL, Pos, Scl);
    }

    public SceneObject entryThumbObjSp(SceneObject Oya, Vector3 Pos, Vector3 Scl, int picNo) =>
        entryThumbObj(Oya, Pos, Scl, picNo);

    public SceneObject entryThumbPartsOne(SceneObject Oya, int thmbno, bool headCol)
    {
        var season = getMovieSpEventColDef(thmbno);
        var colors = GetBoardColor(season);
        Color frame = season == BOARD_COL_DEF.DEFAULT ? UsualFrame : Harmony.Face(headCol ? colors.m_colHead : colors.m_colBody);
        return MovieThumbnails.Frame(m_objThmbFrame, Oya, frame, Rim, Ground, Vector3.One);
    }
}
