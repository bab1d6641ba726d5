using static Kelu.Game._MenuSystem;
using static Kelu.Game.eKELUCOMMENT;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using OpenKind = Kelu.Game.task_ColorChangeOne.OPEN_ICON_KIND;

namespace Kelu.Game;

// The panel on which an item's colour is chosen.
public sealed partial class MENU_SelectToolColor
{
    const float KeluIsSorryFrames = 120;

    static readonly Vector3 POS_COLOR_CHANGE_ONE_OBJ = new(0, -10, -3);

    IEnumerator<Wait>? WatchPanel(task_ColorChangeOne panel)
    {
        if (panel.CheckPushEnd()) return GoBackTo(Path.Count - 1);
        if (panel.CheckFirstButtonPush()) m_clsKeluMessage?.Close();
        if (!panel.s_CantSelectPush) return null;
        panel.ResetCantSelectPush();
        Say(MESS_KELU_U420);
        keluControl.Get_compKeluControl()?.SetKeluAnim_RetAnim(
            Body.SMISS1, Eye.SMISS2_FUSHIME, Mouth.NORMAL, true, KeluIsSorryFrames);
        var way = panel.m_eOpenIconKindTouch switch
        {
            OpenKind.PRESENT => PresentButton,
            OpenKind.ITEM_STORE => ItemStoreButton,
            _ => null,
        };
        if (way != null) task_QuestionTouchAnim.SetInit(way.Object);
        return null;
    }

    task_ColorChangeOne OpenPanel()
    {
        var (level, icon) = (LevelAt(Path.Count - 1), Path[^1]);
        var (category, type) = (level.GetCategoryType(icon), level.GetCategorySubType(icon));
        return s_ColorChangeTask = task_ColorChangeOne.SetInit(level.p_IconTbl[icon].p_ColorChangeOneData!, p_BoardBaseObj,
            POS_COLOR_CHANGE_ONE_OBJ, category, type, BatuButton, CHK_OPEN_SECRET_CATEGORY(category, type), p_TabletObj);
    }
}
