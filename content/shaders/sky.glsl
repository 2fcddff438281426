void main() {
    result = vec4(sky(normalize(way)), 1.0);
}
