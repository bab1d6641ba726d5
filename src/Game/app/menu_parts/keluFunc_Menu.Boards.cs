/*
 * Builds, fades and removes the boards that cover the screen, white ones as the template has them
 * and dark ones tinted from it or from a plain quad. Creation runs through Cover for place, size
 * and layer, then for dark boards through Blacken for the colour, and then, unless a direct
 * variant is used, through openKelu_Board, which starts the fade. Closing starts the opposite fade
 * but does not destroy the board, so the caller has to release it afterwards or use Brighten,
 * which does both.
 */
namespace Kelu.Game;

// Boards that cover the screen. A board that has faded out stays until it is released.
public static partial class keluFunc_Menu
{
    /// <summary>How much of the screen a black board hides.</summary>
    public const float F_FADE_ALPHA = 160 / 255f;

    /// <summary>
    /// Shared by the fades and by the wait in Brighten. If the two differed, the board would vanish
    /// before its fade was over or linger after it.
    /// </summary>
    public static readonly float FRAME_BLACK_ANIM = qzSysDef.qzCHG_FPS60(10);

    internal const string WhiteBoardPath = _Fenk_Folder.COMMON + "Com_WhiteBoard";

    /// <summary>The template of all these boards.</summary>
    public static SceneObject ReadKelu_WhiteBoard() => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(WhiteBoardPath))!;

    public static SceneObject EntryKelu_WhiteBoard(
        SceneObject template, SceneObject? objOya, eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_2D_LAST) =>
        EntryKelu_WhiteBoard(template, objOya, Vector3.Zero, eLayer);

    public static SceneObject EntryKelu_WhiteBoard(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer) =>
        Cover(template.Copy(objOya), vec3Pos, eLayer);

    /// <summary>
    /// The board is painted opaque and fAlpha goes to the fade, not into the colour.
    /// </summary>
    public static SceneObject EntryKelu_BlackBoard(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer, float fAlpha = F_FADE_ALPHA) =>
        openKelu_Board(Blacken(EntryKelu_WhiteBoard(template, objOya, vec3Pos, eLayer), 1), fAlpha, 0);

    /// <summary>In a pause, each update of the fade counts as <paramref name="in_PausePlusCnt"/> frames.</summary>
    public static SceneObject EntryKelu_BlackBoard_PausePlusCnt(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer, float in_PausePlusCnt) =>
        openKelu_Board(Blacken(EntryKelu_WhiteBoard(template, objOya, vec3Pos, eLayer), 1), F_FADE_ALPHA, in_PausePlusCnt);

    /// <summary>
    /// No fade is started: the alpha, 160 / 255 or about 0.63, goes straight into the colour and
    /// the board is dark at once.
    /// </summary>
    public static SceneObject EntryKelu_BlackBoard_Direct(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer) =>
        Blacken(EntryKelu_WhiteBoard(template, objOya, vec3Pos, eLayer), F_FADE_ALPHA);

    public static SceneObject EntryKelu_BlackBoardEx(SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer) =>
        openKelu_Board(EntryKelu_BlackBoardEx_Direct(objOya, vec3Pos, eLayer), F_FADE_ALPHA, 0);

    /// <summary>An opaque board that needs no template.</summary>
    public static SceneObject EntryKelu_BlackBoardEx_Direct(SceneObject? objOya, Vector3 vec3Pos, eSYS_LAYER_DEF eLayer)
    {
        var board = qzModel.CreatePrimitive_Quad(null, "BlackBoard");
        // The parent is set before Cover runs, so that the position and scale given there count
        // relative to it.
        qzModelUtil.SetParent(board, objOya);
        return Blacken(Cover(board, vec3Pos, eLayer), 1);
    }

    /// <summary>Uncovers the screen.</summary>
    public static void OpenKelu_Board(SceneObject? objWhiteBoard) => closeKelu_Board(objWhiteBoard, 0);

    public static void CloseKelu_Board(SceneObject? objWhiteBoard, float in_PausePlusCnt = 0) =>
        closeKelu_Board(objWhiteBoard, in_PausePlusCnt);

    public static void CloseKelu_BlackBoard(SceneObject? objWhiteBoard, float in_PausePlusCnt = 0) =>
        closeKelu_Board(objWhiteBoard, in_PausePlusCnt);

    /// <summary>A routine's wait while the screen brightens again, at the end of which the board is gone.</summary>
    public static Wait Brighten(SceneObject? objWhiteBoard)
    {
        // With a null board neither the fade nor the release does anything, yet the routine still
        // waits the full length.
        CloseKelu_BlackBoard(objWhiteBoard);
        return FrameCounter.Over(FRAME_BLACK_ANIM, share =>
        {
            if (share == 1) ReleaseKelu_BlackBoard(objWhiteBoard);
        });
    }

    /// <summary>
    /// Removes the board at once, without a fade. Null is ignored, so it can be called when no
    /// board was made.
    /// </summary>
    public static void ReleaseKelu_Board(SceneObject? objBoard) => objBoard?.Destroy();

    public static void ReleaseKelu_BlackBoard(SceneObject? objWhiteBoard) => ReleaseKelu_Board(objWhiteBoard);

    public static float GetKelu_BoardAnimFrame() => FRAME_BLACK_ANIM;

    /// <summary>
    /// Expects the board to have its parent already. On a screen of 1000 by 600 units the scale
    /// becomes 1100 by 660, and the depth stays as the board had it.
    /// </summary>
    static SceneObject Cover(SceneObject board, Vector3 position, eSYS_LAYER_DEF layer)
    {
        board.LocalPosition = position;
        // Larger than the screen, since not every pop-up stands in its middle.
        board.LocalScale = (1.1f * qzSysDef.GetScreenRect_2D().Size).WithZ(board.LocalScale.Z);
        // The angle follows from the camera type of the layer, so a board moved to another layer
        // later may need it set again.
        board.Angles = board.Angles.WithY(qzModel_Camera.IsCameraEngixType(layer) ? 0 : 180);
        board.SetLayerOfTree((int)layer);
        // A second ScreenCover on the same board would stretch it twice: a window grown to double
        // width would make the board four times as wide.
        board.GetOrAdd<ScreenCover>();
        return board;
    }

    static SceneObject Blacken(SceneObject board, float alpha)
    {
        qzModel_Material.SetColor_AllRendersEx(board, Palette.Dusk.WithAlpha(alpha));
        return board;
    }

    static SceneObject openKelu_Board(SceneObject board, float alpha, float pauseStep)
    {
        Fade(board, eCELLFADE_MODE.IN, alpha, pauseStep);
        return board;
    }

    /// <summary>
    /// Leaves the board in the scene when the fade is over.
    /// </summary>
    static void closeKelu_Board(SceneObject? board, float pauseStep)
    {
        if (board != null) Fade(board, eCELLFADE_MODE.OUT, 1, pauseStep);
    }

    static void Fade(SceneObject board, eCELLFADE_MODE mode, float alpha, float pauseStep)
    {
        // Earlier fades are ended first. Otherwise a board closed while still opening would have
        // two fades working on its alpha.
        foreach (var earlier in task_CellFade.GetComponent_All(board)) earlier.ReleaseTask();
        task_CellFade.EntryTask_Kill(board, eCELLFADE_TYPE.ALPHA, mode, FRAME_BLACK_ANIM, 1, alpha, useBase: true);
        task_CellFade.GetComponent(board)!.SetPouseFixedPlusCnt(pauseStep);
    }
}
