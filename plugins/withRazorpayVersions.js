const { CodeGenerator, withProjectBuildGradle } = require('expo/config-plugins');

/** What its checkout consists of. Version 2.3.1 of Razorpay's package named this one itself. */
const LIBRARIES = ['com.razorpay:standard-core:1.7.1'];

const VERSIONS = `  configurations.configureEach {
    resolutionStrategy.force(${LIBRARIES.map((library) => `'${library}'`).join(', ')})
  }`;

/** Razorpay's package asks for the latest libraries, so each build would contain other payment code. */
module.exports = function withRazorpayVersions(config) {
  return withProjectBuildGradle(config, (project) => {
    const { contents } = CodeGenerator.mergeContents({
      src: project.modResults.contents,
      newSrc: VERSIONS,
      tag: 'razorpay-versions',
      anchor: /^allprojects \{/,
      offset: 1,
      comment: '//',
    });
    project.modResults.contents = contents;
    return project;
  });
};
