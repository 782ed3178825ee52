/*
 * Fetches one copy of a stored document and uses it for the thumbnail, the size and the full view.
 * While there is no copy, the row can't be pressed and the sheet isn't mounted; once there is one,
 * a press just sets `isOpen`.
 */
import { useState } from 'react';
import type { UserDocument } from '@/api/userRecords';
import { Touchable } from '@/components/common/Touchable';
import { useDisplayCopy } from '@/components/kyc/useDisplayCopy';
import { DocumentLine } from './DocumentLine';
import { DocumentPreviewModal } from './DocumentPreviewModal';
import { estimateSize, formatFileSize, kindOf, rowName } from './labels';
import { Thumbnail } from './Thumbnail';

/** A read-only row for a stored document. A press shows it in full. */
export function DocumentPreview({ document }: { document: UserDocument }) {
  const { data: dataUri, isLoading } = useDisplayCopy(document.data);
  const [isOpen, setIsOpen] = useState(false);
  const name = rowName(document);

  // The size is worked out from the data URI, not taken from the record. The sheet gets
  // `isLoading={false}` since it is rendered only with a copy at hand.
  return (
    <>
      <Touchable
        aria-label={`Preview ${name}`}
        disabled={!dataUri}
        pressedOpacity={0.6}
        onPress={() => setIsOpen(true)}
      >
        <DocumentLine
          icon={<Thumbnail fileName={document.data} dataUri={dataUri} isLoading={isLoading} />}
          title={name}
          subtitle={formatFileSize(estimateSize(dataUri))}
          isChecked={!!dataUri}
        />
      </Touchable>
      {!!dataUri && (
        <DocumentPreviewModal
          visible={isOpen}
          onClose={() => setIsOpen(false)}
          documentTitle={name}
          documentUrl={dataUri}
          documentType={kindOf(document.data, dataUri)}
          isLoading={false}
        />
      )}
    </>
  );
}
