const { withMainActivity } = require('expo/config-plugins');

/** Inserts pieces of code into MainActivity, each at the place that a pattern finds. */
module.exports = function withMainActivityCode(config, changes) {
  return withMainActivity(config, (project) => {
    for (const [place, code] of changes) {
      const { contents } = project.modResults;
      // Prebuild may run over an existing project.
      if (contents.includes(code)) continue;
      if (!place.test(contents)) throw new Error(`MainActivity has no place for this:\n${code}`);
      project.modResults.contents = contents.replace(place, code);
    }
    return project;
  });
};
