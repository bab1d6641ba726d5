using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG014;

enum Tip { Swipe, Saw, Circle, OtherWay, Tap, Chop, Peel, Sweep }

/// <summary>Puts the guide on the screen into words, and keeps to them while the player works and the guide is hidden.</summary>
sealed class Tips(MG014_DivideCut game)
{
    readonly List<MG_Line> _guides = [];
    Tip? _last;

    /// <summary>What the first cut asks for, before its guide is there.</summary>
    public Tip Opening => game.m_scrFood.CUT_TBL[0].m_eCutType switch
    {
        eMG014_CUT_TYPE.ONION_CRASH => Tip.Tap,
        eMG014_CUT_TYPE.TAP or eMG014_CUT_TYPE.MIJINGIRI => Tip.Chop,
        eMG014_CUT_TYPE.AVOCADO => Tip.Circle,
        eMG014_CUT_TYPE.KAWAMUKI => Tip.Peel,
        _ => Tip.Swipe,
    };

    public Tip? Choose()
    {
        if (game.m_scrFood.IsBetweenTasks) return _last = null;

        _guides.Clear();
        game.Object.CollectInTree(_guides);
        _last = _guides.FindLast(guide => guide.bActive)?.pno switch
        {
            MG_LINE_PAT_YAJI_S => Tip.Swipe,
            MG_LINE_PAT_HASEN_01 => Tip.Saw,
            MG_LINE_PAT_ROLL => Tip.Circle,
            MG_LINE_PAT_TOUCH => game.m_scrFood.IsChopped ? Tip.Chop : Tip.Tap,
            MG_LINE_PAT_ZIGZAG => Tip.Peel,
            MG_LINE_PAT_KOKOKARA => Tip.Sweep,
            _ when _last == Tip.Sweep && !game.OBJ_MANAITA.Get<scr014_Manaita>()!.p_PartHitFlag => null,
            _ => _last == Tip.Tap ? null : _last,
        };
        return _last == Tip.Circle && game.Object.GetInTree<qzTouchCheck_Roll>()?.TurnsWrongWay == true ? Tip.OtherWay : _last;
    }
}
