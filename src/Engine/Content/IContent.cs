namespace Kelu.Engine;

/// <summary>A class that brings scenes, templates or assets. It is found by itself: nothing else has to name it.</summary>
public interface IContent
{
    /// <summary>Runs at every start of the program, so it only names things; they are built when they are asked for.</summary>
    void Register(Catalogue catalogue);
}
