const REQUEST_MS = 100;
const SUCCESS = 'RNBranch.initSessionSuccess';
const ERROR = 'RNBranch.initSessionError';
const INSTALL = 'branch/install';

/** On these domains each link is Branch's own; its query is what the link was created with. */
const DOMAIN = 'https://parvel.links.example/';

/** What Branch's host knows about a link. */
function lookUp(link) {
  if (!link?.startsWith(DOMAIN)) {
    return { '+clicked_branch_link': false, ...(link && { '+non_branch_link': link }) };
  }
  const data = Object.fromEntries(new URL(link).searchParams);
  return { ...data, '+clicked_branch_link': true, '~referring_link': link };
}

/** As a void method of a native module: an error in there ends the app. */
function requireText(value) {
  if (typeof value !== 'string') throw new TypeError(`Expected a text, not ${value}.`);
}

module.exports = ({ platform, emit, disk, launchLink }) => {
  const events = [];
  const listened = new Set();
  /** With branch.json, links wait for the first listener. */
  let isWaiting = true;
  let openedLink = launchLink;
  let isOnline = true;
  let identity = '';
  let lastResult = null;

  /** Runs at the start, and whenever the app comes back to the foreground. */
  function startSession() {
    if (isWaiting) return;
    setTimeout(() => {
      const link = openedLink;
      const params = isOnline ? lookUp(link) : {};
      if (isOnline) {
        openedLink = null;
        if (!disk.has(INSTALL)) disk.set(INSTALL, params);
      }
      const error = isOnline ? null : 'Trouble reaching the Branch servers.';
      lastResult = { params, error, uri: link ?? null };
      const name = error ? ERROR : SUCCESS;
      // On iOS, events without a listener are lost.
      if (platform === 'android' || listened.has(name)) emit(name, lastResult);
    }, REQUEST_MS);
  }

  function openLink(link) {
    openedLink = link ?? openedLink; // a link that couldn't be looked up waits for the next session
    startSession();
  }

  const RNBranch = {
    INIT_SESSION_START: 'RNBranch.initSessionStart',
    INIT_SESSION_SUCCESS: SUCCESS,
    INIT_SESSION_ERROR: ERROR,
    redeemInitSessionResult: async () => lastResult,
    notifyNativeToInit() {
      if (!isWaiting) return;
      isWaiting = false;
      startSession();
    },
    openURL(link) {
      requireText(link);
      openLink(link);
    },
    getFirstReferringParams: async () => disk.get(INSTALL) ?? (platform === 'ios' ? {} : null),
    setIdentity(userId) {
      requireText(userId);
      identity = userId;
    },
    logout() {
      identity = '';
    },
    async logEvent(_contentItems, name, { alias, customData }) {
      for (const text of [name, alias, ...Object.values(customData)]) requireText(text);
      events.push({ name, identity, values: customData });
    },
  };

  return {
    modules: {
      RNBranch,
      RNBranchEventEmitter: {
        addListener: (name) => void listened.add(name),
        removeListeners() {},
      },
    },
    controls: {
      /** Events that Branch got, with the user whom it took them for. */
      events,
      identity: () => identity,
      /** The app comes back to the foreground, perhaps through a link. */
      comeBack: openLink,
      setOnline(value) {
        isOnline = value;
      },
    },
  };
};
