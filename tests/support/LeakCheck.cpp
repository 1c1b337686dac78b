// Graphics drivers and font libraries keep some memory to the end. They stay loaded here, so that the leak
// checker can tell them by name.
extern "C" {
int dlclose(void*) { return 0; }

// The checker guesses where a driver's threads keep their variables, and now and then crashes on a wrong
// guess.
const char* __asan_default_options() { return "intercept_tls_get_addr=0"; }

const char* __lsan_default_suppressions() {
  return "leak:swrast_dri.so\n"
         "leak:libgallium\n"
         "leak:libEGL_mesa.so\n"
         "leak:libfontconfig.so\n";
}
}
