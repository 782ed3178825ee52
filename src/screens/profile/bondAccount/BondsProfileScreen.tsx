/*
 * Shows the stored details of a bond account as a plain list of labels and values. The request
 * runs through `useRequest`, and an error replaces the whole list with a view whose button calls
 * `reload`.
 */
import { StyleSheet, View } from 'react-native';
import type { ThirdPartyData } from '@/api/userRecords';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { useRequest } from '@/hooks/useRequest';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { GlobalColors, Space } from '@/theme/tokens';
import { MISSING } from '@/utils/figures';
import { loadProfile } from './loadProfile';

/**
 * The order here is the order on the screen. `as const` keeps the literal field names and
 * `satisfies` checks them against `ThirdPartyData`, so a misspelt field fails to compile.
 */
const ROWS = [
  ['Name', 'name'],
  ['Email', 'email'],
  ['Mobile Number', 'phone'],
  ['PAN', 'pan'],
  ['Demat Number', 'demat'],
  ['Bank Account Number', 'accountNumber'],
] as const satisfies [label: string, field: keyof ThirdPartyData][];

/** The details of the user's bond account, read-only. */
export function BondsProfileScreen() {
  // Before any data is there, the empty object lets the rows show `MISSING` rather than fail on
  // undefined.
  const { data: details = {}, error, reload } = useRequest(loadProfile);
  return (
    <Screen hasHeader background={GlobalColors.white} style={styles.page}>
      {error ? (
        <FailedView onRetry={reload} />
      ) : (
        ROWS.map(([label, field]) => (
          <View key={field}>
            <TextComponent style={styles.label}>{label}</TextComponent>
            <TextComponent style={styles.value}>{details[field] ?? MISSING}</TextComponent>
          </View>
        ))
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: Space.S7 },
  label: { fontSize: 14, color: 'grey' },
  value: { minHeight: 18, fontSize: 15, fontWeight: 'bold', color: legacyColors.secondary },
});
