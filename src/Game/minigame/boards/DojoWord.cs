namespace Kelu.Game;

/// <summary>The calls that begin and end a game in the dojo.</summary>
static class DojoWord
{
    /// <summary>The word is shown this far to the right of the middle, which its template makes up for.</summary>
    public const float Offset = 50;

    public const float Scale = 3;

    /// <summary>Slams a word onto the screen, with a crash of the drums.</summary>
    public static task_ModelEffect_In Slam(SceneObject word)
    {
        LastLayer.Place(word, new(-Offset, 0, defineApl.LAST_Z_DOUJYOU_TEXT), new(Scale, Scale, 1)).Turned(0, 180, 0);
        var effect = task_ModelEffect_In.Entry(word, eME_IN_MODE._001_001);
        effect.SetSeDramCrash();
        return effect;
    }
}
