/*
 * Shows a sheet with one scroll wheel per option column and reports the combined choice on save. A
 * parent opens it with `show()` on the ref; each settled wheel writes its value into `selection`,
 * and "Save" or Enter passes that object to `onValueChange` and closes the sheet. `selection`
 * lives here rather than in the wheels or the sheet, so the next `show()` starts from it.
 */
import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import { Sheet } from '../sheets/Sheet';
import { WHEEL_ROW_HEIGHT, Wheel } from './Wheel';

export interface PickerHandle {
  show(): void;
  hide(): void;
}

type Value = string | number;
type Selection = Readonly<Record<string, Value>>;

interface Props {
  ref?: Ref<PickerHandle>;
  title?: string;
  /** One wheel for each key, side by side. */
  options?: Readonly<Record<string, readonly Choice<Value>[]>>;
  /** The initial selection. Later changes are ignored. */
  selectedValues?: Selection;
  /** Called on "Save" with the columns that have a value. */
  onValueChange?(selection: Selection): void;
}

/** A wheel picker in a sheet, opened through its ref. */
export const PickerModal = memo(function PickerModal({
  ref,
  title = '',
  options = {},
  selectedValues = {},
  onValueChange,
}: Props) {
  const { theme } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  // The wheels update this with a function of the current state, so two columns that settle
  // together don't overwrite each other.
  const [selection, setSelection] = useState(selectedValues);

  // Leaves `selection` alone, so cancelling keeps unsaved wheel positions for the next opening.
  const hide = () => setIsOpen(false);
  useImperativeHandle(ref, () => ({ show: () => setIsOpen(true), hide }));

  const save = () => {
    // A column that is neither preselected nor moved is absent here, although its wheel shows the
    // first row.
    onValueChange?.(selection);
    hide();
  };
  const keyboardProps = {
    onKeyDown({ nativeEvent }: { nativeEvent: { key: string } }) {
      // Key events bubble up from the focused wheel, which itself handles only the up and down
      // arrows, Home and End.
      if (nativeEvent.key === 'Enter') save();
    },
  };

  return (
    <Sheet
      isHarmless
      isOpen={isOpen}
      label={title || 'Options'}
      onPressOutside={hide}
      duration={270}
      distance={300}
      backdrop="#00000077"
      fades={false}
      style={styles.sheet}
    >
      <View style={[styles.bar, { borderColor: Color.Stroke.default[theme] }]}>
        <Action label="Cancel" onPress={hide} />
        <Text defaultStyle={TextStyles.Title['2XS']} style={styles.title}>
          {title}
        </Text>
        <Action label="Save" onPress={save} />
      </View>
      <View style={styles.wheels} {...keyboardProps}>
        <View style={styles.highlight} />
        {Object.entries(options).map(([column, choices]) => (
          <Wheel
            key={column}
            label={column}
            options={choices}
            value={selection[column]}
            onChange={(value) => setSelection((current) => ({ ...current, [column]: value }))}
          />
        ))}
      </View>
    </Sheet>
  );
});

function Action({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.action}>
      <Text defaultStyle={TextStyles.Eyebrow.L} style={styles.actionText}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The highlight marks the third of five visible rows: 2 * 40 puts it 80 points down. That 2 must
 * match `ROWS_ABOVE` in `Wheel`, or the band no longer lies on the selected row.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: Radius.XL, borderTopRightRadius: Radius.XL },
  bar: { flexDirection: 'row', alignItems: 'baseline', borderBottomWidth: 1 },
  title: { flex: 1, paddingVertical: Space.S7, textAlign: 'center' },
  action: { padding: Space.S7 },
  actionText: { color: GlobalColors.blue },
  wheels: { flexDirection: 'row' },
  highlight: {
    position: 'absolute',
    top: 2 * WHEEL_ROW_HEIGHT,
    left: Space.S7,
    right: Space.S7,
    height: WHEEL_ROW_HEIGHT,
    borderRadius: Radius.S,
    backgroundColor: '#0000000A',
  },
});
