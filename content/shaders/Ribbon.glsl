// A line: uv.x runs from -1 to 1 across it, uv.y is its width in pixels.
#blend alpha
#depth off
#cull off

#vertex
#include "surface"

#fragment
in vec2 uv;
in vec4 paint;
out vec4 result;

void main()
{
    result = vec4(paint.rgb, paint.a * min(1.0, (1.0 - abs(uv.x)) * uv.y * 0.5));
}
