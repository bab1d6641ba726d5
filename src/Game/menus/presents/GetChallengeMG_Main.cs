/*
 * Shows the icon of a received game in a window of Brom's. Template builds the window once, and
 * Entry copies it and hands the copy its icon. Ready lets the base set up board and texts, then
 * starts ShowGame, which pops the icon in, lets it sway and closes the window on a tap or the back
 * key.
 */
namespace Kelu.Game;

/// <summary>The window that shows a game of the game house which the player has received. It gives nothing itself.</summary>
public sealed class GetChallengeMG_Main : BromsWindow
{
    const float Height = 330, IconSize = 170;
    const SE c_seGet = SE.SE_GOCHISOU_DRUM_CRASH, c_seGetAfter = SE.SE_JYOUCHU_ALL_RECOPE;

    static readonly float c_fFrm_MGiconApp = qzSysDef.qzCHG_FPS60(30), c_fFrm_Fade = qzSysDef.qzCHG_FPS60(7.2f);
    static readonly float c_fFrm_GetAfter = qzSysDef.qzCHG_FPS60(30);
    static readonly Vector3 c_vec3Pos_MGicon = new(20, 16, -5);

    Sprite m_resMGicon = null!;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, nameof(GetChallengeMG_Main));
        return root.Add(Furnish(new GetChallengeMG_Main(), root, Height, Slabs.Low)).Object;
    });

    protected override eKELU_TEXT Sentence => eKELU_TEXT.PRE_CHALLENG;

    public static Sprite? ResourceLoad(GAME_NO_DEF game) => keluFunc_Menu.ReadKelu_MGIcon(game);

    public static GetChallengeMG_Main Entry(SceneObject res, SceneObject? parent, Vector3 pos, Sprite resIcon)
    {
        var window = Placing.Copy<GetChallengeMG_Main>(res, parent, pos);
        window.m_resMGicon = resIcon;
        return window;
    }

    protected override void Ready()
    {
        base.Ready();
        StartRoutine(ShowGame());
    }

    IEnumerator<Wait> ShowGame()
    {
        yield return FrameCounter.Frames(c_fFrm_MGiconApp);
        var icon = Ui.Image(Object, m_resMGicon).Object.At(c_vec3Pos_MGicon);
        // Scales by height alone, so the width keeps its proportion: a sprite 340 high gets 170 /
        // 340 = 0.5. Depth stays at 1.
        icon.LocalScale = new Vector3(IconSize / m_resMGicon.Size.Y).WithZ(1);
        SoundManager.playSE(c_seGet);
        var growing = icon.PopWatched(eCELLFADE_MODE.IN, c_fFrm_Fade)!;
        // The icon must be fully grown and the window itself running before the fade is released
        // and the sway begins.
        yield return Wait.Until(() => growing.Get_End() && IsExe());
        growing.ReleaseTask();
        task_ModelEffect_Yureru.Entry(icon, eMODELEFFECT_MODE_DEF.ROT_Z);
        SoundManager.playSE(c_seGetAfter);
        yield return FrameCounter.Frames(c_fFrm_GetAfter);
        // Input is first looked at here, so a tap during the animation does not close the window.
        yield return Wait.Until(() => qzInput.IsTpDatJust() || BackKey.IsFor(this));
        SetOut();
    }
}
