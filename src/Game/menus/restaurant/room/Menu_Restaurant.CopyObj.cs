using static Kelu.Game.Menu_Restaurant_Parts;

namespace Kelu.Game;

public sealed partial class Menu_Restaurant
{
    /// <summary>
    /// A piece that has been lifted, with the chair or table that belongs to it. Its copies follow the finger, marks on the floor
    /// show where they would stand, and a little board asks what to do with them.
    /// </summary>
    public sealed partial class COPY_OBJ : Component
    {
        const float Height = 5, HopHeight = 5;

        static readonly float HopFrames = qzSysDef.qzCHG_FPS60(10);
        static readonly Color Fits = Palette.Mint, Collides = Palette.Cherry;

        /// <summary>The piece, and its partner or null; then what is shown of them meanwhile.</summary>
        public readonly SceneObject?[] m_baseObj = new SceneObject?[2], m_copyObj = new SceneObject?[2],
            m_hitPanel = new SceneObject?[2];

        public SceneObject m_movObj = null!, m_hitObj = null!;

        /// <summary>How many pieces are in the way, and whether it reaches out of the room.</summary>
        public int m_hit;

        public bool m_out;

        Menu_Restaurant _restaurant = null!;
        DesignBoard _board = null!;
        (int X, int Y) _cell;
        int _turns;
        Vector3? _grabbed;
        bool _isDown;

        static Camera Eye => SceneCameras.Main!;

        public static COPY_OBJ CreateCopyParts(Menu_Restaurant restaurant, SceneObject part)
        {
            var copy = restaurant.m_Base_Floor.AddChild("copy", part.LocalPosition.WithY(Height));
            var lifted = new COPY_OBJ { _restaurant = restaurant, m_movObj = copy.AddChild("move"),
                m_hitObj = copy.AddChild("hitObj") };
            lifted.Take(0, part, part);
            if (restaurant.PartsInRoom.FirstOrDefault(other => IsGetPosObjDat(part.Get<ObjDat>()!, other)) is { } partner)
                lifted.Take(1, partner.Object, part);
            copy.Add(lifted);
            lifted._board = DesignBoard.Build(restaurant.Object);
            lifted.Settle();
            return lifted;
        }

        /// <summary>Whether the player is done with it.</summary>
        public bool IsPutDown() => _isDown && _board == null;

        /// <summary>From now on it follows the finger that is down.</summary>
        public void Grab()
        {
            _restaurant.m_CameraMove.Pause();
            _grabbed = PointUnderFinger() - Object.LocalPosition;
        }

        protected override void OnUpdate()
        {
            if (_isDown) return;
            if (BackKey.IsFor(this))
            {
                PutBack();
                return;
            }
            if (_board.CleanButton.IsButtonTouch())
            {
                Discard();
                return;
            }
            if (_board.RollButton.IsButtonTouch())
            {
                _turns = (_turns + 1) % 4;
                SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN, 0.5f);
            }
            else if (_board.OkButton.IsButtonTouch() && m_hit == 0 && !m_out)
            {
                Place();
                return;
            }
            else FollowFinger();
            Settle();
        }

        void Take(int index, SceneObject part, SceneObject first)
        {
            m_baseObj[index] = part;
            var place = part.LocalPosition - first.LocalPosition;
            m_copyObj[index] = part.Copy(m_movObj).At(place);
            var (width, depth) = Footprint.SizeOf(part);
            m_hitPanel[index] = _restaurant.m_Asset.m_Ok.Copy(m_hitObj).At(place).Turned(0, part.LocalAngles.Y, 0);
            m_hitPanel[index]!.Children[0].At(-(width - 1) * GRID_SIZE / 2, 0, (depth - 1) * GRID_SIZE / 2)
                .Scaled(width, 1, depth);
            part.Active = false;
        }

        void FollowFinger()
        {
            if (_grabbed is { } offset && qzInput.IsTpDat())
            {
                Object.LocalPosition = (PointUnderFinger() - offset).WithY(Height);
            }
            else if (_grabbed != null)
            {
                _grabbed = null;
                _restaurant.m_CameraMove.Resume();
            }
            else if (qzInput.IsTpDatJust() && !_board.IsTouched && qzCommon.chkTPcellJust(m_movObj))
            {
                Grab();
            }
        }

        Vector3 PointUnderFinger()
        {
            var touch = qzInput.GetTpDat().Point;
            var hit = qzScreenUtil.qzGetPointOfWorld(Eye, touch.X, touch.Y, new(0, Height, 0));
            return Object.Parent!.PointFromWorld(hit.m_vec3HitPosition);
        }

        /// <summary>Finds the nearest cell within the room, and whether the piece fits there.</summary>
        void Settle()
        {
            var room = getMyFieldNow(0);
            var place = Object.LocalPosition / GRID_SIZE;
            _cell = (Math.Clamp((int)MathF.Round(place.Z), 0, room.X - 1), Math.Clamp((int)MathF.Round(place.X), 0, room.Y - 1));
            m_movObj.LocalAngles = m_hitObj.LocalAngles = new(0, 90 * _turns, 0);
            m_hitObj.LocalPosition = (PlaceOf(_cell.X, _cell.Y) - Object.LocalPosition).WithY(0.4f - Height);

            var cells = m_baseObj.Index().Where(static part => part.Item != null)
                .SelectMany(part => Footprint.Of(part.Item!, CellOf(part.Index), RotationOf(part.Index))).ToList();
            m_out = cells.Exists(cell => cell.X < 0 || cell.Y < 0 || cell.X >= room.X || cell.Y >= room.Y);
            m_hit = _restaurant.PartsInRoom.Count(other => other.Object.Active && Footprint.Of(other).Any(cells.Contains))
                + Footprint.Fixed.Count(cells.Contains);
            bool fits = m_hit == 0 && !m_out;
            qzModel_Material.SetColor_AllRendersEx(m_hitObj, (fits ? Fits : Collides).WithAlpha(0.75f));
            _board.Follow(Object, fits);
        }

        int RotationOf(int index) => (m_baseObj[index]!.Get<ObjDat>()!.bfDat.rot + _turns) % 4;

        (int X, int Y) CellOf(int index)
        {
            var offset = m_copyObj[index]!.LocalPosition / GRID_SIZE;
            var (x, y) = Footprint.Turned((int)MathF.Round(offset.Z), (int)MathF.Round(offset.X), _turns);
            return (_cell.X + x, _cell.Y + y);
        }
    }
}
