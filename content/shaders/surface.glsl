// A thing of clay in the open air.
#pragma per_vertex
vec4 shade() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 colour = mix(lit(own.rgb, normalize(normal), -direction), sky(direction), hidden(distance, direction));
    return vec4(colour * own.a, own.a);
}
