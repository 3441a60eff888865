// Puts a picture out of focus.
#pragma value _Radius 10
in vec2 uv;
in vec4 color;
out vec4 result;

uniform sampler2D picture;
uniform float _Radius;

const int samples = 32;
const float goldenAngle = 2.39996;

void main()
{
    vec2 pixel = _Radius / vec2(textureSize(picture, 0));
    vec3 sum = vec3(0.0);
    for (int i = 0; i < samples; i++)
    {
        float angle = float(i) * goldenAngle;
        sum += texture(picture, uv + vec2(cos(angle), sin(angle)) * sqrt((float(i) + 0.5) / float(samples)) * pixel).rgb;
    }
    result = vec4(sum / float(samples), 1.0) * color;
}
