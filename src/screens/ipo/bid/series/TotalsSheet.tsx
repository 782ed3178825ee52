/*
 * Shows the chosen series in a sheet that closes, with the same table as the confirmation step.
 * The parent owns `isOpen`, so closing and going back both just call `onClose`, and the sheet
 * stays open until the parent changes the flag. The table scrolls inside the sheet when it is
 * long.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { IpoSeries } from '@/api/bondRecords';
import { SectionTitle } from '@/components/bonds/SectionCard';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { Space } from '@/theme/tokens';
import { ConfirmationTable } from '../confirm/ConfirmationTable';

interface Props {
  isOpen: boolean;
  selectedSeries: readonly IpoSeries[];
  onClose(): void;
}

const TITLE = 'Total Bids';

export function TotalsSheet({ isOpen, selectedSeries, onClose }: Props) {
  return (
    <ClosableSheet
      isOpen={isOpen}
      label={TITLE}
      header={<SectionTitle title={TITLE} />}
      onClose={onClose}
      onBack={onClose}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <ConfirmationTable selectedSeries={selectedSeries} />
      </ScrollView>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.S6, paddingTop: Space.S3, paddingHorizontal: Space.S7 },
});
