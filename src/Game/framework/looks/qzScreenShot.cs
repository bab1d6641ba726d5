namespace Kelu.Game;

/// <summary>
/// Takes a picture of the finished dish and keeps it on the screen across scene changes, until it is faded away.
/// </summary>
public static class qzScreenShot
{
    public static readonly float FRAME_SCALE_OUT_SCREEN = qzSysDef.qzCHG_FPS(18), FRAME_FADE_IN_SCREEN = qzSysDef.qzCHG_FPS(10);

    public static Texture? m_clsTEX_Screen;

    /// <summary>Whether to capture only what the common 2D camera covers.</summary>
    public static bool s_bScreen_PixelRect;

    static readonly SceneObject?[] m_clsFileData_Arry = new SceneObject?[1];
    static SceneObject? m_clsObj_Screen;
    static bool m_bWriteStart;
    static bool m_bEnd;

    public static void ReadScreen() => qzFileIO.LoadObject([new(ScreenShotDisplay.Path), new()], m_clsFileData_Arry);

    public static SceneObject? GetScreenFile() => m_clsFileData_Arry[0];

    /// <summary>Start it as a routine, and poll <see cref="IsScreenEnd"/>.</summary>
    /// <param name="dish">What it is to show of the game; nothing for all that is to be seen.</param>
    public static IEnumerator<Wait> WriteScreen(params SceneObject[] dish)
    {
        m_bWriteStart = true;
        yield return Wait.EndOfFrame;
        var area = s_bScreen_PixelRect ? qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM)?.Area : null;
        m_clsTEX_Screen = dish.Length > 0 ? DishPhoto.Of(dish, Take) : Take();
        m_bWriteStart = false;

        Texture Take() => ScreenCapture.Read(area);
    }

    public static bool IsScreenEnd() => !m_bWriteStart;

    public static Texture? GetScreen() => m_clsTEX_Screen;

    public static void SetScreen_PixelRect(bool bPixelRect) => s_bScreen_PixelRect = bPixelRect;

    /// <summary>Shows the captured picture, if there is one.</summary>
    public static void RenderScreen()
    {
        if (m_clsTEX_Screen is not null) m_clsObj_Screen = RenderScreen(m_clsTEX_Screen, _MainSystem.GetObj_MainSystem());
    }

    /// <summary>Makes a display on which the picture fills the screen.</summary>
    public static SceneObject RenderScreen(Texture tex, SceneObject? objParent)
    {
        if (GetScreenFile() == null) ReadScreen();
        var display = GetScreenFile()!.Copy(objParent);
        var quad = display.Child(ScreenShotDisplay.QuadName)!;
        qzModel_Material.SetTexture(quad, Material.TextureName, tex);
        quad.LocalScale = new(tex.Size, 1);
        display.Get<ScreenShotDisplay.FillsScreen>()!.Fill();
        return display;
    }

    public static bool IsRenderScreenOBJ() => m_clsObj_Screen != null;

    public static void ReleaseScreen()
    {
        m_clsObj_Screen?.Destroy();
        (m_clsObj_Screen, m_clsTEX_Screen, m_bEnd) = (null, null, true);
    }

    /// <summary>Shows the captured picture, which dissolves in over what was there.</summary>
    public static void FadeIn(Action atEnd)
    {
        RenderScreen();
        if (IsRenderScreenOBJ()) Fade(eCELLFADE_MODE.IN, FRAME_FADE_IN_SCREEN, atEnd);
        else atEnd();
    }

    public static void SetScreenFadeOut()
    {
        if (!IsRenderScreenOBJ()) return;
        m_bEnd = false;
        Fade(eCELLFADE_MODE.OUT, FRAME_SCALE_OUT_SCREEN, () => m_bEnd = true);
    }

    public static bool IsEnd_ScreenOut() => m_bEnd;

    /// <summary>Fades the picture out and then releases it.</summary>
    public static void SetScreenFadeOut_Kill()
    {
        if (IsRenderScreenOBJ()) Fade(eCELLFADE_MODE.OUT, FRAME_SCALE_OUT_SCREEN, ReleaseScreen);
    }

    public static bool IsEnd_ScreenOut_Kill() => !IsRenderScreenOBJ();

    static void Fade(eCELLFADE_MODE mode, float frames, Action atEnd) => task_CellFade.EntryTask_Kill(
        m_clsObj_Screen!, eCELLFADE_TYPE.ALPHA, mode, frames,
        1, 1, 0, true, false, (_, _) => atEnd(), null);
}
