/*
 * Shows one text on a stretched board and leaves after a given time or at a tap. SetInit copies
 * the template and stores text, time and colour; OnStarted then builds the board from them and
 * hands the time to task_PopUpCom, which does the closing. Changing the fields after the start has
 * no effect.
 */
namespace Kelu.Game;

/// <summary>A label that names something for a moment. It goes by itself, or at a tap.</summary>
public sealed class PopUp_ItemStore_NameDisp : Component
{
    public SceneObject p_BoardData = null!;
    public float p_BoardScaleX = 1, p_BoardScaleY = 1;
    public qzFontText p_NameFont = null!;

    eKELU_TEXT s_TextNo;
    FONTTEXT_COLOR s_Color;
    float s_AutoOutCnt;

    public static SceneObject Template => UiTemplates.Of<PopUp_ItemStore_NameDisp>();

    public static SceneObject SetInit(
        SceneObject in_Data, SceneObject in_OyaObj, eKELU_TEXT in_TextNo, Vector3 in_Pos, float in_AutoOutCnt,
        FONTTEXT_COLOR in_Color)
    {
        var label = Placing.Copy<PopUp_ItemStore_NameDisp>(in_Data, in_OyaObj, in_Pos);
        (label.s_TextNo, label.s_AutoOutCnt, label.s_Color) = (in_TextNo, in_AutoOutCnt, in_Color);
        task_PopUpCom.SetInAnimPattarn(label.Object, POP_UP_ANIM_PATTARN.SHOP);
        return label.Object;
    }

    protected override void OnCreated()
    {
        task_PopUpCom.AddInit(Object);
        task_PopUpCom.SetPopUpNumNotCount(Object, true);
        task_PopUpCom.SetEscOFF(Object);
    }

    protected override void OnStarted()
    {
        var board = p_BoardData.Copy(Object);
        // Only the copied board is stretched. The words are a separate object, so they keep their
        // shape.
        board.LocalScale = new(p_BoardScaleX, p_BoardScaleY, 1);
        board.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        p_NameFont.SetText(keluTextTable.Get(s_TextNo));
        p_NameFont.SetColor(s_Color);
        task_PopUpCom.SetButtonCheck_Auto(Object, true);
        task_PopUpCom.SetAutoMoveFlag(Object, s_AutoOutCnt);
    }
}
