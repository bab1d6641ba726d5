using static Kelu.Art.Synth;

namespace Kelu.Art;

/// <summary>A cartoon's way of speaking: the vowels and the rhythm of a line, sung to a little melody.</summary>
public static class Babble
{
    const string Vowels = "aeiou";
    const double SyllableSeconds = 0.135;
    const double LastSyllableSeconds = 0.3;
    const double PauseSeconds = 0.09;

    /// <summary>
    /// Speaks a line that is spelled as it sounds, with hyphens or blanks between the syllables and commas for pauses:
    /// "ve-ri gud". The melody, in semitones above <paramref name="hz"/>, is stretched over the line.
    /// </summary>
    public static SoundRecipe Say(string line, double hz, params double[] melody)
    {
        string[] syllables = line.Split(['-', ' '], StringSplitOptions.RemoveEmptyEntries);
        var parts = new List<SoundRecipe>();
        double time = 0;
        for (int i = 0; i < syllables.Length; i++)
        {
            string syllable = syllables[i];
            if (Consonant(syllable[0]) is { } consonant)
            {
                parts.Add(consonant.At(time));
                time += consonant.Seconds * 0.7;
            }

            double PitchAt(double share) => hz * Math.Pow(2, Along(melody, (i + share) / syllables.Length) / 12);
            string mouth = Mouth(syllable);
            double seconds = i == syllables.Length - 1 ? LastSyllableSeconds : SyllableSeconds + 0.015 * mouth.Length;
            var pitch = PitchPath.Wobble((PitchAt(0) * 0.96, PitchAt(0.5), PitchAt(1) * 0.98), 6, 0.012);
            parts.Add(Voice(seconds, pitch, mouth).At(time));
            time += seconds - 0.02 + (syllable.EndsWith(',') ? PauseSeconds : 0);
        }

        return SoundRecipe.Mix(parts).Level(Loudness.Loud);
    }

    static double Along(double[] melody, double share)
    {
        double place = share * (melody.Length - 1);
        int index = (int)place;
        return double.Lerp(melody[index], melody[Math.Min(index + 1, melody.Length - 1)], place - index);
    }

    /// <summary>Vowels last twice as long as the glides into and out of them.</summary>
    static string Mouth(string syllable) => string.Concat(syllable.Select(letter => letter switch
    {
        _ when Vowels.Contains(letter) => new string(letter, 2),
        'y' or 'j' => "i",
        'w' or 'v' => "u",
        'm' or 'n' or 'b' or 'd' or 'g' or 'l' or 'r' => "m",
        _ => "",
    }));

    static SoundRecipe? Consonant(char letter) => letter switch
    {
        's' or 'z' => Noise(0.07, 6000, Swell.Arched, 1.5) * 0.18,
        'c' or 'j' => Noise(0.06, 3600, Swell.Puffed, 1.5) * 0.3,
        'f' or 'h' => Noise(0.05, 1900, Swell.Arched) * 0.12,
        't' or 'd' => Noise(0.03, 4000) * 0.4,
        'k' or 'g' => Noise(0.035, 2000, sharpness: 1.5) * 0.45,
        'p' or 'b' => Noise(0.025, 800) * 0.5,
        _ => null,
    };
}
