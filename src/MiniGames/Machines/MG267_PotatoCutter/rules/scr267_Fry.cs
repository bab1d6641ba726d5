namespace Kelu.MiniGames.MG267;

/// <summary>The fries of one potato: hidden in it until the cut, then they shoot out onto the tray.</summary>
sealed class scr267_Fry : Component
{
    const float FRY_FRAME_NORMAL = 40;

    /// <summary>In radians a second; it keeps the fries from landing as a neat block.</summary>
    const float Tumble = 5;

    static readonly Vector3 FRY_FORCE_NORMAL = new(-35, 20, 0);

    /// <param name="outlet">Where the machine spits them out.</param>
    public IEnumerator<Wait> Fall(SceneObject tray, SceneObject outlet)
    {
        Object.SetParent(tray);
        (Object.Position, Object.Rotation, Object.LocalScale) = (outlet.Position, outlet.Rotation, outlet.Scale);
        for (int i = 0; i < Object.Children.Length; i++)
        {
            var fry = Object.Children[i];
            fry.Active = true;
            var body = fry.Add(new RigidBody { AngularDrag = 0.6f, Interpolation = Interpolation.Interpolate });
            body.AddForce(FRY_FORCE_NORMAL, ForceMode.VelocityChange);
            body.AngularVelocity = Tumble * new Vector3(0, Shape.Jitter(i) - 0.5f, Shape.Jitter(i, 1) - 0.5f);
        }
        yield return Wait.Seconds(FRY_FRAME_NORMAL / qzSysDef._FPS_UPDATE);
    }

    /// <summary>Lets the fries lie where they are.</summary>
    public void Release_Rigidbody()
    {
        foreach (var fry in Object.Children) fry.Get<RigidBody>()?.Remove();
    }
}
