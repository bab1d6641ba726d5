namespace Kelu.MiniGames.MG262;

// The ware drops in, and what is to be arranged blinks in its places.
sealed partial class MG262_Piece2
{
    const float FALL_TIME = 0.1f, FADE_TIME = 0.2f, WAIT_TIME = 0.7f, RiseTime = 0.6f;
    const float BlinkFrames = 30, MarkDepth = 7, SauceDepth = 4;
    const int Blinks = 5;

    int _blinks;

    protected override bool PreMainFunc()
    {
        s_sProc = s_sProc switch
        {
            Step.Curtain when HasArrived(_item) => Begin(),
            Step.Landed when p_Bofun!.isEnd() => ShowArrangement(),
            Step.Settled when (s_Cnt += Time.Delta) >= WAIT_TIME => ShowArrangement(),
            Step.Preview when FrameCounter.Reaches(ref s_Cnt, BlinkFrames) => Blink(),
            _ => s_sProc,
        };
        return s_sProc is Step.Serving or Step.Pick;
    }

    Step Begin()
    {
        if (!_tbl.IsOnStove)
        {
            Tween.MoveToLocal(p_Ware, new(Y: 0, Z: 0), FALL_TIME, Ease.InSine).Then(Land);
            return Step.Falling;
        }

        Show(s_Model.pos, true);
        foreach (var mark in s_Model.pos)
        {
            if (s_ObjNo == 0) Rise(mark, MarkDepth);
            else FadeIn(mark);
        }
        if (s_Model.wareSub is { } sauce)
        {
            sauce.Active = true;
            Rise(sauce, SauceDepth);
        }
        return Step.Settled;
    }

    static void Rise(SceneObject model, float depth)
    {
        float height = model.LocalPosition.Y;
        model.LocalPosition -= depth * Vector3.UnitY;
        Tween.MoveToLocal(model, new(Y: height), RiseTime, Ease.OutCirc);
    }

    static void FadeIn(SceneObject model)
    {
        qzModel_Material.SetAlpha_AllRenders(model, 0);
        Tween.FadeTo(model, 1, FADE_TIME, Ease.OutSine);
    }

    void Land()
    {
        Pop(p_Ware, 1.2f, 0.8f, 0.2f);
        MG_IngredName.SetIngredName_RecpeTbl();
        s_sProc = Step.Landed;
    }

    Step ShowArrangement()
    {
        for (int i = 0; i < Count; i++) s_Model.mdl[i].At(m_objMainParent.PointFromWorld(s_Locator.pos[i].Position));
        Show(s_Model.pos, false);
        s_Cnt = 0;
        return Step.Preview;
    }

    Step Blink()
    {
        bool shown = ++_blinks % 2 == 0;
        Show(s_Model.mdl, shown);
        Show(s_Model.pos, !shown);
        if (_blinks < Blinks) return Step.Preview;

        Show(s_Model.mdl, true);
        foreach (var piece in s_Model.mdl) PutAside(piece, _tbl.ObjPos);
        BatEntry();
        PicEntry(Step.Pick);
        return Step.Serving;
    }
}
