import { useState } from 'react';
import type { AssetRecord } from '@/api/bondRecords';
import { EstimateMldReturnModal } from './estimator/EstimateMldReturnModal';
import { TextLink } from './TextLink';

/** The link to the return estimator, with the estimator itself. */
export function EstimateLink({ asset }: { asset: AssetRecord }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TextLink label="Estimate Your Returns" onPress={() => setIsOpen(true)} />
      <EstimateMldReturnModal asset={asset} showModal={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
