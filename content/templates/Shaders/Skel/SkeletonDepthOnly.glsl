// Nothing to be seen; but what is drawn behind a figure later stays hidden by it.
#pragma blend Opaque
in vec2 uv;
in vec4 color;
out vec4 result;

uniform sampler2D picture;

void main()
{
    if (texture(picture, uv).a * color.a < 0.5)
        discard;
    result = vec4(0.0);
}
