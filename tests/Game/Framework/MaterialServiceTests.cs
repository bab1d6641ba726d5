/*
 * Exercises the services that recolour, fade, retexture and reshade whole object trees, and those
 * that build quads and place sprites. Tests hang renderers below the shared _model, call a service
 * on that root and then look at the single renderers. Much depends on the difference between
 * Material, which gives a renderer its own copy, and SharedMaterial, which shows what it uses now
 * without making one. Changes must land on copies, so that the material handed in keeps its
 * values.
 */
using static Kelu.Game.eRENDER_KIND_DEF;
using static Kelu.Game.eSHADER_TYPE_DEF;

namespace Kelu.Tests;

public class MaterialServiceTests : GameTest
{
    readonly SceneObject _model;

    public MaterialServiceTests() => _model = new("Model");

    [Theory]
    [InlineData("", false, eRENDER_KIND_NONE)]
    [InlineData("l", false, eRENDER_KIND_MODEL)]
    [InlineData("mm", false, eRENDER_KIND_MODEL)]
    [InlineData("sssll", false, eRENDER_KIND_SPRITE)]
    [InlineData("sssll", true, eRENDER_KIND_MODEL_AND_SP)]
    [InlineData("sm", false, eRENDER_KIND_MODEL_AND_SP)]
    public void TheKindFollowsTheActiveRenderers(string renderers, bool countLines, eRENDER_KIND_DEF expected)
    {
        // An inactive mesh is present in each case and must not influence the kind, as the empty
        // case shows.
        Part(new("Hidden")).Object.Active = false;
        foreach (char kind in renderers)
        {
            if (kind == 'm') Part(new("M"));
            else if (kind == 's') _model.AddChild("Sprite").Add<SpriteRenderer>();
            else _model.AddChild("Line").Add<LineRenderer>();
        }

        Assert.Equal(expected, qzModel_Render.GetRenderKind(_model, countLines));
    }

    [Fact]
    public void AMixedObjectFadesWhollyOnlyByTheExForm()
    {
        var shared = new Material("M_body") { Color = new(1, 0.8f, 0.6f) };
        var mesh = Part(shared);
        var hidden = Part(shared);
        hidden.Object.Active = false;
        var sprite = _model.AddChild("Sprite").Add<SpriteRenderer>();
        // The plain form logs this message for a mixed object, so it has to be allowed before the
        // call.
        Tolerate("Render Kind is Invalid!!!");

        qzModel_Material.SetAlpha_AllRenders(_model, 0.25f);
        // The plain form reaches the sprite and passes over the mesh, whose alpha stays 1.
        Assert.Equal((0.25f, 1), (sprite.Color.A, mesh.SharedMaterial.Color.A));

        qzModel_Material.SetAlpha_AllRendersEx(_model, 0.5f);
        qzModel_Material.SetColor_AllRendersEx(_model, 0.5f);
        // Alpha is set, not multiplied: the earlier 0.25 leaves no trace in the 0.5.
        Assert.Equal(new(0.5f, 0.5f, 0.5f, 0.5f), sprite.Color);
        // The colour factor multiplies what is there, (1, 0.8, 0.6) by 0.5, and inactive parts are
        // included.
        Assert.Equal(new(0.5f, 0.4f, 0.3f, 0.5f), hidden.SharedMaterial.Color);
        Assert.Equal(new(1, 0.8f, 0.6f), shared.Color);
    }

    [Fact]
    public void AMaterialIsFoundByItsExactNameAlsoAfterItWasCopied()
    {
        // The longer name comes first, so a search by prefix would stop at the wrong material.
        Part(new("M_hair_front"));
        Part(new("M_hair"));

        qzModel_Material.SetColor_AllRenders(_model, "M_hair", Color.Black);

        // Setting the colour made a copy whose name carries a mark, and the plain name must still
        // find it.
        Assert.Equal(Color.Black, qzModel_Material.GetColor(_model, "M_hair"));
        Assert.Equal(Color.White, qzModel_Material.GetColor(_model, "M_hair_front"));
        // A name without a match gives a special null colour that IsNullColor recognises.
        Assert.True(qzModel_Material.IsNullColor(qzModel_Material.GetColor(_model, "M_hai")));
    }

    [Theory]
    [InlineData(null, null, true, "M_apron M_hood M_out")]
    [InlineData("cloth", null, true, "M_apron")]
    [InlineData("cloth", null, false, "M_apron M_hood")]
    [InlineData("cloth", "hood", false, "M_hood")]
    public void TheTextureSwapFiltersAndSparesOutlines(string? textureName, string? materialName, bool fullMatch, string expected)
    {
        Part(new("M_apron") { Texture = new("cloth", 1, 1) });
        Part(new("M_hood") { Texture = new("cloth_dots", 1, 1) });
        Part(new("M_out"));
        Part(new("M_outline_1") { Texture = new("cloth", 1, 1) });
        Part(new("M_shell") { Texture = new("cloth", 1, 1) }).Mesh = null;

        qzModel_Material.SetTextureAuto(_model, Texture.White, textureName, materialName, false, fullMatch);

        var swapped = _model.GetAllInTree<Renderer>().Select(part => part.SharedMaterial)
            .Where(material => material.Texture == Texture.White);
        // The swapped materials are copies, so the mark is cut from their names before comparing.
        Assert.Equal(expected, string.Join(' ', swapped.Select(material => material.Name.Replace(Material.CopyMark, ""))));
    }

    [Fact]
    public void AModelGetsItsShaderBackAfterAFadeAndItsShellKeepsAnOutlineShader()
    {
        var body = Part(new("M_body"));
        var shell = Part(new("M_outline") { Shader = Shader.Outline });
        // Shaders have to be remembered before the fade, because the fade replaces them.
        var remembered = qzModel_Material.GetShaderAuto(_model);

        qzModel_Material.SetShaderAuto_Alpha(_model, qzShader.GetShader(eQZ_UNLIT_TRANSPARENT));
        Assert.Equal("_qelt/qzUnlit_Transparent", body.SharedMaterial.Shader.Name);
        // The shell gets the transparent outline shader instead of the one passed in, or it would
        // be drawn like a body.
        Assert.Equal("_qelt/qzOutline_Transparent", shell.SharedMaterial.Shader.Name);

        qzModel_Material.SetShaderAuto(_model, remembered);
        Assert.Equal((Shader.Clay, "_qelt/qzOutline"), (body.SharedMaterial.Shader, shell.SharedMaterial.Shader.Name));

        qzModel_Material.SetOutline_Active(_model, true);
        // Passing true leaves the outline object inactive and the body active.
        Assert.Equal((true, false), (body.Object.Active, shell.Object.Active));
    }

    [Fact]
    public void TheCleanUpSparesListedCopiesAndLeavesLivingModelsTheirLook()
    {
        // Reading Material is what creates the copy that the clean-up later finds.
        var kept = Part(new("MGResult_Screen_Material")).Material;
        var other = Part(new("M_body"));
        other.Material.Color = Color.Black;

        qzModel_Material.DestroyInstanceMaterialAll(["MGResult_Screen_Material"]);

        Assert.Equal([kept], Material.Copies);
        // The copy has left the list, yet the renderer must still show the black that was set on
        // it.
        Assert.Equal(Color.Black, other.SharedMaterial.Color);
    }

    [Fact]
    public void AQuadTakesItsTexturesSizeAndItsOwnCoordinates()
    {
        var quad = qzModel.CreatePrimitive_Quad(new("Sky", 256, 128), "Sky");

        qzModel.SetMesh_UV(quad, 0.5f, 0, 0.5f, 1);

        var mesh = quad.Get<MeshRenderer>()!.Mesh!;
        Assert.Equal(new(256, 128, 1), quad.LocalScale);
        // The window starts at u 0.5 and is 0.5 wide: a corner at x = -0.5 gets 0.5, one at x =
        // 0.5 gets 1. Working from positions keeps this independent of the corner order.
        for (int i = 0; i < 4; i++) Assert.Equal(new(0.75f + mesh.Positions[i].X / 2, 0.5f + mesh.Positions[i].Y), mesh.Uvs[i]);
        // The shared quad mesh must keep its coordinates, or other quads would change as well.
        Assert.Equal(Vector2.Zero, Mesh.Quad.Uvs[0]);
    }

    [Fact]
    public void ASpriteIsTurnedToAMirroredLayerOnceAndCanBeHitThere()
    {
        SceneCameras.BuildFixed();
        var sprite = qzSprite.EntrySprite(new Sprite("Icon", Texture.White, new Vector2(100, 40)));
        sprite.LocalPosition = new(200, 0, 0);

        qzSprite.SetSpriteLayer(sprite, eSYS_LAYER_DEF.eL_2D_LAST);
        // The second call must not add another half turn, which would undo the first.
        qzSprite.SetSpriteLayer(sprite, eSYS_LAYER_DEF.eL_2D_LAST);

        Assert.Equal(180, sprite.LocalAngles.Y, 0.01f);
        // On this layer +x lies to the left of the middle, 568. The sprite spans 150 to 250 there,
        // so 245 hits; 15 above the middle is within its half height of 20, and 25 is not.
        Assert.True(XUtils.OnImageRectClick(sprite.Get<SpriteRenderer>()!, new(568 - 245, 335)));
        Assert.False(XUtils.OnImageRectClick(sprite.Get<SpriteRenderer>()!, new(568 - 245, 345)));
    }

    MeshRenderer Part(Material material) =>
        _model.AddChild("Part").Add(new MeshRenderer { Mesh = Mesh.Cube, SharedMaterial = material });
}
