/*
 * Shows a greeting on a ribbon, for as long as its caller asks, and can do so repeatedly. Build
 * prepares the ribbon and leaves it hidden. HasShown then moves through three phases, which it
 * tells apart by whether m_compText and m_compTextFade are null: nothing shown, ribbon up, ribbon
 * shrinking away.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG610;

/// <summary>A ribbon with a greeting, which appears before play and over each full box.</summary>
sealed class MothersDayBanner : Component
{
    const float F_TIME_END_TEXT = 8, Width = 620, TextWidth = 420, TextSize = 40;

    /// <summary>Over the belt, so that the box is free.</summary>
    const float Height = -140;

    SceneObject _ribbon = null!;
    task_ModelEffect_In? m_compText;
    task_CellFade? m_compTextFade;
    float m_fTextTime;

    public static MothersDayBanner Build(SceneObject flat)
    {
        // The group holds the offset and this component, while the ribbon inside it is what gets
        // hidden and scaled, together with its label.
        var place = Ui.Group(flat, "Banner", y: Height);
        var ribbon = Ui.Image(place, Ribbon).Object;
        Ui.Label(ribbon, qzTextManager.GetTextMgName("_610_Banner"), TextStyles.On(Slabs.Over, TextSize), y: 4, width: TextWidth);
        return place.Add(new MothersDayBanner { _ribbon = ribbon.Hidden() });
    }

    /// <summary>Shows it for so many frames. To be asked in every frame until it answers that it has gone.</summary>
    public bool HasShown(float frames)
    {
        // The first call only starts the entrance; counting begins with the next one. The fade of
        // F_TIME_END_TEXT comes on top, so the answer is true later than after the given frames.
        if (m_compText == null)
        {
            _ribbon.Active = true;
            m_compText = task_ModelEffect_In.Entry(_ribbon, eME_IN_MODE._001_002);
            SoundManager.playSEone(SE.GARDEN_JINGLLE_PROMISE_OK);
        }
        else if (m_compTextFade != null)
        {
            if (!m_compTextFade.Get_End()) return false;
            // The same ribbon serves again, so the fade's scaling is undone before it is hidden.
            // With both fields null, the next call starts a new showing.
            m_compTextFade.ReleaseTask(restore: true);
            m_compText.Release();
            (m_compText, m_compTextFade) = (null, null);
            _ribbon.Active = false;
            return true;
        }
        else if (FrameCounter.Reaches(ref m_fTextTime, frames))
        {
            m_compTextFade = task_CellFade.EntryTask(
                _ribbon, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, F_TIME_END_TEXT, 1, 1, 0, useBase: true);
        }
        return false;
    }

    static Sprite Ribbon => Painter.Sprite("MothersDayRibbon", Width, 170, static p =>
    {
        var band = Box(480, 84, 14).At(0, 4);
        // Tails come before the band: they begin at 196 and the band ends at 240, so it covers
        // their inner ends.
        foreach (int side in (int[])[-1, 1])
        {
            var tail = Polygon((196, -44), (292, -44), (268, -8), (292, 28), (196, 28)).Grown(3).Scaled(side, 1);
            p.Slab(tail, new(Slabs.Over.Bottom, Slabs.Over.Lip, Slabs.Over.Lip.Darker(0.4f)), lip: 5);
        }
        p.Slab(band, Slabs.Over, lip: 7).Outline(band.Grown(-8), Color.White.WithAlpha(0.65f), 2.5f);
        foreach (int side in (int[])[-1, 1])
        {
            p.At(236 * side, 36, () =>
            {
                p.Sticker(Circle(30), Slabs.White, border: 3);
                Blossoms.Stamp(p, MG610_COLOR.RED, 25, Blossoms.ColorOf(MG610_COLOR.RED));
            });
        }
    }, pixelsPerUnit: 2);
}
