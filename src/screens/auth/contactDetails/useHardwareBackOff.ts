import { useEffect } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

/** Nobody leaves a sign-up half-way by the phone's back button, nor from a screen above it. */
export function useHardwareBackOff(): void {
  useEffect(() => onHardwareBack(() => true), []);
}
