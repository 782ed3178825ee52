import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import { RegularButton } from '../buttons/RegularButton';
import { BasicList } from '../lists/BasicList';
import { Sheet } from './Sheet';

interface Option<Value> extends Choice<Value> {
  selected?: boolean;
}

interface Props<Value> {
  title?: string;
  options?: readonly Option<Value>[];
  /** Gets what is chosen in the order of the options; nothing when the chosen one was tapped again. */
  onSelect?(chosen: Choice<Value>[]): void;
  /** Without it a tap chooses and closes. */
  multiselect?: boolean;
  showBottomSheet?: boolean;
  /** Asks the owner to close the sheet. Is also told each time that the sheet has come to be hidden. */
  closeBottomSheet?(): void;
}

const SLIDE_TIME = 300;

const marksOf = (options: readonly Option<unknown>[]) =>
  options.map(({ selected = false }) => selected);

/** A list of options to choose one or several from. */
export function BottomSheet<Value>({
  title = '',
  options = [],
  onSelect,
  multiselect = false,
  showBottomSheet = false,
  closeBottomSheet,
}: Props<Value>) {
  const { theme } = useTheme();
  const [checked, setChecked] = useState(() => marksOf(options));

  // Owners often hand in an equal list anew, which must not undo what was tapped.
  const content = JSON.stringify(options);
  const [known, setKnown] = useState(content);
  if (known !== content) {
    setKnown(content);
    setChecked(marksOf(options));
  }

  const tellHidden = useEffectEvent(() => closeBottomSheet?.());
  useEffect(() => {
    if (showBottomSheet) return;
    const timer = setTimeout(() => tellHidden(), SLIDE_TIME);
    return () => clearTimeout(timer);
  }, [showBottomSheet]);

  const finish = (marks: readonly boolean[]) => {
    closeBottomSheet?.();
    const chosen = options.filter((_, place) => marks[place]);
    onSelect?.(chosen.map(({ label, value }) => ({ label, value })));
  };
  const select = (tapped: number) => {
    const marks = checked.map((isOn, place) =>
      place === tapped ? !isOn : multiselect ? isOn : false,
    );
    if (!multiselect) finish(marks);
    setChecked(marks);
  };

  return (
    <Sheet
      isOpen={showBottomSheet}
      label={title || 'Options'}
      onPressOutside={closeBottomSheet}
      onBack={closeBottomSheet}
      duration={SLIDE_TIME}
      padding={Space.S9}
      style={[styles.sheet, { backgroundColor: Color.Canvas.alternate[theme] }]}
    >
      {title !== '' && <Text defaultStyle={TextStyles.Title.S}>{title}</Text>}
      <ScrollView showsVerticalScrollIndicator={false} style={styles.options}>
        <BasicList
          items={options.map(({ label }, place) => ({
            size: 'M',
            text: label,
            numberOfLines: 1,
            highlight: checked[place],
            showItemRight: true,
            itemRightType: 'Icon',
            rightIcon: checked[place] ? 'check' : '',
            textCallback: () => select(place),
          }))}
        />
      </ScrollView>
      <RegularButton
        size="M"
        label="Done"
        disabled={!checked.includes(true)}
        onPress={() => finish(checked)}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: Space.S9,
    maxHeight: '80%',
    boxShadow: '0 -2px 4px rgba(0, 0, 0, 0.25)',
  },
  // Wider than its place, so that the marks around the rows aren't cut off.
  options: { flexGrow: 0, margin: -5, marginBottom: 0, paddingTop: 5 },
});
