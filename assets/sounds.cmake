# Plays the tunes and makes the effects; sound_files are the results.
set(sound_files)
file(MAKE_DIRECTORY ${CMAKE_BINARY_DIR}/assets/music ${CMAKE_BINARY_DIR}/assets/sounds)

file(GLOB tunes CONFIGURE_DEPENDS music/*.abc)
foreach(tune ${tunes})
  cmake_path(GET tune STEM name)
  set(sound ${CMAKE_BINARY_DIR}/assets/music/${name}.ogg)
  add_custom_command(
    OUTPUT ${sound}
    COMMAND ${CMAKE_SOURCE_DIR}/tools/render-music ${tune} ${sound}
    DEPENDS ${tune} ${CMAKE_SOURCE_DIR}/tools/render-music
    COMMENT "Playing ${name}")
  list(APPEND sound_files ${sound})
endforeach()
