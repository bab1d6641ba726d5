namespace Kelu.MiniGames.MG001;

/// <summary>What a step may ask of the player. Its words are among the games' names: "_1_Shake" and so on.</summary>
enum Tip { Shake, Press, LetGo, Tilt, Flick, HeatUp, HeatDown, Pour }

/// <summary>A caption under the row of steps that puts the guide arrow into words.</summary>
sealed class Advice : Component
{
    const float Width = 310, X = 262, Y = 184;

    /// <summary>By tip.</summary>
    SceneObject[] _captions = [];

    public static Advice Build(SceneObject flat) =>
        flat.Add(new Advice { _captions = [.. Enum.GetValues<Tip>().Select(tip => Caption(flat, tip))] });

    public void Show(Tip? tip)
    {
        for (int i = 0; i < _captions.Length; i++) _captions[i].Active = i == (int?)tip;
    }

    // What must be done at once is green.
    static SceneObject Caption(SceneObject flat, Tip tip)
    {
        SlabColors? colors = tip is Tip.LetGo or Tip.Flick ? Slabs.Good : null;
        return Ui.Title(flat, qzTextManager.GetTextMgName($"_1_{tip}"), Width, X, Y, colors).Object.Parent!.Popping().Hidden();
    }
}
