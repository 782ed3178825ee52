const { mkdirSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Writes a resource or an asset of the Android project. */
module.exports = function withAndroidFile(config, path, text) {
  return withDangerousMod(config, [
    'android',
    (project) => {
      const file = join(project.modRequest.platformProjectRoot, 'app/src/main', path);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, text);
      return project;
    },
  ]);
};
