/*
 * Loads three pictures from a local test server with task_LoadTexture and checks that each icon
 * appears only after those before it, until the task is cancelled.
 */
namespace Kelu.Tests;

public sealed class LoadTextureTests : ServerTest
{
    [Fact]
    public void PicturesAreShownInTheirOrderUntilTheTaskIsCancelled()
    {
        string picture = Server.Serve("a.png", Texture.White.Encode(PictureFormat.Png));
        string[] addresses = [picture, Server.Stall("b.png"), picture];
        SceneObject[] icons = [.. addresses.Select(address => qzModel.CreatePrimitive_Quad(null, address))];
        foreach (var icon in icons) icon.Active = false;

        var task = task_LoadTexture.Entry([.. addresses.Select(a => new QZ_FILE_SERVER_PARA(a, QZ_FILEIO_SERVER_TYPE.TEXTURE)),
            new()], icons, null);
        LoopbackServer.StepUntil(() => icons[0].Active);
        // The second picture never arrives. The third could be loaded at once, but has to stay
        // hidden behind it.
        Hand.Frames(10);
        task.Cancel();
        LoopbackServer.StepUntil(task.IsEnd);
        Assert.Equal([true, false, false], icons.Select(icon => icon.Active));
        Assert.NotNull(icons[0].Get<Renderer>()!.SharedMaterial.Texture);
    }
}
