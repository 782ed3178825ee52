const { setTimeout: sleep } = require('node:timers/promises');
const systemDialogs = require('./systemDialogs.cjs');

const IS_SET_UP = 'lock-screen/is-set-up';
/** Whether an iPhone's user lets the app use Face ID. Without an entry the system hasn't asked yet. */
const ALLOWS_FACE_ID = 'lock-screen/allows-face-id';

const LEVELS = { none: 0, secret: 1, biometric: 3 };
const TYPES = { fingerprint: 1, face: 2 };

/** Android's prompt takes a moment to open, and to make room for the next one. */
const PROMPT_MS = 100;
const CLOSING_MS = 300;

const refuse = (error) => ({ success: false, error });

/** Expo's module for the phone's own lock. There is none until a scenario sets it up. */
module.exports = function createLockScreen({ platform, disk, dialogs, lifeCycle }) {
  const showDialog = systemDialogs(dialogs);
  const isSetUp = () => disk.get(IS_SET_UP) === true;
  const isForbidden = () => disk.get(ALLOWS_FACE_ID) === false;
  let isAsked = false;
  /** What the open prompt accepts, and the function that closes it. */
  let prompt;

  const openPrompt = (accepts) =>
    new Promise((resolve) => {
      prompt = { accepts, close: resolve };
    });

  function closePrompt(result) {
    prompt?.close(result);
    prompt = undefined;
  }

  const closedBySystem = refuse(platform === 'ios' ? 'system_cancel' : 'user_cancel');
  lifeCycle.onLeave(() => closePrompt(closedBySystem));

  const askForFaceId = () =>
    new Promise((resolve) => {
      const answer = (isAllowed, result) => () => {
        disk.set(ALLOWS_FACE_ID, isAllowed);
        resolve(result());
      };
      showDialog('Do you want to allow “Parvel Money” to use Face ID?', [
        ['Don’t Allow', answer(false, () => refuse('not_available'))],
        ['OK', answer(true, () => openPrompt('Face ID'))],
      ]);
    });

  const ios = {
    hasHardwareAsync: async () => !isForbidden(),
    isEnrolledAsync: async () => isSetUp() && !isForbidden(),
    supportedAuthenticationTypesAsync: async () => [TYPES.face],
    async getEnrolledLevelAsync() {
      if (!isSetUp()) return LEVELS.none;
      return isForbidden() ? LEVELS.secret : LEVELS.biometric;
    },
    async authenticateAsync() {
      isAsked = true;
      if (!isSetUp()) return refuse('passcode_not_set');
      if (lifeCycle.isInBackground()) return closedBySystem;
      if (isForbidden()) return openPrompt('Passcode');
      return disk.has(ALLOWS_FACE_ID) ? openPrompt('Face ID') : askForFaceId();
    },
    cancelAuthenticate: undefined,
  };

  /** Stays true if a prompt never opens. */
  let isAuthenticating = false;
  let isClosing = false;

  const android = {
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => isSetUp(),
    supportedAuthenticationTypesAsync: async () => [TYPES.fingerprint],
    getEnrolledLevelAsync: async () => (isSetUp() ? LEVELS.biometric : LEVELS.none),
    async authenticateAsync() {
      isAsked = true;
      if (!isSetUp()) return refuse('not_enrolled');
      await sleep(PROMPT_MS);
      if (isAuthenticating) return refuse('app_cancel');
      isAuthenticating = true;
      if (lifeCycle.isInBackground() || isClosing) return new Promise(() => {}); // without a word
      const result = await openPrompt('Fingerprint');
      isAuthenticating = false;
      return result;
    },
    async cancelAuthenticate() {
      isAuthenticating = false;
      if (!prompt) return;
      closePrompt(refuse('user_cancel'));
      isClosing = true;
      void sleep(CLOSING_MS).then(() => {
        isClosing = false;
      });
    },
  };

  return {
    module: platform === 'ios' ? ios : android,
    controls: {
      /** The phone gets a PIN, and a finger or the face of its owner. */
      setUp: () => disk.set(IS_SET_UP, true),
      /** Whether the app has asked for a prompt, which may not be open yet. */
      isAsked: () => isAsked,
      /** What the open prompt accepts: "Fingerprint", "Face ID" or "Passcode". */
      accepts: () => prompt?.accepts,
      unlock: () => closePrompt({ success: true }),
    },
  };
};
