vec4 shade() {
    return vec4(sky(normalize(way)), 1.0);
}
