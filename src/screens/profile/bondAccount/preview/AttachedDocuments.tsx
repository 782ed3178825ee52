import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { UserService } from '@/api/UserService';
import type { UserDocument } from '@/api/userRecords';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { useAction } from '@/hooks/useAction';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';
import type { DocType } from '../documentStatus';
import { DocumentPreviewModal } from '../documents/DocumentPreviewModal';
import { DOCUMENT_TITLES, type DocumentType, storedFileName } from '../documents/documentTypes';
import { cardStyles } from './cardStyles';

const ATTACHMENTS: Partial<Record<DocType, DocumentType[]>> = {
  address: ['pan', 'address', 'address_1'],
  bank: ['bank'],
};

interface Props {
  docType: DocType;
  documents: readonly UserDocument[];
}

/** The stored documents of a card. A press downloads and shows one. */
export function AttachedDocuments({ docType, documents }: Props) {
  const [preview, setPreview] = useState({ title: '', base64Data: '' });
  const [isOpen, setIsOpen] = useState(false);

  const [openPreviewModal, isDownloading] = useAction(
    async (title: string, fileName: string) => {
      setPreview({ title, base64Data: '' });
      const { base64Uri } = await UserService.downloadUserDoc(fileName);
      setPreview({ title, base64Data: base64Uri });
      setIsOpen(true);
    },
    { onError: () => showToast('error', 'Unable to open the document') },
  );

  const attached = (ATTACHMENTS[docType] ?? []).flatMap((type) => {
    const fileName = storedFileName(documents, type);
    return fileName ? [{ title: DOCUMENT_TITLES[type], fileName }] : [];
  });
  if (attached.length === 0) return null;

  return (
    <View style={styles.list}>
      <TextComponent style={cardStyles.label}>Attached Documents</TextComponent>
      {attached.map(({ title, fileName }) => (
        <Touchable
          key={title}
          aria-label={`${title} Preview`}
          disabled={isDownloading}
          onPress={() => openPreviewModal(title, fileName)}
          style={styles.document}
        >
          <Icon name="note-text-outline" size={20} color={legacyColors.secondary} />
          <TextComponent style={styles.title}>
            {title} <TextComponent style={styles.hint}>(Preview)</TextComponent>
          </TextComponent>
          {isDownloading && title === preview.title && (
            <ActivityIndicator aria-label="Loading" size="small" color={legacyColors.secondary} />
          )}
        </Touchable>
      ))}
      <DocumentPreviewModal {...preview} visible={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.S2 },
  document: { flexDirection: 'row', alignItems: 'center', gap: Space.S5, minHeight: 36 },
  title: { fontSize: 14, color: legacyColors.secondary },
  hint: { fontSize: 11, color: legacyColors.secondary },
});
