const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;

/** Expo's 512 MB of metaspace aren't enough for a release build, which also lints every package. */
module.exports = function withGradleMemory(config) {
  return withGradleProperties(config, (project) => {
    const memory = '-Xmx4096m -XX:MaxMetaspaceSize=1536m';
    updateAndroidBuildProperty(project.modResults, 'org.gradle.jvmargs', memory);
    return project;
  });
};
