import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { DashLine } from '@/components/common/text/DashLine';
import { Figure } from '@/components/common/text/Figure';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';
import { inIndia } from '@/utils/dates';
import type { SipMode } from '../sipMode';
import { MonthlySelector } from './MonthlySelector';
import { WeeklySelector } from './WeeklySelector';

interface Props {
  mode: SipMode;
  /** For a SIP that is being changed. */
  edit: boolean;
  /** "DD-MM-YYYY"; absent for a daily SIP. */
  selectedDate: string | undefined;
  onDateSelect(date: string): void;
}

/** The days on which a SIP is debited. */
export function SIPDateSelector({ mode, edit, selectedDate = '', onDateSelect }: Props) {
  return (
    <View style={styles.column}>
      {mode === 'daily' && <DailySelector edit={edit} />}
      {mode === 'weekly' && <WeeklySelector {...{ selectedDate, onDateSelect }} />}
      {mode === 'monthly' && <MonthlySelector {...{ selectedDate, onDateSelect }} />}
      <DashLine containerStyle={styles.line} />
    </View>
  );
}

function DailySelector({ edit }: { edit: boolean }) {
  const tomorrow = inIndia().add(1, 'day').format('MMM DD, YYYY');
  return (
    <>
      <LockedRow label="Payment Day" value="Everyday" />
      {edit && (
        <>
          <DashLine containerStyle={styles.line} />
          <LockedRow label="Next Payment Date" value={`Tomorrow, ${tomorrow}`} />
        </>
      )}
    </>
  );
}

function LockedRow({ label, value }: { label: string; value: string }) {
  const { theme } = useTheme();
  return (
    <View style={styles.row}>
      <Figure
        label={label}
        value={value}
        labelStyle={TextStyles.Compact.Regular.S}
        style={styles.figure}
      />
      <Svg icon="lock-01" size={20} stroke={Color.Icon.dim[theme]} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.S7 },
  line: { flex: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S5 },
  figure: { flex: 1 },
});
