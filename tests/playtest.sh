#!/usr/bin/env bash
# playtest.sh PLAYTEST: the same commands give the same game, and a wrong one stops it.
set -euo pipefail
playtest=$(realpath "$1")
cd "$(mktemp -d)"
trap 'rm -r "$PWD"' EXIT

play() {
  "$playtest" <<END
touch
seed $2
cat 2
helper fire
set progress 3 4
expect variable6=12 item12=1 progress3=4
room -1 8
frames 60
hold right
frames 150
shot $1.png
state
END
}
play first 7 >first
play second 7 >second
cmp first second
cmp first.png second.png
grep -q "frame=210 state=LevelState room=-1 level=IS_PLAYING_STATE cat=2 " first

while IFS=: read -r command message; do
  printf 'frames 3\n%s\nstate\n' "$command" >wrong
  status=0
  "$playtest" wrong >output 2>&1 || status=$?
  [ "$status" = 2 ]
  [ "$(cat output)" = "line 2: $message" ]
done <<END
frames many:not a number: many
cat 6:no cat 6
set variable 0 6:no cat 6
END
