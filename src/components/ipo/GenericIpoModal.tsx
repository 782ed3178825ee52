/*
 * Shows one of five messages about a bid in a shared dialog with a close button and a scrolling
 * body. `modalType` decides both the accessible label and, through `Body`, the component inside,
 * and the union ties each mode to the props that its component needs. The parent owns the
 * visibility: `closeModal` only asks it to hide the dialog.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { IpoBidRecord } from '@/api/NcdIpoService';
import { Icon } from '@/components/common/Icon';
import { DialogLayer } from '@/components/common/sheets/DialogLayer';
import { Touchable } from '@/components/common/Touchable';
import { Color, Radius, Space } from '@/theme/tokens';
import { AmountLimitMode, type AmountLimitProps } from './AmountLimitMode';
import { ApplicationLimitMode } from './ApplicationLimitMode';
import { BidCancel, type BidCancelProps } from './BidCancel';
import { BidSuccess } from './BidSuccess';
import { UpiLimitMode } from './UpiLimitMode';

/** A union of the modes, each with the props of its body. */
type Mode =
  | { modalType: 'UPI_LIMIT' }
  | ({ modalType: 'AMOUNT_LIMIT' } & AmountLimitProps)
  | { modalType: 'APPLICATION_LIMIT' }
  | { modalType: 'BID_SUCCESS'; bidResponse?: IpoBidRecord }
  | ({ modalType: 'BID_CANCEL' } & BidCancelProps);

/**
 * An intersection with the union, so callers must pass `action` and `loading` with "BID_CANCEL"
 * but not with "UPI_LIMIT".
 */
type Props = Mode & {
  showModal: boolean;
  /** Gets "explore" from the success dialog's button. */
  closeModal(reason?: 'explore'): void;
};

/**
 * Typed by the modes, so a new mode without a label fails to compile.
 */
const LABELS: Record<Mode['modalType'], string> = {
  UPI_LIMIT: 'Limit for one application',
  AMOUNT_LIMIT: 'Limit for online applications',
  APPLICATION_LIMIT: 'Too many applications',
  BID_SUCCESS: 'Application submitted',
  BID_CANCEL: 'Cancel bids',
};

/**
 * Takes the props whole, since the switch on `props.modalType` is what narrows them to one mode
 * and makes fields such as `props.reset` available.
 */
function Body(props: Props) {
  switch (props.modalType) {
    case 'UPI_LIMIT':
      return <UpiLimitMode />;
    case 'AMOUNT_LIMIT':
      return <AmountLimitMode reset={props.reset} action={props.action} />;
    case 'APPLICATION_LIMIT':
      return <ApplicationLimitMode />;
    case 'BID_SUCCESS':
      // The one place that gives a reason, which lets the parent tell "Explore More" from a plain
      // close.
      return (
        <BidSuccess bidResponse={props.bidResponse} onExplore={() => props.closeModal('explore')} />
      );
    case 'BID_CANCEL':
      return <BidCancel action={props.action} loading={props.loading} />;
  }
}

/** The dialog of a public issue's bids: one frame around the body that `modalType` names. */
export function GenericIpoModal(props: Props) {
  const { modalType, showModal, closeModal } = props;

  // The close button stays outside the scroll view, so it can be reached however long the body is.
  // Its handler calls `closeModal` without arguments, so that nothing from the press arrives as a
  // reason.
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

/**
 * The height limit makes a long body scroll inside the card on a small screen.
 */
const styles = StyleSheet.create({
  card: {
    width: '98%',
    maxHeight: '95%',
    borderRadius: Radius.XL,
  },
  close: { alignSelf: 'flex-end', padding: Space.S6 },
  body: { gap: Space.S7, paddingHorizontal: Space.S7, paddingBottom: Space.S9 },
});
