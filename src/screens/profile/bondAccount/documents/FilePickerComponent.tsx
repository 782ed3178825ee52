import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/glyphs';
import { Icon } from '@/components/common/Icon';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { useAction } from '@/hooks/useAction';
import { useTimeout } from '@/hooks/useTimeout';
import { watchSignOut } from '@/http/signOutWatch';
import { releaseFile } from '@/platform/localFile';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { GlobalColors, Space } from '@/theme/tokens';
import { type FileSource, pickFrom, type SelectedFile } from './pickFrom';

interface Props {
  title?: string;
  disabled?: boolean;
  onSelect(file: SelectedFile): void;
}

/** iOS can't present a picker while the sheet's modal is going away. */
const SHEET_CLOSING_MS = 300;

const SOURCES: readonly { source: FileSource; icon: IconName; label: string }[] = [
  { source: 'files', icon: 'folder-outline', label: 'Choose from Files' },
  { source: 'gallery', icon: 'image-multiple-outline', label: 'Choose from Gallery' },
];

/** A link that lets the user choose a document from their files or photos. */
export function FilePickerComponent({ title, disabled, onSelect }: Props) {
  const schedule = useTimeout();
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState<FileSource>();
  const close = () => setIsOpen(false);

  const [pick, isPicking] = useAction(
    async (source: FileSource) => {
      const hasSignedOut = watchSignOut();
      const file = await pickFrom(source);
      // Phones copy a photo after their picker has closed, which can take long.
      if (file && hasSignedOut()) releaseFile(file);
      else if (file) onSelect(file);
    },
    { onError: () => showToast('error', 'Unable to pick the document') },
  );

  function choose(source: FileSource) {
    setChosen(source);
    close();
  }

  function openChosen() {
    if (!chosen) return;
    setChosen(undefined);
    schedule(() => pick(chosen), SHEET_CLOSING_MS);
  }

  return (
    <>
      <Touchable
        disabled={disabled || isPicking}
        onPress={() => setIsOpen(true)}
        style={styles.trigger}
      >
        <View style={styles.clip}>
          <Icon name="attachment" size={25} color={legacyColors.secondary} />
        </View>
        <TextComponent style={styles.title}>{title || 'Select Document'}</TextComponent>
      </Touchable>
      <Sheet
        isHarmless
        isOpen={isOpen}
        label={title || 'Document'}
        onPressOutside={close}
        onBack={close}
        onClosed={openChosen}
        padding={Space.S7}
      >
        <TextComponent role="heading" style={styles.heading}>
          {title || 'Document'}
        </TextComponent>
        {SOURCES.map(({ source, icon, label }) => (
          <Touchable key={source} onPress={() => choose(source)} style={styles.source}>
            <Icon name={icon} size={25} color={legacyColors.secondary} />
            <TextComponent style={styles.label}>{label}</TextComponent>
          </Touchable>
        ))}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  trigger: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    minHeight: 44,
  },
  clip: { transform: [{ rotate: '-45deg' }, { scaleY: -1 }] },
  title: { flexShrink: 1, fontSize: 14, color: legacyColors.secondary },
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
