#queue 2400
#cull off
// The painting of a tank, seen through moving water. It is drawn after the fish, which spares the pixels behind them.
#vertex
in vec3 vertexPosition;
in vec2 vertexTexCoord;
uniform mat4 mvp;
uniform float time;
uniform vec4 _Color, veil;
out vec2 uv;
out vec3 kept, added;
void main()
{
    vec2 at = vertexTexCoord;
    // The ground and the edges keep still.
    float loose = smoothstep(0.86, 0.45, at.y) * smoothstep(0.0, 0.08, min(at.x, 1.0 - at.x));
    uv = at + loose * vec2(0.0055 * sin(at.y * 17.0 + at.x * 3.0 + time * 1.1), 0.0012 * sin(at.x * 11.0 + time * 0.8));
    // The shafts fan out from a point above the picture.
    float fan = (at.x - 0.42) / (at.y + 0.9);
    float shaft = sin(fan * 31.0 + time * 0.45) + sin(fan * 53.0 - time * 0.33) + sin(fan * 13.0 + time * 0.21);
    vec3 light = _Color.rgb * _Color.a * smoothstep(-0.2, 2.6, shaft) * smoothstep(0.85, 0.0, at.y);
    kept = (1.0 - light) * (1.0 - veil.a);
    added = mix(light, veil.rgb, veil.a);
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
#fragment
in vec2 uv;
in vec3 kept, added;
uniform sampler2D _MainTex;
out vec4 result;
void main()
{
    result = vec4(textureLod(_MainTex, uv, 0.0).rgb * kept + added, 1.0);
}
