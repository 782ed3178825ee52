import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Svg } from '@/components/common/Svg';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { useLastShown } from '@/hooks/useShowing';
import { holdResultToasts } from '@/platform/toast';
import { Animation } from '@/platform/views/Animation';
import { ASSET_HOST } from '@/settings/company';
import { clearBullionPaymentSession } from '@/store/bullions/bullions';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { joinLastWords } from '@/utils/text';

interface Props {
  ctaCallback?(): void;
}

const ANIMATIONS = `${ASSET_HOST}app/images/animations/`;
const ICON_SIZE = 72;

/** How a purchase, a sale or a SIP has ended, on the full screen. Only its button closes it. */
export function PaymentStatusPopup({ ctaCallback }: Props) {
  const dispatch = useAppDispatch();
  const paymentStatus = useAppSelector(({ bullions }) => bullions.paymentStatus);
  const isOpen = paymentStatus.showPopup === true;
  const { status, title = '', description = '', cta = '' } = useLastShown(isOpen, paymentStatus);

  // The results of other orders follow when this one has been read.
  useEffect(() => (isOpen ? holdResultToasts() : undefined), [isOpen]);
  useEffect(() => () => void dispatch(clearBullionPaymentSession()), [dispatch]);

  return (
    <PageLayer isOpen={isOpen} label={title || description}>
      <View style={styles.column}>
        <StatusIcon status={status} />
        {title !== '' && (
          <Text defaultStyle={TextStyles.Title.XS} style={styles.centred}>
            {joinLastWords(title)}
          </Text>
        )}
        {description !== '' && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} style={styles.centred}>
            {description}
          </Text>
        )}
        {cta !== '' && (
          <RegularButton size="M" style="secondary" label={cta} onPress={ctaCallback} />
        )}
      </View>
    </PageLayer>
  );
}

function StatusIcon({ status }: { status?: string }) {
  const { theme } = useTheme();
  if (status === 'pending') {
    return (
      <Svg icon="info-circle" size={ICON_SIZE} stroke={Color.Icon.validation.warning[theme]} />
    );
  }
  const file = status === 'success' ? 'Check-Circle-2' : 'Cross-Circle-2';
  return <Animation source={`${ANIMATIONS}${file}.json`} style={styles.icon} />;
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.S7,
    paddingHorizontal: Space.S9,
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  centred: { textAlign: 'center' },
});
