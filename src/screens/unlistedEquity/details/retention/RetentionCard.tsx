import { PlgModalTypeOne } from '@/components/engagement/plg/PlgModalTypeOne';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { openUrl } from '@/platform/links';
import { retentionHeadline } from './retentionRules';

interface Props {
  isOpen: boolean;
  purchaseCount: number;
  onStay(): void;
  onLeave(): void;
}

export function RetentionCard({ isOpen, purchaseCount, onStay, onLeave }: Props) {
  const card = useRemoteConfig('plgCards')?.txnDropCard ?? {};
  const contactSupport = useRemoteConfig('appConf')?.contactSupport;
  const openContactSupport = () => {
    if (contactSupport) openUrl(contactSupport).catch(() => {});
  };
  return (
    <PlgModalTypeOne
      visible={isOpen}
      label1={retentionHeadline(purchaseCount, card.label1)}
      label2={card.label2}
      imageUri={card.headerIcon}
      imagePadding={card.imagePadding || 150}
      callSupport={card.showCallSupport ? openContactSupport : undefined}
      onCancel={onStay}
      onConfirm={onLeave}
    />
  );
}
