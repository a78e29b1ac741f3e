/*
 * Computes the invented players from an index, so nothing is stored and the same index gives the
 * same player to each party that asks.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The invented players whom contests, friends and boards share.</summary>
public static class Rivals
{
    public const int FirstId = 5001;

    static readonly string[] names = ["Marina", "Old Chen", "Putri", "Reed", "Bao", "Wulan", "Finn", "Auntie Lu", "Bayu", "Pike", "Mei", "Tomo", "Sari"];

    public sealed record Player(string Avatar, int BookC, int Level, string Name, int UID);

    /// <summary>
    /// Index 14 gives avatar "032", level 37, the name "Old Chen2" and id 5015. The number after
    /// the name begins once the names have all been used.
    /// </summary>
    public static Player At(int index) => new($"{index * 7 % 33:000}", index % 40, 3 + index * 11 % 40,
        names[index % names.Length] + (index < names.Length ? "" : $"{index / names.Length + 1}"), FirstId + index);

    /// <summary>The player as a request names him.</summary>
    public static Player Read(JsonElement record) =>
        Shape.Of(record.GetRawText(), "Avatar:text BookC:0 Level:0 Name:text UID:0").Deserialize<Player>()!;
}
