#vertex
#include "surface"

#fragment
in vec2 uv;
in vec4 paint;
uniform sampler2D _MainTex;
out vec4 result;

void main()
{
    result = vec4(texture(_MainTex, uv).rgb * paint.rgb, 1.0);
}
