const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  IOSConfig,
  withAndroidManifest,
  withInfoPlist,
  withXcodeProject,
} = require('expo/config-plugins');
const withAndroidFile = require('./withAndroidFile');

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
const { removeMetaDataItemFromMainApplication } = AndroidConfig.Manifest;
const KEY = 'io.branch.sdk.BranchKey';

/**
 * The SDK would look up the link that started the app before any JavaScript listens, and iOS would lose
 * that link: this makes it wait for the first listener.
 */
const SETTINGS = JSON.stringify({ deferInitForPluginRuntime: true });

const withKeys = (config, { key, domains }) => {
  const withAndroid = withAndroidManifest(config, (project) => {
    const application = getMainApplicationOrThrow(project.modResults);
    if (key) addMetaDataItemToMainApplication(application, KEY, key);
    else removeMetaDataItemFromMainApplication(application, KEY);
    return project;
  });
  return withInfoPlist(withAndroid, (project) => {
    const plist = project.modResults;
    // Prebuild may run over an existing project.
    delete plist.branch_key;
    delete plist.branch_universal_link_domains;
    if (key) plist.branch_key = { live: key };
    if (domains.length > 0) plist.branch_universal_link_domains = domains;
    return project;
  });
};

/** Writes the settings of Branch's SDK: its key, and the domains of its links. */
module.exports = function withBranch(config, settings) {
  const withAndroid = withAndroidFile(withKeys(config, settings), 'assets/branch.json', SETTINGS);
  return withXcodeProject(withAndroid, (project) => {
    const { platformProjectRoot, projectName } = project.modRequest;
    const filepath = `${projectName}/branch.json`;
    writeFileSync(join(platformProjectRoot, filepath), SETTINGS);
    project.modResults = IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath,
      groupName: projectName,
      project: project.modResults,
      isBuildFile: true,
    });
    return project;
  });
};
