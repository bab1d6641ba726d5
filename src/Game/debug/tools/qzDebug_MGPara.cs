/*
 * Shows a number between two signs, takes its first value from keluGameInfo and writes each change
 * back there at once. Template builds the object with its label and signs already in the fields,
 * and Entry copies such an object under a parent and returns the component in it.
 */
namespace Kelu.Game;

/// <summary>Chooses the variant with which the next mini-game is started.</summary>
public sealed class qzDebug_MGPara : Component
{
    const float SignSize = 46, SignDistance = 64;

    public SceneObject RES_PLUS = null!, RES_MINUS = null!, OBJ_LABEL = null!;

    SceneObject m_objPlus = null!, m_objMinus = null!;
    Camera m_comCamera2D_COM = null!;
    qzFontText m_scrUILabel = null!;
    int m_iMGParaNum;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "MGPara");
        root.Layer = (int)eSYS_LAYER_DEF.eL_2D_DEBUG;
        return root.Add(new qzDebug_MGPara
        {
            OBJ_LABEL = Texts.Body(root, "", 21, width: 70, height: 56).Object,
            RES_MINUS = Sign(root, "−", -SignDistance),
            RES_PLUS = Sign(root, "+", SignDistance),
        }).Object;
    });

    /// <summary>
    /// Without a template there is no copy, and the result is null.
    /// </summary>
    public static qzDebug_MGPara? Entry(SceneObject? in_objModel, SceneObject? in_resModel) =>
        in_resModel?.Copy(in_objModel, static copy => copy.LocalPosition = Vector3.Zero).GetInTree<qzDebug_MGPara>();

    /// <summary>
    /// Presses are tested on these two fields, so signs that are exchanged later only count after
    /// another call.
    /// </summary>
    public void Set_Button() => (m_objPlus, m_objMinus) = (RES_PLUS, RES_MINUS);

    protected override void OnStarted()
    {
        Set_Button();
        m_scrUILabel = OBJ_LABEL.GetInTree<qzFontText>()!;
        m_comCamera2D_COM = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_DEBUG)!;
        m_iMGParaNum = keluGameInfo.MG_GET_GAMEPARANUM();
        Show();
    }

    protected override void OnUpdate()
    {
        // While the game time stands, presses are ignored.
        if (Time.Scale == 0) return;
        // Plus wins if both are pressed. Minus does nothing at 0, so the number never falls below
        // it from there, and no sound is played; upwards there is no limit here.
        int step = IsPressed(m_objPlus) ? 1 : IsPressed(m_objMinus) && m_iMGParaNum > 0 ? -1 : 0;
        if (step == 0) return;
        m_iMGParaNum += step;
        keluGameInfo.MG_SET_GAMEPARANUM(m_iMGParaNum);
        SoundManager.playSE(SE.MENU_TOUCH);
        Show();
    }

    static SceneObject Sign(SceneObject root, string sign, float x)
    {
        var button = Ui.Button(root, sign, sign, x, 0, SignSize, SignSize, Slabs.Violet).Object;
        // The touch area is 60 units wide against the sign's 46, so a finger that lands just
        // beside it still counts.
        return button.Add(new FlatBoxCollider { Size = new(SignSize + 14, SignSize + 14) }).Object;
    }

    /// <summary>
    /// At least two digits: 3 is shown as 03, and 120 stays 120.
    /// </summary>
    void Show() => m_scrUILabel.SetText($"ない\n{m_iMGParaNum:00}");

    bool IsPressed(SceneObject sign) => qzCommon.chkTPcell_Base(sign, m_comCamera2D_COM, MGMULTI_NO_DEF.NONE, bJust: true);
}
