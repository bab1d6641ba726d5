namespace Kelu.Game;

/// <summary>Builds the two pop-ups of the skill test.</summary>
sealed class SkillTestTemplates : IContent
{
    static Sprite Ribbon => Painter.Sprite("Congratulations", 560, 190, p =>
    {
        p.Sticker(Figure.Star(92, points: 18, waist: 0.86f).Scaled(2.6f, 0.82f), Slabs.Gold, border: 6);
        p.Slab(Figure.Pill(430, 64), Slabs.Title);
    });

    static void LayOut(SceneObject place)
    {
        Tools.Board.Build(place).Turned(0, 24, 0);
        Tools.Knife.Build(place).At(1, 2, 2).Turned(0, -62, 90).Scaled(0.9f);
        Foods.Whole(place, Foods.Tomato).At(9, 1, -6);
    }

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, _ => new task_PopUp_UdedameshiExp
        {
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_prefabPresent = task_GetPresent.Template,
            m_prefabMeter = SkillMeter.Template,
            m_prefabFont = FontTextTemplates.Boxed(390, size: 34),
            m_spManaita = Photos.Of("BoardAndKnife", 112, 96, LayOut, pitch: 58),
            m_spPresent = Pictures.Shadowed("wrapped_gift", 104),
            m_spCongrats = Ribbon,
        });
        UiTemplates.Register(catalogue, _ => new task_PopUp_GetPoint
        {
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_prefabFont = FontTextTemplates.Boxed(0),
            m_prefabBar = SkillMeter.Template,
            m_spLine = Painter.Sprite("Line", 37, 30, static p => p.Fill(p.Whole, Palette.HollowEdge)),
        });
    }
}
