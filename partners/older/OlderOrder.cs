namespace Partner;

/// <summary>An order as one of the older stores reads it from its arguments.</summary>
/// <param name="Fen">0 for a store that knows the price by a pay code.</param>
public sealed record OlderOrder(string Id, int Fen)
{
    /// <param name="kinds">
    /// A letter for each. Texts: t any, o the order's id, g the game's id, n the address for the notice, and the price in f fen, d tenths or y yuan.
    /// Whole numbers: w any, and the price in F fen or Y yuan. A fraction: x the price in fen.
    /// </param>
    public static OlderOrder Read(Partners partners, object?[] args, string kinds)
    {
        if (args.Length != kinds.Length || !args.Zip(kinds).All(pair => Fits(pair.First, pair.Second)))
            throw new InvalidDataException($"expected an order of the form {kinds}, not {string.Join('|', args)}");
        int price = kinds.IndexOfAny([.. "fdyFYx"]);
        decimal fen = price < 0 ? 0 : Convert.ToDecimal(args[price]) * kinds[price] switch { 'y' or 'Y' => 100, 'd' => 10, _ => 1 };
        return new(kinds.Contains('o') ? (string)args[kinds.IndexOf('o')]! : "", (int)fen);

        bool Fits(object? value, char kind) => kind switch
        {
            'w' or 'F' or 'Y' => value is int or long,
            'x' => value is float,
            'o' => value is string and not "",
            'g' => value is SignedCall.GameId,
            'n' => value is string address && address.StartsWith(partners.Edition.addresses.payNotify + "/") && address.EndsWith(".jsp"),
            _ => value is string,
        };
    }

    /// <summary>Takes the money, unless the call is meant to fail.</summary>
    /// <returns>The state for the reply.</returns>
    public int Settle(Partners partners, PhoneCall call)
    {
        int state = call.Outcome(0, 1, -1);
        // One store is given the game's id behind the order's.
        if (state == 0 && Id != "")
            partners.Party<OrderBook>().Charge(Id.Split('_')[0], Fen);
        return state;
    }
}
