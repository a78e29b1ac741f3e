#queue 2800
#depth test
#cull off
#blend premultiplied
// A picture of the winter dress. Its texture is multiplied by its alpha already, its colour is not.
#vertex
#include "surface"

#fragment
in vec2 uv;
in vec4 paint;
uniform sampler2D _MainTex;
out vec4 result;
void main()
{
    result = textureLod(_MainTex, uv, 0.0) * vec4(paint.rgb * paint.a, paint.a);
}
