import sdk, { BranchEvent } from 'react-native-branch';
import type { BranchSdk } from '../branch';

export const branch: BranchSdk = {
  onLink(listener) {
    // Otherwise it listens only after it has read the last link: it would miss a launch link that comes
    // in between, and open the last one again when an update restarts the app.
    sdk.skipCachedEvents();
    return sdk.subscribe(({ params }) => {
      // It also reports every return to the app, and plain links only after a request to its host.
      if (params?.['+clicked_branch_link']) listener(params);
    });
  },
  async followLink(link) {
    sdk.openURL(link);
  },
  firstReferringParameters: async () => (await sdk.getFirstReferringParams()) ?? {},
  async setIdentity(userId) {
    sdk.setIdentity(userId);
  },
  async logout() {
    sdk.logout();
  },
  async logEvent({ name, alias, customData }) {
    await new BranchEvent(name, [], { alias, customData }).logEvent();
  },
};
