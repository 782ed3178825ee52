/*
 * Lets the user pick a document through a link that opens a sheet of sources. The chosen source
 * goes to pickFrom, and the resulting file is handed to onSelect. While the pick is running, the
 * link shows a spinner and can't be pressed.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { FileSourceSheet } from '@/components/kyc/FileSourceSheet';
import { useAction } from '@/hooks/useAction';
import { watchSignOut } from '@/http/signOutWatch';
import { releaseFile } from '@/platform/localFile';
import type { FileSource } from '@/platform/pickFile';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';
import { pickFrom, type SelectedFile } from './pickFrom';

interface Props {
  title?: string;
  disabled?: boolean;
  /**
   * Takes over the file: once it has been handed on, nothing here releases it, so the receiver has
   * to.
   */
  onSelect(file: SelectedFile): void;
}

/** A link that lets the user choose a document from their files or photos. */
export function FilePickerComponent({ title, disabled, onSelect }: Props) {
  const [isOpen, setIsOpen] = useState(false);

  // onSelect isn't awaited, so the spinner stops when the file is handed over and doesn't cover
  // what the receiver does with it.
  const [pick, isPicking] = useAction(
    async (source: FileSource) => {
      // Has to start before the picker opens, so that a sign-out during the pick is noticed. A
      // file that arrives after one is released instead of being passed on.
      const hasSignedOut = watchSignOut();
      // Undefined if the user cancels; then neither branch runs and no toast appears.
      const file = await pickFrom(source);
      // Phones copy a photo after their picker has closed, which can take long.
      if (file && hasSignedOut()) releaseFile(file);
      else if (file) onSelect(file);
    },
    { onError: () => showToast('error', 'Unable to pick the document') },
  );

  return (
    <>
      <Touchable
        disabled={disabled || isPicking}
        onPress={() => setIsOpen(true)}
        style={styles.trigger}
      >
        {isPicking ? (
          <ActivityIndicator aria-label="Loading" size={25} color={legacyColors.secondary} />
        ) : (
          <View style={styles.clip}>
            <Icon name="attachment" size={25} color={legacyColors.secondary} />
          </View>
        )}
        <TextComponent style={styles.title}>{title || 'Select Document'}</TextComponent>
      </Touchable>
      <FileSourceSheet
        title={title || 'Document'}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onChoose={pick}
      />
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
});
