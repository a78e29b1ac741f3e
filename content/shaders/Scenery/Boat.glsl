// Painted wood in the light of the hour and of one lantern. Vertices with alpha 0 shine by themselves.
#vertex
in vec3 vertexPosition;
in vec2 vertexTexCoord;
in vec3 vertexNormal;
in vec4 vertexColor;
uniform mat4 mvp;
out vec2 uv;
out vec3 normal, spot;
out vec4 paint;
void main()
{
    uv = vertexTexCoord;
    normal = vertexNormal;
    spot = vertexPosition;
    paint = vertexColor;
    gl_Position = mvp * vec4(vertexPosition, 1.0);
}
#fragment
in vec2 uv;
in vec3 normal, spot;
in vec4 paint;
out vec4 finalColor;
uniform sampler2D _MainTex;
uniform vec3 sunDirection, sunColour, skyColour, groundColour, lampPlace;
uniform float lamp;           // 0 off, 1 lit

void main()
{
    vec3 n = normalize(normal);
    vec3 light = mix(groundColour, skyColour, n.y * 0.5 + 0.5) + sunColour * smoothstep(-0.35, 0.95, dot(n, sunDirection));
    light *= 0.84;
    vec3 way = lampPlace - spot;
    float near = dot(way, way);
    light += vec3(1.0, 0.62, 0.28) * lamp * (0.35 + 0.65 * max(0.0, dot(n, way) * inversesqrt(near + 0.001))) * 0.50 / (0.26 + near * 1.6);
    vec3 colour = texture(_MainTex, uv).rgb * paint.rgb * light;
    colour = mix(paint.rgb * (0.55 + 0.65 * lamp), colour, paint.a);
    float top = max(colour.r, max(colour.g, colour.b));
    colour /= 1.0 + max(0.0, top - 0.80) * 0.85;   // bright things keep their colour instead of burning out
    finalColor = vec4(colour, 1.0);
}
