import { StyleSheet, View } from 'react-native';
import type { RejectRemark, ThirdPartyData } from '@/api/userRecords';
import { ThemedButton } from '@/components/common/buttons/ThemedButton';
import type { KycDoc } from '@/constants/kycOptions';
import { useRequest } from '@/hooks/useRequest';
import { AppStyles } from '@/theme/appStyles';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';
import { MISSING } from '@/utils/figures';
import { getDocumentStatus, getRejectRemarks } from '../documentStatus';
import { useUserDocuments } from '../documents/useUserDocuments';
import { fetchIsApproved } from '../fetchIsApproved';
import { AttachedDocuments } from './AttachedDocuments';
import { cardStyles } from './cardStyles';
import { PreviewHeader } from './PreviewHeader';
import { previewRows } from './previewRows';

interface Props {
  doc: KycDoc;
  details: ThirdPartyData;
  remarks: readonly RejectRemark[];
  onEdit(): void;
}

/** A document of the bond account: its status, its details and its files. */
export function PreviewCard({ doc, details, remarks, onEdit }: Props) {
  const { pan = '', email = '' } = details;
  const enabled = pan !== '' && email !== '';
  const { documents } = useUserDocuments(pan, enabled);
  const { data: isApproved = false } = useRequest(fetchIsApproved, [pan, email], { enabled });
  const status = doc[getDocumentStatus(doc.type, details, remarks, isApproved)];

  return (
    <>
      <PreviewHeader status={status} remarks={getRejectRemarks(doc.type, remarks)} />
      {previewRows(doc.type, details).map(([label, value]) => (
        <View key={label}>
          <TextComponent style={cardStyles.label}>{label}</TextComponent>
          <TextComponent style={AppStyles.heading3}>{value || MISSING}</TextComponent>
        </View>
      ))}
      <AttachedDocuments docType={doc.type} documents={documents} />
      <EditButton onPress={onEdit} />
    </>
  );
}

const EditButton = ({ onPress }: { onPress(): void }) => (
  <ThemedButton
    variant="outlined"
    buttonLabel="Edit"
    buttonWidth={120}
    buttonStyles={styles.edit}
    buttonTextStyles={{ color: legacyColors.primary }}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  edit: { alignSelf: 'center', marginTop: Space.S5, borderColor: legacyColors.primary },
});
