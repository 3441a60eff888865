using Game.Http;

namespace Game.Net.Api;

/// <summary>Downloads a picture. As with any file, whoever asked gets every outcome; <see cref="GetTexture"/> has the picture, if one came.</summary>
public sealed class TextureRequest(RequestSetting setting, Action<HttpAnswer> onEnded) : FileRequest(setting, onEnded)
{
    public static void Fetch(RequestSetting setting, Action<HttpAnswer> onEnded) => Http.Http.Instance!.Enqueue(new TextureRequest(setting, onEnded));

    public static Texture? GetTexture(HttpAnswer answer) => answer.Content as Texture;

    protected override object Read(byte[] body) => PngReader.Read(body);
}
