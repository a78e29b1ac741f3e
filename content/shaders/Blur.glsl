// Smears along _Step; once across and once upwards is a round blur.
#depth off
#cull off

#vertex
#include "picture"

#fragment
in vec2 uv;
uniform sampler2D _MainTex;
uniform vec2 _Step;
out vec4 result;

void main()
{
    vec4 sum = vec4(0.0);
    for (int i = -4; i <= 4; i++)
        sum += texture(_MainTex, uv + _Step * float(i) / 4.0) * float(5 - abs(i));
    result = sum / 25.0;
}
