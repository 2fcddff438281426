// A thing of clay in the open air.
void main() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
    result = vec4(hazed(lit(own.rgb, normalize(normal), -direction), distance, direction) * own.a, own.a);
}
