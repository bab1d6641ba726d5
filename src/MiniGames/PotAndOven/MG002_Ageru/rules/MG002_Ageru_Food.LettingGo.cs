namespace Kelu.MiniGames.MG002;

// Out of the hand. What would catch on the rim of the pot, or tip over that of the tray, slips clear of it before it falls.
sealed partial class MG002_Ageru_Food
{
    const float SlipSeconds = 0.12f, Clearance = 0.5f;
    const int Spots = 5;

    /// <summary>How far out from the inner edge of the rim something can still catch on it.</summary>
    const float RimWidth = 1.8f;

    void Drop()
    {
        var place = Object.Position;
        // Raw food was only clicked, or is put back, where its tray is seen. At the height of the hand that is farther in front.
        if (m_sFoodKogeType == 0
            && MG002_Ageru_Sub.OverTrays(place) - m_compAgeruSub.RawTray.Position is { X: > -9 and < 9, Z: > -9 and < 12.5f })
        {
            Tween.Stop(Body);
            Lean();
            Tween.MoveTo(Object, _firstPlace, SlipSeconds, Ease.OutQuad);
            return;
        }

        (m_bFood_Down, m_fFrame_Down) = (true, 0);
        var clear = Onto(m_compAgeruSub.ServingTray, place) ?? Onto(m_compAgeruSub.RawTray, place) ?? IntoPot(place) ?? place;
        if (Vector3.Distance(clear, place) < 0.1f) Fall();
        else Tween.MoveTo(Object, clear, SlipSeconds, Ease.OutQuad).Then(Fall);
    }

    void Fall()
    {
        m_rigidbody_Food.IsKinematic = false;
        m_rigidbody_Food.WakeUp();
    }

    /// <summary>Whatever would touch the rim.</summary>
    Vector3? IntoPot(Vector3 place)
    {
        var way = Object.LocalPosition.WithY(0);
        var box = Object.Get<BoxCollider>()!;
        var nearest = way + Vector3.Clamp(-way, box.Center - box.Size / 2, box.Center + box.Size / 2).WithY(0);
        return nearest.Length() > Tools.Pot.Hollow!.RimRadius + RimWidth ? null : place + InsidePot(way) - way;
    }

    /// <summary>Straight towards the middle of the pot, until all four corners are inside.</summary>
    Vector3 InsidePot(Vector3 place)
    {
        float distance = place.LengthSquared(), reach = Tools.Pot.Hollow!.RimRadius - Clearance, share = 1;
        if (distance == 0) return place;

        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.5f, -0.5f), (-0.5f, 0.5f), (0.5f, -0.5f), (0.5f, 0.5f)])
        {
            var corner = (Whole.Center + Whole.Size * new Vector3(x, 0, z)).WithY(0);
            float along = Vector3.Dot(place, corner), room = reach * reach - corner.LengthSquared();
            share = MathF.Min(share, (MathF.Sqrt(along * along + distance * room) - along) / distance);
        }
        return share * place;
    }

    /// <summary>The whole piece onto the tray, if the player sees its middle over that: near there, and beside the others.</summary>
    Vector3? Onto(SceneObject tray, Vector3 place)
    {
        var surface = (tray.Child(Tray) ?? tray.Child(RawTray))!.Get<BoxCollider>()!.Bounds;
        var seen = MG002_Ageru_Sub.OverTrays(place);
        var offset = Vector3.Abs(seen - surface.Center);
        if (offset.X > surface.Extents.X || offset.Z > surface.Extents.Z) return null;

        // Right at the edge of the blue one it would touch the pink one, too, and count as served.
        float gap = tray == m_compAgeruSub.RawTray ? Clearance : 0;
        var room = Vector3.Max(surface.Extents - Object.Get<BoxCollider>()!.Size / 2 - new Vector3(gap), Vector3.Zero);
        var near = Vector3.Clamp(seen, surface.Center - room, surface.Center + room).WithY(seen.Y);
        return (from x in Enumerable.Range(-Spots, 2 * Spots + 1)
                from z in Enumerable.Range(-Spots, 2 * Spots + 1)
                select (surface.Center + room * new Vector3(x, 0, z) / Spots).WithY(seen.Y))
            .Prepend(near).MinBy(spot => CoveredAt(spot) + Vector3.Distance(spot, near) / 2);
    }

    /// <summary>How much of the other pieces it would cover.</summary>
    float CoveredAt(Vector3 place)
    {
        var box = Object.Get<BoxCollider>()!;
        return m_compAgeruSub.m_listFood.Where(food => food != this && !food.IsEnd_NG()).Sum(food =>
        {
            var other = food.Object.Get<BoxCollider>()!.Bounds;
            var shared = (box.Size + other.Size) / 2 - Vector3.Abs(place + box.Center - other.Center);
            return shared.X > 0 && shared.Z > 0 ? shared.X * shared.Z : 0;
        });
    }
}
