# Plays the tunes and makes the effects; sound_files are the results.
set(sound_files)
set(sound_dir ${CMAKE_BINARY_DIR}/assets)
file(MAKE_DIRECTORY ${sound_dir}/music ${sound_dir}/sounds)

set(kept ${CMAKE_SOURCE_DIR}/tools/kept)
set(render_music ${CMAKE_SOURCE_DIR}/tools/render-music)
set(render_sound ${CMAKE_SOURCE_DIR}/tools/render-sound)

file(GLOB tunes CONFIGURE_DEPENDS music/*.abc)
foreach(tune ${tunes})
  cmake_path(GET tune STEM name)
  add_custom_command(
    OUTPUT ${sound_dir}/music/${name}.ogg
    COMMAND ${kept} ${sound_dir}/music/${name}.ogg ${tune} ${render_music} --
            ${render_music} ${tune} ${sound_dir}/music/${name}.ogg
    DEPENDS ${tune} ${render_music}
    COMMENT "Playing ${name}")
  list(APPEND sound_files ${sound_dir}/music/${name}.ogg)
endforeach()

file(GLOB families CONFIGURE_DEPENDS sounds/*.txt)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${families})  # they name the effects
set(timbres ${CMAKE_CURRENT_LIST_DIR}/sounds/timbres.txt)
foreach(family ${families})
  file(STRINGS ${family} lines REGEX "^Sound")
  foreach(line ${lines})
    string(REGEX MATCH "^[A-Za-z0-9]+" name "${line}")
    add_custom_command(
      OUTPUT ${sound_dir}/sounds/${name}.ogg
      COMMAND ${kept} ${sound_dir}/sounds/${name}.ogg ${family} ${timbres} ${render_sound} --
              ${render_sound} ${family} ${name} ${sound_dir}/sounds/${name}.ogg
      DEPENDS ${family} ${timbres} ${render_sound}
      COMMENT "Making ${name}")
    list(APPEND sound_files ${sound_dir}/sounds/${name}.ogg)
  endforeach()
endforeach()

# The game's tables and the files name the same sounds.
file(READ ${CMAKE_SOURCE_DIR}/src/SoundEffects.h table)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/src/SoundEffects.h)
string(REGEX MATCHALL "\"Sound[A-Za-z0-9]+" wanted "${table}")
list(TRANSFORM wanted REPLACE "\"(.*)" "${sound_dir}/sounds/\\1.ogg")
set(missing ${wanted})
list(REMOVE_ITEM missing ${sound_files})
set(unused ${sound_files})
list(FILTER unused EXCLUDE REGEX "/music/")
list(REMOVE_ITEM unused ${wanted})
if(missing OR unused)
  message(FATAL_ERROR "No file makes: ${missing}\nNo table names: ${unused}")
endif()
