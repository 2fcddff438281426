// Places a mesh: once for every instance, all of them relative to the eye.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 direction;
layout(location = 2) in vec2 place;
layout(location = 3) in vec4 colour;
layout(location = 4) in vec4 rowX;
layout(location = 5) in vec4 rowY;
layout(location = 6) in vec4 rowZ;
layout(location = 7) in vec4 instanceTint;

uniform mat4 view;
uniform vec4 tint;
uniform vec4 offset;

#ifdef PER_VERTEX
out vec4 shaded;
#endif

void main() {
    vec4 point = vec4(position, 1.0);
    way = vec3(dot(rowX, point), dot(rowY, point), dot(rowZ, point));
    // Normals turn by the cofactor matrix, which keeps them upright on their surface under uneven scale.
    vec3 x = cross(rowY.xyz, rowZ.xyz), y = cross(rowZ.xyz, rowX.xyz), z = cross(rowX.xyz, rowY.xyz);
    normal = vec3(dot(x, direction), dot(y, direction), dot(z, direction)) * (dot(rowX.xyz, x) < 0.0 ? -1.0 : 1.0);
    paint = colour * instanceTint * tint;
    uv = place + offset.xy;
    gl_Position = view * vec4(way, 1.0);
#ifdef PER_VERTEX
    shaded = shade();
#endif
}
