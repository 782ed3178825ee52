// The deposit partner's module, as the app expects it.
const { setTimeout } = require('node:timers'); // the app's own stand still while its pages are open

module.exports = ({ platform, emit, lifeCycle, reportError }) => {
  const isAndroid = platform === 'android';
  const answers = [];
  let address;

  /** It asks for the user's session a little later. */
  function open(target) {
    address = target;
    lifeCycle.openActivity();
    setTimeout(() => emit('upswingApiCall', {}), 100);
  }

  const shared = {
    success: (userId, token) => answers.push({ userId, token }),
    failure: (message) => answers.push({ message }),
    upswingLogout: () => answers.push('logout'),
  };
  const android = { invokeUpswing: open, getAaid: async () => 'advertising-id' };
  const ios = {
    addListener() {},
    removeListeners() {},
    launchUpswing: () => open(''),
    launchUpswingViaDeeplink: open,
    getIDFV: (callback) => callback('vendor-id'),
  };
  const missing = () => reportError('The deposit partner has no such operation on this system');

  return {
    modules: {
      UpswingSdkModule: isAndroid
        ? { ...shared, ...android, launchUpswing: missing, launchUpswingViaDeeplink: missing }
        : { ...shared, ...ios, invokeUpswing: missing },
    },
    controls: {
      answers,
      isOpen: () => address !== undefined,
      /** On iOS the app doesn't notice. */
      close() {
        address = undefined;
        lifeCycle.closeActivity();
      },
    },
  };
};
