namespace Kelu.Game;

/// <summary>
/// Holds a game's time limit, and is the face of the clock, in the player's design. <see cref="MoveClock"/> counts.
/// </summary>
public sealed class TimeSystem : Component
{
    const float CLOCK_FADE_CNT = 10;
    const int RIGHT_OF_BELL = 75;

    /// <summary>How much of a limit the player gets, by <see cref="MG_RANK_DEF"/>.</summary>
    static readonly float[] gameRankTbl = [1, 2, 1.25f, 1];

    static int gLimit;
    static bool ClockDisp = true;
    static TimeSystem? mMe;

    public SpriteRenderer Body = null!, Needle = null!;

    /// <summary>
    /// Sets the limit in frames at the hardest difficulty. Challenges and the farm's games have no difficulties.
    /// </summary>
    public static void setLimit(int iLimit) =>
        gLimit = keluGameInfo.CHK_MENU_MODE_CHALLENGE() || keluGameInfo.CHK_MENU_MODE_HAPPY_FARM_GAME()
            ? iLimit
            : (int)(iLimit * gameRankTbl[(int)keluGameInfo.GET_MG_RANK()]);

    public static int getLimit() => gLimit;

    public static bool isLimitEnd() => MoveClock.getLimitEnd();

    public static bool GetClockDisp() => ClockDisp;

    /// <summary>Shows or hides the clock. A hidden one doesn't count.</summary>
    public static void setClockDisp(bool bDisp)
    {
        ClockDisp = bDisp;
        MoveClock.setClockDisp(bDisp);
        if (mMe == null) return;
        mMe.SetDisp(bDisp);
        if (!bDisp) return;
        task_CellFade.EntryTask_Kill(
            mMe.Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, CLOCK_FADE_CNT, 1, mMe.Object.LocalScale.X);
    }

    /// <summary>Moves the clock in from the sides of a very wide screen, so that no cover hides it.</summary>
    public static void KeepWithin(float reach) => mMe?.Object.Parent?.Get<qzAnchor>()?.SetReach(reach);

    public static Vector3 getWorldPos() => mMe == null ? Vector3.Zero : mMe.Object.Position;

    public static int getWide() => RIGHT_OF_BELL;

    /// <summary>The resource of a design's body ("_00") or needle ("_10").</summary>
    public static string PicturePath(int design, string part) => $"{_Qv_Folder.TEX_CLOCK}clock_{design:00}{part}";

    public void SetDisp(bool bDisp)
    {
        foreach (var renderer in new FoundInTree<Renderer>(Object, true)) renderer.Enabled = bDisp;
    }

    protected override void OnStarted()
    {
        mMe = this;
        int design = keluGameInfo.CHK_MENU_MODE_DOUJYOU()
            ? keluUseItem.DOUJYOU_NO_CLOCK
            : keluUseItem.GetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._CLOCK);
        Body.Sprite = qzFileIO.Load<Sprite>(PicturePath(design, "_00")) ?? Body.Sprite;
        Needle.Sprite = qzFileIO.Load<Sprite>(PicturePath(design, "_10")) ?? Needle.Sprite;
        Object.Position = Object.Position.WithZ(
            _MenuSystem.GET_CHALLENGE_GAME_HOUSE() ? defineApl.LAST_Z_CLOCK_GAME_HOUSE : defineApl.LAST_Z_CLOCK);
        SetDisp(false);
    }
}
