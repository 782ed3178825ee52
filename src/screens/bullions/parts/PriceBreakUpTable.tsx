import { Fragment, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { DashLine } from '@/components/common/text/DashLine';
import { animateNextLayout } from '@/platform/views/animateNextLayout';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export interface BreakupRow {
  label: string;
  value: string;
  /** Shown under the label once its icon has been pressed. */
  info?: string;
  isTotal?: boolean;
  /** Lets the user go back and change the value. */
  isEditable?: boolean;
}

interface Props {
  /** Groups of rows, with a dashed line between them. */
  tables: readonly (readonly BreakupRow[])[];
  /** Draws a line after the last group, too. */
  showSeparator?: boolean;
  onEdit(): void;
}

export function PriceBreakUpTable({ tables, showSeparator = false, onEdit }: Props) {
  return (
    <View style={styles.tables}>
      {tables.map((rows, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the groups have fixed places
        <Fragment key={index}>
          {rows.map((row) => (
            <TableRow key={row.label} rowData={row} onEdit={onEdit} />
          ))}
          {(showSeparator || index < tables.length - 1) && <DashLine />}
        </Fragment>
      ))}
    </View>
  );
}

function TableRow({ rowData, onEdit }: { rowData: BreakupRow; onEdit(): void }) {
  const { theme } = useTheme();
  const { label, value, info, isTotal = false, isEditable = false } = rowData;
  const column = useRef<View>(null);
  const [isInfoShown, setIsInfoShown] = useState(false);
  const dim = Color.Icon.dim[theme];

  const toggleInfo = () => {
    animateNextLayout(column.current);
    setIsInfoShown(!isInfoShown);
  };
  const figure = (
    <Text
      defaultStyle={isTotal ? TextStyles.Paragraph.Semibold.L : TextStyles.Paragraph.Regular.S}
      style={styles.figure}
    >
      {value}
    </Text>
  );

  return (
    <View style={styles.row}>
      <View ref={column} style={styles.left}>
        <View style={styles.label}>
          <Text defaultStyle={TextStyles.Paragraph.Regular.S} color="mid" style={styles.text}>
            {label}
          </Text>
          {info && (
            <Touchable
              aria-label={`About ${label}`}
              aria-expanded={isInfoShown}
              hitSlop={14}
              onPress={toggleInfo}
            >
              <Svg icon="info-circle" size={16} stroke={dim} />
            </Touchable>
          )}
        </View>
        {isInfoShown && (
          <Text defaultStyle={TextStyles.Paragraph.Regular.XS} color="dim">
            {info}
          </Text>
        )}
      </View>
      {isEditable ? (
        <Touchable aria-label={`Edit ${value}`} hitSlop={10} onPress={onEdit} style={styles.value}>
          <Svg icon="edit-02" size={16} stroke={dim} />
          {figure}
        </Touchable>
      ) : (
        figure
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tables: { gap: Space.S6, paddingVertical: Space.S8, paddingHorizontal: Space.S7 },
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: Space.S7,
  },
  left: { flexShrink: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
  text: { flexShrink: 1 },
  figure: { alignSelf: 'baseline' }, // also beside an icon
  value: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
});
