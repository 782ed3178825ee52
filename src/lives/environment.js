const { Script } = require('node:vm');
const { createScriptTransformer } = require('@jest/transform');
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

const OPTIONS = {
  isInternalModule: false,
  supportsDynamicImport: false,
  supportsExportNamespaceFrom: false,
  supportsStaticESM: false,
  supportsTopLevelAwait: false,
};

/** Lets `appModules` compile the app's modules as jest does, but only once. */
module.exports = class extends ReactNativeEnvironment {
  constructor(config, context) {
    super(config, context);
    this.projectConfig = config.projectConfig;
  }

  async setup() {
    await super.setup();
    const transformer = await createScriptTransformer(this.projectConfig);
    this.global.compileModule = (filename) => {
      const { code } = transformer.transform(filename, OPTIONS);
      const script = new Script(`(function (module, exports, require) {${code}\n})`, { filename });
      return script.runInContext(this.getVmContext());
    };
  }
};
