namespace Kelu.Game;

/// <summary>
/// What the store's pop-ups about one of its goods share: the board, the title and the picture. Settings are made between
/// SetInit and the first frame, on the object that SetInit returned; its owner then follows it through
/// <see cref="task_PopUpCom"/>.
/// </summary>
public abstract class PopUp_ItemStore : Component
{
    static readonly Vector3 RANKING_BASE_SIZE = new(0.6f, 0.6f, 1);

    public SceneObject p_BoardData = null!;

    /// <summary>Ends right above the picture, where nothing else stands.</summary>
    public SceneObject UntitledBoard = null!;

    public qzFontText p_TitleFont = null!, p_CheckFont = null!;
    public SceneObject p_IconPosObj = null!;

    /// <summary>The swatch and the part of it that takes the colour. They stay hidden until a colour is set.</summary>
    public SceneObject p_ColorObj = null!, p_ColorOnObj = null!;

    public SceneObject p_OKButtonData = null!, p_OKButtonPos = null!;

    Sprite s_SpriteData = null!;
    string s_TitleName = "";
    float s_IconScale = 1;

    private protected SceneObject Board { get; private set; } = null!;

    private protected virtual Vector3 BOARD_SIZE => new(0.75f, 0.75f, 1);

    public static void SetColorIcon(SceneObject in_Obj, Color in_Color)
    {
        var popUp = in_Obj.Get<PopUp_ItemStore>()!;
        popUp.p_ColorObj.Active = true;
        qzModel_Material.SetColor_AllRendersEx(popUp.p_ColorOnObj, in_Color);
    }

    /// <summary>Puts the frame of this week's contest behind the picture.</summary>
    public static void SetChallengeBoard(SceneObject in_Obj, Sprite in_RankingBaseData)
    {
        var place = in_Obj.Get<PopUp_ItemStore>()!.p_IconPosObj;
        Placing.Sprite(in_RankingBaseData, in_Obj, place.LocalPosition + Vector3.UnitZ, Vector3.Zero, RANKING_BASE_SIZE);
    }

    private protected static T Copy<T>(
        SceneObject template, SceneObject parent, Vector3 position, Sprite picture, string title, float iconScale)
        where T : PopUp_ItemStore
    {
        var popUp = Placing.Copy<T>(template, parent, position);
        (popUp.s_SpriteData, popUp.s_TitleName, popUp.s_IconScale) = (picture, title, iconScale);
        return popUp;
    }

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        Board = (s_TitleName == "" ? UntitledBoard : p_BoardData).Copy(Object);
        Board.LocalScale = BOARD_SIZE;
        p_TitleFont.SetText(s_TitleName);
        p_TitleFont.SetColor(FONTTEXT_COLOR.W_BLUE);
        Placing.Sprite(s_SpriteData, Object, p_IconPosObj.LocalPosition, Vector3.Zero,
            (p_IconPosObj.LocalScale.XY * s_IconScale).WithZ(1));
        p_IconPosObj.Active = false;
    }

    /// <summary>A button in the place that the template keeps for it.</summary>
    private protected static task_SpriteButton AddButton(
        SceneObject template, SceneObject place, string? caption, FONTTEXT_COLOR color)
    {
        place.Active = false;
        var button = task_SpriteButton.EntrySpriteButton(template, place.Parent, place.LocalPosition, place.LocalScale,
            eSYS_LAYER_DEF.eL_2D_COM).Shown();
        button.SetText(caption);
        button.SetTextColor(color);
        return button;
    }
}
