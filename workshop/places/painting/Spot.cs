namespace Workshop.Places;

/// <summary>One thing to paint: where its foot stands, how large, in which colours, how deep in the haze (0 near, 1 gone).</summary>
readonly record struct Spot(float X, float Y, float Size, Vector3 Colour, Vector3 Second, float Far, Recipe Recipe);
