/*
 * Shows a document passed in as a data URI under a header with its title. The media type written
 * in the URI selects the viewer: PDFs go to PdfView, images to expo-image. Data of another type
 * leaves the page with its header alone. A failed load in either viewer ends in a toast, and the
 * page stays open until onClose is called.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { LogoHeader } from '@/components/common/headers/LogoHeader';
import { PageLayer } from '@/components/common/sheets/PageLayer';
import { showToast } from '@/platform/toast';
import { PdfView } from '@/platform/views/PdfView';
import { GlobalColors, Space } from '@/theme/tokens';

interface Props {
  title: string;
  visible: boolean;
  /** A data URI. */
  base64Data?: string;
  /**
   * Called by both the header and the page's own back action; the parent must then set `visible`
   * to false.
   */
  onClose(): void;
}

/** Shows a stored document on a full-screen page. */
export function DocumentPreviewModal({ title, visible, base64Data = '', onClose }: Props) {
  // Also the label of the page, while a picture is labelled with the bare title.
  const heading = `${title} Preview`;
  return (
    <PageLayer isOpen={visible} label={heading} onBack={onClose}>
      <LogoHeader title={heading} onClose={onClose} style={styles.header} />
      <View style={styles.body}>
        {base64Data.includes('data:application/pdf') && (
          <PdfView
            key={base64Data}
            uri={base64Data}
            onError={() => showToast('error', 'Something went wrong, unable to load the pdf')}
          />
        )}
        {base64Data.includes('data:image/') && (
          <Image
            accessible
            accessibilityLabel={title}
            source={{ uri: base64Data }}
            contentFit="contain"
            cachePolicy="none"
            // Not logged: the error quotes the URI, which is the document itself.
            onError={() => showToast('error', 'Something went wrong, unable to load the image')}
            style={styles.picture}
          />
        )}
      </View>
    </PageLayer>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingVertical: Space.S5,
    borderBottomWidth: 1,
    borderColor: GlobalColors.strokeDefault,
  },
  body: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
