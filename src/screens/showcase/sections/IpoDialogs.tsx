import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { GenericIpoModal } from '@/components/ipo/GenericIpoModal';
import { showToast } from '@/platform/toast';
import { Case } from '../Case';

const placed = (applicationType: string, orderType: string, applicationNo: string) => ({
  modalType: 'BID_SUCCESS' as const,
  bidResponse: { series: [{ applicationType, orderType, applicationNo }] },
});

const MODES = {
  'UPI limit': { modalType: 'UPI_LIMIT' },
  'Amount limit': {
    modalType: 'AMOUNT_LIMIT',
    reset: () => showToast('success', 'Starts the bid again'),
    action: () => showToast('success', 'Goes on offline'),
  },
  'Application limit': { modalType: 'APPLICATION_LIMIT' },
  'Placed in market hours': placed('online', 'regular', '74210583'),
  'Pre-booked': placed('online', 'prebook', '74210584'),
  'Offline, without an id': placed('offline', 'regular', ''),
} as const;

export default function IpoDialogs() {
  const [shown, setShown] = useState<(typeof MODES)[keyof typeof MODES]>();

  return (
    <Case name="GenericIpoModal" inRow>
      {Object.entries(MODES).map(([name, mode]) => (
        <RegularButton
          key={name}
          size="S"
          style="secondary"
          label={name}
          onPress={() => setShown(mode)}
        />
      ))}
      {shown && <GenericIpoModal {...shown} showModal closeModal={() => setShown(undefined)} />}
    </Case>
  );
}
