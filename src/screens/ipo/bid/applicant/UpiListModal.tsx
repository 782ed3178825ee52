/*
 * Shows a dialog with a numbered table of UPI apps and their handles, for reading only. The parent
 * owns the open state: showModal opens the dialog, and closeModal is called by the close button
 * and by the dialog's back action. The rows come from offeredHandles with the current platform, as
 * in the list of UpiField, so both offer the same handles.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { type Column, Table, TableRow } from '@/components/common/lists/Table';
import { DialogLayer } from '@/components/common/sheets/DialogLayer';
import { Touchable } from '@/components/common/Touchable';
import { platformName } from '@/platform/platformName';
import { AppStyles } from '@/theme/appStyles';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { offeredHandles, type UpiHandles } from './upi';

interface Props {
  showModal: boolean;
  closeModal(): void;
  upiHandles: UpiHandles;
}

const TITLE = 'UPI Apps live on IPO';

/**
 * The cells of each row are given in this order, so a column added or moved here needs the same
 * change there.
 */
const COLUMNS: readonly Column[] = [
  { header: 'Sr. No.', width: 1 },
  { header: 'UPI Apps', width: 3 },
  { header: 'Handle', width: 3 },
];

/**
 * Numbers start at 1 while indexes start at 0, so the shaded rows, with an odd index, are those
 * numbered 2, 4 and so on.
 */
export function UpiListModal({ showModal, closeModal, upiHandles }: Props) {
  return (
    <DialogLayer isOpen={showModal} label={TITLE} onBack={closeModal} style={styles.card}>
      <View style={styles.top}>
        <Text role="heading" defaultStyle={AppStyles.heading1} style={styles.title}>
          {TITLE}
        </Text>
        <Touchable aria-label="Close" onPress={closeModal} style={styles.close}>
          <Icon name="close" size={24} color={Color.Icon.mid.LIGHT} />
        </Touchable>
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <Table columns={COLUMNS} hasFilledHeader>
          {offeredHandles(upiHandles, platformName).map(({ name, handle }, index) => (
            <TableRow
              key={name + handle}
              columns={COLUMNS}
              cells={[index + 1, name, handle]}
              background={index % 2 === 1 ? '#ECECEC' : undefined}
            />
          ))}
        </Table>
      </ScrollView>
    </DialogLayer>
  );
}

/**
 * The height limit applies to the whole card. The title row lies outside the ScrollView, so it and
 * the close button stay visible while a long table scrolls.
 */
const styles = StyleSheet.create({
  card: { width: '95%', maxHeight: '85%', paddingBottom: Space.S6, borderRadius: Radius.XL },
  top: { flexDirection: 'row', alignItems: 'center', paddingLeft: Space.S6 },
  title: { flex: 1 },
  close: { padding: Space.S6 },
  body: { paddingHorizontal: Space.S6 },
});
