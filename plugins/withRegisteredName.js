const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The generated native projects launch "main"; this sets the name that index.ts registers. */
module.exports = function withRegisteredName(config, { name }) {
  const rename = (pattern, replacement) => (project) => {
    const { contents } = project.modResults;
    if (!pattern.test(contents)) throw new Error(`The native shell has no place for "${name}".`);
    project.modResults.contents = contents.replace(pattern, replacement);
    return project;
  };
  return withAppDelegate(
    withMainActivity(config, rename(/(getMainComponentName\(\): String = )"main"/, `$1"${name}"`)),
    rename(/(withModuleName: )"main"/, `$1"${name}"`),
  );
};
