// The app's own module for Android (modules/sms-retriever), which Google's service tells of messages.
const APP_HASH = 'SandboxHash';

module.exports = ({ platform }) => {
  const listeners = new Set();
  const retriever = {
    getHashesAsync: async () => [APP_HASH],
    addListener(_event, listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
  return {
    expoModules: { SmsRetriever: platform === 'android' ? retriever : undefined },
    controls: {
      /** Google's service passes on only what carries the hash of this app. */
      receive(text) {
        if (!text.includes(APP_HASH)) return;
        for (const listener of [...listeners]) listener({ text });
      },
    },
  };
};
