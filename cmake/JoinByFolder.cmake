# join_by_folder(TARGET [APART REGEX]): compiles the files of a folder as one, so that they read their headers and make
# their templates once. What a file keeps to itself then needs a name that no other file of its folder uses. Folders
# whose files name alike things alike stay apart.
option(JOIN_SOURCES "Compile each folder as one" ON)

function(join_by_folder target)
  if(NOT JOIN_SOURCES)
    return()
  endif()
  cmake_parse_arguments(PARSE_ARGV 1 join "" "APART" "")
  set_target_properties(${target} PROPERTIES UNITY_BUILD ON UNITY_BUILD_MODE GROUP)
  target_compile_options(${target} PRIVATE -Wno-subobject-linkage)  # a joined file's own types look like a header's
  get_target_property(sources ${target} SOURCES)
  foreach(source ${sources})
    cmake_path(RELATIVE_PATH source BASE_DIRECTORY ${CMAKE_SOURCE_DIR} OUTPUT_VARIABLE path)
    cmake_path(GET path PARENT_PATH folder)
    if(NOT join_APART OR NOT folder MATCHES "^(${join_APART})$")
      string(MAKE_C_IDENTIFIER ${folder} group)
      set_source_files_properties(${source} PROPERTIES UNITY_GROUP ${group})
    endif()
  endforeach()
endfunction()
