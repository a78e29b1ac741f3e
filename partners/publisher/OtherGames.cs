/*
 * Serves the list of other games as one signed request and each icon as a picture drawn on demand.
 * A game is known by its place in Names: Entry puts that number into the icon address, and the
 * icon.png handler reads it back to choose colour and layout. The page address in an entry is what
 * jumpApk is expected to open, and there only its beginning is checked.
 */
using SkiaSharp;

namespace Partner;

/// <summary>The publisher's list of his other games, their icons, and the phone that opens their pages.</summary>
public sealed class OtherGames : Party
{
    const int IconSize = 160;

    public List<string> Names { get; } = ["Moon Pond", "Kite Hill", "Tea Train", "Snow Post", "Bee Town", "Owl Chess", "Sky Farm", "Mud Race", "Sun Sails"];

    protected internal override void Open()
    {
        Partners.OnWeb("crossPromotion", "advertios", call =>
        {
            Require(call.Path == "hwpn_advert_wechat/advertios");
            // Compared as text, so the order of the members and the blanks around the id must
            // match too.
            Require(SignedCall.Text(call, Partners.Edition.keys.serviceKey) == $$"""{"appId":" {{SignedCall.GameId}} ","platform":"0"}""");
            return SignedCall.Bare(call.Refuses ? new { code = 100 } : new { code = 101, adverts = new { icon = Names.Select(Entry), open = Array.Empty<int>() } });
        });
        Partners.OnWeb("crossPromotion", "icon.png", call => Icon(int.Parse(call.Query["game"])));
        Partners.OnPhone(Phone.Activity, "jumpApk", call => Require(call.Args is [string page, string] && page.StartsWith("http")));
    }

    /// <summary>A sun over a hill, in a colour of the game's own.</summary>
    static byte[] Icon(int game)
    {
        using var surface = SKSurface.Create(new SKImageInfo(IconSize, IconSize));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Cornsilk };
        // Multiplying by 67 spreads neighbouring games round the colour circle: game 1 gets 67,
        // game 6 gets 402 % 360 = 42.
        float hue = game * 67 % 360;
        surface.Canvas.ClipRoundRect(new(new(0, 0, IconSize, IconSize), IconSize / 5f), antialias: true);
        surface.Canvas.DrawColor(SKColor.FromHsl(hue, 70, 66));
        // The sun stands at x 50, 80 or 110 while the hill's centre goes to 120, 80 or 40, so they
        // move apart. The sun ends at y 84 and the hill begins at 210 - 116 = 94.
        surface.Canvas.DrawCircle(50 + game % 3 * 30, 58, 26, paint);
        paint.Color = SKColor.FromHsl(hue, 60, 38);
        surface.Canvas.DrawCircle(120 - game % 3 * 40, 210, 116, paint);
        using var picture = surface.Snapshot();
        using var file = picture.Encode();
        return file.ToArray();
    }

    /// <summary>
    /// Select passes the place in Names as id, from 0. In updateTime the year counts from 1900 and
    /// the month from 0, so January 2026 is sent as 126 and 0.
    /// </summary>
    object Entry(string gamename, int id) => new
    {
        id,
        rank = id,
        platform = "0",
        isOpen = 1,
        packagename = $"example.game{id}",
        updateTime = new { year = Now.Year - 1900, month = Now.Month - 1, date = Now.Day, time = new DateTimeOffset(Now.Date).ToUnixTimeMilliseconds() },
        iconUrl = $"{Partners.AddressOf("crossPromotion")}/icon.png?game={id}",
        gamename,
        appId = 1000 + id,
        jumpUrl = $"{Partners.AddressOf("pages")}/game{id}",
    };
}
