using Kelu.Window;

namespace Kelu;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Usage = """
        ./play [options]

          --scene NAME      open this scene instead of starting the game
          --list            name all scenes
          --size WxH        the window's size in pixels (1136x640, larger on a sharp screen)
          --language TAG    the player's language, such as de, pt-BR or zh-Hant; ja-Jpan is Japanese with kanji
          --data DIR        keep the player's data in this folder
          --seed N          the same seed and touches give the same game
          --quality 0..3    draw at this level instead of choosing one
          --touches FILE    play a script or a recording of touches (docs/drawing.md)
          --record FILE     write your touches down as such a file
          --hand 0..3       let the game play itself for this many stars: a mini-game's scene, the steps of --recipe N,
                            or else all from the start through the first recipe
          --ordinary        with --hand: as an ordinary player does, a little beside and a little late

        With the scene of a mini-game:

          --variant N       play this variant
          --step N          step select and result: at this step, from 0
          --stars N         result: with so many stars
          --recipe N        play it as a step of this recipe; without a scene: start at the recipe's first step
          --difficulty D    easy, normal or hard
          --mode M          recipe, practice, dojo or challenge

        Runs that end by themselves. They need no screen, step 1/60 s a frame, and forget their data unless --data is given.
        They end with 1 if anything in the game has failed.

          --frames N        end after N frames (by default with the touches or the hand, or after 60)
          --shot FILE       save the last frame as a picture: .png, .jpg or .webp
          --every N         with --shot: save every Nth frame instead, as FILE-0060.png and so on
          --timing          draw every frame as in play and report what the frames cost
          --sheet NAME      play this mini-game and save one sheet with moments of it and every variant, as shots/NAME.png;
                            with the name Menus: a picture of every menu, nine on a sheet; Results: the result of every
                            cooking game with --hand stars, or with --mode challenge of every game for points
        """;

    public string? Scene { get; init; }
    public (int Width, int Height)? ChosenSize { get; init; }
    public string? Language { get; init; }
    public string? DataFolder { get; init; }
    public int? Seed { get; init; }
    public Quality? Quality { get; init; }
    public string? Touches { get; init; }
    public string? Record { get; init; }
    public int? Hand { get; init; }
    public bool Ordinary { get; init; }
    public Game.PlayChoice Choice { get; init; } = new();
    public int? Frames { get; init; }
    public string? Shot { get; init; }
    public int? Every { get; init; }
    public bool Timing { get; init; }
    public string? Sheet { get; init; }
    public bool List { get; init; }
    public bool Help { get; init; }

    public (int Width, int Height) Size => ChosenSize ?? (1136, 640);

    /// <summary>Whether a person watches, in real time and with sound.</summary>
    public bool IsLive => Frames is null && Shot is null && Sheet is null && !Timing;

    public bool IsScripted => Touches is not null || Hand is not null;

    /// <summary>Whether the run must be the same every time: a fixed seed and calendar, and no data of earlier runs.</summary>
    public bool IsRepeatable => !IsLive || IsScripted || Record is not null;

    /// <exception cref="FormatException">The message says what is wrong.</exception>
    public static Options Parse(IEnumerable<string> arguments)
    {
        var options = new Options();
        var rest = new Queue<string>(arguments);
        while (rest.TryDequeue(out string? name))
        {
            options = name switch
            {
                "--scene" => options with { Scene = Value() },
                "--size" => options with { ChosenSize = ParseSize(Value()) },
                "--language" => options with { Language = Value() },
                "--data" => options with { DataFolder = Value() },
                "--seed" => options with { Seed = Number(Value(), int.MinValue, int.MaxValue) },
                "--quality" => options with { Quality = (Quality)Number(Value(), 0, (int)Window.Quality.High) },
                "--touches" => options with { Touches = Value() },
                "--record" => options with { Record = Value() },
                "--hand" => options with { Hand = Number(Value(), 0, 3) },
                "--ordinary" => options with { Ordinary = true },
                "--step" => options with { Choice = options.Choice with { Step = Number(Value(), 0, short.MaxValue) } },
                "--stars" => options with { Choice = options.Choice with { Stars = Number(Value(), 0, 3) } },
                "--variant" => options with { Choice = options.Choice with { Variant = Number(Value(), 0, short.MaxValue) } },
                "--recipe" => options with { Choice = options.Choice with { Recipe = Number(Value(), 1, short.MaxValue) } },
                "--difficulty" => options with { Choice = options.Choice with { Difficulty = Word<Game.MG_RANK_DEF>(Value()) } },
                "--mode" => options with { Choice = options.Choice with { Mode = Word<Game.PlayMode>(Value()) } },
                "--frames" => options with { Frames = Number(Value(), 1, int.MaxValue) },
                "--shot" => options with { Shot = Value() },
                "--every" => options with { Every = Number(Value(), 1, int.MaxValue) },
                "--sheet" => options with { Sheet = Value() },
                "--timing" => options with { Timing = true },
                "--list" => options with { List = true },
                "--help" or "-h" => options with { Help = true },
                _ => throw new FormatException($"There is no option {name}."),
            };

            string Value() => rest.TryDequeue(out string? value) && !string.IsNullOrWhiteSpace(value)
                ? value
                : throw new FormatException($"{name} needs a value.");
        }
        return options is { Every: not null, Shot: null } ? throw new FormatException("--every needs --shot.") : options;
    }

    static (int, int) ParseSize(string text) => text.Split('x') is [var width, var height]
        ? (Number(width, 16, 8192), Number(height, 16, 8192))
        : throw new FormatException($"{text} is no size such as 1136x640.");

    static T Word<T>(string text) where T : struct, Enum =>
        Enum.TryParse(text, ignoreCase: true, out T value) && Enum.IsDefined(value) && $"{value}" != "MAX"
            ? value
            : throw new FormatException($"There is no choice called {text}.");

    static int Number(string text, int least, int most) => int.TryParse(text, out int number) && number >= least && number <= most
        ? number
        : throw new FormatException($"{text} is no whole number from {least} to {most}.");
}
