/*
 * Offers a picker for one type of document, uploads the chosen file and previews the stored copy.
 * A picked file goes through submit, whose promise is tracked under the document's type for as
 * long as it runs. That tracked state disables the picker, replaces the preview link with a
 * spinner and holds back the fetch of the display copy. After a successful upload the parent
 * reloads its list, from which the stored file's name is read.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ThirdPartyData, UserDocument } from '@/api/userRecords';
import { pickerStyles } from '@/components/common/dropDown/PickerBox';
import { Touchable } from '@/components/common/Touchable';
import { trackUpload, useIsUploading } from '@/components/kyc/runningUploads';
import { uploadDocument } from '@/components/kyc/uploadDocument';
import { useDisplayCopy } from '@/components/kyc/useDisplayCopy';
import { useAction } from '@/hooks/useAction';
import { releaseFile } from '@/platform/localFile';
import { showToast } from '@/platform/toast';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';
import { Note } from '../forms/Note';
import { DocumentPreviewModal } from './DocumentPreviewModal';
import { DOCUMENT_TITLES, type DocumentType, storedFileName } from './documentTypes';
import { FilePickerComponent } from './FilePickerComponent';
import type { SelectedFile } from './pickFrom';

interface Props {
  type: DocumentType;
  /** The picker's title. */
  pickerTitle: string;
  owner?: ThirdPartyData;
  /** The user's documents, in which this one may be. */
  documents: readonly UserDocument[];
  /** The upload isn't over until this has resolved. */
  onUploaded(): unknown;
}

const UPLOAD_FAILURE = 'Something went wrong, unable to upload the document';

/** Uploads a document, and shows the one that is stored. */
export function UploadDocComponent({ type, pickerTitle, owner, documents, onUploaded }: Props) {
  // Keeps the last failure visible under the row after its toast has gone.
  const [error, setError] = useState('');
  const [showsPreview, setShowsPreview] = useState(false);

  // Serves as the name sent with the upload and as the title of the preview, whereas `pickerTitle`
  // is only for the picker.
  const title = DOCUMENT_TITLES[type];

  async function submit(file: SelectedFile): Promise<void> {
    const upload = { type, name: title, file, owner, fallback: UPLOAD_FAILURE };
    // Resolves with an error text, or with nothing on success. The picked file is released in
    // either case, and also if the upload throws, but not before the upload has finished with it.
    const failure = await uploadDocument(upload).finally(() => releaseFile(file));
    // A success clears the error of an earlier attempt.
    setError(failure ?? '');
    if (failure) return showToast('error', failure);
    showToast('success', 'Document uploaded successfully');
    // Awaited so that the upload still counts as running while the parent reloads. Otherwise the
    // display copy could be fetched under the name from the old list.
    await onUploaded();
  }

  // Looked up by type, so two of these components with different types don't block each other.
  const isUploading = useIsUploading(type);
  // trackUpload gets the promise of the whole submit, including the release of the file and the
  // parent's reload.
  const [upload] = useAction((file: SelectedFile) => trackUpload(type, submit(file)));
  // Fetched again after an upload: the server may keep the name of a replaced file.
  const { data: preview } = useDisplayCopy(storedFileName(documents, type), !isUploading);

  return (
    <View style={styles.slot}>
      <View style={[pickerStyles.box, styles.row]}>
        <FilePickerComponent title={pickerTitle} disabled={isUploading} onSelect={upload} />
        {isUploading ? (
          <ActivityIndicator aria-label="Uploading" size="small" color={legacyColors.secondary} />
        ) : (
          !!preview && (
            <Touchable
              aria-label={`Preview ${title}`}
              hitSlop={12}
              onPress={() => setShowsPreview(true)}
            >
              <TextComponent style={styles.preview}>Preview</TextComponent>
            </Touchable>
          )
        )}
      </View>
      <Note color="red" text={error} />
      <DocumentPreviewModal
        title={title}
        visible={showsPreview}
        base64Data={preview}
        onClose={() => setShowsPreview(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { gap: Space.S4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S6,
    paddingHorizontal: Space.S6,
  },
  preview: { fontSize: 12, color: legacyColors.secondary },
});
