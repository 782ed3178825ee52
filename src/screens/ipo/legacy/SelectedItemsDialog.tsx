import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/bonds/SectionCard';
import { Icon } from '@/components/common/Icon';
import { DialogLayer } from '@/components/common/sheets/DialogLayer';
import { Touchable } from '@/components/common/Touchable';
import { Color, Radius, Space } from '@/theme/tokens';
import { SelectedItemsTable } from './SelectedItemsTable';
import { COLUMNS, type SeriesRow } from './seriesRows';

interface Props {
  isOpen: boolean;
  rows: readonly SeriesRow[];
  onClose(): void;
}

const TITLE = 'Selected Items';

export function SelectedItemsDialog({ isOpen, rows, onClose }: Props) {
  return (
    <DialogLayer isOpen={isOpen} label={TITLE} onBack={onClose} style={styles.card}>
      <View style={styles.header}>
        <SectionTitle title={TITLE} />
        <Touchable aria-label="Close" hitSlop={10} onPress={onClose}>
          <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
        </Touchable>
      </View>
      <SelectedItemsTable
        selectedItems={rows}
        columns={COLUMNS}
        unitData={rows.map(({ unit }) => unit)}
      />
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%', height: '45%', gap: Space.S6, padding: Space.S6, borderRadius: Radius.XL },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
