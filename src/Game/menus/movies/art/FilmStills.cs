using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>
/// The pictures that stand for films: Kelu or Brom among the things that each of theirs is about, and the dishes of the recipe
/// videos. They are taken when they are first asked for.
/// </summary>
static class FilmStills
{
    const float Width = 268, Height = 157, Corner = 13;

    /// <summary>The last five are shown at Christmas, New Year and Valentine's Day.</summary>
    static readonly Film[] Films =
    [
        new(Sky, "pancakes", "hatching_chick", Acts.Cheer, EyeLook.Starry, MouthLook.Laugh),
        new(Tangerine, "pizza", "cat_face", Acts.Taste, EyeLook.Savouring, MouthLook.Munch),
        new(Rose, "birthday_cake", "bear", Acts.HandsOnCheeks, EyeLook.Heart, MouthLook.Happy),
        new(Mint, "banana", "monkey_face", Acts.Shock, EyeLook.Startled, MouthLook.Gasp),
        new(Sunshine, "spaghetti", "dog_face", Acts.OneThumb, EyeLook.Bright, MouthLook.Laugh) { IsBroms = true },
        new(Sky, "watermelon", "sun_with_face", Acts.Dance, EyeLook.Gleeful, MouthLook.Delighted),
        new(Lilac, "jack_o_lantern", "ghost", Acts.Shock, EyeLook.Startled, MouthLook.Wobbly),
        new(Mint, "fish", "cat_face", Acts.ArmsFolded, EyeLook.LookingLeft, MouthLook.Frown),
        new(Coral, "house_with_garden", "hatching_chick", Acts.Point, EyeLook.Bright, MouthLook.Happy),
        new(Rose, "circus_tent", "lion", Acts.Fists, EyeLook.Sparkling, MouthLook.Laugh),
        new(Tangerine, "sushi", "panda", Acts.Cheer, EyeLook.Bright, MouthLook.Laugh) { IsBroms = true },
        new(Mint, "mushroom", "fox", Acts.Shrug, EyeLook.LookingRight, MouthLook.Oh),
        new(Sunshine, "ice_cream", "sun_with_face", Acts.HandsOnCheeks, EyeLook.Starry, MouthLook.Delighted),
        new(Sky, "hamburger", "dog_face", Acts.SmallFists, EyeLook.Sparkling, MouthLook.Happy),
        new(Lilac, "crescent_moon", "bear", Acts.Wait, EyeLook.Closed, MouthLook.Ajar),
        new(Coral, "steaming_bowl", "koala", Acts.BothThumbs, EyeLook.Savouring, MouthLook.Smile) { IsBroms = true },
        new(Mint, "martial_arts_uniform", "panda", Acts.Fists, EyeLook.Gleeful, MouthLook.Grin),
        new(Lilac, "strawberry", "monkey_face", Acts.Dance, EyeLook.Laughing, MouthLook.Laugh),
        new(Sunshine, "trophy", "party_popper", Acts.Cheer, EyeLook.Twinkling, MouthLook.Delighted),
        new(DarkLeaf, "christmas_tree", "wrapped_gift", Acts.HandsOnCheeks, EyeLook.Starry, MouthLook.Happy),
        new(Sky, "snowman", "wrapped_gift", Acts.Cheer, EyeLook.Laughing, MouthLook.Laugh) { IsBroms = true },
        new(Coral, "pine_decoration", "rice_ball", Acts.Thanks, EyeLook.Closed, MouthLook.Smile),
        new(Tangerine, "red_paper_lantern", "dango", Acts.Dance, EyeLook.Gleeful, MouthLook.Happy),
        new(Rose, "heart_with_ribbon", "chocolate_bar", Acts.HandsOnCheeks, EyeLook.BigHeart, MouthLook.Happy),
    ];

    /// <summary>The catalogue numbers of the dishes: sweets, seafood, noodles, meat, and what is quickly made.</summary>
    static readonly int[][] Courses =
    [
        [42, 19, 8, 40, 30, 76], [67, 26, 37, 33, 43, 14], [31, 34, 59, 50, 51, 38], [1, 56, 58, 23, 18, 46],
        [2, 6, 63, 52, 70, 15],
    ];

    /// <summary>What stands for each category of recipe videos.</summary>
    public static readonly string[] CourseSigns = ["shortcake", "fish", "spaghetti", "cut_of_meat", "avocado"];

    static readonly Color[] Cloths = [Rose, Sky, Lilac, Tangerine, Mint];

    /// <summary>As large as a film's picture, with nothing on it.</summary>
    public static Sprite Blank { get; } = Painter.Sprite("NoFilm", Width, Height, static _ => { }, pixelsPerUnit: 0.1f);

    public static Sprite OfKelu(int movie)
    {
        var film = Films[movie];
        return Photos.Within("Film", Width, Height, film.Cast, (p, draw) => p.Inside(Figure.Box(Width, Height, Corner), () =>
            film.Paint(p, draw, movie % 2 == 0 ? -1 : 1)), movie, pitch: 4);
    }

    /// <summary>The same, small enough for a pop-up.</summary>
    public static Sprite SmallOfKelu(int movie) => OfKelu(movie) with { Size = 0.6f * new Vector2(Width, Height) };

    /// <param name="picture">Its place among the pictures of the category, which may not be that on the screen.</param>
    public static Sprite OfRecipe(int category, int picture)
    {
        var cloth = Cloths[category];
        return Photos.Within("RecipeFilm", Width, Height, Dishes.ByNumber[Courses[category][picture]].Picture, (p, draw) =>
            p.Inside(Figure.Box(Width, Height, Corner), () =>
            {
                p.Fill(p.Whole, (cloth.Lighter(0.6f), cloth.Lighter(0.3f)));
                for (float x = -Width; x < Width; x += 44)
                    p.Fill(Figure.Box(22, 2 * Width).Turned(-30).At(x, 0), Color.White.WithAlpha(0.3f));
                p.Soft(Figure.Oval(150, 50).At(0, -46), Shadow.WithAlpha(0.3f), blur: 9)
                    .Fill(Figure.Oval(190, 128).At(0, -6), (Color.White, Hob)).Fill(Figure.Oval(162, 104).At(0, -5), Enamel)
                    .At(0, 3, draw, scale: 1.02f);
            }), (category, picture), pitch: 38);
    }

    /// <param name="Subject">What it is about, as large as its hero.</param>
    /// <param name="Friend">Who or what else takes part.</param>
    sealed record Film(Color Mood, string Subject, string Friend, Act Act, EyeLook Eyes, MouthLook Mouth)
    {
        public bool IsBroms { get; init; }

        public void Cast(SceneObject place)
        {
            float seconds = 0.6f * Act.Seconds;
            var hero = IsBroms ? Figurines.Brom(place, Act, seconds, Eyes, Mouth)
                : Figurines.Kelu(place, Act, seconds, Eyes, Mouth);
            hero.Turned(0, 8, 0);
        }

        /// <param name="side">On which side the hero stands: −1 is the left.</param>
        public void Paint(Painter p, Action drawHero, int side)
        {
            p.Fill(p.Whole, (Mood.Lighter(0.35f), Mood.Darker(0.05f)));
            var light = new Vector2(-62 * side, 10);
            for (int degrees = 0; degrees < 360; degrees += 30)
                p.Fill(Figure.Pie(Width, degrees, 13).At(light.X, light.Y), Color.White.WithAlpha(0.2f));
            p.Soft(Figure.Circle(60).At(light.X, light.Y), Color.White.WithAlpha(0.75f), blur: 22)
                .Fill(Figure.Oval(420, 90).At(0, -92), (Mood.Lighter(0.6f), Mood.Lighter(0.2f)))
                .Picture(Subject, 112, light.X, light.Y - 4, turn: 6 * side, shadow: true)
                .At(56 * side, -30, drawHero, scale: 1.6f)
                .Picture(Friend, 50, 2 * side, -52, turn: -8 * side, shadow: true);
        }
    }
}
