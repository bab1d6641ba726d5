namespace Kelu.Game;

/// <summary>The four waters as small round-cornered pictures, for buttons and boards.</summary>
static class WaterPictures
{
    /// <summary>In the order of <see cref="Menu_Fishing_Tbl.FISH_SPOT_TYPE"/>.</summary>
    public static Sprite[] All(float width, float height) =>
        [.. Enumerable.Range(0, (int)Menu_Fishing_Tbl.FISH_SPOT_TYPE.MAX).Select(water => Of(water, width, height))];

    static Sprite Of(int water, float width, float height) =>
        Photos.Of("water", width, height, place => place.Part("Diorama", Materials.Clay, Meshes.Of(water, Dioramas.Of)), water,
            pitch: 24);
}
