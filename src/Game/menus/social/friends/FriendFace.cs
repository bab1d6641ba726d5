namespace Kelu.Game;

/// <summary>The round picture of a friend. A figure stands in for it until it has been loaded.</summary>
public sealed class FriendFace : Component
{
    float _size;
    SpriteRenderer _picture = null!;

    /// <summary>The picture that is on its way; else empty.</summary>
    QZ_FILE_SERVER_DATA?[] _file = [];

    public Color Tint
    {
        set => _picture.Color = value;
    }

    public static FriendFace Build(SceneObject parent, float size, float x = 0, float y = 0)
    {
        var picture = Ui.Image(parent, StandIn(size), x, y, name: nameof(FriendFace));
        return picture.Object.Add(new FriendFace { _size = size, _picture = picture });
    }

    public void Show(string? address)
    {
        // The loader finishes by itself. A parent that is switched off would keep it from that.
        qzFileIO_Server.CancelFileIOServer(_file);
        _file = [];
        _picture.Sprite = StandIn(_size);
        if (string.IsNullOrEmpty(address)) return;
        _file = [null];
        qzFileIO_Server.LoadServer([new(address, QZ_FILEIO_SERVER_TYPE.TEXTURE), new()], _file);
    }

    protected override void OnUpdate()
    {
        if (_file.Length == 0 || qzFileIO_Server.IsFileIOServer_End(_file) == QZ_FILEIO_SERVER_STATE.LOAD) return;
        if (_file[0]?.m_texData is { } picture) _picture.Sprite = Rounded(picture, _size);
        _file = [];
    }

    protected override void OnDestroyed() => qzFileIO_Server.CancelFileIOServer(_file);

    static Sprite StandIn(float size) => Painter.Sprite("UnknownFriend", size, size, p => Frame(p, size, Slabs.Violet.Face, () =>
        p.Picture("bust_in_silhouette", 0.8f * size, y: -0.08f * size, silhouette: Color.White.WithAlpha(0.85f))));

    static Sprite Rounded(Texture picture, float size) => new("Friend", Painter.Texture("Friend", size, size, p =>
        Frame(p, size, Color.White, () =>
        {
            using var image = picture.ToImage();
            p.Image(image);
        })), new(size));

    static void Frame(Painter p, float size, Ink ground, Action paint)
    {
        var circle = Figure.Circle(size / 2 - 1);
        p.Fill(circle, ground).Inside(circle, paint).Pen(Figure.Circle(size / 2 - 2), Color.White, 2.5f);
    }
}
