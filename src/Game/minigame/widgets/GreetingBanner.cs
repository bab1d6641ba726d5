using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>A ribbon with the greeting of a festival, which appears before play and over each present that is ready.</summary>
public sealed class GreetingBanner : Component
{
    const float F_TIME_END_TEXT = 8, Width = 620, TextWidth = 420, TextSize = 40;

    SceneObject _ribbon = null!;
    task_ModelEffect_In? m_compText;
    task_CellFade? m_compTextFade;
    float m_fTextTime;

    /// <param name="stamp">Paints what the festival is about, 50 units wide, on each of its ends.</param>
    public static GreetingBanner Build(SceneObject flat, float y, string? greeting, SlabColors colors, Action<Painter> stamp)
    {
        var place = Ui.Group(flat, "Banner", y: y);
        var ribbon = Ui.Image(place, Ribbon(colors, stamp)).Object;
        Ui.Label(ribbon, greeting, TextStyles.On(colors, TextSize), y: 4, width: TextWidth);
        return place.Add(new GreetingBanner { _ribbon = ribbon.Hidden() });
    }

    /// <summary>Shows it for so many frames. To be asked in every frame until it answers that it has gone.</summary>
    public bool HasShown(float frames)
    {
        if (m_compText == null)
        {
            _ribbon.Active = true;
            m_compText = task_ModelEffect_In.Entry(_ribbon, eME_IN_MODE._001_002);
            SoundManager.playSEone(SE.GARDEN_JINGLLE_PROMISE_OK);
        }
        else if (m_compTextFade != null)
        {
            if (!m_compTextFade.Get_End()) return false;
            m_compTextFade.ReleaseTask(restore: true);
            m_compText.Release();
            (m_compText, m_compTextFade) = (null, null);
            _ribbon.Active = false;
            return true;
        }
        else if (FrameCounter.Reaches(ref m_fTextTime, frames))
        {
            m_compTextFade = task_CellFade.EntryTask(
                _ribbon, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, F_TIME_END_TEXT, useBase: true);
        }
        return false;
    }

    static Sprite Ribbon(SlabColors colors, Action<Painter> stamp) => Painter.Sprite("GreetingRibbon", Width, 170, p =>
    {
        var band = Box(480, 84, 14).At(0, 4);
        foreach (int side in (int[])[-1, 1])
        {
            var tail = Polygon((196, -44), (292, -44), (268, -8), (292, 28), (196, 28)).Grown(3).Scaled(side, 1);
            p.Slab(tail, new(colors.Bottom, colors.Lip, colors.Lip.Darker(0.4f)), lip: 5);
        }
        p.Slab(band, colors, lip: 7).Outline(band.Grown(-8), Color.White.WithAlpha(0.65f), 2.5f);
        foreach (int side in (int[])[-1, 1])
        {
            p.At(236 * side, 36, () =>
            {
                p.Sticker(Circle(30), Slabs.White, border: 3);
                stamp(p);
            });
        }
    }, (colors, stamp.Method), pixelsPerUnit: 2);
}
