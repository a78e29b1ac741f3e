#vertex
// The formula of FishBody.Bent, with the normals turned along. The snout is at z = 0, the root of the tail at z = -1.
// Vertex colours: red is the flap of paired fins, green the flutter of edges.
in vec3 vertexPosition;
in vec2 vertexTexCoord;
in vec3 vertexNormal;
in vec4 vertexColor;
uniform mat4 mvp;
uniform mat4 matModel;
uniform vec4 wave;   // reach, waves, head, phase
uniform vec4 bend;   // curl, arch, wing, pulse
uniform float flap;
out vec2 uv;
out vec3 normal;
out vec3 place;

void main()
{
    vec3 p = vertexPosition, n = vertexNormal;
    // What sticks out before the snout goes on straight.
    float t = -p.z, q = max(t, 0.0), far = (q - 0.35) * (q - 0.35) + 0.7 * (q - t);
    float reach = wave.x * (wave.z + (1.0 - wave.z) * q * q), turn = wave.y * t - wave.w;
    // Each cross-section turns with the slope of the curve, or the body would shear and look thin.
    float slope = -(wave.x * (1.0 - wave.z) * 2.0 * q * sin(turn) + reach * wave.y * cos(turn) + bend.x * 2.0 * (q - 0.35));
    float c = inversesqrt(1.0 + slope * slope), s = slope * c;
    p.xy *= 1.0 + bend.w * sin(wave.w - 2.0 * t);
    float lift = bend.y * far + bend.z * p.x * p.x * 6.0 * sin(wave.w - 2.5 * t);
    float side = reach * sin(turn) + bend.x * far;
    float loose = flap * (vertexColor.r * sin(wave.w * 1.3 + t * 4.0) + vertexColor.g * 0.7 * sin(wave.w * 1.7 + t * 14.0 + p.y * 9.0));
    p = vec3(p.x * c + side + loose, p.y + lift + vertexColor.r * loose, p.z - p.x * s);
    uv = vertexTexCoord;
    normal = mat3(matModel) * vec3(n.z * s + n.x * c, n.y, n.z * c - n.x * s);
    place = (matModel * vec4(p, 1.0)).xyz;
    gl_Position = mvp * vec4(p, 1.0);
}

#fragment
// Texture alpha up to 0.7 is gloss, above it the place glows. The lower half of the texture holds the fins.
in vec2 uv;
in vec3 normal;
in vec3 place;
uniform sampler2D _MainTex;
uniform vec4 _Color;
uniform vec4 haze;   // the water before a fish in a tank; alpha is how much it hides
uniform vec3 eye;
uniform float coverage;
out vec4 result;

// A fish brings its own light, from behind the viewer: it is the star at any hour, and on every screen.
const vec3 lamp = vec3(0.339, 0.775, -0.533), lampColour = vec3(0.62, 0.57, 0.46);
const vec3 above = vec3(0.55, 0.62, 0.67), below = vec3(0.45, 0.53, 0.58);

void main()
{
    vec4 skin = texture(_MainTex, uv);
    float glow = max(0.0, (skin.a - 0.72) / 0.28), gloss = glow > 0.0 ? 0.6 : min(skin.a, 0.7) / 0.7;
    vec3 n = normalize(normal), v = normalize(eye - place);
    float fin = step(0.5, uv.y), facing = dot(n, lamp);
    float light = smoothstep(-0.45, 0.95, mix(facing, max(facing, 0.55 * abs(facing) + 0.2), fin));
    vec3 c = skin.rgb * (mix(below, above, n.y * 0.5 + 0.5) + lampColour * light);
    c += lampColour * pow(max(dot(n, normalize(lamp + v)), 0.0), 38.0) * gloss * 0.75;
    // The rim falls to zero at the very outline, or single pixels sparkle.
    float f = 1.0 - clamp(dot(n, v), 0.0, 1.0);
    c += above * f * f * f * (1.0 - f * f) * 1.1 * (1.0 - fin);
    // What glows is brightest where it faces us.
    c = mix(c, skin.rgb * 1.05 + 0.6 * pow(1.0 - f, 5.0), glow);
    // A soft shoulder keeps white bellies from burning out.
    c = min(c, 0.78) + 0.22 * (1.0 - exp(-max(c - 0.78, 0.0) / 0.22));
    result = vec4(mix(c * _Color.rgb, haze.rgb, haze.a), coverage);
}
