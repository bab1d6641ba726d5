namespace Kelu.Game;

/// <summary>What a game adds to the kitchen, such as an oven or a board: it stays in the photo of the dish.</summary>
public sealed class RoomWith : Component;
