using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>Explains what the stars of the status card are good for: on one page, or for a newcomer on two.</summary>
public sealed class PopUp_StatusCard : Component
{
    public enum POPUPMODE { FIRST, NORMAL }

    const float OutFrames = 10;

    static readonly Vector3 SlideOff = new(-1642, 0, 0);

    Routine? _show;

    public static SceneObject Template =>
        SceneObject.Template(() => FacingCamera.Group(null, nameof(PopUp_StatusCard)).Add<PopUp_StatusCard>().Object);

    public static PopUp_StatusCard Entry(SceneObject oData, SceneObject oParent, Vector3 v3Pos, POPUPMODE Mode)
    {
        var popUp = oData.Copy(oParent).Get<PopUp_StatusCard>()!;
        (popUp.Object.LocalPosition, popUp.Object.Layer) = (v3Pos, oParent.Layer);
        popUp._show = popUp.StartRoutine(Mode == POPUPMODE.FIRST ? popUp.ShowTwoPages() : popUp.ShowOnePage());
        SoundManager.playSE(SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI);
        return popUp;
    }

    public bool isEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    static IEnumerator<Wait> Read(SceneObject page, task_SpriteButton button)
    {
        yield return Wait.Until(task_ModelEffect_In.Entry(page, eME_IN_MODE._003_001).Finish);
        button.SetButtonTouchOn(true);
        yield return Wait.Until(button.IsButtonTouch);
        button.SetButtonTouchOn(false);
    }

    IEnumerator<Wait> ShowOnePage()
    {
        // Whoever has every pack is not sent to look for more.
        var page = GameSecret.Is_PackOpen_Def() ? StatusCardTemplate.Explanation(Object, TIPS_COIN_GET)
            : StatusCardTemplate.Explanation(
                Object, STA_EXP_PAT_RECIPE, STA_EXP_RECIPE_COIN_UP, STA_EXP_PAT_PACK, STA_EXP_PACK_COIN_UP);
        var close = Buttons.Close(page, 336, 226).Shown();
        yield return Wait.For(StartRoutine(Read(page, close)));
        yield return Wait.Until(page.PopWatched(eCELLFADE_MODE.OUT, OutFrames)!.Get_End);
    }

    IEnumerator<Wait> ShowTwoPages()
    {
        foreach (var (deed, gain) in ((eKELU_TEXT, eKELU_TEXT)[])[(STA_EXP_PAT_RECIPE, STA_EXP_RECIPE_COIN_UP),
            (STA_EXP_PAT_PACK, STA_EXP_PACK_COIN_UP)])
        {
            var page = StatusCardTemplate.Explanation(Object, deed, gain);
            yield return Wait.For(StartRoutine(Read(page, Buttons.Round(page, Symbol.Next, 330, -216).Shown())));
            task_ModelCircleJump.Entry(page, SlideOff, 0, OutFrames, in_bAutoRelease: true);
        }
        yield return FrameCounter.Frames(OutFrames);
    }
}
