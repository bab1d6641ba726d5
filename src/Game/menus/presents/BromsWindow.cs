/*
 * Lays out a small window and runs what it shares with its kind: a darkening layer behind it, a
 * title, a sentence and a swaying picture of Brom. A subclass calls Furnish while it builds its
 * template, which fills the linked fields, and supplies Sentence. Ready then needs those fields to
 * set the texts. It also creates the dark layer, which ChildOut closes and Delete releases.
 */
namespace Kelu.Game;

/// <summary>The base of the small windows in which Brom hands something over. They darken what lies behind them.</summary>
public abstract class BromsWindow : Menu_Window
{
    const SE c_seAppBoard = SE.KELU4_MGCOM_GETTIME, c_seDisApp = SE.MENU_WIPE_OUT;

    static readonly Vector3 c_vec3Pos_BlackBoard = new(0, 0, 1);

    public SceneObject? m_resBlackBoard;
    public SceneObject m_cmpLinkedBromIcon = null!;
    public qzFontText m_cmpLinkedFont_Title = null!, m_cmpLinkedFont_Sentence = null!;

    SceneObject? m_objBlackBoard;

    /// <summary>What Brom says.</summary>
    protected abstract eKELU_TEXT Sentence { get; }

    /// <summary>Gives a window its board, its texts and Brom.</summary>
    protected static T Furnish<T>(T window, SceneObject root, float height, SlabColors band) where T : BromsWindow
    {
        Ui.Image(root, UiSprites.Board(480, height));
        Ui.Image(root, UiSprites.Band(340, colors: band), y: height / 2 - 5);
        window.m_resBlackBoard = keluFunc_Menu.ReadKelu_WhiteBoard();
        window.m_cmpLinkedFont_Title = Texts.On(root, "", band, 29, y: height / 2 - 5, width: 300);
        // Both heights follow from the window's: at 330 the title sits at 165 - 5 = 160 and the
        // sentence at 53 - 165 = -112.
        window.m_cmpLinkedFont_Sentence = Texts.Body(root, "", size: 26, y: 53 - height / 2, width: 380);
        window.m_cmpLinkedBromIcon = Ui.Image(root, Portraits.Brom(110), -150, 6).Object;
        return window;
    }

    protected override void Ready()
    {
        if (m_resBlackBoard != null)
        {
            // The layer hangs on the window's parent, one unit behind the window, so it does not
            // move or scale with the window and has to be closed and released separately.
            m_objBlackBoard = keluFunc_Menu.EntryKelu_BlackBoard(
                m_resBlackBoard, Object.Parent, Object.LocalPosition + c_vec3Pos_BlackBoard, eSYS_LAYER_DEF.eL_2D_COM);
        }

        m_cmpLinkedFont_Title.SetText(keluTextTable.Get(eKELU_TEXT.REQ_PRESENT));
        m_cmpLinkedFont_Sentence.SetText(keluTextTable.Get(Sentence));
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(m_cmpLinkedBromIcon, bRand: false);
        SoundManager.playSE(c_seAppBoard);
    }

    protected override void ChildOut()
    {
        SoundManager.playSE(c_seDisApp);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
    }

    protected override void Delete() => keluFunc_Menu.ReleaseKelu_BlackBoard(m_objBlackBoard);
}
