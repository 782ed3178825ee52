/*
 * Draws a PDF in the browser, onto canvases that are added by hand to a `div` which React creates
 * but keeps empty. An effect opens the document and gets its pages in order; each page has its
 * canvas at once, but is drawn only when it comes near the visible part. One abort signal for each
 * run of the effect ties the steps together: the cleanup destroys the loading task, stops the
 * observers and silences late errors.
 */
import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import { createElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GlobalColors, Space } from '@/theme/tokens';
import { fromBase64 } from '@/utils/base64';
import type { PdfViewProps } from './PdfView';

/** The library is large, so it is loaded on first use. */
async function loadPdfJs() {
  const [pdfjs, pdfjsWorker] = await Promise.all([
    import('pdfjs-dist/legacy/build/pdf.min.mjs'),
    import('pdfjs-dist/legacy/build/pdf.worker.min.mjs'),
  ]);
  // With this global it runs on the main thread, and needs no worker file.
  Object.assign(globalThis, { pdfjsWorker });
  return pdfjs;
}

async function openPdf(uri: string, signal: AbortSignal): Promise<PDFDocumentProxy> {
  const { getDocument, VerbosityLevel } = await loadPdfJs();
  // The view may have gone while the library was loading. A listener added to a signal that has
  // already aborted never fires, so the task below would not be destroyed.
  signal.throwIfAborted();
  // The data starts after the first comma. Without a comma, `indexOf` gives -1 and the slice
  // starts at 0, so bare Base64 works too.
  const task = getDocument({
    data: fromBase64(uri.slice(uri.indexOf(',') + 1)),
    isEvalSupported: false,
    verbosity: VerbosityLevel.ERRORS, // warnings quote the document
  });
  signal.addEventListener('abort', () => void task.destroy().catch(() => {}));
  return task.promise;
}

function drawPage(page: PDFPageProxy, canvas: HTMLCanvasElement): Promise<void> {
  // Needs a canvas that is already laid out. At 400 CSS pixels, a pixel ratio of 2 and a page 600
  // wide, the scale is 800 / 600, which makes the bitmap 800 pixels wide.
  const scale = (canvas.offsetWidth * devicePixelRatio) / page.getViewport({ scale: 1 }).width;
  const viewport = page.getViewport({ scale });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  return page.render({ canvas, viewport }).promise;
}

/** Adds a canvas for a page, and draws it once it is scrolled near: statements can be long. */
function addPage(box: HTMLElement, page: PDFPageProxy, singlePage: boolean, signal: AbortSignal) {
  const { width, height } = page.getViewport({ scale: 1 });
  const canvas = document.createElement('canvas');
  canvas.setAttribute('role', 'img');
  canvas.setAttribute('aria-label', `Page ${page.pageNumber}`);
  // The aspect ratio gives an undrawn canvas its final height. Otherwise drawing would shift the
  // pages below it.
  Object.assign(canvas.style, singlePage ? FITTED_PAGE : { ...PAGE, aspectRatio: width / height });
  box.append(canvas);

  return new Promise<void>((resolve) => {
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
        observer.disconnect();
        // Resolving with the promise of the drawing passes its failure on, so that it reaches
        // `fail`.
        resolve(drawPage(page, canvas));
      },
      { root: box, rootMargin: '100%' },
    );
    observer.observe(canvas);
    // The promise then stays pending, and neither of its callbacks runs.
    signal.addEventListener('abort', () => observer.disconnect());
  });
}

export function PdfView({ uri, singlePage = false, onError }: PdfViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const [isLoading, setIsLoading] = useState(true);
  const report = useEffectEvent((error: Error) => {
    setIsLoading(false);
    onError(error.name === 'PasswordException' ? 'password' : 'broken');
  });

  useEffect(() => {
    const pages = box.current;
    if (!pages) return;
    const controller = new AbortController();
    const { signal } = controller;
    const fail = (error: Error) => signal.aborted || report(error);

    const show = async () => {
      const pdf = await openPdf(uri, signal);
      const count = singlePage ? 1 : pdf.numPages;
      for (let number = 1; number <= count; number++) {
        const page = await pdf.getPage(number);
        // The cleanup has already emptied the box, so a page added now would stay there among
        // those of the next document.
        if (signal.aborted) return;
        // Not awaited, because a far page settles only once the user scrolls to it. The first page
        // that is drawn ends the loading state.
        addPage(pages, page, singlePage, signal).then(() => setIsLoading(false), fail);
      }
    };
    show().catch(fail);
    return () => {
      controller.abort();
      pages.replaceChildren();
    };
  }, [uri, singlePage]);

  return (
    <View style={styles.fill}>
      {createElement('div', {
        ref: box,
        tabIndex: singlePage ? undefined : 0,
        style: singlePage ? FILL : SCROLLER,
      })}
      {isLoading && (
        <ActivityIndicator
          aria-label="Loading"
          size={singlePage ? 'small' : 'large'}
          color={GlobalColors['brand-orange'][500]}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const FILL = { width: '100%', height: '100%' };
const SCROLLER = { ...FILL, overflowY: 'auto', background: GlobalColors['slate-gray'][50] };
const FITTED_PAGE = { ...FILL, display: 'block', objectFit: 'contain' };
const PAGE = {
  display: 'block',
  width: `calc(100% - ${2 * Space.S5}px)`,
  margin: `${Space.S5}px`,
  background: GlobalColors.white,
};

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
