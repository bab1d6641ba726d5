namespace Kelu.MiniGames.MG161;

/// <summary>The food on its tray, on which the spices of each bottle stay where that has been shaken.</summary>
sealed class SeasonedFood : Component
{
    public const int PortionsOfABottle = 8;

    /// <summary>Those of the first bottle, then those of the second, and so on, all hidden at first.</summary>
    public SceneObject[] Portions = [];

    /// <summary>By bottle, the colour of what falls out, and where that lands.</summary>
    public (Color Color, Vector3 Place)[] Spices = [];

    /// <summary>Lets spice fly from the mouth of a bottle to its part of the food.</summary>
    public void Sprinkle(int bottle, Vector3 mouth)
    {
        var (color, place) = Spices[bottle];
        var powder = Object.AddChild("Spice").AsMover();
        powder.Position = mouth;
        powder.Add(Particles.Spice(color, Object.PointToWorld(place) - mouth));
        powder.Add<task_AutoParticleDestroy>().init(powder);
    }

    /// <summary>Adds a portion of a bottle's spice, or of whichever is left.</summary>
    public void Season(int bottle)
    {
        int own = Array.FindIndex(Portions, PortionsOfABottle * bottle, PortionsOfABottle, portion => !portion.Active);
        int next = own >= 0 ? own : Array.FindIndex(Portions, portion => !portion.Active);
        if (next >= 0) Portions[next].Active = true;
    }

    public void Finish() => Object.GetInTree<Jelly>()!.Slap(0.25f);
}
