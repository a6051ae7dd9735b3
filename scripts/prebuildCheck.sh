#!/usr/bin/env bash
# Generates both native projects in a copy, so that the working tree stays free of them.
set -euo pipefail
cd "$(dirname "$0")/.."
target=$(mktemp -d)
trap 'rm -rf "$target"' EXIT
git ls-files -z --cached --others --exclude-standard | tar --null -T - -cf - 2>/dev/null | tar -xf - -C "$target"
ln -s "$PWD/node_modules" "$target/node_modules"
cd "$target"
expo prebuild --no-install --platform all >"$target/prebuild.log" 2>&1 || { cat "$target/prebuild.log"; exit 1; }
# The mark before each warning.
if grep '»' prebuild.log; then exit 1; fi
test -f android/app/build.gradle && ls ios/*.xcodeproj/project.pbxproj >/dev/null
echo 'Both native projects were generated.'
