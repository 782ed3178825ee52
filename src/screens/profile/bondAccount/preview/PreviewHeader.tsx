import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import type { DocStatus } from '@/constants/kycOptions';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';

interface Props {
  status: DocStatus;
  /** The reviewer's reasons; empty if there are none. */
  remarks: string;
}

export const PreviewHeader = ({ status, remarks }: Props) => (
  <View style={styles.header}>
    <View style={styles.status}>
      <View style={[styles.circle, { backgroundColor: status.color }]}>
        <Icon name={status.icon} size={18} color="white" />
      </View>
      <TextComponent role="heading" style={styles.text}>
        {status.text}
      </TextComponent>
    </View>
    {remarks !== '' && <TextComponent style={styles.remarks}>{remarks}</TextComponent>}
  </View>
);

const DIAMETER = 25;

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Space.S5 },
  status: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
  },
  remarks: { fontSize: 12, textAlign: 'center', color: 'red' },
  text: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: '#595959' },
});
