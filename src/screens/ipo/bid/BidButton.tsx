/*
 * Gives RegularButton the size and the colour of a bid's steps, and passes the rest through.
 */
import { StyleSheet } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { legacyColors } from '@/theme/palette';

interface Props {
  label: string;
  disabled?: boolean;
  /**
   * Renamed on the way, as RegularButton calls it `showActivityIndicator`.
   */
  isBusy?: boolean;
  onPress(): void;
}

/** The button that leads to the next step of a bid. */
export const BidButton = ({ isBusy, ...button }: Props) => (
  <RegularButton
    {...button}
    size="M"
    showActivityIndicator={isBusy}
    buttonStyle={!button.disabled && styles.enabled}
  />
);

/**
 * Left out while disabled, so RegularButton's own style shows.
 */
const styles = StyleSheet.create({ enabled: { backgroundColor: legacyColors.secondary } });
