import { StyleSheet, Text } from 'react-native';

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
  title: { flexShrink: 1, fontSize: 18, fontWeight: '600', lineHeight: 24, color: 'black' },
});
