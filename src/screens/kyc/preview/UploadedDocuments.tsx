import { StyleSheet, View } from 'react-native';
import type { UserDocument } from '@/api/userRecords';
import { Space } from '@/theme/tokens';
import { DocumentPreview } from '../documents/DocumentPreview';
import { FieldLabel } from '../steps/FieldLabel';

export function UploadedDocuments({ documents }: { documents: readonly UserDocument[] }) {
  if (documents.length === 0) return null;
  return (
    <View style={styles.list}>
      <FieldLabel label="Documents uploaded" isRequired={false} />
      {documents.map((document) => (
        <DocumentPreview key={`${document.type}:${document.data}`} document={document} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Space.S6 } });
