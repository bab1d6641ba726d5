/*
 * Puts together the scene objects of the sound settings board and links them to a
 * SoundSetting_Main, which runs it. Register hands Build to UiTemplates, from which
 * SoundSetting_Main.Template fetches the result. Build calls AddRow once for effects and once for
 * music, and AddRow has AddSlider make the row's meter. The linked arrays must list effects before
 * music, because the board indexes them by _eSND_METER_KIND.
 */
using static Kelu.Game.SoundSetting_Meter;

namespace Kelu.Game;

/// <summary>
/// Builds the sound settings board. Its rows are "Effects" and "Music", each with a "Speaker" and a "Slider/Knob".
/// </summary>
sealed class SoundSettingTemplate : IContent
{
    const float Width = 600;
    const float Height = 330;
    const float BarHeight = 20;

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, Build);

    static SoundSetting_Main Build(SceneObject root)
    {
        var board = Boards.Tinted(root, Width, Height);
        var effects = AddRow(board, "Effects", Symbol.Sound, Slabs.Primary, y: 62);
        var music = AddRow(board, "Music", Symbol.Music, Slabs.Violet, y: -42);
        return new()
        {
            m_cmpLinkedFont_Title = FontTextTemplates.Build(board, y: Height / 2, size: 30, width: 300),
            m_objLinkedIcon_Title = Ui.Picture(board, "speaker_high_volume", 72, -196, Height / 2 + 4).Object,
            m_cmpLinkedMeters = [effects.Meter, music.Meter],
            m_objLinkedSpeakers = [effects.Speaker, music.Speaker],
            m_cmpLinkedFonts_Mute = [effects.Cross, music.Cross],
            m_cmpLinkedFont_Se = effects.Label,
            m_cmpLinkedFont_BGM = music.Label,
            m_cmpLinkedButtonOK = Buttons.Pill(board, "OK", "", y: -Height / 2, width: 212, height: 60).Shown(),
            m_cmpLinkedButtonEnd = Buttons.Close(board, Width / 2 - 16, Height / 2 - 14, 60).Shown(),
        };
    }

    static (SoundSetting_Meter Meter, SceneObject Speaker, qzFontText Cross, qzFontText Label) AddRow(
        SceneObject board, string name, Symbol symbol, SlabColors colors, float y)
    {
        var row = Ui.Group(board, name, y: y);
        var speaker = Ui.Image(row, UiSprites.RoundButton(symbol, 68, colors), -106, name: "Speaker").Object;
        // Reaches a little past the 68 wide button, whose radius is 34, so that a near miss still
        // counts.
        speaker.Add(new FlatCircleCollider { Radius = 38 });
        // A child of the speaker with an object of its own, so the board can show or hide the mute
        // mark by itself.
        var cross = FontTextTemplates.Build(speaker, x: 24, y: -20, size: 40, name: "Cross");
        var label = FontTextTemplates.Build(row, x: -214, size: 27, width: 124);
        return (AddSlider(Ui.Group(row, "Slider", x: -18), colors), speaker, cross, label);
    }

    static SoundSetting_Meter AddSlider(SceneObject slider, SlabColors colors)
    {
        // The bar's width at scale 1, chosen so that a horizontal scale of c_fScl_FrontMeterMax
        // makes it exactly c_fLen_KnobPositionMax long.
        const float Piece = c_fLen_KnobPositionMax / c_fScl_FrontMeterMax;
        // Extends half a BarHeight, 10 units, beyond both ends of the knob's path, which runs from
        // 0 to c_fLen_KnobPositionMax.
        var track = Ui.Image(slider, UiSprites.Gauge(c_fLen_KnobPositionMax + BarHeight, BarHeight), c_fLen_KnobPositionMax / 2);
        // Three times as high as the visible bar, which is too thin to hit easily.
        track.Object.Add(new FlatBoxCollider { Size = new(c_fLen_KnobPositionMax + BarHeight, 60) });
        // Fills the track's end left of 0, where the bar itself doesn't reach.
        Ui.Image(slider, Painter.Sprite("BarEnd", BarHeight, BarHeight, p => p.Fill(Figure.Circle(BarHeight / 2), colors.Face),
            colors));
        var piece = Painter.Sprite("Bar", Piece, BarHeight, p => p.Fill(Figure.Box(2 * Piece, BarHeight), colors.Face), colors);
        // With the pivot at the left edge, scaling lengthens the bar to the right while its start
        // stays at 0.
        var bar = Ui.Image(slider, piece with { Pivot = new(0, 0.5f) }).Object;
        var knob = Ui.Image(slider, UiSprites.Card(44, 44, Slabs.Secondary, corner: 22), name: "Knob").Object;
        knob.Add(new FlatCircleCollider { Radius = 38 });
        return slider.Add(new SoundSetting_Meter { m_objLinkedKnob = knob, m_objLinkedFrontMeter = bar });
    }
}
