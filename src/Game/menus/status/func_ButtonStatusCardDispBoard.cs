namespace Kelu.Game;

/// <summary>A status card in miniature, in the colours of the player's rank.</summary>
public sealed class func_ButtonStatusCardDispBoard : Component
{
    static readonly Vector3 SIZE_BOARD = new(0.16f, 0.16f, 1), POS_STAR = new(0, 0, -6), SIZE_STAR = new(2.5f, 2.5f, 1);

    public Sprite m_objStarData = null!;

    /// <summary>Twinkles for every rank but the first.</summary>
    public SceneObject[] m_objLight = [];

    public SceneObject m_objCol_main = null!, m_objCol_insBD = null!, m_objCol_starL = null!, m_objCol_starS = null!;
    public SceneObject m_objCol_light = null!;

    /// <param name="fRatio">Darkens the card.</param>
    public static SceneObject SetInit(SceneObject template, SceneObject? objOya, Vector3 vec3Pos, int iColor, float fRatio = 1)
    {
        var card = Placing.Copy<func_ButtonStatusCardDispBoard>(template, objOya, vec3Pos);
        card.Object.LocalScale = SIZE_BOARD;
        var star = Ui.Image(card.Object, card.m_objStarData, name: "Star");
        (star.Object.LocalPosition, star.Object.LocalScale) = (POS_STAR, SIZE_STAR);
        Paint(card.m_objCol_main, Harmony.Face(Menu_StatusCard.Get_col_main()[iColor]));
        Paint(card.m_objCol_insBD, Harmony.SlabOf(Menu_StatusCard.Get_col_insideBD()[iColor]).Top);
        Paint(card.m_objCol_starL, Harmony.SlabOf(Menu_StatusCard.Get_col_starBase_00()[iColor]).Lip);
        Paint(card.m_objCol_starS, Harmony.SlabOf(Menu_StatusCard.Get_col_starBase_01()[iColor]).Lip);
        Paint(card.m_objCol_light, Harmony.Wash(Menu_StatusCard.Get_col_wakuLight()[iColor]));
        foreach (var light in card.m_objLight)
        {
            light.Active = iColor != 0;
            Paint(light, Color.White);
        }
        star.Color = Darkened(Color.White);
        return card.Object;

        void Paint(SceneObject part, Color color) => qzModel_Material.SetColor_AllRendersEx(part, Darkened(color));

        Color Darkened(Color color) => new(color.R * fRatio, color.G * fRatio, color.B * fRatio, color.A);
    }
}

/// <summary>Shows the player's rank on the button that opens the status card.</summary>
public sealed class task_ButtonStatusCardDisp : Component
{
    const float PressedRatio = 0.8f;

    public SceneObject p_func_ButtonStatusCardDispBoard = null!;

    protected override void OnCreated()
    {
        if (Object.Get<task_SpriteButton>() is not { } button) return;
        int rank = GameSecret.Get_PackOpenCnt_Present();
        if (button.m_objSprite.Get<ButtonFace>() != null)
        {
            // This face has its own pressed look, and the card sinks with it.
            Card(button.Content, 1);
            return;
        }
        var (off, on) = (Card(Object, 1), Card(Object, PressedRatio));
        off.Active = on.Active = false;
        button.SetButtonTex(off, on);

        SceneObject Card(SceneObject parent, float ratio) =>
            func_ButtonStatusCardDispBoard.SetInit(p_func_ButtonStatusCardDispBoard, parent, Vector3.Zero, rank, ratio);
    }
}
