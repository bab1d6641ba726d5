namespace Kelu.Game;

/// <summary>
/// The rating of one action, which fades away where it happened. A plus marks an action that earned more than usual.
/// </summary>
public sealed class task_GameHouseGoodDisp : Component
{
    internal const string TemplatePath = _heslip_Folder.COMMON + nameof(task_GameHouseGoodDisp);

    const float ANIM_CNT = 30;

    public Vector3 POS_PLUS_OBJ = new(0, 50, 0), SIZE_PLUS_OBJ = Vector3.One;

    /// <summary>A picture for each rating but NONE, with a text that gets the rating's word.</summary>
    public SceneObject[] p_PicData = [];

    public Sprite p_PlusObj = null!;

    GAME_HOUSE_GOOD_DISP_KIND s_Kind = GAME_HOUSE_GOOD_DISP_KIND.NONE;
    float s_RatioNum = 1;
    bool m_bSE_OFF;
    Vector3 m_SetScale = Vector3.One;

    public static SceneObject Load()
    {
        PraiseSound.Load(Praise.Excellent);
        return Widget.Load(TemplatePath);
    }

    /// <param name="in_RatioNum">The action's points compared with the usual.</param>
    public static task_GameHouseGoodDisp SetInit(
        SceneObject template, SceneObject? parent, GAME_HOUSE_GOOD_DISP_KIND kind, Vector3 position, float in_RatioNum = 1)
    {
        var popUp = Widget.Put(template, parent, position).Get<task_GameHouseGoodDisp>()!;
        (popUp.s_Kind, popUp.s_RatioNum) = (kind, in_RatioNum);
        return popUp;
    }

    public void Set_SEOFF() => m_bSE_OFF = true;

    public void Set_Scale(Vector3 scale) => m_SetScale = scale;

    protected override void OnStarted()
    {
        if (s_Kind == GAME_HOUSE_GOOD_DISP_KIND.NONE)
        {
            Object.Destroy();
            return;
        }
        var layer = qzModelUtil.GetLayer(Object);
        var picture = Widget.Put(p_PicData[(int)s_Kind], Object, Vector3.Zero, m_SetScale, layer);
        var word = picture.GetInTree<TextRenderer>()!;
        word.Text = keluMgNameText.Shared($"{s_Kind}");
        // The hearts that often come with it, and stay for longer, would cover it.
        (word.SortingLayer, word.SortingOrder) = (SortingLayer.Foreground, 2);
        KeepInWindow(picture, word.Bounds);
        if (s_RatioNum > 1)
            task_ModelEffect_Yureru.EntryRand(
                Widget.Put(p_PlusObj, picture, POS_PLUS_OBJ, SIZE_PLUS_OBJ, layer), eMODELEFFECT_MODE_DEF.ROT_Z);
        if (s_Kind == GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT && !m_bSE_OFF)
            PraiseSound.Play(Praise.Excellent);
        task_CellFade.EntryTask_Kill(picture, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, ANIM_CNT, 1, 1, 0, useBase: false,
            killObject: true, callback: static (_, popUp) => popUp?.Object.Destroy(), callbackComponent: this);
    }

    /// <summary>Some languages have long words.</summary>
    static void KeepInWindow(SceneObject picture, Bounds word)
    {
        float edge = Screen.Width / 2;
        float beyond = MathF.Max(word.Max.X - edge, 0) + MathF.Min(word.Min.X + edge, 0);
        picture.Position -= new Vector3(beyond, 0, 0);
    }
}
