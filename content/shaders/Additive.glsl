#queue 3000
#depth test
#cull off
#blend additive

#vertex
#include "surface"

#fragment
in vec2 uv;
in vec4 paint;
uniform sampler2D _MainTex;
out vec4 result;

void main()
{
    result = texture(_MainTex, uv) * paint;
}
