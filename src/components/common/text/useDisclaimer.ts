import { useAppSelector } from '@/store/store';
import { recordOf } from '@/utils/readers';

/** The disclaimer of a product mode, such as "bullion". Empty until remote configuration has one. */
export function useDisclaimer(mode: string): string {
  const text = useAppSelector(({ appData }) => recordOf(appData.appData?.disclaimers)[mode]);
  return typeof text === 'string' ? text : '';
}
