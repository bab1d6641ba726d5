namespace Kelu.Art;

/// <summary>Clothes and jewellery as a shop shows them: on a dummy, on Kelu's head or by themselves.</summary>
public static class Displays
{
    const string Dyed = "Dyed";
    const float JewelSize = 4;

    static readonly string[] OwnHairAndHat =
        [HeadParts.Fringe, HeadParts.BackHair, HeadParts.Buns, HeadParts.Hood, HeadParts.HoodRim];

    public static void Costume(SceneObject place, Cut cut, Outfit outfit) => Bodies.Dummy(place, cut, outfit);

    /// <summary>A hairdo with its decoration.</summary>
    public static void Hairdo(SceneObject place, Headwear headwear, Color hair) => Hat(place, headwear, OwnHairAndHat, hair);

    /// <summary>A hat on her head, of which it covers or replaces some parts.</summary>
    public static void Hat(SceneObject place, Headwear headwear, string[] coveredParts, Color hair)
    {
        var head = Heads.Kelu(place, "Head", Dyed, "Hood").Object;
        foreach (string part in coveredParts) head.Descendant(part)!.Active = false;
        headwear.BuildForKelu(place, Dyed);
        place.WithoutShadow();
        Dye(place, Dyed, Cloth.Dye(Dyed, hair));
    }

    /// <summary>Her own hat, in cloth that <see cref="CreamHat.Picture"/> has made.</summary>
    public static void OwnHat(SceneObject place, Texture cloth, Color hair)
    {
        Heads.Kelu(place, "Head", Dyed, "Hood");
        Dye(place, Dyed, Cloth.Dye(Dyed, hair));
        Dye(place, "Hood", cloth);
    }

    /// <summary>In short hair, beside which it looks larger.</summary>
    public static void Ornament(SceneObject place, HairOrnament kind, Color dye)
    {
        var head = Heads.Kelu(place, "Head", "Hair", "Hood").Object;
        foreach (string part in (string[])[HeadParts.Hood, HeadParts.HoodRim, HeadParts.Buns, HeadParts.Ears])
            head.Descendant(part)!.Active = false;
        Accessories.Ornament(place, kind, Dyed, Matrix4x4.Identity);
        place.WithoutShadow();
        Dye(place, Dyed, Cloth.Dye(Dyed, dye));
    }

    public static void Earrings(SceneObject place, int design) => place.Part("Earrings", Materials.Wet, Meshes.Of(design,
        static design => Accessories.Earring(design, JewelSize).Turn(0, 0, 8).Move(3.4f * JewelSize, 0, 0).AndMirrored()));

    public static void Necklace(SceneObject place, int design) =>
        place.Part("Necklace", Materials.Wet, Meshes.Of(design, static design => Accessories.Necklace(design, JewelSize)));

    /// <summary>Lying, with its stone to the viewer.</summary>
    public static void Ring(SceneObject place, int design) => place.Part("Ring", Materials.Wet, Meshes.Of(design,
        static design => Accessories.FingerRing(design, JewelSize).Turn(0, -90, 0))).Turned(32, 0, 0);

    static void Dye(SceneObject place, string material, Texture picture)
    {
        foreach (var renderer in place.GetAllInTree<MeshRenderer>())
        {
            if (renderer.SharedMaterial.Name == material) renderer.SharedMaterial.Texture = picture;
        }
    }
}
