import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { Icon } from '@/components/common/Icon';
import { DialogLayer } from '@/components/common/sheets/DialogLayer';
import { Touchable } from '@/components/common/Touchable';
import { useStatePerShowing } from '@/hooks/useShowing';
import { KeyboardScroll } from '@/platform/views/KeyboardScroll';
import { legacyColors } from '@/theme/palette';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { defaultAssumptions, Estimator } from './Estimator';
import { TermsSummary } from './TermsSummary';

interface Props {
  showModal: boolean;
  onClose(): void;
  asset?: AssetRecord;
}

const TITLE = 'Estimate Your Returns';
const CLOSE_SIZE = 48;

export function EstimateMldReturnModal({ showModal, onClose, asset }: Props) {
  // Kept here, since the dialog's content unmounts while another screen covers it.
  const [assumptions, setAssumptions] = useStatePerShowing(showModal, defaultAssumptions(asset));
  return (
    <DialogLayer isOpen={showModal} label={TITLE} style={styles.card}>
      <View style={styles.header}>
        <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.title}>
          {TITLE}
        </Text>
        <Touchable aria-label="Close" onPress={onClose} style={styles.close}>
          <Icon name="close" size={24} color={legacyColors.text} />
        </Touchable>
      </View>
      <KeyboardScroll alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <TermsSummary asset={asset} />
        <Estimator asset={asset} assumptions={assumptions} onChange={setAssumptions} />
      </KeyboardScroll>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: '94%', maxHeight: '96%', borderRadius: Radius.L },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: CLOSE_SIZE },
  title: { flex: 1, color: legacyColors.secondary, textAlign: 'center' },
  close: { width: CLOSE_SIZE, height: CLOSE_SIZE, alignItems: 'center', justifyContent: 'center' },
  content: { gap: Space.S7, paddingHorizontal: Space.S7, paddingBottom: Space.S7 },
});
