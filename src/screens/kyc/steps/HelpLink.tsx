import { StyleSheet } from 'react-native';
import type { IconName } from '@/assets/glyphs';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { openLink } from '@/platform/links';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

interface Props {
  text: string;
  url: string;
  icon?: IconName;
}

/** Opens a help document outside the app. */
export function HelpLink({ text, url, icon = 'information-outline' }: Props) {
  return (
    <Touchable role="link" hitSlop={10} onPress={() => openLink(url)} style={styles.row}>
      <Icon name={icon} size={16} color={GlobalColors['slate-gray'][300]} />
      <Text defaultStyle={TextStyles.Compact.Medium.XS} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S4,
    maxWidth: '100%',
  },
  text: { flexShrink: 1, color: GlobalColors['slate-gray'][500], textDecorationLine: 'underline' },
});
