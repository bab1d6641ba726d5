namespace Kelu.Game;

// The buttons of the level that is shown, and the trail of small icons with which the player climbs back up.
public sealed partial class MENU_SelectToolColor
{
    const float ICON_INOUT_CNT = 5, DIV_X_SELECT_ICON_DISP = 80, TrailIconSize = 68;

    static readonly Vector3 SELECT_ICON_DISP_POS = new(-290, 248, 0);

    readonly List<task_SpriteButton> _trail = [];

    void BuildKinds()
    {
        var level = LevelAt(Path.Count);
        bool isMarked = false;
        for (int icon = 0; icon < level.GetButtonNum(); icon++)
        {
            var button = KindButtons.Build(p_BoardBaseObj, level, icon, isTop: Path.Count == 0);
            _kinds.Add(button);
            if (isMarked || !level.CheckNewOpenCategoryIn(icon)) continue;
            KindButtons.MarkNew(button, KindButtons.Layout(icon, level.GetButtonNum()).Size);
            isMarked = true;
        }
    }

    /// <summary>Has the next buttons wait hidden while the old ones go. Meanwhile their pictures are made.</summary>
    void ReadyKinds()
    {
        BuildKinds();
        foreach (var button in _kinds)
        {
            foreach (var picture in button.Object.GetAllInTree<SpriteRenderer>()) picture.Sprite?.Texture.ShowSoon();
            button.Object.Active = false;
        }
    }

    Wait GrowKinds()
    {
        foreach (var button in _kinds)
        {
            button.Object.Active = true;
            button.Object.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, BUTTON_IN_CNT);
        }
        return FrameCounter.Frames(BUTTON_IN_CNT);
    }

    Wait LetKindsGo(float frames)
    {
        foreach (var button in _kinds) button.Object.Pop(eCELLFADE_MODE.OUT, frames, destroy: true);
        _kinds.Clear();
        return FrameCounter.Frames(frames);
    }

    void AddToTrail(int depth)
    {
        var place = SELECT_ICON_DISP_POS + new Vector3(DIV_X_SELECT_ICON_DISP * depth, 0, -depth);
        var button = Buttons.Tile(Object, $"Trail_{depth}", TrailIconSize, TrailIconSize - 4, place.X, place.Y, corner: 20)
            .Shown();
        button.SetButtonSE(BUTTON_SE_DEF.CANCEL);
        Ui.Image(button.Content, LevelAt(depth).PictureOf(Path[depth], TrailIconSize - 14));
        button.Object.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, ICON_INOUT_CNT);
        _trail.Add(button);
    }

    void RemoveFromTrail()
    {
        _trail[^1].SetButtonTouchOn(false);
        _trail[^1].Object.Pop(eCELLFADE_MODE.OUT, ICON_INOUT_CNT, destroy: true);
        _trail.RemoveAt(_trail.Count - 1);
    }

    /// <summary>The place of a touched icon in the trail, or a negative number.</summary>
    int TouchedTrail() => _trail.FindIndex(static icon => icon.IsButtonTouch());
}
