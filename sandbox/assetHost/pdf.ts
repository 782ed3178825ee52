/**
 * Lays out a title and paragraphs as lines of text and assembles the PDF around them by hand. The
 * paragraphs are wrapped by character count and escaped into one content stream, then the objects
 * are joined while their offsets are noted for the cross-reference table. Lengths and offsets are
 * counted in characters, which equals bytes only because the result is encoded as latin1.
 */
export interface PdfText {
  title: string;
  paragraphs: string[];
}

const MARGIN = 64;
const LINE_LENGTH = 72;

function wrap(text: string): string[] {
  const lines = [''];
  for (const word of text.split(' ')) {
    const line = lines.at(-1);
    // A line may reach 72 characters with the joining space: 60 + 1 + 11 fits, while a word of 12
    // starts a new line.
    if (line && line.length + word.length >= LINE_LENGTH) lines.push(word);
    else lines[lines.length - 1] = line ? `${line} ${word}` : word;
  }
  return lines;
}

/** The standard PDF fonts have no rupee sign. */
const escaped = (text: string) => text.replaceAll('₹', 'Rs. ').replace(/[\\()]/g, '\\$&');

/** A single-page A4 PDF. Uses the standard PDF fonts, so Latin text only. */
export function pdf({ title, paragraphs }: PdfText): Uint8Array<ArrayBuffer> {
  const lines = paragraphs.flatMap((paragraph) => [...wrap(paragraph), '']);
  const content = [
    'BT',
    `/Bold 22 Tf ${MARGIN} 760 Td (${escaped(title)}) Tj`,
    '/Regular 13 Tf 19 TL 0 -38 Td',
    ...lines.map((line) => `(${escaped(line)}) Tj T*`),
    'ET',
  ].join('\n');
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // The position sets the object number, starting at 1, and references such as "4 0 R" rely on it.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /Regular 5 0 R /Bold 6 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
