import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReportsService } from '@/api/ReportsService';
import { DateModal } from '@/components/common/dates/DateModal';
import { SimpleInputBase } from '@/components/common/inputs/SimpleInputBase';
import { ClosableSheet } from '@/components/common/sheets/ClosableSheet';
import { SheetActionButton } from '@/components/common/sheets/SheetActionButton';
import { useShowingCount, useStatePerShowing } from '@/hooks/useShowing';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Report } from './reportList';
import { useReportDownload } from './useReportDownload';

interface Dates {
  start?: Dayjs;
  end?: Dayjs;
}

interface Props {
  isVisible: boolean;
  setIsVisible(isVisible: boolean): void;
  reportData: Report;
}

/** Asks for the day or the period of a report. */
export function ReportsModal({ isVisible, setIsVisible, reportData }: Props) {
  const showing = useShowingCount(isVisible);
  const [dates, setDates] = useStatePerShowing<Dates>(isVisible, {});
  const close = () => setIsVisible(false);
  const title = (
    <Text role="heading" defaultStyle={TextStyles.Title['3XS']} style={styles.title}>
      {reportData.description}
    </Text>
  );
  return (
    <ClosableSheet
      isOpen={isVisible}
      label={reportData.description}
      header={title}
      onClose={close}
      onBack={close}
      style={styles.content}
    >
      <DateForm
        key={showing}
        isOpen={isVisible}
        type={reportData.type}
        dates={dates}
        onChange={setDates}
      />
    </ClosableSheet>
  );
}

const toRequestDate = (date?: Dayjs) => date?.format('MM/DD/YYYY') ?? '';

interface FormProps {
  isOpen: boolean;
  type: Report['type'];
  dates: Dates;
  onChange(dates: Dates): void;
}

function DateForm({ isOpen, type, dates, onChange }: FormProps) {
  const { start, end } = dates;
  const [download, isDownloading] = useReportDownload('Something went wrong');

  const formattedFromDate = toRequestDate(start);
  const formattedToDate = toRequestDate(end);
  const requestReport = () =>
    type === 'holding'
      ? ReportsService.getHoldingsReports({ formattedFromDate })
      : ReportsService.getTransactionReports({ formattedFromDate, formattedToDate });

  return (
    <>
      <View style={styles.fields}>
        {type === 'holding' ? (
          <DateField
            label="Date"
            value={start}
            onChange={(start) => onChange({ ...dates, start })}
          />
        ) : (
          <>
            <DateField
              label="Start Date"
              value={start}
              onChange={(start) => onChange({ ...dates, start })}
            />
            <DateField
              label="End Date"
              value={end}
              onChange={(end) => onChange({ ...dates, end })}
            />
          </>
        )}
      </View>
      <SheetActionButton
        isOpen={isOpen}
        label="Download"
        disabled={isDownloading}
        action={() => download(requestReport())}
      />
    </>
  );
}

/** Keeps an empty field as high as a filled one. */
const NO_BREAK_SPACE = '\u00a0';

interface DateFieldProps {
  label: string;
  value?: Dayjs;
  onChange(date: Dayjs): void;
}

function DateField({ label, value, onChange }: DateFieldProps) {
  const [isPicking, setIsPicking] = useState(false);
  const close = () => setIsPicking(false);
  return (
    <View style={styles.field}>
      <SimpleInputBase
        label={label}
        value={value?.format('MMM DD, YYYY')}
        placeholder={NO_BREAK_SPACE}
        editable={false}
        actionIcon="calendar"
        inputCallback={() => setIsPicking(true)}
      />
      <DateModal
        isOpen={isPicking}
        backdrop="transparent"
        title={label}
        value={value}
        max={dayjs()}
        onConfirm={(date) => {
          close();
          onChange(date);
        }}
        onCancel={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: Space.S4 },
  content: { gap: Space.S9, paddingTop: Space.S5, paddingHorizontal: Space.S7 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.S6 },
  // The width of a date: on narrower phones the fields stand below each other.
  field: { flexGrow: 1, flexBasis: 150 },
});
