using static Kelu.Game.Menu_Restaurant;
using static Kelu.Game.Menu_Restaurant.OPEN_STAT;
using static Kelu.Game.taskButton_Restaurant.RESTAURANT_STATUS;

namespace Kelu.Game;

/// <summary>
/// The button that leads to the restaurant. A little sign on it tells whether the restaurant is open, closed or sold out; or it
/// is locked, until there has been a dish.
/// </summary>
public sealed class taskButton_Restaurant : Component
{
    public enum RESTAURANT_STATUS { NONE, OPEN, CLOSE, SOLD_OUT, MAX }

    enum Effect { None, Sway, Pulse, Lock }

    const string TopMenuIcon = "Tmenu_icon_";
    const float SwaySpeed = 20, SwayAngle = 15;

    static readonly Vector3 VEC_POS_OPEN_CLOSE_TOPMENU = new(-140, 26, -10), VEC_SCA_OPEN_CLOSE_TOPMENU = new(0.3f, 0.3f, 1);
    static readonly Vector3 VEC_ROT_SOLDOUT = new(0, 0, 20), VEC_SCA_SOLDOUT = new(1.4f, 1.4f, 1);
    static readonly Vector3 VEC_POS_KEEPOUT = new(0, 0, -6), VEC_SCA_KEEPOUT_TOPMENU = new(1.2f, 1.2f, 1);

    public task_SpriteButton m_compSpriteButton = null!;

    /// <summary>By <see cref="RESTAURANT_STATUS"/>. The last one lies on the sign of an open restaurant.</summary>
    public Sprite?[] m_spriteState_List = [];

    public Sprite m_sprKeepOut = null!;

    /// <summary>For a button of the top menu.</summary>
    public bool m_bMode_TopMenu;

    Vector3 m_vec3Pos_OpenClose = new(22, -18, -3), m_vec3Sca_OpenClose = new(0.4f, 0.4f, 1), m_vec3Sca_KeepOut = Vector3.One;
    bool m_bButton_SkipError, m_bStartEnd, m_bTouchOFF;
    (float Speed, float Angle)? _shake;
    (SE Select, SE Decide)? _lockedSounds;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var button = Buttons.Tile(null, "Restaurant", 72, 68);
        Ui.Image(button.Content, Pictures.Sprite("fork_and_knife_with_plate", 52));
        return button.Object.Add(new taskButton_Restaurant
        {
            m_compSpriteButton = button,
            m_spriteState_List =
                [null, RestaurantSigns.Badge(Slabs.Good, "sun_with_face"), RestaurantSigns.Badge(Slabs.Violet, "crescent_moon"),
                    RestaurantSigns.SoldOut],
            m_sprKeepOut = Symbols.Sticker(Symbol.Lock, 34, Slabs.Violet),
        }).Object;
    });

    public static taskButton_Restaurant Entry(
        SceneObject template, SceneObject objOya, eSYS_LAYER_DEF eLayer, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca)
    {
        var copy = template.Copy(objOya);
        copy.SetLayerOfTree((int)eLayer);
        var button = copy.Get<taskButton_Restaurant>()!;
        if (!button.m_bMode_TopMenu) qzModel_Matrix.SetLocal_2DComToLast(copy, vec3Pos, vec3Rot, vec3Sca);
        return button;
    }

    public task_SpriteButton GetSpriteButton() => m_compSpriteButton;

    /// <summary>It is never locked.</summary>
    public void SetButton_SkipError() => m_bButton_SkipError = true;

    /// <summary>The whole button sways, unless it is locked.</summary>
    public void SetButtonShake(float speed = 10, float angle = 10) => _shake = (speed, angle);

    /// <summary>What is heard when it is pressed in vain.</summary>
    public void SetSE_TouchOff(SE eSESelect, SE eSEKettei) => _lockedSounds = (eSESelect, eSEKettei);

    public void SetPos_OpenClose(Vector3 pos) => m_vec3Pos_OpenClose = pos;

    public void SetSca_OpenClose(Vector3 sca) => m_vec3Sca_OpenClose = sca;

    public void SetSca_KeepOut(Vector3 sca) => m_vec3Sca_KeepOut = sca;

    /// <summary>Nothing is added to the button.</summary>
    public void SetNormalButton() => Enabled = false;

    public bool IsStartEnd() => m_bStartEnd;

    /// <summary>Whether it is locked. It then reports its presses as mistakes.</summary>
    public bool IsTouchOff() => m_bTouchOFF;

    protected override void OnCreated() => m_compSpriteButton.SetAutoZOFF();

    protected override void OnStarted()
    {
        var (sign, effect) = Choose();
        Hang(sign, effect);
        if (effect == Effect.Lock) Lock();
        else if (_shake is var (speed, angle))
            task_ModelEffect_Yureru.EntryRand(Object, eMODELEFFECT_MODE_DEF.ROT_Z, speed, angle);
        if (!_MenuSystem.CHK_MM_MODE_FOODON()) Object.Active = false;
        m_bStartEnd = true;
    }

    (RESTAURANT_STATUS, Effect) Choose() => CheckRestaurant_OpenStatus(false) switch
    {
        _NONE when !m_bButton_SkipError && Menu_Restaurant_Tbl.IsRecipeStock_NotYet() => (CLOSE, Effect.Lock),
        _NONE or _CL_OP => (OPEN, Effect.Pulse),
        _OPEN => Menu_Restaurant_Tbl.IsRecipeStock() ? (OPEN, Effect.Sway) : (SOLD_OUT, Effect.None),
        _STOP when keluSaveData.IS_SAVE_RESTAURANT_OPEN_TIME() && isNextDate(false) => (OPEN, Effect.Pulse),
        _ => (CLOSE, Effect.None),
    };

    void Hang(RESTAURANT_STATUS status, Effect effect)
    {
        var sprite = m_spriteState_List[(int)(status == CLOSE ? CLOSE : OPEN)]!;
        var sign = Ui.Image(m_compSpriteButton.Content, sprite, name: "Sign").Object;
        (sign.LocalPosition, sign.LocalScale) = m_bMode_TopMenu
            ? (VEC_POS_OPEN_CLOSE_TOPMENU, VEC_SCA_OPEN_CLOSE_TOPMENU) : (m_vec3Pos_OpenClose, m_vec3Sca_OpenClose);
        if (status == SOLD_OUT)
        {
            var mark = Ui.Image(sign, m_spriteState_List[(int)SOLD_OUT]!).Object.At(0, 0, -1);
            (mark.LocalAngles, mark.LocalScale) = (VEC_ROT_SOLDOUT, VEC_SCA_SOLDOUT);
        }
        if (effect == Effect.Sway) task_ModelEffect_Yureru.Change_Yureru(
            sign, eMODELEFFECT_MODE_DEF.ROT_Z, SwaySpeed, SwayAngle, -SwayAngle, bRand: false, bInit: false);
        else if (effect == Effect.Pulse) task_CellFade.EntryTask_DefInOut(sign, useBase: true);
    }

    void Lock()
    {
        m_bTouchOFF = true;
        var icon = m_bMode_TopMenu ? Object.Tree().Find(static part => part.Name.Contains(TopMenuIcon)) : null;
        if (m_bMode_TopMenu && icon == null)
        {
            qzDebug.Error("taskButton_Restaurant : there is no icon to lock.");
            return;
        }
        m_compSpriteButton.Refuse();
        if (_lockedSounds is { } sounds)
        {
            m_compSpriteButton.SetButtonSEPer_Ex(BUTTON_SE_DEF.ERROR, false, sounds.Select, sounds.Decide);
            m_compSpriteButton.m_eButton_SeNo = BUTTON_SE_DEF.ERROR;
        }
        var mark = Ui.Image(m_compSpriteButton.Content, m_sprKeepOut, name: "KeepOut").Object;
        mark.LocalPosition = VEC_POS_KEEPOUT + (icon?.LocalPosition ?? Vector3.Zero);
        mark.LocalScale = m_bMode_TopMenu ? VEC_SCA_KEEPOUT_TOPMENU : m_vec3Sca_KeepOut;
    }
}
