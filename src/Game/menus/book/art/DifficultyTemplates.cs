using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The pieces of the difficulty board, for <see cref="Menu_Combi.EntryDiff"/>. It measures 92 by 64 units.</summary>
public static class DifficultyTemplates
{
    public static task_PrefabBuff Board() => SceneObject.Template(() => Ui.Group(null, "DiffIcon").Add(new task_PrefabBuff
    {
        m_obj_Array = [SceneObject.Template(() => Ui.Image(null, UiSprites.Card(230, 168, Slabs.White, corner: 44)).Object)],
        m_sprite_Array =
        [
            Lamp(20, null), Lamp(20, Slabs.Low), Lamp(32, null), Lamp(32, Slabs.Primary), Lamp(53, null), Lamp(53, Slabs.Over),
            Word(keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.LV)),
        ],
    }).Object).Get<task_PrefabBuff>()!;

    /// <summary>It stands a little to the right of its place, so that a long word doesn't reach over the board's edge.</summary>
    static Sprite Word(PaintedWords level) =>
        Painter.Sprite("Lv", 54, 30, p => p.Text(level, TextStyles.Heading with { Size = 21 }, x: 5, maxWidth: 40), level);

    /// <summary>A bar that stands on its pivot.</summary>
    static Sprite Lamp(float height, SlabColors? lit) => Painter.Sprite("Lamp", 34, 2 * height + 12, p =>
    {
        var bar = Box(17, height, 7).At(0, height / 2 - 2);
        if (lit is { } colors) p.Fill(bar.Grown(2), Color.White).Fill(bar, colors.Face);
        else p.Fill(bar, Palette.HollowEdge);
    }, lit);
}
