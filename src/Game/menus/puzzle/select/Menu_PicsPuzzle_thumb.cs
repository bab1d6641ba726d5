/*
 * Lays out the small pictures in rows of three, marks them as locked or new, and remembers which
 * one was touched. Entry builds one card per sprite and asks Menu_PicsPuzzle whether it is open.
 * After setTouch(true), OnUpdate notes the first touch and stops listening, and getTouchNo then
 * reports it until touching is allowed again. setClose and setOpen start the cards' animations,
 * checkAnimEnd tells when they are over, and setOpen also removes marks that no longer apply.
 */
namespace Kelu.Game;

/// <summary>The small pictures from which the player chooses. Those that are still to be bought are pale and locked.</summary>
public sealed class Menu_PicsPuzzle_thumb : Component
{
    /// <summary>How large a picture is on its card.</summary>
    public const float PictureSide = 112;

    /// <summary>
    /// The row distance is negative, so that later rows lie lower.
    /// </summary>
    const float PICS_W = 178, PICS_H = -186, PICS_Z = -4, TopRow = -60;
    const float SwaySpeed = 10, SwayAngle = 10, CardSide = 126;
    const int PICS_LINE_NUM = 3;

    static readonly Vector3 PICS_SCL = new(1.2f, 1.2f, 1), VEC_OYA_POS = new(0, -55, 0);
    static readonly Vector3 MARK_POS = new(0, 0, -2), MARK_STORE_POS = new(38, 38, -2), MARK_STORE_SCA = new(0.8f, 0.8f, 1);
    static readonly Vector3 POS_NEW_ICON = new(-50, 50, -1);
    static readonly Color Pale = Palette.Rgb(0xD6CBEF).WithAlpha(0.8f);

    /// <summary>
    /// These arrays share one index, the picture's number. A null lock, store or new mark means
    /// that the card does not carry it.
    /// </summary>
    SceneObject[] m_objPics = [];
    task_SpriteButton[] m_btnPics = [];
    SceneObject?[] m_objRock = [], m_objStore = [], m_objNew = [];
    SpriteRenderer[] _pictures = [];
    /// <summary>
    /// While _isListening is true, getTouchNo(false) gives −1, so a touch is reported once OnUpdate
    /// has noted it and stopped listening.
    /// </summary>
    int _touched = -1;
    bool _isListening;

    public static Menu_PicsPuzzle_thumb Entry(
        SceneObject parent, Sprite[] pictures, Sprite lockMark, Sprite storeMark, SceneObject newMark)
    {
        var thumbs = Ui.Group(parent, "Thumb_Obj").At(VEC_OYA_POS).Add<Menu_PicsPuzzle_thumb>();
        int count = pictures.Length;
        (thumbs.m_objPics, thumbs.m_btnPics) = (new SceneObject[count], new task_SpriteButton[count]);
        (thumbs.m_objRock, thumbs.m_objStore, thumbs.m_objNew) =
            (new SceneObject[count], new SceneObject[count], new SceneObject[count]);
        thumbs._pictures = new SpriteRenderer[count];
        for (int i = 0; i < count; i++)
        {
            thumbs.Add(i, pictures[i]);
            if (Menu_PicsPuzzle.checkCoinOpen(i, true)) thumbs.Open(i, newMark);
            else thumbs.Lock(i, lockMark, storeMark);
        }
        return thumbs;
    }

    /// <summary>
    /// Turning touch off keeps the noted picture, while turning it on resets it to −1.
    /// </summary>
    public void setTouch(bool on)
    {
        foreach (var button in m_btnPics) button.SetButtonTouchOn(on);
        if (on) _touched = -1;
        _isListening = on;
    }

    /// <summary>The picture that was touched, or −1.</summary>
    /// <param name="force">Asks for the last one, also when it has been taken note of.</param>
    public int getTouchNo(bool force) => force || !_isListening ? _touched : -1;

    public void setClose()
    {
        foreach (var button in m_btnPics) button.SetButtonAnimOut();
    }

    /// <summary>Brings them back, with the marks that they deserve by now.</summary>
    public void setOpen()
    {
        for (int i = 0; i < m_btnPics.Length; i++)
        {
            m_btnPics[i].SetButtonAnimIn();
            if (Menu_PicsPuzzle.checkCoinOpen(i, true))
            {
                // A picture may have been opened since the card was made, so its marks and pale
                // colour go here.
                Take(ref m_objRock[i]);
                Take(ref m_objStore[i]);
                _pictures[i].Color = Color.White;
            }
            // A picture solved just now loses its mark here; new marks are made in Open alone.
            if (!Menu_PicsPuzzle.CheckNew(i)) Take(ref m_objNew[i]);
        }
    }

    /// <summary>
    /// Also true when there are no cards.
    /// </summary>
    public bool checkAnimEnd() => Array.TrueForAll(m_btnPics, static button => button.IsButtonAnimEnd());

    /// <summary>The locked picture that was touched shakes its head.</summary>
    public void setRockError()
    {
        // Needs a noted touch, since −1 would be outside the array. Visit calls this just after
        // getTouchNo gave a number.
        task_QuestionTouchAnim.SetInit(m_btnPics[_touched].Content);
        m_btnPics[_touched].RestartButton();
    }

    protected override void OnUpdate()
    {
        if (!_isListening) return;
        // If two cards are touched in the same update, the lower number wins.
        int touched = Array.FindIndex(m_btnPics, static button => button.IsButtonTouch());
        if (touched >= 0) (_touched, _isListening) = (touched, false);
    }

    /// <summary>
    /// Setting the field to null makes a second call harmless, so setOpen can run after every
    /// puzzle.
    /// </summary>
    static void Take(ref SceneObject? mark)
    {
        if (mark != null) mark.Destroy();
        mark = null;
    }

    /// <summary>
    /// The middle column and second row are the origin: picture 0 lies at x −178, y 186 − 60 = 126,
    /// and picture 4 at x 0, y −60.
    /// </summary>
    void Add(int picture, Sprite sprite)
    {
        m_objPics[picture] = Ui.Group(Object, $"Picture{picture}")
            .At(PICS_W * (picture % PICS_LINE_NUM - 1), PICS_H * (picture / PICS_LINE_NUM - 1) + TopRow, PICS_Z);
        m_btnPics[picture] = Buttons.Tile(m_objPics[picture], $"btn{picture}", CardSide, CardSide, colors: Slabs.White,
            corner: 16)
            .Shown();
        m_btnPics[picture].Object.LocalScale = PICS_SCL;
        _pictures[picture] = Ui.Image(m_btnPics[picture].Content, sprite);
    }

    void Open(int picture, SceneObject newMark)
    {
        task_ModelEffect_Yureru.Change_Yureru(
            m_btnPics[picture].Object, eMODELEFFECT_MODE_DEF.ROT_Z, SwaySpeed, SwayAngle, -SwayAngle, bRand: true, bInit: false);
        // The mark hangs on the card's holder, whereas the swaying is applied to the button's
        // object.
        if (Menu_PicsPuzzle.CheckNew(picture))
            m_objNew[picture] = task_NewDisp.Entry(newMark, m_objPics[picture], POS_NEW_ICON, Vector3.Zero, Vector3.One);
    }

    /// <summary>
    /// Both marks are children of the button's content, the object that setRockError animates, so
    /// they move with the picture.
    /// </summary>
    void Lock(int picture, Sprite lockMark, Sprite storeMark)
    {
        var button = m_btnPics[picture];
        button.SetButtonSE(BUTTON_SE_DEF.CANCEL, false, SE.SE_NONE, SE.KELU4_MGCOM_FUKU);
        _pictures[picture].Color = Pale;
        m_objRock[picture] = Ui.Image(button.Content, lockMark, name: "Lock").Object.At(MARK_POS);
        m_objStore[picture] = Ui.Image(button.Content, storeMark, name: "Store").Object.At(MARK_STORE_POS);
        m_objStore[picture]!.LocalScale = MARK_STORE_SCA;
    }
}
