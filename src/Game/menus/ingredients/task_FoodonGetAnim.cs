/*
 * Plays the award of ingredient items as one routine, Show, which OnStarted starts on the copy
 * made by SetInit. BringBasket lets the basket arrive and the icons hop up, Award sends the won
 * ones leaping and lists them, and Ring puts sparkles around those before title and basket fade.
 * The stock is changed by Give, which Award calls only if Given is null, so a caller that has
 * already given the items must set Given first. The owner polls CheckEnd and then calls Release.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.keluFoodon;

namespace Kelu.Game;

/// <summary>
/// Awards ingredient items ("foodon"): all kinds hop up in a basket ("kago"), and those that were won jump out of it.
/// They are added to the save's stock, if they have not been before; writing it is left to the owner.
/// </summary>
public sealed class task_FoodonGetAnim : Component
{
    /// <summary>
    /// The ten kinds fill two rows of five; Kinds also sizes the icon array, so it has to cover the
    /// highest kind that can be won.
    /// </summary>
    const int FOODON_WIDTH_MAX = 5, Kinds = 10, RingSparkles = 10, OverSparkles = 2;
    const float F_JUMP_FOODON_Y = 100, FRAME_JUMO_FOODON = 16, FOODON_START_WAIT_CNT = 2;
    const float F_FOODON_GET_JUMP = 200, FRAME_FOODON_GET_JUMP = 21, FRAME_GET_START_WAIT = 1, FRAME_FOODON_GET_JUMP_WAIT = 1;
    const float FRAME_FOODON_GET_KIRA_WAIT = 30, FRAME_FOODON_GET_JINGLE_WAIT = 20, FRAME_END_WAIT = 20, FADE_OUT_CNT = 10;
    const float CIRCLE_KIRA_H = 50, CIRCLE_KIRA_W = 50, FRAME_CIRCLEKIRA = 30, F_SCA_CIRCLEKIRA = 0.5f;

    static readonly Vector3 VEC_POS_BASE = new(0, -150, 0), VEC_POS_KAGO = new(0, -75, -2), VEC_SCA_KAGO = new(22, 22, 1);
    static readonly Vector3 VEC_POS_MESS = new(0, 180, -2), VEC_SCA_MESS = new(1.25f, 1.25f, 1);
    static readonly Vector3 VEC_POS_TEXT_GIFT = new(0, 180, 0), VEC_SCA_TEXT_GIFT = new(1.2f, 1.2f, 1);
    static readonly Vector3 VEC_POS_FOODON_ICON = new(0, 10, -2), VEC_OFF_FOODON_ICON = new(64, 40, 1);
    static readonly Vector3 VEC_SCA_FOODON = new(1.75f, 1.75f, 1), VEC_OFF_FOODON_ICON_END = new(0, 40, 0);
    static readonly Vector3 VEC_OFF_FOODON_GET = new(0, 100, -2), VEC_POS_CIRCLE_KIRA = new(0, 20, -5);

    /// <summary>Hidden until the show begins, and laid out as on the common layer.</summary>
    SceneObject _stage = null!;

    SceneObject _holder = null!, _basket = null!, _message = null!, _title = null!, _iconTable = null!;
    SceneObject? _ringTemplate;
    eSYS_LAYER_DEF m_eLayer;
    eFOODON_GET_MODE m_eFoodonGetMode;
    Routine? _show;

    /// <summary>By kind; the first place stays empty.</summary>
    readonly SceneObject?[] m_objFoodonIcon = new SceneObject?[Kinds + 1];

    /// <summary>
    /// Filled by Award and read afterwards by Show, which rings and sways just these icons.
    /// </summary>
    readonly List<SceneObject> m_objFoodonGet_List = [];

    /// <summary>Set to what <see cref="Give"/> has given, if it is only to be shown.</summary>
    public IReadOnlyList<FOODON_INFO_GET>? Given;

    public static SceneObject Template => SceneObject.Template(Build);

    public static task_FoodonGetAnim SetInit(
        eFOODON_GET_MODE eMode, SceneObject? template, SceneObject objOya, Vector3 vec3Pos,
        eSYS_LAYER_DEF eLayer = eSYS_LAYER_DEF.eL_2D_COM)
    {
        var award = (template ?? Template).Copy(objOya).At(vec3Pos).Get<task_FoodonGetAnim>()!;
        award.Object.SetLayerOfTree((int)eLayer);
        (award.m_eLayer, award.m_eFoodonGetMode) = (eLayer, eMode);
        return award;
    }

    /// <summary>Adds what an occasion earns to the stock.</summary>
    public static IReadOnlyList<FOODON_INFO_GET> Give(eFOODON_GET_MODE occasion)
    {
        if (!IsFoodon_Get(occasion)) return [];
        // Asked before the stock grows: compared with the same question afterwards, it shows
        // whether this very gift made the difference, and only then is the toast set to play.
        bool couldCookBefore = IsHave_FoodonAll();
        var items = GetFoodon_GetNo(occasion);
        foreach (var item in items) keluSaveData.SET_SAVE_FOODON_COUNT_ADD(item.m_eFoodon, item.m_iGetPoint);
        if (!couldCookBefore && IsHave_FoodonAll()) _MenuSystem.SET_MM_FOODON_TOAST_PLAYON();
        return items;
    }

    /// <summary>
    /// Also true soon after the start if Show found nothing to award and ended at once.
    /// </summary>
    public bool CheckEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _show = StartRoutine(Show());

    static SceneObject Build()
    {
        var root = Ui.Group(null, "IngredientAward");
        var stage = FacingCamera.Group(root, "Stage").Hidden();
        // Basket, icons and later the rings all hang below this holder, so fading it out at the
        // end takes them along together.
        var holder = stage.AddChild("IngredOya", VEC_POS_BASE.WithZ(-1));
        var basket = holder.AddChild("Basket", VEC_POS_KAGO).Scaled(VEC_SCA_KAGO.X, VEC_SCA_KAGO.Y, 1);
        // Undoes the basket's scale of 22, so the picture appears in its own size; the offset is
        // still in basket units, and its 2 lifts the picture by 44.
        Ui.Image(basket, Basket).Object.At(0, 2, -1).Scaled(1 / VEC_SCA_KAGO.X, 1 / VEC_SCA_KAGO.Y, 1);
        var message = Ui.Picture(stage, "wrapped_gift", 110).Object.At(VEC_POS_MESS);
        // What was won leaps high, and passes behind it.
        var title = stage.AddChild("Title", VEC_POS_TEXT_GIFT.WithZ(-20)).Hidden();
        Ui.Title(title, keluTextTable.Get(eKELU_TEXT.TTL_GIFT_FOR_YOU), 380);
        (message.LocalScale, title.LocalScale) = (VEC_SCA_MESS, VEC_SCA_TEXT_GIFT);
        return root.Add(new task_FoodonGetAnim
        {
            _stage = stage, _holder = holder, _basket = basket, _message = message, _title = title,
            _iconTable = Data_Foodon.Template,
            _ringTemplate = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
        }).Object;
    }

    static Sprite Basket => Painter.Sprite("IngredientBasket", 500, 200, p =>
    {
        var body = Figure.Polygon((-196, 50), (196, 50), (160, -48), (-160, -48)).Grown(16);
        p.Slab(body, Palette.Grain).Inside(body, () =>
        {
            // Three rows of nine, laid like bricks: each row is 31 lower, and the middle one is
            // shifted by 28, half the step of 56. For i = 10, row 1 and column 1, that gives x =
            // 56 - 224 + 28 = -140 and y = 17 - 31 = -14.
            for (int i = 0; i < 27; i++)
                p.Slab(Figure.Pill(50, 27).At(56 * (i % 9) - 224 + 28 * (i / 9 % 2), 17 - 31 * (i / 9)), Palette.Wood, 3, false);
        }).Slab(Figure.Pill(456, 32).At(0, 52), Slabs.Title);
    });

    /// <summary>
    /// The goal is relative to where the icon is at the time of the call, so the leap in Award
    /// starts from where the first hop has ended.
    /// </summary>
    static task_ModelCircleJump? Hop(SceneObject icon, Vector3 offset, float height, float frames) =>
        task_ModelCircleJump.Entry(icon, icon.LocalPosition + offset, height, frames, in_bAutoRelease: true);

    IEnumerator<Wait> Show()
    {
        // An empty list or an occasion that earns nothing ends the show while the stage is still
        // hidden; a null Given goes on, for Award then asks Give.
        if (Given is { Count: 0 } || !IsFoodon_Get(m_eFoodonGetMode)) yield break;
        var darkening = keluFunc_Menu.EntryKelu_BlackBoardEx(Object, Vector3.Zero, m_eLayer);
        yield return Wait.For(StartRoutine(BringBasket()));
        yield return FrameCounter.MoreThan(FRAME_GET_START_WAIT);
        Award();
        // The leap takes 21 frames, and Ring reads the icon's position only once, so it must not
        // run before the icon has landed.
        yield return FrameCounter.MoreThan(FRAME_FOODON_GET_JUMP + FRAME_FOODON_GET_JUMP_WAIT);
        m_objFoodonGet_List.ForEach(Ring);
        yield return FrameCounter.FramesOrTouch(FRAME_FOODON_GET_KIRA_WAIT + FRAME_FOODON_GET_JINGLE_WAIT + 1);
        foreach (var icon in m_objFoodonGet_List) task_ModelEffect_Yureru.Change_YureruRotZ_Slow(icon);
        yield return FrameCounter.FramesOrTouch(FRAME_END_WAIT + 1);
        SoundManager.playSE(SE.SE_WD1_MG088_BALLOON_TOBU);
        keluFunc_Menu.CloseKelu_BlackBoard(darkening);
        _title.Pop(OUT, FADE_OUT_CNT, destroy: true);
        _holder.Pop(OUT, FADE_OUT_CNT, destroy: true);
        yield return FrameCounter.MoreThan(FADE_OUT_CNT);
    }

    IEnumerator<Wait> BringBasket()
    {
        _stage.Active = true;
        task_ModelEffect_In[] entrances =
            [task_ModelEffect_In.Entry(_basket, eME_IN_MODE._001_002), task_ModelEffect_In.Entry(_message, eME_IN_MODE._001_002)];
        // The spread runs AddIcon here, once for each kind from 1 to 10; a lazy query would add
        // the icons anew each time it is walked.
        task_ModelCircleJump?[] hops = [.. Enumerable.Range(1, Kinds).Select(AddIcon)];
        SoundManager.playSEone(SE.MENU_TOUCH);
        yield return Wait.Until(() => Array.TrueForAll(entrances, static entrance => entrance.IsAnimEnd()));
        foreach (var entrance in entrances) entrance.Release();
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        SoundManager.playSEone(SE.GARDEN_RAINBOW);
        _title.Active = true;
        _title.Pop(IN, FADE_OUT_CNT);
        task_CellFade.EntryTask_Kill(_message, eCELLFADE_TYPE.ALPHA, OUT, FADE_OUT_CNT, useBase: true, killObject: true);
        // The last icon sets the length: kind 10 waits 2 * 9 = 18 frames and then hops for 16. A
        // hop that could not be made counts as finished.
        yield return Wait.Until(() => Array.TrueForAll(hops, static hop => hop == null || hop.IsEnd()));
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
    }

    task_ModelCircleJump? AddIcon(int kind)
    {
        var (row, column) = Math.DivRem(kind - 1, FOODON_WIDTH_MAX);
        // The pop-in acts on this holder and the hop on the icon inside it, so each has an object
        // of its own to change.
        var holder = _holder.AddChild("IconOya");
        var icon = m_objFoodonIcon[kind] = Ui.Image(holder, Data_Foodon.GetIconData(_iconTable, (eFOODON_TYPE)kind)!).Object;
        // The second row is shifted by half a column: kind 1 gets 0 - 2 = -2, which is x = -128,
        // and kind 6 gets 0.5 - 2 = -1.5, which is x = -96. It also stands 40 higher and one unit
        // further back.
        float columnsFromMiddle = column + row / 2f - (FOODON_WIDTH_MAX - 1) / 2f;
        icon.At(VEC_POS_FOODON_ICON + VEC_OFF_FOODON_ICON * new Vector3(columnsFromMiddle, row, row)).LocalScale = VEC_SCA_FOODON;
        holder.Pop(IN, FRAME_JUMO_FOODON);
        var hop = Hop(icon, VEC_OFF_FOODON_ICON_END, F_JUMP_FOODON_Y, FRAME_JUMO_FOODON);
        hop?.SetStartWait(FOODON_START_WAIT_CNT * (kind - 1));
        return hop;
    }

    void Award()
    {
        foreach (var item in Given ?? Give(m_eFoodonGetMode))
        {
            // Catches both a number outside the array and the empty place 0. Such an item is only
            // left out of the show; if Give was called, it is in the stock already.
            if (m_objFoodonIcon.ElementAtOrDefault((int)item.m_eFoodon) is not { } icon)
            {
                qzDebug.Error($"task_FoodonGetAnim entryGetFoodon() Foodonバッファが溢れています。{item.m_eFoodon}");
                continue;
            }
            Hop(icon, VEC_OFF_FOODON_GET, F_FOODON_GET_JUMP, FRAME_FOODON_GET_JUMP);
            m_objFoodonGet_List.Add(icon);
        }
    }

    void Ring(SceneObject icon)
    {
        // The offset is meant along the stage's axes, and the stage faces the camera, so it is
        // turned into world directions before it is added to the world position.
        var center = icon.Position + _stage.DirectionToWorld(VEC_POS_CIRCLE_KIRA);
        var ring = eff_PT_CircleKira.Entry(
            _ringTemplate, null, center.X, center.Y, center.Z, CIRCLE_KIRA_H, CIRCLE_KIRA_W, FRAME_CIRCLEKIRA,
            RingSparkles, true);
        ring?.SetLayer(m_eLayer);
        ring?.SetScale(F_SCA_CIRCLEKIRA);
        // It leaves with the basket, however early that is.
        ring?.Object.SetParent(_holder);
        // The rings of neighbours overlap, and would bury what was won.
        qzModel_Material.SetSortingOrder(icon, OverSparkles);
    }
}
