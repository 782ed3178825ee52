import { StyleSheet, Text } from 'react-native';

const TITLES = new Map([
  ['unlistedEquity', 'Unlisted Shares'],
  ['portfolio', 'Portfolio'],
  ['bonds', 'Bonds & MLDs'],
]);

/** The title of a home screen tab. Tabs not listed above have none. */
export function HeaderTitleComponent({ activeTab = '' }: { activeTab?: string }) {
  return (
    <Text role="heading" allowFontScaling={false} style={styles.title}>
      {TITLES.get(activeTab)}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: 18, fontWeight: '600', lineHeight: 24, color: 'black' },
});
