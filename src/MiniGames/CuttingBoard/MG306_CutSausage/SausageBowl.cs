namespace Kelu.MiniGames.MG306;

/// <summary>The bowl under the string, on a few books. It fills up.</summary>
sealed class SausageBowl : Component
{
    const int Books = 4;

    /// <summary>A sausage whose middle is so high above the bowl's foot is taken up, and settles on the heap.</summary>
    const float Reach = 9;

    const float SettleSeconds = 0.15f;

    const float Tilt = 62, Size = 0.7f, Wobble = 0.1f;

    SceneObject[] _sausages = [];
    Jelly _bowl = null!;
    int _count;

    public static SausageBowl Build(SceneObject parent)
    {
        var root = parent.AddChild("Books", new(5.5f, 0, 0));
        var bowl = root.AddChild("Bowl", new(0, Cookbooks.Pile(root, Books), 0));
        Tools.Bowl.Build(bowl, Palette.Sunshine);
        return root.Add(new SausageBowl
        {
            _bowl = bowl.Add<Jelly>(),
            _sausages = [.. Enumerable.Range(0, MG306_Main.c_iClearCntMax).Select(i => BuildSausage(bowl, i))],
        });
    }

    /// <summary>Takes up a sausage as soon as it has fallen in.</summary>
    public void Catch(SceneObject sausage)
    {
        if (!sausage.Active || sausage.Position.Y > _bowl.Object.Position.Y + Reach || _count == _sausages.Length) return;

        sausage.Active = false;
        var settled = _sausages[_count++];
        var place = settled.LocalPosition;
        settled.At(place + new Vector3(0, Reach / 2, 0)).Active = true;
        Tween.MoveToLocal(settled, place, SettleSeconds, Ease.InQuad);
        _bowl.Slap(Wobble);
    }

    static SceneObject BuildSausage(SceneObject bowl, int i)
    {
        var place = Shape.Spread(i % 5, 5, 4.4f).WithY(5.2f + 3 * (i / 5));
        return Sausages.Build(bowl.AddChild($"Sausage {i}", place).Turned(Tilt, 72 * i + 20, 0).Scaled(Size), i).Hidden();
    }
}
