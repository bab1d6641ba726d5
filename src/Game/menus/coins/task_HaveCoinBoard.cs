/*
 * Shows the coin count from the save on a board copied from a template. SetInit places the copy,
 * fills in the number and starts the entrance; after that the number is not polled and stays until
 * SetCoinDisp reads the save again.
 */
namespace Kelu.Game;

/// <summary>A small board with the player's coins. Its owner calls <see cref="SetCoinDisp"/> after each change.</summary>
public sealed class task_HaveCoinBoard : Component
{
    static readonly float FRAME_ANIM_INOUT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_COINBOARD = new(180, -40, 10), VEC_SCA_COINBOARD = new(0.95f, 0.95f, 1);

    public SceneObject m_objCoinBoard = null!;
    public qzFontText m_compFontTex_CoinBoard = null!;

    public static SceneObject Template => UiTemplates.Of<task_HaveCoinBoard>();

    public static task_HaveCoinBoard SetInit(SceneObject template, SceneObject? objOya)
    {
        var board = Placing.Copy<task_HaveCoinBoard>(template, objOya);
        // The whole tree takes the parent's layer, or the common UI layer when there is no parent.
        board.Object.SetLayerOfTree(objOya?.Layer ?? Ui.Layer);
        board.m_objCoinBoard.LocalPosition = VEC_POS_COINBOARD;
        board.SetCoinDisp();
        board.SetDispInOut(true);
        return board;
    }

    /// <summary>
    /// Reads the save directly, so the save must be changed before this is called.
    /// </summary>
    public void SetCoinDisp() => m_compFontTex_CoinBoard.SetNumber(keluSaveData.GET_SAVE_PLAY_KELUCOIN());

    public void SetPos(float x, float y, float z) => m_objCoinBoard.At(x, y, z);

    public void SetPosZ(float z) => m_objCoinBoard.LocalPosition = m_objCoinBoard.LocalPosition.WithZ(z);

    public void SetRotate(float x, float y, float z) => m_objCoinBoard.LocalAngles = new(x, y, z);

    public void SetDispInOut(bool bIn)
    {
        // A running fade is released and the scale restored first, since a fade stopped halfway
        // would leave the board at a partial size.
        task_CellFade.GetComponent(m_objCoinBoard)?.ReleaseTask();
        m_objCoinBoard.LocalScale = VEC_SCA_COINBOARD;
        task_CellFade.EntryTask_Kill(m_objCoinBoard, eCELLFADE_TYPE.SCALE, bIn ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT,
            FRAME_ANIM_INOUT, useBase: true);
    }
}
