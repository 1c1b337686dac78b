# embed_files(TARGET FILE...): an object library that holds the files, each under the name that is left when the
# path up to "assets/" is taken away. src/platform/Embedded.h finds them.
function(embed_files target)
  set(names)
  foreach(file ${ARGN})
    string(REGEX REPLACE "^.*/assets/" "" name ${file})
    list(APPEND names "${name}|${file}")
  endforeach()
  list(SORT names)  # the reader searches by halves
  set(data)
  set(table)
  set(index 0)
  foreach(entry ${names})
    string(REPLACE "|" ";" entry ${entry})
    list(GET entry 0 name)
    list(GET entry 1 file)
    string(APPEND data "name${index}: .asciz \"${name}\"\n.balign 16\nstart${index}: .incbin \"${file}\"\nend${index}:\n")
    string(APPEND table ".quad name${index}, start${index}, end${index}\n")
    math(EXPR index "${index} + 1")
  endforeach()
  set(source ${CMAKE_CURRENT_BINARY_DIR}/${target}.S)
  file(CONFIGURE OUTPUT ${source} @ONLY CONTENT [[
.section .rodata
@data@
.section .data.rel.ro, "aw"
.balign 8
.global embeddedFiles
embeddedFiles:
@table@
.global embeddedFilesEnd
embeddedFilesEnd:
.section .note.GNU-stack, "", %progbits
]])
  add_library(${target} OBJECT ${source})
  set_source_files_properties(${source} PROPERTIES OBJECT_DEPENDS "${ARGN}")
endfunction()
