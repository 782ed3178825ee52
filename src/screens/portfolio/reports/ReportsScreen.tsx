/*
 * Shows a card for each report and starts the matching flow when its row is pressed. The tax
 * report is requested at once through useReportDownload, while the others open ReportsModal, which
 * is handed the chosen report. The hook's busy flag comes back to the tax card alone, where a
 * spinner replaces the chevron.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ReportsService } from '@/api/ReportsService';
import { Card, Divider } from '@/components/common/Card';
import { Screen } from '@/components/common/Screen';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { scaleFactor } from '@/constants/metrics';
import { platformName } from '@/platform/platformName';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { ReportsModal } from './ReportsModal';
import { REPORTS, type Report } from './reportList';
import { useReportDownload } from './useReportDownload';

/** The statements of the user's unlisted shares. */
export function ReportsScreen() {
  const { theme } = useTheme();
  // Kept apart from the chosen report: closing the sheet changes this flag and leaves reportData
  // set, so the modal stays mounted with its content.
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  // Undefined until a holding or transaction card is first pressed, and no modal is rendered
  // before that.
  const [reportData, setReportData] = useState<Report>();
  const [download, isDownloading] = useReportDownload('Something went wrong. Please try again');

  function open(report: Report) {
    // The request is already running when it is handed to download. Its promise can be dropped
    // with void, because the hook turns a failed request into an alert itself.
    if (report.type === 'tax') return void download(ReportsService.getTaxReports());
    setReportData(report);
    setIsSheetVisible(true);
  }

  return (
    <Screen hasHeader background={Color.Fill.default[theme]} style={styles.page}>
      {REPORTS.map((report) => (
        <ReportCard
          key={report.type}
          report={report}
          isDownloading={report.type === 'tax' && isDownloading}
          onPress={() => open(report)}
        />
      ))}
      {reportData && (
        <ReportsModal
          isVisible={isSheetVisible}
          setIsVisible={setIsSheetVisible}
          reportData={reportData}
        />
      )}
    </Screen>
  );
}

interface CardProps {
  report: Report;
  /**
   * Also announced as aria-busy. It does not disable the row, so another press starts a further
   * download.
   */
  isDownloading: boolean;
  onPress(): void;
}

function ReportCard({ report, isDownloading, onPress }: CardProps) {
  const { theme } = useTheme();
  const { icon, title, description } = report;
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Svg icon={icon} size={32} />
        <Text role="heading" defaultStyle={styles.title}>
          {title}
        </Text>
      </View>
      <Divider />
      <Touchable aria-busy={isDownloading} onPress={onPress} style={styles.row}>
        <Text color="mid" defaultStyle={styles.description}>
          {description}
        </Text>
        {isDownloading ? (
          <ActivityIndicator size="small" color={Color.Icon.brand.primary[theme]} />
        ) : (
          <Svg icon="chevron-right" size={ICON_SIZE} stroke={Color.Icon.mid[theme]} />
        )}
      </Touchable>
    </Card>
  );
}

const ICON_SIZE = 20;

/** The text style at the size of this screen. */
const scaled = <Style extends { fontSize: number; lineHeight: number }>(style: Style): Style => ({
  ...style,
  fontSize: style.fontSize * scaleFactor,
  lineHeight: style.lineHeight * scaleFactor,
});

/**
 * Runs when the module loads and calls scaled, a const, so it has to stay below that definition.
 * ICON_SIZE is read at render time and has no such limit.
 */
const styles = StyleSheet.create({
  page: {
    paddingTop: platformName === 'android' ? 20 : 0,
    paddingHorizontal: Space.S7,
    paddingBottom: Space.S9,
  },
  card: {
    gap: Space.S5,
    marginVertical: Space.S5,
    padding: Space.S7 * scaleFactor,
    paddingBottom: Space.S5,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, minHeight: 48 },
  title: { ...scaled(TextStyles.Paragraph.Semibold.M), flex: 1 },
  description: { ...scaled(TextStyles.Paragraph.Regular.S), flex: 1 },
});
