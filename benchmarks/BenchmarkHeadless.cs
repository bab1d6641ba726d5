/*
 * Measures the engine where nothing is drawn. Frames fills a world and times batches of 600 steps,
 * for speed and for allocated memory. Copies builds a template of nested parts and times single
 * copies of it. Each has a world of its own, disposed at its end, so the two don't share objects.
 */
namespace Kelu.Benchmarks;

/// <summary>The engine without a window: a busy frame, and the copying of a template.</summary>
static class BenchmarkHeadless
{
    public static void Run()
    {
        Frames();
        Copies();
    }

    static void Frames()
    {
        const int Batch = 600;
        using var world = new World();
        // Each group is a parent with 9 children, so 100 groups make 1,000 objects, and 3 spinners
        // in each make the 300 that update. The floor and the balls come on top.
        for (int group = 0; group < 100; group++)
        {
            var parent = new SceneObject("Group");
            for (int i = 0; i < 9; i++)
            {
                var child = parent.AddChild("Thing", new(i, 0, group));
                child.Add(new MeshRenderer { Mesh = Mesh.Cube });
                if (i < 3) child.Add<Spinner>();
            }
        }
        new SceneObject("Floor").Add(new BoxCollider { Size = new(200, 1, 200) });
        for (int i = 0; i < 20; i++)
        {
            // The balls stand 3 apart with a radius of 0.5, so they start clear of each other.
            var ball = new SceneObject("Ball") { LocalPosition = new(i * 3 - 30, 1 + i * 0.2f, 0) };
            ball.Add(new SphereCollider { Radius = 0.5f });
            ball.Add(new Hopper { Body = ball.Add<RigidBody>() });
        }

        Measure.WarmUp(StepBatch);
        double milliseconds = Measure.Median(9, () => Measure.Milliseconds(StepBatch));
        // A batch that takes 100 ms gives 600 * 1000 / 100 = 6,000 frames a second.
        Measure.Report("1,000 objects, 300 updating, 20 bodies awake", Batch * 1000 / milliseconds, "frames/s", atLeast: 5000);
        // The sum over a whole batch also catches what is allocated only in some frames.
        Measure.Report("  allocated in a frame", Measure.BytesAllocated(StepBatch) / Batch, "bytes", atMost: 0);

        void StepBatch()
        {
            for (int i = 0; i < Batch; i++) world.Step();
        }
    }

    static void Copies()
    {
        using var world = new World();
        var template = SceneObject.Template(() =>
        {
            var root = new SceneObject("Template");
            var parent = root;
            // 29 parts and the root make 30 objects; 29 renderers and 11 spinners make 40
            // components. The report's text names these numbers, so change them together.
            for (int i = 1; i < 30; i++)
            {
                var child = parent.AddChild("Part", new(i, 0, 0));
                child.Add(new MeshRenderer { Mesh = Mesh.Cube });
                if (i <= 11) child.Add(new Spinner { Partner = parent });
                // Parts 1 to 6 hang on the root, 7 to 12 on part 6, and so on, which makes the
                // tree six levels deep.
                if (i % 6 == 0) parent = child;
            }
            return root;
        });

        Measure.WarmUp(() => TimeOneCopy());
        Measure.Report("Copying 30 objects with 40 components", Measure.Median(2001, TimeOneCopy) * 1000, "µs", atMost: 20);

        double TimeOneCopy()
        {
            SceneObject copy = null!;
            double milliseconds = Measure.Milliseconds(() => copy = template.Copy());
            // Cleared away outside the clock, so that thousands of copies don't pile up in the
            // world.
            copy.DestroyAtOnce();
            world.Step();
            return milliseconds;
        }
    }

    sealed class Hopper : Component
    {
        public RigidBody Body = null!;

        protected override void OnFixedStep()
        {
            if (Time.Frame % 30 == 0) Body.Velocity = new(0, 2, 0);
            // Called at every fixed step, so that the body can't fall asleep between two hops and
            // drop out of the load.
            Body.WakeUp();
        }
    }
}
