import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { DialogLayer } from '@/components/common/sheets/DialogLayer';
import { Touchable } from '@/components/common/Touchable';
import { Color, Radius, Space } from '@/theme/tokens';
import { BidCancel, type BidCancelProps } from './BidCancel';

/** A union of the modes, each with the props of its body. */
type Mode = { modalType: 'BID_CANCEL' } & BidCancelProps;

type Props = Mode & {
  showModal: boolean;
  closeModal(): void;
};

const LABELS: Record<Mode['modalType'], string> = { BID_CANCEL: 'Cancel bids' };

function Body(props: Props) {
  switch (props.modalType) {
    case 'BID_CANCEL':
      return <BidCancel action={props.action} loading={props.loading} />;
  }
}

/** The dialog of a public issue's bids: one frame around the body that `modalType` names. */
export function GenericIpoModal(props: Props) {
  const { modalType, showModal, closeModal } = props;

  return (
    <DialogLayer
      isOpen={showModal}
      label={LABELS[modalType]}
      onBack={closeModal}
      style={styles.card}
    >
      <Touchable aria-label="Close" onPress={() => closeModal()} style={styles.close}>
        <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
      </Touchable>
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <Body {...props} />
      </ScrollView>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '98%',
    maxHeight: '95%',
    borderRadius: Radius.XL,
  },
  close: { alignSelf: 'flex-end', padding: Space.S6 },
  body: { gap: Space.S7, paddingHorizontal: Space.S7, paddingBottom: Space.S9 },
});
