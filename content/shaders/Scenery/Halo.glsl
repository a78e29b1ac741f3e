#queue 2950
#blend premultiplied
#depth test
#cull off
// The warm air round a boat's lamps.
#vertex
#include "picture"
#fragment
in vec2 uv; // from the middle
out vec4 finalColor;
uniform float lamp;
void main()
{
    float away = length(uv) * 1.05;
    float light = min(1.0, pow(max(0.0, 1.0 - away), 2.4) * 0.8 + 1.0 - smoothstep(0.12, 0.30, away));
    finalColor = vec4(vec3(1.0, 0.62, 0.26) * light * lamp * 0.6, 0.0);
}
