import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/common/Icon';
import { Layer } from '@/components/common/sheets/Layer';
import { Touchable } from '@/components/common/Touchable';
import { useIsCovered } from '@/hooks/useIsCovered';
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
  const { top, bottom } = useSafeAreaInsets();
  const isCovered = useIsCovered();

  return (
    <Layer
      isOpen={showModal && !isCovered}
      label={LABELS[modalType]}
      animationType="slide"
      onBack={closeModal}
    >
      <View style={[styles.backdrop, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.card}>
          <Touchable aria-label="Close" onPress={() => closeModal()} style={styles.close}>
            <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
          </Touchable>
          <ScrollView bounces={false} contentContainerStyle={styles.body}>
            <Body {...props} />
          </ScrollView>
        </View>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: '98%',
    maxWidth: 480,
    maxHeight: '95%',
    borderRadius: Radius.XL,
    backgroundColor: Color.Fill.default.LIGHT,
  },
  close: { alignSelf: 'flex-end', padding: Space.S6 },
  body: { gap: Space.S7, paddingHorizontal: Space.S7, paddingBottom: Space.S9 },
});
