import { StyleSheet } from 'react-native';
import { Badge } from '@/components/common/Badge';

/** Marks a share that has since come to the stock exchange. */
export const ListedBadge = () => (
  <Badge
    size="S"
    style="outline"
    label="Listed"
    trailIcon="check-verified-02"
    badgeStyle={styles.badge}
  />
);

const styles = StyleSheet.create({
  badge: { flexDirection: 'row-reverse', alignSelf: 'flex-start' },
});
