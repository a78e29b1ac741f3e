#queue 2600
#blend additive
#depth test
#cull off
// The net of light that the surface throws on the ground.
#vertex
#include "picture"
#fragment
in vec2 uv;
uniform float time;
uniform vec4 _Color;
out vec4 result;
// Nearly a sine, at a fraction of its cost in software.
vec2 wave(vec2 turns)
{
    vec2 t = fract(turns) * 2.0 - 1.0;
    return 4.0 * t * (1.0 - abs(t));
}
void main()
{
    vec2 p = vec2((uv.x - 0.5) * 3.4, -4.6) / (uv.y * 0.7 + 0.75);
    p += 0.17 * wave(p.yx * 0.83 + time * vec2(0.13, 0.17));
    vec2 lines = wave(vec2(p.x + p.y * 0.6, p.y - p.x * 0.45) + time * vec2(0.05, -0.07));
    float net = max(0.0, 1.0 - abs(lines.x + lines.y) * 1.6);
    result = vec4(_Color.rgb, _Color.a * net * net * min(uv.y * 2.2, 1.0));
}
