/*
 * Lets the user pick between files and gallery, and reports the choice only after the sheet has
 * gone. A tap stores the source and asks the parent to close; the sheet's `onClosed` then starts a
 * short wait, after which `onChoose` runs. The parent has to act on `onClose`, since it owns
 * `isOpen`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '@/assets/glyphs';
import { Icon } from '@/components/common/Icon';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { useTimeout } from '@/hooks/useTimeout';
import type { FileSource } from '@/platform/pickFile';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { GlobalColors, Space } from '@/theme/tokens';

interface Props {
  title: string;
  isOpen: boolean;
  /**
   * Called for a choice as well as for a dismissal, so it doesn't tell the two apart.
   */
  onClose(): void;
  /** Called when a picker can be opened. */
  onChoose(source: FileSource): void;
}

/** iOS can't present a picker while the sheet's modal is going away. */
const SHEET_CLOSING_MS = 300;

const SOURCES: readonly { source: FileSource; icon: IconName; label: string }[] = [
  { source: 'files', icon: 'folder-outline', label: 'Choose from Files' },
  { source: 'gallery', icon: 'image-multiple-outline', label: 'Choose from Gallery' },
];

/** Asks where a document is, before its picker opens. */
export function FileSourceSheet({ title, isOpen, onClose, onChoose }: Props) {
  const schedule = useTimeout();
  // The choice that waits for the sheet to close; undefined when there is none.
  const [chosen, setChosen] = useState<FileSource>();

  // Doesn't call `onChoose` itself, because the sheet is still on the screen at this point.
  function choose(source: FileSource) {
    setChosen(source);
    onClose();
  }

  function openChosen() {
    // The sheet was dismissed by a press outside or the back button, so no picker follows.
    if (!chosen) return;
    // Cleared so that a later dismissal doesn't open the old choice again. The callback below
    // still has it, as `chosen` is a constant of this render: after "gallery", `onChoose` gets
    // "gallery" 300 ms later.
    setChosen(undefined);
    schedule(() => onChoose(chosen), SHEET_CLOSING_MS);
  }

  return (
    <Sheet
      isHarmless
      isOpen={isOpen}
      label={title}
      onPressOutside={onClose}
      onBack={onClose}
      onClosed={openChosen}
      padding={Space.S7}
    >
      <TextComponent role="heading" style={styles.heading}>
        {title}
      </TextComponent>
      {SOURCES.map(({ source, icon, label }) => (
        <Touchable key={source} onPress={() => choose(source)} style={styles.source}>
          <Icon name={icon} size={25} color={legacyColors.secondary} />
          <TextComponent style={styles.label}>{label}</TextComponent>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  heading: {
    marginBottom: Space.S5,
    fontSize: 16,
    fontWeight: 'bold',
    color: legacyColors.primary,
  },
  source: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    paddingVertical: Space.S7,
    borderTopWidth: 1,
    borderColor: GlobalColors.strokeDefault,
  },
  label: { fontSize: 14, fontWeight: 'bold', color: legacyColors.secondary },
});
