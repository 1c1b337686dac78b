// Graphics drivers and font libraries keep some memory to the end. They stay loaded here, so that the leak
// checker can tell them by name.
extern "C" {
int dlclose(void*) { return 0; }

const char* __lsan_default_suppressions() {
  return "leak:swrast_dri.so\n"
         "leak:libgallium\n"
         "leak:libEGL_mesa.so\n"
         "leak:libfontconfig.so\n";
}
}
