namespace Kelu.Game;

/// <summary>The small acts that the recipe menu repeats: placing a piece, popping it, greying it, refusing a button.</summary>
static class BookPieces
{
    const float SwayAngle = 22.5f;
    const float RingSize = 70;
    const int RingSparkles = 10;

    static readonly Color Dimmed = new(0.7f, 0.7f, 0.7f);

    public static SceneObject Put(this SceneObject piece, SceneObject parent, Vector3 place, float scale = 1, float turn = 0)
    {
        piece.SetParent(parent, keepWorldPose: false);
        piece.SetLayerOfTree(Ui.Layer);
        (piece.LocalPosition, piece.LocalAngles, piece.LocalScale) = (place, new(0, 0, turn), new(scale, scale, 1));
        piece.Active = true;
        return piece;
    }

    public static SceneObject Put(this Sprite sprite, SceneObject parent, Vector3 place, float scale = 1, float turn = 0) =>
        qzSprite.EntrySprite(sprite).Put(parent, place, scale, turn);

    /// <summary>Scales a piece in or out, from or to the size that it has.</summary>
    public static void Pop(this SceneObject? piece, eCELLFADE_MODE mode, float frames, bool destroy = false)
    {
        if (piece != null)
            task_CellFade.EntryTask_Kill(piece, eCELLFADE_TYPE.SCALE, mode, frames, useBase: true, killObject: destroy);
    }

    /// <summary>The same, with a tween to wait for.</summary>
    public static task_CellFade? PopWatched(this SceneObject? piece, eCELLFADE_MODE mode, float frames) =>
        piece == null ? null : task_CellFade.EntryTask(piece, eCELLFADE_TYPE.SCALE, mode, frames, useBase: true);

    public static void Dim(this SceneObject piece) => qzModel_Material.SetColor_AllRendersEx(piece, Dimmed);

    public static void Sway(this SceneObject icon, bool fromAnywhere = true) => task_ModelEffect_Yureru.Change_Yureru(
        icon, eMODELEFFECT_MODE_DEF.ROT_Z, SwayAngle, -SwayAngle, SwayAngle, fromAnywhere, true);

    /// <summary>A dish jumps out of what it was hidden in, amid sparkles.</summary>
    /// <param name="sparkles">The template of <see cref="eff_PT_CircleKira"/>.</param>
    /// <param name="pause">The frames that the dish rests before it sparkles.</param>
    public static IEnumerator<Wait> JumpOutOf(
        this SceneObject dish, SceneObject? cover, SceneObject sparkles, float coverFrames, float pause = 0)
    {
        const float SuspenseFrames = 60, SparkleFrames = 60;
        SoundManager.playSE(SE.MGCOM_JINGLE_SUCCESS);
        yield return FrameCounter.Frames(SuspenseFrames);
        cover.Pop(eCELLFADE_MODE.OUT, coverFrames, destroy: true);
        SoundManager.playSE(SE.GARDEN_MUSHROOM_PULL);
        yield return FrameCounter.Frames(coverFrames);

        dish.Active = true;
        var jump = task_ModelEffect_Jump.Entry(dish);
        jump.SetAnim_Jump_Y(50);
        yield return Wait.Until(jump.isAnim_MEJump);
        task_ModelEffect_Jump.Release(dish);
        SoundManager.playSE(SE.MG12_RAINBOW);
        if (pause > 0) yield return FrameCounter.Frames(pause);
        dish.RingWithSparkles(sparkles);
        yield return FrameCounter.Frames(SparkleFrames);
    }

    public static void RingWithSparkles(this SceneObject piece, SceneObject template)
    {
        var center = piece.Position + new Vector3(0, 15, 0);
        eff_PT_CircleKira.Entry(template, center.X, center.Y, RingSize, RingSize, qzSysDef._FPS_UPDATE / 2f, RingSparkles)
            ?.SetScale(0.5f);
    }

    /// <summary>The button keeps its look, but a press only earns the sound of a mistake.</summary>
    public static void Refuse(this task_SpriteButton button)
    {
        button.SetButtonSE(BUTTON_SE_DEF.ERROR, true, SE.KELU4_MGCOM_FUKU, SE.SE_NONE);
        button.SetButton_SelectFrame(0);
        // The call above chooses only the sounds; this makes the button report its presses as mistakes.
        button.m_eButton_SeNo = BUTTON_SE_DEF.ERROR;
    }

    /// <summary>The button refuses presses, looks it for good, and says why.</summary>
    public static void Disable(this task_SpriteButton button, Words reason)
    {
        button.Refuse();
        ButtonReason.Add(button, reason);
        button.SetButtonAnimActionStop();
        var look = button.m_objSprite.Get<ButtonLook>()!;
        var face = look.Sprites[(int)ButtonState.Disabled];
        (look.Sprites, look.Face.Sprite, look.Icon) = ([face, face, face], face, null);
        foreach (var picture in look.Content.GetAllInTree<SpriteRenderer>(includeInactive: true))
            picture.Color = Color.White.WithAlpha(0.45f);
        button.m_compFontText?.SetColor(Palette.TextDisabled);
        button.m_compFontText?.SetColor_Outline(Slabs.Disabled.Top);
    }

    /// <summary>Counts a frame into <paramref name="counter"/> and tells whether it has passed the limit.</summary>
    public static bool CountPast(ref float counter, float limit) => (counter += qzSysDef.qzCOUNT_UP()) > limit;

    /// <summary>Whether the recipe, or the pair, has been cooked to the end.</summary>
    public static bool HasMedal(RECIPE_NO_DEF main, RECIPE_NO_DEF side = RECIPE_NO_DEF.NONE) =>
        RankOf(main, side) < RECIPE_RANK_DEF.NOPLAY;

    public static RECIPE_RANK_DEF RankOf(RECIPE_NO_DEF main, RECIPE_NO_DEF side = RECIPE_NO_DEF.NONE) =>
        keluGameInfo.getRecipeRankNo(GRRANK_MODE_DEF.RMENU, main, side);
}
