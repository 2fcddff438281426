// A thing that shines by itself, or that has its light painted on.
#pragma per_vertex
vec4 shade() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 colour = mix(own.rgb, sky(direction), hidden(distance, direction));
    return vec4(colour * own.a, own.a);
}
