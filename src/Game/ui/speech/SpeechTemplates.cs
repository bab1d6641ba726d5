using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Draws the people who speak to the player.</summary>
sealed class SpeechTemplates : IContent
{
    const float HeadSize = 150;

    static readonly Color Mouth = Palette.Rgb(0x8A0F3C), Tongue = Palette.Rgb(0xF0607E), Skin = Palette.Rgb(0xFFC53A);

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, _ => new task_Character_Message
    {
        m_sprBoy = Person("boy", Slabs.Low),
        m_sprMan = Person("man", Slabs.Good),
        m_sprGirl = Person("girl", Slabs.Pink),
        m_sprWoman = Person("woman", Slabs.Violet),
        m_BoardPrefab = UiTemplates.Picture(UiSprites.Board(700, 150, Slabs.Violet)),
        m_TextPrefab = FontTextTemplates.Boxed(840, 76, size: 40),
        m_BtnPrefab = Buttons.Template(() => Buttons.Round(null, Symbol.Next, diameter: 42, name: "Button_Close")),
    });

    static Sprite[] Person(string picture, SlabColors shirt) =>
        [Body(shirt), Face(picture, laughs: false), Face(picture, laughs: true)];

    // Long enough to reach below the screen's edge.
    static Sprite Body(SlabColors shirt) => Painter.Sprite("PersonBody", 190, 540, p => p
        .Slab(Box(46, 60, 16).At(0, 22), Slabs.Gold with { Top = Skin, Bottom = Skin }, lip: 0, shadow: false)
        .Slab(Box(160, 270, 54).At(0, -132), shirt, shadow: false)
        .Fill(Circle(30).At(0, 6), Skin).Fill(Box(12, 240, 6).At(0, -144), Color.White.WithAlpha(0.5f)), variant: shirt);

    static Sprite Face(string picture, bool laughs) => Painter.Sprite("PersonFace", HeadSize + 10, HeadSize + 10, p =>
    {
        p.Picture(picture, HeadSize);
        if (!laughs) return;
        var mouth = Circle(19).At(0, -30) - Box(60, 30, 6).At(0, -13);
        p.Fill(mouth, Mouth).Inside(mouth, () => p.Fill(Circle(11).At(0, -48), Tongue));
    }, variant: (picture, laughs));
}
