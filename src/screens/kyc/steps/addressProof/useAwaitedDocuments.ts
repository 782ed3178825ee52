import { useEffect } from 'react';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useAppSelector } from '@/store/store';
import { areDocumentsAwaited, findDocuments } from './digiLocker';

const INTERVAL_MS = 4000;

/** Whether DigiLocker's documents have yet to arrive. Meanwhile it looks for them. */
export function useAwaitedDocuments(): boolean {
  const areAwaited = useAppSelector(({ userKYC }) => areDocumentsAwaited(userKYC));
  const isCovered = useIsCovered();

  useEffect(() => {
    if (!areAwaited || isCovered) return;
    const timer = setInterval(findDocuments, INTERVAL_MS);
    return () => clearInterval(timer);
  }, [areAwaited, isCovered]);

  return areAwaited;
}
