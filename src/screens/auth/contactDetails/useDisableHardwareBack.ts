import { useEffect } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

/** Disables the hardware back button while mounted, also on screens pushed on top. */
export function useDisableHardwareBack(): void {
  useEffect(() => onHardwareBack(() => true), []);
}
