/*
 * Gathers fields and files through chainable calls until WebRequest.Start, once a server is set,
 * has ToContent build the POST body.
 */
namespace Kelu.Engine;

/// <summary>The fields of a form post. With a file among them it travels as a multipart form, else URL-encoded.</summary>
public sealed class WebForm
{
    /// <summary>
    /// A list, so a name added twice is sent twice, in the order of the calls.
    /// </summary>
    readonly List<KeyValuePair<string, string>> _fields = [];
    readonly List<(string Name, byte[] Bytes, string FileName, string MediaType)> _files = [];

    public IReadOnlyList<KeyValuePair<string, string>> Fields => _fields;

    public WebForm Add(string name, string value)
    {
        _fields.Add(new(name, value));
        return this;
    }

    /// <summary>
    /// Keeps the array itself, not a copy, so later changes to it can reach the request.
    /// </summary>
    public WebForm AddFile(string name, byte[] bytes, string fileName, string mediaType = "application/octet-stream")
    {
        _files.Add((name, bytes, fileName, mediaType));
        return this;
    }

    internal HttpContent ToContent()
    {
        if (_files.Count == 0) return new FormUrlEncodedContent(_fields);

        var parts = new MultipartFormDataContent();
        // The media type must be bare, like "image/png"; parameters after a semicolon make its
        // constructor throw.
        foreach (var (name, bytes, fileName, mediaType) in _files)
            parts.Add(new ByteArrayContent(bytes) { Headers = { ContentType = new(mediaType) } }, name, fileName);
        foreach (var (name, value) in _fields) parts.Add(new StringContent(value), name);
        return parts;
    }
}
