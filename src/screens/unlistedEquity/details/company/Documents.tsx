/*
 * Lists the annual reports as rows that open their document in the browser or another viewer. The
 * section disappears when a loaded record has no reports. A row is pressable only if its address
 * passes `isWebUrl`, because the addresses come from the server.
 */
import { StyleSheet, View } from 'react-native';
import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import { Collapsible } from '@/components/common/Collapsible';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { openLink } from '@/platform/links';
import { isWebUrl } from '@/platform/views/webUrl';
import { legacyColors } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { useOutlines } from './useOutlines';

interface Props {
  item: UnlistedEquityAsset;
  loading: boolean;
  /**
   * Changes only the colour of the titles.
   */
  isConstituent?: boolean;
}

export function Documents({ item, loading, isConstituent }: Props) {
  const { theme } = useTheme();
  const { lineAbove, box } = useOutlines();
  // A record without reports and one with an empty list are treated alike.
  const reports = item.annualReports?.data ?? [];
  // While loading, an empty list doesn't yet mean that there are no reports, so the section stays.
  // It also follows the hooks, which have to run on each render.
  if (!loading && reports.length === 0) return null;
  return (
    <Collapsible title="Documents" loading={loading} style={lineAbove}>
      <View style={styles.list}>
        <Text color="mid" defaultStyle={TextStyles.Compact.Regular.S}>
          Annual Reports
        </Text>
        {reports.map(({ title = MISSING, values }, index) => {
          // The first value is the report's address. Trimming happens once, before both the check
          // and the opening, so they see the same text. A report without values still gets a row,
          // with an empty address.
          const url = values?.[0]?.trim() ?? '';
          return (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: reports never change their order
              key={index}
              role="link"
              // Any other scheme would let the server's data start another app.
              disabled={!isWebUrl(url)}
              onPress={() => openLink(url)}
              style={[styles.report, box]}
            >
              <Text
                defaultStyle={TextStyles.Compact.Medium.S}
                style={[styles.title, isConstituent && styles.blue]}
              >
                {title}
              </Text>
              <Icon name="arrow-top-right" size={18} color={Color.Icon.mid[theme]} />
            </Touchable>
          );
        })}
      </View>
    </Collapsible>
  );
}

/**
 * `flex: 1` lets a long title wrap in the space left of the icon instead of pushing it out of the
 * row.
 */
const styles = StyleSheet.create({
  list: { gap: Space.S5 },
  report: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, padding: Space.S6 },
  title: { flex: 1 },
  blue: { color: legacyColors.secondary },
});
