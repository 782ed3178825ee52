module.exports = ({ platform, emit }) => {
  const events = [];
  let isStarted = false;

  function report(type, data) {
    emit(type, JSON.stringify({ status: 'success', type, data }));
  }

  const RNAppsFlyer = {
    async initSdkWithPromise({ devKey, appId, isDebug }) {
      if (!devKey) throw new Error("No 'devKey' found or its empty");
      if (platform === 'ios' && !appId) throw new Error("No 'appId' found or its empty");
      if (isDebug) throw new Error('It would write every event to the log of the phone.');
      isStarted = true;
      setTimeout(report, 50, 'onInstallConversionDataLoaded', { af_status: 'Organic' });
      return platform === 'ios' ? ['Success'] : 'Success';
    },
    logEventWithPromise(name, values) {
      if (!name.trim()) return Promise.reject(new Error('No event name found'));
      if (!isStarted) return Promise.reject(new Error('SDK is not started'));
      events.push({ name, values });
      return new Promise(() => {}); // as on Android without an open activity
    },
    addListener() {},
    removeListeners() {},
  };

  return {
    modules: { RNAppsFlyer, PCAppsFlyer: { addListener() {}, removeListeners() {} } },
    /** Events that AppsFlyer got. */
    controls: { events },
  };
};
