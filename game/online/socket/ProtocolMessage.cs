/// <summary>The text inside a frame: code, token and JSON, with "&amp;" between them. A text with more or fewer parts has none.</summary>
public sealed class ProtocolMessage
{
    public readonly string? _transcode, _token, _content;

    public ProtocolMessage(string transcode, string content, string token) => (_transcode, _token, _content) = (transcode, token, content);

    public ProtocolMessage(string message)
    {
        if (message.Split('&') is [var transcode, var token, var content])
            (_transcode, _token, _content) = (transcode, token, content);
    }

    public string Message => $"{_transcode}&{_token}&{_content}";

    /// <summary>None unless this is an error that can be read.</summary>
    public ErrorBeans? Error => _transcode == "ERROR" ? RecordJson.Read<ErrorBeans>(_content) : null;
}
