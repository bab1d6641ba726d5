namespace Kelu.Game;

/// <summary>Puts every sound effect, line and piece of music under the path that the sound manager asks for.</summary>
sealed class SoundContent : IContent
{
    /// <summary>The tune of the games lies under the action. The others are often all that is heard, and so are louder.</summary>
    const float GainOutsideGames = 1.25f;

    public void Register(Catalogue catalogue)
    {
        for (SE se = 0; se < SE.SE_MAX; se++) RegisterEffect(catalogue, se);

        foreach (string suffix in KeluLines.Suffixes)
            for (VOICE voice = 0; voice < VOICE.MAX; voice++) RegisterLine(catalogue, voice, suffix);

        for (BGM bgm = 0; bgm < BGM.MAX; bgm++)
            RegisterMusic(catalogue, SoundManagerTable.getBGM((int)bgm), bgm == BGM.GAME1 ? 1 : GainOutsideGames);
    }

    static void RegisterEffect(Catalogue catalogue, SE se) =>
        RegisterKept(catalogue, SoundManagerTable.seFolder + SoundManagerTable.getSE((int)se),
            path => SoundEffects.RecipeOf(se).ToClip(path));

    static void RegisterLine(Catalogue catalogue, VOICE voice, string suffix) =>
        RegisterKept(catalogue, SoundManagerTable.voiceFolder + SoundManagerTable.VOICEfile[(int)voice] + suffix,
            path => KeluLines.RecipeOf(voice, suffix).ToClip(path));

    static void RegisterMusic(Catalogue catalogue, string name, float gain)
    {
        if (AssetFiles.Find($"music/{name}.ogg") is { } file)
            RegisterKept(catalogue, SoundManagerTable.bgmFolder + name, _ => SoundClip.FromOgg(file, gain));
    }

    /// <summary>
    /// A clip outlives the changes of scene, so that the mixer knows it again; its samples are the mixer's affair.
    /// </summary>
    static void RegisterKept(Catalogue catalogue, string path, Func<string, SoundClip> make)
    {
        SoundClip? clip = null;
        catalogue.Asset(path, () => clip ??= make(path));
    }
}
