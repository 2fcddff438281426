// Colours a pixel.
out vec4 result;

#ifdef PER_VERTEX
in vec4 shaded;
void main() { result = shaded; }
#else
void main() { result = shade(); }
#endif
