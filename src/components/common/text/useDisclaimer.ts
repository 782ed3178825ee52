import { useRemoteConfig } from '@/hooks/useRemoteConfig';

/** The disclaimer of a product mode, such as "bullion". Empty until remote config has one. */
export function useDisclaimer(mode: string): string {
  const text = useRemoteConfig('disclaimers')?.[mode];
  return text ?? '';
}
