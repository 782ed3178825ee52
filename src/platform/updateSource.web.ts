import { deviceInfo } from './deviceInfo';
import { addDeviceControls, simulatedSetting } from './simulator/deviceControls';
import type { OfferedUpdate, UpdateSource } from './updateSource';

const offered = simulatedSetting<OfferedUpdate | null>('update', null);
const installed = simulatedSetting('installed-update', { label: '', hasRun: false });
addDeviceControls({
  offerUpdate: (isMandatory = false) => offered.set({ isMandatory }),
});

const STEPS = 20;

/** The browser always runs the latest build, so updates are only simulated. */
export const updateSource: UpdateSource = {
  check: async () => offered.get() ?? undefined,
  async download(onProgress) {
    for (let step = 1; step <= STEPS; step++) {
      await new Promise((resolve) => setTimeout(resolve, 100));
      onProgress(step / STEPS);
    }
    offered.set(null);
    installed.set({ label: 'v2', hasRun: false });
  },
  async running() {
    const { label, hasRun } = installed.get();
    if (!label) return undefined;
    installed.set({ label, hasRun: true });
    return { isFirstRun: !hasRun, appVersion: deviceInfo.appVersion, label };
  },
  restart: async () => location.reload(),
};
