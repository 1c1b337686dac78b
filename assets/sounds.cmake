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
set(tables ${CMAKE_SOURCE_DIR}/src/SoundEffects.h ${CMAKE_SOURCE_DIR}/src/MusicPieces.h)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${tables})
set(named)
foreach(table ${tables})
  file(READ ${table} text)
  string(REGEX MATCHALL "\"(Sound|Music)[A-Za-z0-9]+" names "${text}")
  list(APPEND named ${names})
endforeach()
list(TRANSFORM named REPLACE "\"" "")
list(TRANSFORM sound_files REPLACE "^.*/(.*).ogg$" "\\1" OUTPUT_VARIABLE made)
set(missing ${named})
list(REMOVE_ITEM missing ${made})
set(unused ${made})
list(REMOVE_ITEM unused ${named})
if(missing)
  message(FATAL_ERROR "No line in assets/sounds/*.txt or tune in assets/music/ makes these: ${missing}")
elseif(unused)
  message(FATAL_ERROR "Neither src/SoundEffects.h nor src/MusicPieces.h names these: ${unused}")
endif()
