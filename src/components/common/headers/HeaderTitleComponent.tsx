import { StyleSheet, Text } from 'react-native';
import { isNarrow } from '@/constants/metrics';

const TITLES = new Map([
  ['unlistedEquity', 'Unlisted Shares'],
  ['portfolio', 'Portfolio'],
  ['bonds', 'Bonds & MLDs'],
]);

/** The title of a home screen tab. Tabs not listed above have none. */
export function HeaderTitleComponent({ activeTab = '' }: { activeTab?: string }) {
  const title = TITLES.get(activeTab);
  return (
    <Text
      role={title === undefined ? undefined : 'heading'}
      allowFontScaling={false}
      style={styles.title}
    >
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    fontSize: isNarrow ? 15 : 18, // keeps "Unlisted Shares" on one line
    fontWeight: '600',
    lineHeight: 24,
    color: 'black',
  },
});
