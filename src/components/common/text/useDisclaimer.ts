import { useAppSelector } from '@/store/store';

/** The disclaimer of a product mode, such as "bullion". Empty until remote config has one. */
export function useDisclaimer(mode: string): string {
  const text = useAppSelector(({ appData }) => appData.appData?.disclaimers?.[mode]);
  return text ?? '';
}
