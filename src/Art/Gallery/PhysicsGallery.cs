/*
 * Builds a playground on the counter: a moving pan with dice, peas that fall through a ring
 * towards a bowl, and bouncing tomatoes. The counter carries the gravity, the floor and the tap
 * handler. The loose food hangs from the counter too, so pan and bowl act on it through contact
 * alone. Tossing drives the pan in the fixed step, Pulsing answers what enters the ring, and
 * Flicking turns a tap into a push.
 */
namespace Kelu.Art;

/// <summary>
/// The gallery page of physics: a pan that tosses its dice, a bowl that catches peas, a trigger and a ray cast.
/// </summary>
sealed class PhysicsGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Physics", Page);

    static void Page()
    {
        var counter = GalleryPage.Counter("Physics: tap the food", distance: 135);
        counter.Add(new SceneGravity { Strength = 70 });
        counter.Add(new BoxCollider { Center = new(0, -5, 0), Size = new(900, 10, 900) });
        counter.Add<Flicking>();
        TossingPan(counter, new(15, 2, 3));
        BowlOfPeas(counter, new(-13, 0, -1));
        for (int i = 0; i < 3; i++)
        {
            // A collider without sizes fits the mesh.
            var tomato = Foods.Whole(counter, Foods.Tomato).At(-5 - i * 7.5f, 8 + i * 9, 18).Scaled(0.7f);
            tomato.Add(new MeshCollider { Convex = true, Material = new(Bounciness: 0.8f) });
            tomato.Add(new RigidBody { AngularDrag = 4, Interpolation = Interpolation.Interpolate });
        }
    }

    // A body owns the colliders below it: a disc and a ring of boxes are far cheaper than the pan's triangles.
    static void TossingPan(SceneObject counter, Vector3 place)
    {
        var pan = Tools.Pan.Build(counter).At(place).Turned(0, -25, 0);
        pan.Add(new RigidBody { IsKinematic = true, Interpolation = Interpolation.Interpolate });
        pan.Add(new CylinderCollider { Center = new(0, -0.5f, 0), Radius = 10, Height = 2 });
        // Twelve walls close the ring: at 9.8 from the centre a width of about 5.25 would just
        // meet the neighbours, and 5.4 overlaps a little. A wider angle step needs wider boxes.
        for (int angle = 0; angle < 360; angle += 30)
            pan.AddChild("Wall").Turned(0, angle, 0).Add(new BoxCollider { Center = new(0, 5, 9.8f), Size = new(5.4f, 10, 2) });
        pan.Add<Tossing>();

        Food[] foods = [Foods.Carrot, Foods.Pepper, Foods.PeeledPotato, Foods.Ham];
        for (int i = 0; i < 16; i++)
        {
            // Adding the row number shifts the foods by one in each row of four: row 0 starts with
            // carrot and row 1 with pepper, so no die has its own kind straight behind it.
            var food = foods[(i + i / 4) % foods.Length];
            var die = counter.Part("Die", food.Material, Meshes.Of(food, it => it.Dice().Scale(1.6f)));
            die.At(place + new Vector3(i % 4 * 3 - 4.5f, 3 + i * 0.3f, i / 4 * 3 - 4.5f)).Turned(i * 40, i * 70, 0);
            die.Add<BoxCollider>();
            die.Add(new RigidBody { Interpolation = Interpolation.Interpolate });
        }
    }

    static void BowlOfPeas(SceneObject counter, Vector3 place)
    {
        var bowl = Tools.Bowl.Build(counter).At(place);
        bowl.Add<MeshCollider>();

        var gate = counter.Part("Gate", Materials.Enamel, () => Shape.Torus(3.4f, 0.5f).Paint(Palette.Sunshine));
        gate.At(place + new Vector3(2, 13, 0)).Add(new CylinderCollider { IsTrigger = true });
        gate.Add<Pulsing>();

        for (int i = 0; i < 24; i++)
        {
            var pea = counter.Part("Pea", Materials.Vegetable, () => Shape.Ball(1.2f).Paint(Palette.Pea));
            // The peas start in a loose column, 7 apart and from 4 to 165 above the ring, so that
            // they arrive one after another.
            pea.At(gate.LocalPosition + new Vector3(Maths.Sin(i * 130), 4 + i * 7, Maths.Cos(i * 130)));
            pea.Add<SphereCollider>();
            pea.Add(new RigidBody { Drag = 2, AngularDrag = 2, Interpolation = Interpolation.Interpolate });
        }
    }

    /// <summary>A kinematic body is steered in the fixed step, so that it carries and throws what lies in it.</summary>
    sealed class Tossing : Component
    {
        /// <summary>
        /// The pan rests until 1.2 seconds, dips to -1, is thrown up to 3 at 1.7 and is back at 0
        /// by 2.1, so the next round begins without a jump.
        /// </summary>
        static readonly Curve<float> Lift = new([0, (1.2f, 0), (1.5f, -1), (1.7f, 3), (2.1f, 0)], 2.1f, Ease.InOutSine);

        Vector3 _home;
        float _time;

        protected override void OnStarted() => _home = Object.Position;

        protected override void OnFixedStep()
        {
            _time = (_time + Time.Delta) % 2.1f;
            var body = Object.Get<RigidBody>()!;
            body.MovePosition(_home + Vector3.UnitY * Lift.At(_time));
            // The -25 repeats the pan's turn in TossingPan; another angle here would twist the pan
            // away from how it was placed. The tilt peaks at 1.2 * 3 = 3.6 degrees.
            body.MoveRotation(Rotations.Euler(1.2f * Lift.At(_time), -25, 0));
        }
    }

    sealed class Pulsing : Component, ITriggerListener
    {
        public void OnTriggerEnter(Collider other)
        {
            // Something can enter while the last pulse still runs, so that tween is stopped before
            // the scale is set again.
            Tween.Stop(Object);
            Tween.ScaleTo(Object.Scaled(1.2f), Vector3.One, 0.25f, Ease.OutQuad);
        }
    }

    sealed class Flicking : Component
    {
        protected override void OnUpdate()
        {
            foreach (var touch in Input.Touches)
            {
                if (touch.Phase != TouchPhase.Began) continue;
                // The ray takes in what lies behind the first hit as well. A collider without a
                // body, such as the floor's, is passed over.
                foreach (var hit in Physics.CastAll(Camera.Showing(Object.Layer)!.ScreenRay(touch.Position)))
                    hit.Collider.Body?.AddForceAt(new(0, 35, 0), hit.Point, ForceMode.VelocityChange);
            }
        }
    }
}
