import sdk, { BranchEvent } from 'react-native-branch';
import type { BranchSdk } from '../branch';

export const branch: BranchSdk = {
  onLink: (listener) =>
    // It also reports every return to the app, and plain links only after a request to its host.
    sdk.subscribe(({ params }) => {
      if (params?.['+clicked_branch_link']) listener(params);
    }),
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
    const texts = Object.entries(customData).flatMap(([key, value]) =>
      typeof value === 'string' ? [[key, value] as const] : [],
    );
    await new BranchEvent(name, [], { alias, customData: Object.fromEntries(texts) }).logEvent();
  },
};
