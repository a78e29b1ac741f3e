#depth off
#cull off

#vertex
#include "picture"

#fragment
in vec2 uv;
uniform sampler2D _MainTex;
out vec4 result;

void main()
{
    result = vec4(texture(_MainTex, uv).rgb, 1.0);
}
