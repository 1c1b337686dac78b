#!/usr/bin/env bash
# command-line.sh GAME: a wrong command line starts nothing.
set -euo pipefail

while read -ra arguments; do
  status=0
  output=$("$1" "${arguments[@]}" 2>&1) || status=$?
  [ "$status" = 2 ]
  [ "$output" = "Usage: $1 [--frames N]" ]
done <<END
--help
--frames
--frames abc
--frames 10x
--frames -1
--frames 10 20
END
