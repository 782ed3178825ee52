/*
 * Shows a PDF or a picture from a data URI in a sheet with a title and a close button. The sheet
 * itself picks between the content and an empty area, with a spinner while loading. The inner area
 * then chooses the viewer by type and holds the height and the failure, which replaces the viewer
 * with a text. Its key is the URI, so another document starts afresh with neither an old error nor
 * an old height.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { AlertText } from '@/components/common/text/AlertText';
import { KYCModalContainer } from '@/components/kyc/KYCModalContainer';
import { windowHeight, windowWidth } from '@/constants/metrics';
import { type PdfFailure, PdfView } from '@/platform/views/PdfView';
import { GlobalColors, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { DocumentErrors } from './fileRules';

interface Props {
  visible: boolean;
  onClose(): void;
  documentTitle: string;
  /** A data URI. */
  documentUrl?: string;
  /** A MIME type, an extension, or "image". With an image's MIME type the sheet shrinks to fit it. */
  documentType?: string;
  isLoading: boolean;
}

const HEADER_HEIGHT = 60;
/**
 * Header and content together take at most 70% of the window: of 800 points, 560, which leaves 500
 * for the content.
 */
const MAX_AREA_HEIGHT = 0.7 * windowHeight - HEADER_HEIGHT;

const PDF_TYPES = ['pdf', 'application/pdf'];
/**
 * A bare "image" or an extension is enough to show a picture, but not to resize the area.
 */
const IMAGE_TYPES = ['png', 'image/png', 'jpeg', 'image/jpeg', 'image'];

const PDF_FAILURES: Record<PdfFailure, string> = {
  password: 'This PDF is password-protected and cannot be displayed.',
  broken: DocumentErrors.PDF_READ_ERROR,
};
const UNSUPPORTED = 'Unsupported file type';

/** A sheet that shows a whole document. */
export function DocumentPreviewModal({
  visible,
  onClose,
  documentTitle,
  documentUrl,
  documentType = '',
  isLoading,
}: Props) {
  return (
    <KYCModalContainer isVisible={visible} label={documentTitle} autoClose={false}>
      <View style={styles.header}>
        <Text
          role="heading"
          numberOfLines={1}
          defaultStyle={TextStyles.Title.XS}
          style={styles.title}
        >
          {documentTitle}
        </Text>
        <Touchable aria-label="Close preview" hitSlop={8} onPress={onClose}>
          <Icon name="close" size={32} color={GlobalColors['slate-gray'][900]} />
        </Touchable>
      </View>
      {documentUrl && !isLoading ? (
        <PreviewArea key={documentUrl} uri={documentUrl} type={documentType} name={documentTitle} />
      ) : (
        <View style={styles.area}>
          {isLoading && (
            <ActivityIndicator
              aria-label="Loading"
              size="large"
              color={GlobalColors['brand-orange'][500]}
            />
          )}
        </View>
      )}
    </KYCModalContainer>
  );
}

function PreviewArea({ uri, type, name }: { uri: string; type: string; name: string }) {
  const [height, setHeight] = useState(MAX_AREA_HEIGHT);
  const [failure, setFailure] = useState<string>();
  const isPdf = PDF_TYPES.includes(type);

  // Matches the area to the picture's proportions, at 90% of the window's width. In a window 400
  // by 800, a picture of 1000 by 500 gives 500 * 0.9 * 400 / 1000 = 180, and one of 1000 by 2000
  // gives 720, cut to 500.
  function fitTo(picture: { width: number; height: number }) {
    // Other types keep the full height, and a width of 0 would mean a division by zero.
    if (!type.startsWith('image/') || !picture.width) return;
    setHeight(Math.min((picture.height * 0.9 * windowWidth) / picture.width, MAX_AREA_HEIGHT));
  }

  function content() {
    // Checked first, so that a viewer that has failed is taken away and the reason stays on show.
    if (failure || !(isPdf || IMAGE_TYPES.includes(type))) {
      return (
        <AlertText defaultStyle={TextStyles.Paragraph.Regular.M} style={styles.failure}>
          {failure ?? UNSUPPORTED}
        </AlertText>
      );
    }
    if (isPdf) return <PdfView uri={uri} onError={(reason) => setFailure(PDF_FAILURES[reason])} />;
    return (
      <Image
        accessible
        accessibilityLabel={name}
        source={{ uri }}
        contentFit="contain"
        cachePolicy="none"
        onLoad={({ source }) => fitTo(source)}
        // Not logged: the error quotes the URI, which is the document itself.
        onError={() => setFailure(UNSUPPORTED)}
        style={styles.picture}
      />
    );
  }

  // The state's height comes last in the array and so overrides the one in `area`.
  return <View style={[styles.area, { height }]}>{content()}</View>;
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S6,
    height: HEADER_HEIGHT,
    paddingHorizontal: Space.S7,
  },
  title: { flex: 1, color: '#3B4063' },
  area: { alignItems: 'center', justifyContent: 'center', height: MAX_AREA_HEIGHT },
  picture: { width: '80%', height: '100%' },
  failure: { padding: Space.S9, textAlign: 'center', color: GlobalColors.red[500] },
});
