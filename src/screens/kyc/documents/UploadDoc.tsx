import { useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { UserService } from '@/api/UserService';
import type { StoredDocument } from '@/api/userDocuments';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Icon } from '@/components/common/Icon';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { Touchable } from '@/components/common/Touchable';
import { FileSourceSheet } from '@/components/kyc/FileSourceSheet';
import { useDisplayCopy } from '@/components/kyc/useDisplayCopy';
import { useAction } from '@/hooks/useAction';
import { platformName } from '@/platform/platformName';
import { showToast } from '@/platform/toast';
import { useAppSelector } from '@/store/store';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { FieldLabel } from '../steps/FieldLabel';
import { HelpLink } from '../steps/HelpLink';
import { DocumentLine } from './DocumentLine';
import { DocumentPreviewModal } from './DocumentPreviewModal';
import { DocumentErrors } from './fileRules';
import { ACCEPTED_TYPES, kindOf, sizeText, slotName, uploadLabel } from './labels';
import { type DocumentSlot, isStored } from './slots';
import { Thumbnail, UploadIcon } from './Thumbnail';
import { useUpload } from './useUpload';

interface Props {
  document: DocumentSlot;
  /** The step's validation message. A reviewer's remark takes precedence. */
  error?: string;
  /** Called once the store's documents have been refreshed. The upload lasts as long as its promise. */
  onDocumentUploaded?(document: DocumentSlot): unknown;
  width?: DimensionValue;
  disabled?: boolean;
  /** An approved KYC shows only the documents that it holds. */
  kycStatus?: string;
  errorStyles?: StyleProp<TextStyle>;
}

/** One document of a KYC step: uploads it, shows it and replaces it. */
export function UploadDoc({ kycStatus, ...props }: Props) {
  if (kycStatus === 'SUCCESSFUL' && props.document.status !== 'UPLOADED') return null;
  return <Slot {...props} />;
}

function Slot({ document, error, onDocumentUploaded, width, disabled, errorStyles }: Props) {
  const { title, fileName, isHyperLink, hyperLink, hyperLinkText = '' } = document;
  const hasFile = isStored(document);
  const isRejected = document.status === 'REJECTED';
  const pan = useAppSelector(({ userKYC }) => userKYC.tpdData?.pan);

  const { pickDocument, isUploading } = useUpload(document, onDocumentUploaded);
  const [isChoosingSource, setIsChoosingSource] = useState(false);
  // The document picker of iPhones doesn't offer the photo library; the others do.
  const browse = () => (platformName === 'ios' ? setIsChoosingSource(true) : pickDocument('files'));
  // Fetched again after an upload: the server may keep the name of a replaced file.
  const copy = useDisplayCopy(fileName, hasFile && !isUploading);

  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  const [preview, setPreview] = useState<StoredDocument>();
  const [openPreview, isDownloading] = useAction(
    async () => {
      setIsPreviewOpen(true);
      setPreview(undefined);
      if (!fileName) throw new Error('The document has no stored file.');
      setPreview(await UserService.downloadUserDoc(fileName));
      if (copy.error) void copy.reload();
    },
    {
      onError() {
        setIsPreviewOpen(false);
        showToast('error', DocumentErrors.DOWNLOAD_FAILED);
      },
    },
  );

  function describe(): { subtitle: string; isChecked?: boolean } {
    if (isUploading) return { subtitle: 'Uploading...' };
    if (isRejected) return { subtitle: 'Document rejected. Please re-upload' };
    if (copy.isLoading && !copy.data) return { subtitle: 'Loading...' };
    return { subtitle: sizeText(document, copy.data), isChecked: true };
  }

  const isLocked = disabled || isUploading || isDownloading;
  const action = hasFile ? 'Preview' : 'Browse';
  // A step may have several slots, so their buttons' names say which one they belong to.
  const named = (verb: string) => (title ? `${verb} ${title}` : verb);

  return (
    <View style={styles.slot}>
      {!!title && <FieldLabel label={title} isRequired={!!document.isMandatory} />}
      <View style={[styles.frame, { width }, (isRejected || !!error) && styles.invalid]}>
        {hasFile || isUploading ? (
          <DocumentLine
            icon={
              <Thumbnail
                fileName={fileName}
                dataUri={copy.data}
                isLoading={isUploading || copy.isLoading}
              />
            }
            title={slotName(document, pan, kindOf(fileName))}
            {...describe()}
          />
        ) : (
          <DocumentLine icon={<UploadIcon />} title="Browse to upload" subtitle={ACCEPTED_TYPES} />
        )}
        <View style={styles.buttons}>
          <RegularButton
            size="M"
            style="secondary"
            label={action}
            aria-label={named(action)}
            disabled={isLocked}
            onPress={hasFile ? openPreview : browse}
            buttonStyle={styles.action}
          />
          {hasFile && (
            <Touchable
              aria-label={named('Replace')}
              hitSlop={6}
              disabled={isLocked}
              onPress={browse}
              style={[styles.replace, isLocked && styles.dimmed]}
            >
              <Icon name="minus-circle-outline" size={20} color={GlobalColors.red[500]} />
            </Touchable>
          )}
        </View>
      </View>
      <AnimatedErrorText
        error={(isRejected && document.rejectionDetails?.[0]?.remarks) || error}
        style={errorStyles}
      />
      {isHyperLink && !!hyperLink && (
        <HelpLink icon="octicons:question" text={hyperLinkText} url={hyperLink} />
      )}
      <FileSourceSheet
        title={uploadLabel(document.type)}
        isOpen={isChoosingSource}
        onClose={() => setIsChoosingSource(false)}
        onChoose={pickDocument}
      />
      {hasFile && (
        <DocumentPreviewModal
          visible={isPreviewOpen}
          onClose={() => setIsPreviewOpen(false)}
          documentTitle={slotName(document, pan, preview?.fileType)}
          documentUrl={preview?.base64Uri}
          documentType={preview?.fileType}
          isLoading={isDownloading}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { gap: Space.S5 },
  frame: {
    gap: Space.S6,
    maxWidth: '100%',
    padding: Space.S6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.L,
  },
  invalid: { borderColor: GlobalColors.red[500] },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  action: { flex: 1 },
  replace: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.ROUND,
  },
  dimmed: { opacity: 0.4 },
});
