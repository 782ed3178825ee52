/*
 * Confirms a submitted bid, with a picture, heading and next step that depend on how the
 * application was made. All of it is derived from the first series of the response, and the button
 * hands control back through `onExplore`.
 */
import { Image, StyleSheet } from 'react-native';
import type { IpoBidRecord } from '@/api/NcdIpoService';
import offlinePicture from '@/assets/images/ipo/offline-bid-success.png';
import onlinePicture from '@/assets/images/ipo/online-bid-success.png';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { legacyColors } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  /**
   * May be absent: the dialog then shows the offline wording without an application id.
   */
  bidResponse?: IpoBidRecord;
  onExplore(): void;
}

/**
 * What the user has to do next. `orderType` matters for online applications only.
 */
const MESSAGES = {
  offline: 'Kindly check your e-mail to understand the next steps.',
  prebook:
    'Your bid will be placed when the IPO opens, and during market hours if the IPO is ongoing. You will receive an update on your registered email id.',
  marketHours: 'Please accept your UPI mandate within 48 hours',
};

const { Regular, Medium, Bold } = TextStyles.Compact;

export function BidSuccess({ bidResponse, onExplore }: Props) {
  // The empty object covers a missing response, a missing list and an empty one, so the three
  // fields become undefined instead of throwing. Later series are not read.
  const { applicationType, orderType, applicationNo } = bidResponse?.series?.[0] ?? {};
  // Any other value, undefined included, takes the offline branch.
  const isOnline = applicationType === 'online';

  // An online "prebook" order gets the message about the opening of the issue, any other online
  // order gets the 48 hours for the mandate, and the rest are sent to their e-mail. The id row is
  // left out when there is no number.
  return (
    <>
      <Image
        source={isOnline ? onlinePicture : offlinePicture}
        aria-hidden
        resizeMode="contain"
        style={styles.picture}
      />
      <Text
        role="heading"
        defaultStyle={TextStyles.Title['2XS']}
        style={[styles.centred, !isOnline && styles.offlineHeading]}
      >
        {isOnline
          ? 'Your IPO application has been successfully submitted'
          : 'Your application has been submitted.'}
      </Text>
      {!!applicationNo && (
        <Text selectable defaultStyle={Medium.S} color="mid" style={styles.centred}>
          {`Application Id: ${applicationNo}`}
        </Text>
      )}
      {isOnline ? (
        <Text defaultStyle={Bold.S} color="brand.primary" style={styles.centred}>
          {orderType === 'prebook' ? MESSAGES.prebook : MESSAGES.marketHours}
        </Text>
      ) : (
        <Text defaultStyle={Regular.S} style={styles.centred}>
          {MESSAGES.offline}
        </Text>
      )}
      <RegularButton size="M" label="Explore More" onPress={onExplore} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 125 },
  centred: { textAlign: 'center' },
  offlineHeading: { marginTop: Space.S5, color: legacyColors.secondary },
});
