/*
 * Draws the small square for a document: a spinner while there is nothing but a pending download,
 * then the first page or picture, or an icon when there is no file or it fails to render. A second
 * component with the same box marks an empty slot.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Svg } from '@/components/common/Svg';
import { platformName } from '@/platform/platformName';
import { PdfView } from '@/platform/views/PdfView';
import { GlobalColors, Radius } from '@/theme/tokens';
import { kindOf } from './labels';

interface Props {
  fileName?: string;
  /** The downloaded file. */
  dataUri?: string;
  isLoading: boolean;
}

/** A document's picture or first page; an icon if that can't be shown. */
export function Thumbnail({ fileName, dataUri, isLoading }: Props) {
  // Holds the URI that failed instead of a flag, so that a new file gets its own try without a
  // reset.
  const [brokenUri, setBrokenUri] = useState<string>();
  const markBroken = () => setBrokenUri(dataUri);

  function content() {
    // A file already at hand stays on show during a further load.
    if (!dataUri && isLoading) {
      return <ActivityIndicator size="small" color={GlobalColors['brand-orange'][500]} />;
    }
    if (!dataUri || dataUri === brokenUri) {
      return (
        <Icon name="file-document-outline" size={24} color={GlobalColors['slate-gray'][300]} />
      );
    }
    if (kindOf(fileName, dataUri) === 'pdf') {
      return <PdfView key={dataUri} singlePage uri={dataUri} onError={markBroken} />;
    }
    return (
      <Image
        accessibilityLabel=""
        source={{ uri: dataUri }}
        contentFit="contain"
        cachePolicy="none"
        onError={markBroken}
        style={styles.picture}
      />
    );
  }

  // Hidden from screen readers, and without pointer events, so that presses reach whatever
  // surrounds the thumbnail.
  return (
    <View aria-hidden pointerEvents="none" style={[styles.box, styles.framed]}>
      {content()}
    </View>
  );
}

/** Stands in for the thumbnail while a slot is empty. */
export const UploadIcon = () => (
  <View aria-hidden style={[styles.box, styles.tinted]}>
    <Svg icon="upload" size={28} stroke={GlobalColors['slate-gray'][900]} />
  </View>
);

const BOX_SIZE = 56;
/**
 * On iOS a picture keeps 8 points free on each side, (56 - 40) / 2; elsewhere it is as large as
 * the box.
 */
const PICTURE_SIZE = platformName === 'ios' ? 40 : BOX_SIZE;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BOX_SIZE,
    height: BOX_SIZE,
    borderRadius: Radius.M,
    overflow: 'hidden',
  },
  framed: { borderWidth: 1, borderColor: GlobalColors.strokeLight },
  tinted: { backgroundColor: GlobalColors['slate-gray'][50] },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
});
