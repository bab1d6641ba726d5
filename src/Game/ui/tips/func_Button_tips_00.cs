using static Kelu.Game.task_DispTips;

namespace Kelu.Game;

/// <summary>Makes the buttons that open a tip about adverts or about the restaurant.</summary>
public static class func_Button_tips_00
{
    const float RZ_TIPS_FUKIDASI = 240, RZ_TIPS_FUKIDASI_RESTAURANT = 240;

    static readonly Vector3 VEC_POS_BUTTON_KOUKOKU_TIPS = new(-48, 135, 19), VEC_SCA_BUTTON_KOUKOKU_TIPS = Vector3.One;

    /// <summary>A round button with a question mark and a tail that points at what the tip is about.</summary>
    public static SceneObject Template => Buttons.Template(() =>
    {
        var button = Buttons.Round(null, Symbol.Question, diameter: 46, colors: Slabs.Low, name: "Tips").Staying();
        var tail = Ui.Image(button.m_objSprite, Tail, name: "Balloon").Object.At(0, 0, 0.5f).Hidden();
        button.Object.Add(new func_Button_tips_00_Fukidasi { p_OFF_FukidasiObj = tail });
        return button;
    });

    static Sprite Tail => Painter.Sprite("TipsTail", 90, 90, p => p
        .Slab(Figure.Circle(28) + Figure.Polygon((-13, 22), (0, 42), (13, 22)).Grown(2), Slabs.White, lip: 3, shadow: false));

    /// <summary>
    /// The button beside the adverts. It is hidden until its owner shows it, and pulses until every such tip was read.
    /// </summary>
    public static task_SpriteButton entryKoukokuTipsButton(SceneObject template, SceneObject objReference)
    {
        var button = Entry(template, objReference.Parent, VEC_POS_BUTTON_KOUKOKU_TIPS, VEC_SCA_BUTTON_KOUKOKU_TIPS,
            TIPS_TYPE.TIPS_KOUKOKU, pulses: true, RZ_TIPS_FUKIDASI);
        button.Object.Active = false;
        return button;
    }

    public static task_SpriteButton entryRestaurantTipsButton(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, Vector3 vec3Sca) =>
        Entry(template, objOya, vec3Pos, vec3Sca, TIPS_TYPE.TIPS_RESTAURANT, pulses: false, RZ_TIPS_FUKIDASI_RESTAURANT);

    static task_SpriteButton Entry(
        SceneObject template, SceneObject? parent, Vector3 position, Vector3 scale, TIPS_TYPE type, bool pulses, float tailAngle)
    {
        var button = task_SpriteButton.EntrySpriteButtonEx(template, parent, position, scale, eSYS_LAYER_DEF.eL_2D_COM);
        func_Button_tips_00_Fukidasi.SetFukidasiDisp(button.Object, true, type, pulses);
        func_Button_tips_00_Fukidasi.SetFukidasiAngle(button.Object, tailAngle);
        return button;
    }
}

/// <summary>
/// The balloon of a button that opens a tip. The button may pulse until the tip has been read once in this run.
/// </summary>
public sealed class func_Button_tips_00_Fukidasi : Component
{
    /// <summary>Of the normal and of the pressed look. A button with one face needs only the first.</summary>
    public SceneObject? p_OFF_FukidasiObj, p_ON_FukidasiObj;

    bool s_AnimFlag;
    TIPS_TYPE s_Type;

    public static void SetFukidasiDisp(SceneObject objButton, bool bDisp, TIPS_TYPE eType, bool bAnim)
    {
        if (objButton.Get<func_Button_tips_00_Fukidasi>() is not { } balloon)
        {
            qzDebug.Error($"func_Button_tips_00_Fukidasi SetFukidasiON() コンポーネントがありません。{objButton.Name}");
            return;
        }
        qzModelUtil.SetActive(balloon.p_OFF_FukidasiObj, bDisp);
        qzModelUtil.SetActive(balloon.p_ON_FukidasiObj, bDisp);
        if (!bDisp) return;
        balloon.s_Type = eType;
        if (bAnim && !IsTipsDisp(eType)) balloon.StartPulse();
    }

    public static void SetFukidasiAngle(SceneObject objButton, float fAngle)
    {
        if (objButton.Get<func_Button_tips_00_Fukidasi>() is not { } balloon)
        {
            qzDebug.Error($"func_Button_tips_00_Fukidasi SetFukidasiAngle() コンポーネントがありません。{objButton.Name}");
            return;
        }
        balloon.p_OFF_FukidasiObj?.LocalAngles = new(0, 0, fAngle);
        balloon.p_ON_FukidasiObj?.LocalAngles = new(0, 0, fAngle);
    }

    protected override void OnUpdate()
    {
        if (!s_AnimFlag || !IsTipsDisp(s_Type)) return;
        Object.Get<task_SpriteButton>()!.SetButtonAnimActionStop();
        s_AnimFlag = false;
    }

    void StartPulse()
    {
        if (Object.Get<task_SpriteButton>() is not { } button)
        {
            qzDebug.Error("func_Button_tips_00_Fukidasi SetFukidasiDisp() task_SpriteButtonコンポーネントがないのでぶよぶよ処理はしない。"
                + Object.Name);
            return;
        }
        button.SetButtonAnimAction_Direct();
        s_AnimFlag = true;
    }
}
