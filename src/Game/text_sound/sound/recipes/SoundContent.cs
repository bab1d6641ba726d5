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
        RegisterKept(catalogue, SoundManagerTable.seFolder + SoundManagerTable.getSE((int)se), () => SoundEffects.RecipeOf(se));

    static void RegisterLine(Catalogue catalogue, VOICE voice, string suffix) =>
        RegisterKept(catalogue, SoundManagerTable.voiceFolder + SoundManagerTable.VOICEfile[(int)voice] + suffix,
            () => KeluLines.RecipeOf(voice, suffix));

    /// <summary>Effects and lines are small, so each is made once and outlives the changes of scene.</summary>
    static void RegisterKept(Catalogue catalogue, string path, Func<SoundRecipe> describe)
    {
        SoundClip? clip = null;
        catalogue.Asset(path, () => clip ??= describe().ToClip(path));
    }

    static void RegisterMusic(Catalogue catalogue, string name, float gain)
    {
        if (AssetFiles.Find($"music/{name}.ogg") is { } file)
            catalogue.Asset(SoundManagerTable.bgmFolder + name, () => SoundClip.FromOgg(file, gain));
    }
}
