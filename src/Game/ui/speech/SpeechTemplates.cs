/*
 * Registers the template that task_Character_Message copies for each message. Its Draw takes the
 * first sprite of a set as the body and the later ones as faces, so the order within Sprites
 * matters.
 */
using static Kelu.Game.Villagers;

namespace Kelu.Game;

/// <summary>Draws the people who speak to the player.</summary>
sealed class SpeechTemplates : IContent
{
    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, _ => new task_Character_Message
    {
        m_sprBoy = Sprites(Villager.Boy),
        m_sprMan = Sprites(Villager.Man),
        m_sprGirl = Sprites(Villager.Girl),
        m_sprWoman = Sprites(Villager.Woman),
        m_BoardPrefab = UiTemplates.Picture(UiSprites.Board(676, 150, Slabs.Violet)),
        m_TextPrefab = FontTextTemplates.Boxed(840, 76, size: 40),
        m_BtnPrefab = Buttons.Template(() => Buttons.Close(diameter: 38)),
    });
}
