#queue 2020
#cull off
// The painted shore and sky at two hours at once, so that dusk can fall slowly.
#vertex
#include "picture"
#fragment
in vec2 uv;
out vec4 finalColor;
uniform sampler2D _MainTex, _Texture2;
uniform float _Blend;
const float band = 0.3;     // the share of the picture, from its top, that holds nothing but sky
void main()
{
    // The picture is folded at its sides, and its plain sky again and again above it: no camera finds an edge.
    vec2 at = vec2(1.0 - abs(mod(uv.x, 2.0) - 1.0), uv.y < 0.0 ? band - abs(mod(-uv.y, 2.0 * band) - band) : uv.y);
    vec3 colour = textureLod(_MainTex, at, 0.0).rgb;
    if (_Blend > 0.0)
        colour = mix(colour, textureLod(_Texture2, at, 0.0).rgb, _Blend);
    finalColor = vec4(colour, 1.0);
}
