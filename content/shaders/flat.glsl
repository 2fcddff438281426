// A thing that shines by itself, or that has its light painted on.
void main() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 colour = mix(own.rgb, sky(direction), hidden(distance, direction));
    result = vec4(colour * own.a, own.a);
}
