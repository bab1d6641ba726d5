namespace Kelu.Game;

/// <summary>Somebody in the restaurant, who plays the acts that the guests' visits go through.</summary>
public abstract class RestaurantFigure : Component
{
    /// <param name="no">
    /// 0 waits, 1 walks, 2 goes away disappointed, 3 hops to be seen, 4 apologises, 5 takes an order, 6 sits down, 7 eats, 8 has
    /// enjoyed it.
    /// </param>
    public abstract void Act(int no);
}
