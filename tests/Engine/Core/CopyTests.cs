/*
 * Pins down what copying a tree of scene objects does with the references in its components. Links
 * within the tree must lead into the copy, links to outside objects and IShared data stay as they
 * are, and NotCopied fields begin afresh. Holder offers one field for each kind of wrapping and
 * records its calls and its creation, and the tests compare the copy with its source through it.
 */
namespace Kelu.Tests;

public class CopyTests : GameTest
{
    [Fact]
    public void ReferencesWithinTheTreePointIntoTheCopyHoweverTheyAreWrapped()
    {
        var template = SceneObject.Template(() =>
        {
            var root = new SceneObject("Root");
            var part = root.AddChild("Part");
            var inner = part.Add<Holder>();
            // The same part is reached directly, through a component, and inside a list, a grid, a
            // dictionary, tuples and a plain object; the delegate holds the inner component as its
            // target.
            root.Add(new Holder
            {
                Direct = part,
                Other = inner,
                Many = [part],
                Grid = new[,] { { null, part } },
                ByName = { ["part"] = part },
                Pairs = [(1, part)],
                Note = new() { About = part },
                Callback = inner.Count,
            });
            return root;
        });

        var copy = template.Copy();
        var holder = copy.Get<Holder>()!;
        // Runs Count on whatever the copied delegate is bound to; the last check expects one call
        // on the copy's inner holder and none on the template's.
        holder.Callback!();

        SceneObject?[] reached =
            [holder.Direct, holder.Other!.Object, holder.Many[0], holder.Grid![0, 1], holder.ByName["part"], holder.Pairs[0].Part,
                holder.Note!.About];
        Assert.All(reached, part => Assert.Same(copy.Child("Part"), part));
        Assert.Equal((1, 0), (holder.Other.Calls, template.Child("Part")!.Get<Holder>()!.Calls));
    }

    [Fact]
    public void ACopyFindsItsOwnPartsAmongItsKeys()
    {
        var original = new SceneObject("Root");
        var part = original.AddChild("Part");
        original.Add(new Holder { Counts = { [part] = 3 }, Seen = { part } });

        var copy = original.Copy();

        // A lookup by key, unlike a walk through the entries, also fails if the entry still sits
        // under the hash of the original part.
        Assert.Equal(3, copy.Get<Holder>()!.Counts[copy.Children[0]]);
        Assert.True(copy.Get<Holder>()!.Seen.Remove(copy.Children[0]));
        // Remove answers true only if the part was there, so copying has left the original's set
        // intact.
        Assert.True(original.Get<Holder>()!.Seen.Remove(part));
    }

    [Fact]
    public void SharedDataAndStrangersAreSharedAndUncopiedFieldsStartAnew()
    {
        // Stands outside the copied tree, so there is no counterpart for the reference to move to.
        var stranger = new SceneObject("Stranger");
        var original = new SceneObject("Root").Add(new Holder { Direct = stranger, Asset = new(), Calls = 3 });
        original.Buffer.Add(7);

        var copy = original.Object.Copy().Get<Holder>()!;

        Assert.Same(stranger, copy.Direct);
        Assert.Same(original.Asset, copy.Asset);
        Assert.Equal(3, copy.Calls);
        Assert.Empty(copy.Buffer);
    }

    [Fact]
    public void PlainObjectsKeepTheirLinksAmongEachOther()
    {
        var note = new Note();
        // A note that leads to itself would send a copier round forever if it did not remember
        // what it has already copied.
        note.Next = note;
        var root = new SceneObject("Root");
        root.Add(new Holder { Note = note });
        root.Add(new Holder { Note = note });

        var holders = root.Copy().GetAll<Holder>();

        Assert.NotSame(note, holders[0].Note);
        // Two holders that shared one note must share one copy of it, not get one each.
        Assert.Same(holders[0].Note, holders[1].Note);
        Assert.Same(holders[0].Note, holders[0].Note!.Next);
    }

    [Fact]
    public void ATemplateNeverLivesAndItsCopyIsCreatedUnderItsParent()
    {
        var template = SceneObject.Template(() => new SceneObject("Root") { LocalPosition = new(1, 0, 0) }.Add<Holder>().Object);
        var parent = new SceneObject("Parent") { LocalPosition = new(0, 5, 0) };

        var copy = template.Copy(parent);

        Assert.Null(template.Get<Holder>()!.CreatedAt);
        // The sum of both positions, (1, 5, 0), shows that the parent was set before OnCreated
        // ran; otherwise it would read (1, 0, 0).
        Assert.Equal(new Vector3(1, 5, 0), copy.Get<Holder>()!.CreatedAt);
        // Neither the template nor the copy may appear as a root of the scene.
        Assert.Equal([parent], Scenes.Roots);
    }

    sealed class Holder : Component
    {
        public readonly Dictionary<string, SceneObject> ByName = [];
        public readonly Dictionary<SceneObject, int> Counts = [];
        public readonly HashSet<SceneObject> Seen = [];
        [NotCopied] public readonly List<int> Buffer = [];
        public SceneObject? Direct;
        public Holder? Other;
        public List<SceneObject> Many = [];
        public SceneObject?[,]? Grid;
        public (int Number, SceneObject Part)[] Pairs = [];
        public Note? Note;
        public Asset? Asset;
        public Action? Callback;
        public int Calls;
        /// <summary>
        /// Stays null until OnCreated runs, which is how a test tells that a template never came to
        /// life.
        /// </summary>
        public Vector3? CreatedAt;

        public void Count() => Calls++;

        protected override void OnCreated() => CreatedAt = Object.Position;
    }

    sealed class Note
    {
        public SceneObject? About;
        public Note? Next;
    }

    sealed class Asset : IShared;
}
