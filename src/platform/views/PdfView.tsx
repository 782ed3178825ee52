import { File, Paths } from 'expo-file-system';
import { useEffect, useId } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import { GlobalColors } from '@/theme/tokens';
import { releaseFile } from '../localFile';

export type PdfFailure = 'password' | 'broken';

export interface PdfViewProps {
  /** A Base64 data URI. To show another document, give the view a new `key`. */
  uri: string;
  /** Fits the first page into the view, instead of scrolling through all of them. */
  singlePage?: boolean;
  onError(failure: PdfFailure): void;
}

const FIT_WIDTH = 0;
const FIT_BOTH = 2;

/** Shows a PDF. It fills its parent. */
export function PdfView({ uri, singlePage = false, onError }: PdfViewProps) {
  // The library writes the document to the cache and leaves it there. By default it names the file
  // by a hash of the URI, which is slow and makes two views of one document overwrite each other.
  const cacheFileName = `preview-${useId().replace(/\W/g, '')}.pdf`;
  useEffect(
    () => () => releaseFile({ uri: new File(Paths.cache, cacheFileName).uri }),
    [cacheFileName],
  );

  return (
    <Pdf
      // It recognises only this exact header, without a charset.
      source={{ uri: uri.replace(/^[^,]*/, 'data:application/pdf;base64'), cacheFileName }}
      singlePage={singlePage}
      fitPolicy={singlePage ? FIT_BOTH : FIT_WIDTH}
      renderActivityIndicator={() => (
        <ActivityIndicator color={GlobalColors['brand-orange'][500]} />
      )}
      onError={(error) => onError(/password/i.test(String(error)) ? 'password' : 'broken')}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
