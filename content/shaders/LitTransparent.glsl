#queue 3000
#blend alpha

#vertex
#include "surface"

#fragment
#include "lighting"
in vec2 uv;
in vec3 normal, place;
in vec4 paint;
uniform sampler2D _MainTex;
out vec4 result;

void main()
{
    vec4 skin = texture(_MainTex, uv) * paint;
    result = vec4(shoulder(skin.rgb * lightAt(place, normalize(normal))), skin.a);
}
