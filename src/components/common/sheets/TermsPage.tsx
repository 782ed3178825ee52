import { StyleSheet, View } from 'react-native';
import { TERMS_AND_CONDITIONS } from '@/constants/helpLinks';
import { USER_AGENTS } from '@/platform/views/userAgents';
import { WebPage } from '@/platform/views/WebPage';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';
import { PageLayer } from './PageLayer';

const TITLE = 'Terms & Conditions';

interface Props {
  isOpen: boolean;
  onClose(): void;
  userAgent?: string;
}

/** The terms as a layer: a route would open beneath the sheet that links to them. */
export function TermsPage({ isOpen, onClose, userAgent = USER_AGENTS.android }: Props) {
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
      <WebPage title={TITLE} uri={TERMS_AND_CONDITIONS} userAgent={userAgent} />
    </PageLayer>
  );
}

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
