const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

/**
 * Writes the settings of Branch's SDK. It would look up the link that started the app before any
 * JavaScript listens, and iOS would lose that link: this makes it wait for the first listener.
 */
module.exports = function withBranch(config, { key }) {
  const settings = JSON.stringify({ branchKey: key, deferInitForPluginRuntime: true });
  const withAndroid = withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/assets');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'branch.json'), settings);
      return project;
    },
  ]);
  return withXcodeProject(withAndroid, (project) => {
    const { platformProjectRoot, projectName } = project.modRequest;
    const filepath = `${projectName}/branch.json`;
    writeFileSync(join(platformProjectRoot, filepath), settings);
    project.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath,
      groupName: projectName,
      project: project.modResults,
      isBuildFile: true,
    });
    return project;
  });
};
