// The game that a player downloads talks to nobody.
public sealed partial class Overseer
{
    List<string> knocks = ListenAtDoors();

    /// <summary>From now until the next start, lists every request, connection and ping.</summary>
    public static List<string> ListenAtDoors()
    {
        List<string> heard = [];
        if (Edition.Current.name != "")
            return heard;
        Web.Carrier = request => Knock<byte[]>($"{request.RequestUri}");
        Device.Pinger = Knock<bool>;
        SocketLine.Connecting += heard.Add;
        return heard;

        Task<T> Knock<T>(string where)
        {
            heard.Add(where);
            return Task.FromException<T>(new IOException(where));
        }
    }
}
