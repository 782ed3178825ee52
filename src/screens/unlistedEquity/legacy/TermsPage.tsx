/*
 * Shows the terms as a web page under a heading with a close button. The caller owns the open
 * state: the layer's back action and the button both just call onClose.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { Touchable } from '@/components/common/Touchable';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { WebPage } from '@/platform/views/WebPage';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

const TITLE = 'Terms & Conditions';
/**
 * Handed to the web page as the browser identity to present: a mobile Chrome, the same on every
 * platform.
 */
const USER_AGENT = 'Chrome/107.0.0.0 Mobile Safari/537.36';

/** The terms as a layer: a route would open beneath the sheet that links to them. */
export function TermsPage({ isOpen, onClose }: { isOpen: boolean; onClose(): void }) {
  return (
    <PageLayer isOpen={isOpen} label={TITLE} onBack={onClose}>
      <View style={styles.header}>
        <Text role="heading" defaultStyle={TextStyles.Compact.Bold.L}>
          {TITLE}
        </Text>
        <Touchable aria-label="Close terms" onPress={onClose} style={styles.close}>
          <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
        </Touchable>
      </View>
      <WebPage title={TITLE} uri={TERMS_AND_CONDITIONS} userAgent={USER_AGENT} />
    </PageLayer>
  );
}

/**
 * Padding of 10 around the 24-point icon makes the close button 44 points wide and high. As it
 * brings its own space, the header's right padding is smaller than the left.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Space.S4,
    paddingLeft: Space.S7,
    borderBottomWidth: 1,
    borderColor: Color.Stroke.default.LIGHT,
  },
  close: { padding: 10 },
});
