/*
 * Runs the two longer routines of the screen that its visit waits for: the explanation, and the
 * solving of one picture. Solve sends the small pictures and buttons away, lets LoadPicsPuzzle
 * find or fetch the model, opens the board on it and then brings the screen back. A fetch passes
 * through m_clsFileServer_PicsPuzzle_Array and m_compLoading, which LoadPicsPuzzle fills and Solve
 * releases and sets back to null. Without a model, Apologise takes the place of the board.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

// The boards that open over the screen: the explanation of the first visit, and a chosen picture.
public sealed partial class Menu_PicsPuzzle
{
    const float ExplanationSpeed = 0.7f, SoundDelay = 0.1f;

    static readonly Vector3 BlackBoardPlace = new(0, 0, -8), ExplanationPlace = new(0, 0, -10);
    static readonly Vector3 ClosePlace = new(304, 178, -1), CloseScale = new(1.5f, 1.5f, 1);

    /// <summary>The models of the pictures, once they are loaded.</summary>
    readonly SceneObject?[] m_objPicsPuzzle = new SceneObject?[keluSaveData.SAVE_EAWASE_PIC_MAX];

    /// <summary>
    /// Null unless a fetch is under way, which is how Solve tells a fetched model from one that was
    /// already at hand.
    /// </summary>
    QZ_FILE_SERVER_DATA?[]? m_clsFileServer_PicsPuzzle_Array;
    task_Loading? m_compLoading;

    IEnumerator<Wait> Explain()
    {
        var darkness = keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, BlackBoardPlace, eSYS_LAYER_DEF.eL_2D_COM);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        SoundManager.playSE(SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI, delay: SoundDelay);
        var board = m_ObjFst_Info.Copy(Object).At(ExplanationPlace);
        var appearing = task_ModelEffect_In.Entry(board, eME_IN_MODE._003_001);
        appearing.SetSpeedPer(ExplanationSpeed);
        var close = task_SpriteButton.EntrySpriteButton(m_prefabButtonX, board, ClosePlace, CloseScale, eSYS_LAYER_DEF.eL_2D_COM);
        close.SetAnimSkip();
        close.SetTouch_FreeArea(true);
        yield return Wait.Until(appearing.Finish);
        // The button takes touches from here on, once the board has finished appearing.
        close.SetButtonTouchOn(true);
        yield return Wait.Until(close.IsButtonTouch);

        // Visit reads this flag, so the explanation is skipped from the next visit on.
        keluSaveData.SET_SAVE_EAWASE_POPUP_OK(keluSaveData.EAWASE_SAVE_ON);
        _MenuSystem.SET_MM_SAVE_ON();
        board.FadeOnce(SCALE, OUT, FRAME_OUT);
        keluFunc_Menu.CloseKelu_BlackBoard(darkness);
        // Both animations started together, so waiting for the longer one lets both finish before
        // their objects are destroyed.
        yield return FrameCounter.Frames(MathF.Max(FRAME_OUT, keluFunc_Menu.FRAME_BLACK_ANIM));
        board.Destroy();
        darkness.Destroy();
    }

    IEnumerator<Wait> Solve(int picture)
    {
        m_cmpThumb.setClose();
        ShowButtons(false);
        _mainBoard.FadeOnce(SCALE, OUT, FRAME_OUT);
        // Loading starts while the small pictures are still leaving, so the two waits below
        // overlap.
        LoadPicsPuzzle(picture);
        yield return Wait.Until(m_cmpThumb.checkAnimEnd);
        yield return Wait.Until(() =>
            qzFileIO_Server.IsFileIOServer_End(m_clsFileServer_PicsPuzzle_Array) != QZ_FILEIO_SERVER_STATE.LOAD);

        m_compLoading?.SetFadeOut();
        if (m_clsFileServer_PicsPuzzle_Array is { } results)
        {
            // A result without a model leaves the place null: the player gets the apology, and
            // choosing the picture again starts a new load.
            m_objPicsPuzzle[picture] = results[0]?.m_objAssetBundle_One;
            qzFileIO_Server.ReleaseFileIOServer(results);
            m_clsFileServer_PicsPuzzle_Array = null;
        }
        var board = m_objPicsPuzzle[picture] is { } model
            ? Menu_PicsPuzzle_Puzzle.Entry(m_ObjPuzzle, Object, model, picture)
            : null;
        if (m_compLoading != null)
        {
            yield return Wait.Until(m_compLoading.IsEnd);
            m_compLoading.Release();
            m_compLoading = null;
        }

        if (board == null) yield return Wait.For(StartRoutine(Apologise()));
        else yield return Wait.Until(() => board.checkEnd(true));
        _mainBoard.LocalScale = new(MAIN_BOARD_SCA, MAIN_BOARD_SCA, 1);
        _mainBoard.FadeOnce(SCALE, IN, FRAME_OUT);
        m_cmpThumb.setOpen();
        ShowButtons(true);
        // Without a board the first half is null != false, which is true, so just the small
        // pictures are waited for.
        yield return Wait.Until(() => board?.checkEnd(false) != false && m_cmpThumb.checkAnimEnd());
        board?.release();
    }

    /// <summary>Starts to load the model of a picture, unless it is there.</summary>
    void LoadPicsPuzzle(int picture)
    {
        // Picture 0 keeps its model through later fetches, because the clearing below starts at
        // index 1.
        if (m_objPicsPuzzle[picture] != null) return;
        string name = PictureTemplates.NameOf(picture);
        if (!qzFileIO_ServerTbl.Is_UseAssetBundle(name))
        {
            m_objPicsPuzzle[picture] = qzFileIO.Load<SceneObject>(_dulo_Folder.PICSPZL + name);
            return;
        }
        // Of those that are fetched, only the last is kept.
        Array.Clear(m_objPicsPuzzle, 1, m_objPicsPuzzle.Length - 1);
        m_compLoading = task_Loading.EntryLoading(m_prefabLoading, Object);
        // Two requests need two places for results. The first one names the bundle, so Solve takes
        // the model from result 0.
        m_clsFileServer_PicsPuzzle_Array = new QZ_FILE_SERVER_DATA?[2];
        string address = qzServerPath_Def.GetServerPath_AssetBundle_SlidePuzzle() + name.ToLowerInvariant();
        qzFileIO_Server.LoadServer([new(address, name, QZ_FILEIO_SERVER_TYPE.ASSETBUNDLE), new()],
            m_clsFileServer_PicsPuzzle_Array);
    }

    IEnumerator<Wait> Apologise()
    {
        var error = task_ServerError.EntryError(m_prefabError, m_fileError, Object);
        yield return Wait.Until(error.IsEnd);
        error.Release();
    }
}
