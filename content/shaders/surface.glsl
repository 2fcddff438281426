// A thing of clay in the open air.
void main() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 colour = mix(lit(own.rgb, normalize(normal), -direction), sky(direction), hidden(distance, direction));
    result = vec4(colour * own.a, own.a);
}
