namespace Kelu.MiniGames.MG037;

/// <summary>The yolk in half a shell, in as much white as it has left.</summary>
sealed class EggInShell : Component
{
    /// <summary>Clear, so that the yolk shows in it.</summary>
    public static readonly Material White = new("Raw egg white")
    {
        Gloss = 0.95f, Glow = 0.25f, Blended = true, Color = Palette.Butter.Lighter(0.55f).WithAlpha(0.7f),
    };

    const float YolkSize = 1.2f;

    /// <summary>The camera looks closely at the last one.</summary>
    const float Closeness = 4;

    SceneObject _white = null!;
    Jelly _jelly = null!;

    public static EggInShell Build(SceneObject shell)
    {
        var root = shell.AddChild("Egg").AsMover().Hidden();
        var body = root.AddChild("Body").AsMover();
        Detail.ShownAt(Closeness, () => Eggs.Yolk(body)).Scaled(YolkSize).At(0, -0.7f, 0).NeverShaded();
        var white = body.Part("White", White, () =>
                Shape.Lathe((0, -1.6f), (2.4f, -1.4f, 0.6f), (2.95f, 0, 0.5f), (1.6f, 0.9f, 1.6f), (0, 1.1f)))
            .WithoutShadow().AsMover();
        return root.Add(new EggInShell { _white = white, _jelly = body.Add<Jelly>() });
    }

    /// <summary>It flops into the shell.</summary>
    public void Show(float separated)
    {
        Object.Active = true;
        _white.Active = separated < 1;
        _white.Scaled(float.Lerp(1, 0.8f, separated), float.Lerp(1, 0.3f, separated), float.Lerp(1, 0.8f, separated));
        _jelly.Slap(0.35f);
    }
}
