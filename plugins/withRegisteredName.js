const { withAppDelegate, withInfoPlist, withMainActivity } = require('expo/config-plugins');

const SCENES = {
  UIApplicationSupportsMultipleScenes: false,
  UISceneConfigurations: {
    UIWindowSceneSessionRoleApplication: [
      {
        UISceneConfigurationName: 'Default Configuration',
        UISceneDelegateClassName: '$(PRODUCT_MODULE_NAME).SceneDelegate',
      },
    ],
  },
};

/** Keeps what other plugins have put above the call, and the call's name, by which they find the place. */
function moveToScene(code) {
  const generated = /^ *\/\/ @generated begin [\s\S]*@generated end .*\n/m.exec(code)?.[0] ?? '';
  return `${generated}    // SceneDelegate calls factory.startReactNative().\n`;
}

/**
 * The generated native projects launch "main"; this sets the name that index.ts registers. On iOS
 * a scene delegate launches it: an app built with the iOS 27 SDK ends at launch without one.
 */
module.exports = function withRegisteredName(config, { name }) {
  // Prebuild may run over an existing project.
  const edit = (result, changes) => (project) => {
    if (project.modResults.contents.includes(result)) return project;
    for (const [pattern, replacement] of changes) {
      const { contents } = project.modResults;
      if (!pattern.test(contents)) throw new Error(`The native shell has no place for "${name}".`);
      project.modResults.contents = contents.replace(pattern, replacement);
    }
    return project;
  };
  const withAndroid = withMainActivity(
    config,
    edit(`"${name}"`, [[/(getMainComponentName\(\): String = )"main"/, `$1"${name}"`]]),
  );
  const withIos = withAppDelegate(
    withAndroid,
    edit('SceneDelegate', [
      [
        /(class AppDelegate: ExpoAppDelegate) \{/,
        `$1, ExpoReactNativeFactoryProvider {\n  let reactNativeFactoryModuleName = "${name}"`,
      ],
      [/#if os\(iOS\)[^#]*startReactNative\([^#]*#endif\n/, moveToScene],
      [/(?=class ReactNativeDelegate:)/, 'class SceneDelegate: ExpoAppSceneDelegate {}\n\n'],
    ]),
  );
  return withInfoPlist(withIos, (project) => {
    project.modResults.UIApplicationSceneManifest = SCENES;
    return project;
  });
};
