using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

// Short news that slide in from above.
public sealed partial class Menu_Restaurant
{
    const float ToastFrames = 180, MetersRise = 160, MetersSpeed = 12;

    /// <summary>Right over a message that may stand there already.</summary>
    static readonly Vector3 TipsPlace = new(0, -272, -42), ToastTextScale = new(0.75f, 0.75f, 1);

    task_TitleTag? _titleTag, _toast, _soldOutToast;
    bool m_firstTips;

    public void setRestaurant_Toast(eKELU_TEXT txt)
    {
        if (txt == REST_TOAST_STOCK_EMPTY && _soldOutToast != null) return;
        var toast = task_TitleTag.SetInit_Board(
            m_prefab_TtlTag, Object, keluTextTable.Get(txt), ToastFrames, TOAST_BORD_TYPE.RESTAURANT, TOAST_BOARD_COLOR.GREEN);
        toast.SetScale_Font(ToastTextScale);
        toast.SetLineSpacing_Font(0.8f);
        if (txt == REST_TOAST_STOCK_EMPTY) _soldOutToast = toast;
        _toast = toast;
    }

    /// <summary>
    /// The meters leave their place to the title, to toasts and to the buttons over a piece that is being moved.
    /// </summary>
    void MakeWayForNews()
    {
        float step = MetersSpeed * qzSysDef.qzCOUNT_UP(), height = _meters.LocalPosition.Y;
        bool isFree = _titleTag == null && _toast == null && m_Mode != MODE.DESIGN_MOVE;
        _meters.At(0, isFree ? Math.Max(height - step, 0) : Math.Min(height + step, MetersRise), 0);
    }

    /// <summary>Once in a run the restaurant's own recipes are announced; else each visit begins with a tip.</summary>
    void entryToastTipsTiming()
    {
        if (!_MenuSystem.CHK_MM_RESTAURANT_RCP_GET_LV_TOAST() && isMyRecipeLv() >= 1)
        {
            _MenuSystem.SET_MM_RESTAURANT_RCP_GET_LV_TOAST();
            if (_titleTag != null) _titleTag.SetCallBack(() => setRestaurant_Toast(REST_TOAST_LVL_RECIPE));
            else setRestaurant_Toast(REST_TOAST_LVL_RECIPE);
        }
        else if (!m_firstTips)
        {
            var tips = task_DispTips.SetInit_PopUp(m_prefab_DispTips, Object, TipsPlace, task_DispTips.TIPS_TYPE.TIPS_RESTAURANT,
                keluFunc_Menu.ReadKelu_WhiteBoard());
            tips.AutoKill();
        }
        m_firstTips = true;
    }
}
