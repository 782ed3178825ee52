/*
 * Reads glyph shapes and spacing straight from the bytes of a font file. The constructor indexes
 * the tables and finds the kerning and style rules; after that, callers turn a character into a
 * glyph number with `glyphOf`, fetch its drawing with `glyph` and adjust the space between two
 * numbers with `kern`. Offsets passed between methods are absolute positions in the file. Contours
 * become cubic outlines in `contourOutline` and are simplified before they are cached.
 */
import { readFileSync } from 'node:fs';
import { between, type Knot, map, type Outline, type Point, simplify } from './outline';

/**
 * Measured in font units with y pointing up, as in the font; nothing here flips or scales it.
 */
export interface Glyph {
  outlines: Outline[];
  advance: number;
}

/** Reads the outlines, widths and kerning of a TrueType font. */
export class TrueType {
  private readonly data: Buffer;
  private readonly tables = new Map<string, number>();
  private readonly glyphs = new Map<number, Glyph>();
  private readonly kerning: number[];
  private readonly style: number[];
  readonly unitsPerEm: number;

  constructor(file: string) {
    this.data = readFileSync(file);
    // The table directory starts at byte 12 with 16 bytes per table: the name comes first and the
    // table's position 8 bytes in. It must be read before the first call to `table`.
    for (let i = 0; i < this.u16(4); i++) {
      const record = 12 + i * 16;
      this.tables.set(this.tag(record), this.u32(record + 8));
    }
    this.unitsPerEm = this.u16(this.table('head') + 18);
    // A font without a GPOS or GSUB table makes the constructor throw, whereas a table that lacks
    // the feature gives an empty list.
    this.kerning = this.rules('GPOS', 'kern');
    this.style = this.rules('GSUB', 'ss01');
  }

  /** The app sets its text in the first stylistic set, and so do its pictures. */
  glyphOf(character: string): number {
    return this.styled(this.mapped(character));
  }

  private mapped(character: string): number {
    const code = character.codePointAt(0) ?? 0;
    const cmap = this.table('cmap');
    for (let i = 0; i < this.u16(cmap + 2); i++) {
      const subtable = cmap + this.u32(cmap + 8 + i * 8);
      // Format 4 maps codes up to 0xffff through sorted segments; other formats are passed over.
      if (this.u16(subtable) !== 4) continue;
      // The font stores twice the number of segments, which is the byte length of each parallel
      // array. That is why `s` moves in steps of 2 and serves as a byte offset.
      const segments = this.u16(subtable + 6);
      for (let s = 0; s < segments; s += 2) {
        const start = subtable + 16 + segments + s;
        if (code > this.u16(subtable + 14 + s)) continue;
        // Segments are sorted by their last code, so this is the one candidate. A code before its
        // start falls in a gap and gets glyph 0, the missing glyph.
        if (code < this.u16(start)) return 0;
        const offsetAt = start + segments * 2;
        const offset = this.u16(offsetAt);
        const delta = this.u16(start + segments);
        // The sum wraps at 65536, which lets a delta act as negative: 65 + 65500 gives 29.
        if (offset === 0) return (code + delta) & 0xffff;
        // The offset counts from the place where it is stored, not from the start of the subtable.
        const glyph = this.u16(offsetAt + offset + (code - this.u16(start)) * 2);
        return glyph && (glyph + delta) & 0xffff;
      }
    }
    return 0;
  }

  glyph(index: number): Glyph {
    const cached = this.glyphs.get(index);
    if (cached) return cached;
    const metrics = this.u16(this.table('hhea') + 34);
    // Glyphs beyond the last full entry share its advance: with 3 entries, glyph 10 uses entry 2.
    const advance = this.u16(this.table('hmtx') + Math.min(index, metrics - 1) * 4);
    const tolerance = this.unitsPerEm / 250;
    const outlines = this.outlines(index).map((outline) => simplify(outline, tolerance));
    const glyph = { outlines, advance };
    // Later calls get this same object, and composite glyphs build on it too, so its contents must
    // not be changed.
    this.glyphs.set(index, glyph);
    return glyph;
  }

  /** The kerning adjustment between two glyphs, in font units. */
  kern(left: number, right: number): number {
    for (const subtable of this.kerning) {
      const covered = this.coverage(subtable + this.u16(subtable + 2), left);
      if (covered < 0) continue;
      const [first, second] = [this.u16(subtable + 4), this.u16(subtable + 6)];
      // Only pairs that move the left glyph's advance, alone, are kerning in the usual sense.
      if (first !== 4 || second !== 0) continue;
      if (this.u16(subtable) === 1) {
        const pairs = subtable + this.u16(subtable + 10 + covered * 2);
        for (let i = 0; i < this.u16(pairs); i++) {
          // A pair takes 4 bytes, the right glyph and the adjustment, which holds only because of
          // the format check above. If no pair matches, the search goes on in the next subtable.
          if (this.u16(pairs + 2 + i * 4) === right) return this.i16(pairs + 4 + i * 4);
        }
      } else {
        const leftClass = this.classOf(subtable + this.u16(subtable + 8), left);
        const rightClass = this.classOf(subtable + this.u16(subtable + 10), right);
        const rightClasses = this.u16(subtable + 14);
        // The values form a grid with a row per left class. With 5 right classes, classes 2 and 3
        // lead to value 13, which is 26 bytes in. Even a 0 ends the search.
        return this.i16(subtable + 16 + (leftClass * rightClasses + rightClass) * 2);
      }
    }
    return 0;
  }

  private outlines(index: number): Outline[] {
    const long = this.u16(this.table('head') + 50) === 1;
    const loca = this.table('loca');
    // The short form stores half the offset, so it is doubled.
    const offset = (i: number) => (long ? this.u32(loca + i * 4) : this.u16(loca + i * 2) * 2);
    // A glyph whose data has no length, such as a space, has nothing to draw.
    if (offset(index) === offset(index + 1)) return [];
    const at = this.table('glyf') + offset(index);
    const contours = this.i16(at);
    // A negative count marks a glyph assembled from others. Both kinds of data follow a header of
    // 10 bytes.
    return contours < 0 ? this.composite(at + 10) : this.simple(at + 10, contours);
  }

  private composite(start: number): Outline[] {
    const outlines: Outline[] = [];
    // Bit 0x20 says that another part follows; starting with it set lets the first part in.
    for (let at = start, flags = 0x20; flags & 0x20; ) {
      flags = this.u16(at);
      const part = this.glyph(this.u16(at + 2)).outlines;
      const words = flags & 1;
      const dx = words ? this.i16(at + 4) : this.data.readInt8(at + 4);
      const dy = words ? this.i16(at + 6) : this.data.readInt8(at + 5);
      at += words ? 8 : 6;
      let [a, b, c, d] = [1, 0, 0, 1];
      // Reads a signed number in which 16384 stands for 1, so 8192 is 0.5, and moves `at` past it.
      // The calls below must therefore stay in the order of the file.
      const fraction = () => {
        at += 2;
        return this.i16(at - 2) / 16384;
      };
      if (flags & 0x08) a = d = fraction();
      else if (flags & 0x40) [a, d] = [fraction(), fraction()];
      else if (flags & 0x80) [a, b, c, d] = [fraction(), fraction(), fraction(), fraction()];
      outlines.push(
        ...part.map((o) => map(o, ([x, y]) => [a * x + c * y + dx, b * x + d * y + dy])),
      );
    }
    return outlines;
  }

  private simple(start: number, contours: number): Outline[] {
    const ends = Array.from({ length: contours }, (_, i) => this.u16(start + i * 2));
    const count = (ends[contours - 1] ?? -1) + 1;
    let at = start + contours * 2;
    // Skips the hinting instructions, which are preceded by their length.
    at += 2 + this.u16(at);
    const flags: number[] = [];
    while (flags.length < count) {
      const flag = this.data.readUInt8(at++);
      // Bit 8 means that the next byte tells how many more times the flag applies: 9 followed by 3
      // yields four flags.
      const repeats = flag & 8 ? this.data.readUInt8(at++) : 0;
      for (let i = 0; i <= repeats; i++) flags.push(flag);
    }
    // Coordinates are stored as steps from the previous point. With the `short` bit a step is one
    // byte and `same` gives its sign; without it, `same` means no step and its absence a signed
    // 16-bit one.
    const axis = (short: number, same: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & short) value += (flag & same ? 1 : -1) * this.data.readUInt8(at++);
        else if (!(flag & same)) {
          value += this.i16(at);
          at += 2;
        }
        return value;
      });
    };
    // The x steps of the whole glyph precede the y steps, and both calls advance `at`, so their
    // order matters.
    const xs = axis(2, 16);
    const ys = axis(4, 32);
    return ends.map((end, contour) => {
      const from = contour === 0 ? 0 : (ends[contour - 1] ?? -1) + 1;
      const points = flags.slice(from, end + 1).map((flag, i) => ({
        on: (flag & 1) === 1,
        at: [xs[from + i] ?? 0, ys[from + i] ?? 0] as Point,
      }));
      return contourOutline(points);
    });
  }

  /** The rules of a layout feature, such as kerning. */
  private rules(table: 'GPOS' | 'GSUB', feature: string): number[] {
    const layout = this.table(table);
    const features = layout + this.u16(layout + 6);
    const lookups = layout + this.u16(layout + 8);
    const extension = table === 'GPOS' ? 9 : 7;
    // Several entries of a feature can lead to the same lookup; the set keeps a subtable once, in
    // the order found.
    const subtables = new Set<number>();
    for (let i = 0; i < this.u16(features); i++) {
      if (this.tag(features + 2 + i * 6) !== feature) continue;
      const rule = features + this.u16(features + 6 + i * 6);
      for (let l = 0; l < this.u16(rule + 2); l++) {
        const lookup = lookups + this.u16(lookups + 2 + this.u16(rule + 4 + l * 2) * 2);
        for (let s = 0; s < this.u16(lookup + 4); s++) {
          const subtable = lookup + this.u16(lookup + 6 + s * 2);
          // An extension lookup holds a 32-bit offset to the real subtable, which is followed here
          // so that readers needn't know about it.
          const extended = this.u16(lookup) === extension;
          subtables.add(extended ? subtable + this.u32(subtable + 4) : subtable);
        }
      }
    }
    return [...subtables];
  }

  /** The glyph that the first stylistic set has in place of another one. */
  private styled(glyph: number): number {
    for (const subtable of this.style) {
      const covered = this.coverage(subtable + this.u16(subtable + 2), glyph);
      if (covered < 0) continue;
      if (this.u16(subtable) === 1) return (glyph + this.u16(subtable + 4)) & 0xffff;
      return this.u16(subtable + 6 + covered * 2);
    }
    return glyph;
  }

  private coverage(table: number, glyph: number): number {
    const listed = this.u16(table) === 1;
    for (let i = 0; i < this.u16(table + 2); i++) {
      const entry = table + 4 + i * (listed ? 2 : 6);
      const first = this.u16(entry);
      if (listed && first === glyph) return i;
      if (!listed && glyph >= first && glyph <= this.u16(entry + 2)) {
        // Ranges carry the index of their first glyph: if 20 to 25 starts at index 7, glyph 22 has
        // index 9.
        return this.u16(entry + 4) + glyph - first;
      }
    }
    return -1;
  }

  private classOf(table: number, glyph: number): number {
    if (this.u16(table) === 1) {
      const index = glyph - this.u16(table + 2);
      return index >= 0 && index < this.u16(table + 4) ? this.u16(table + 6 + index * 2) : 0;
    }
    for (let i = 0; i < this.u16(table + 2); i++) {
      const range = table + 4 + i * 6;
      if (glyph >= this.u16(range) && glyph <= this.u16(range + 2)) return this.u16(range + 4);
    }
    // Glyphs that the table doesn't list belong to class 0.
    return 0;
  }

  private table(name: string): number {
    const offset = this.tables.get(name);
    if (offset === undefined) throw new Error(`The font has no table ${name}`);
    return offset;
  }

  /**
   * These readers are set up before the constructor's body runs, which already depends on them.
   * Font numbers are big-endian.
   */
  private u16 = (at: number) => this.data.readUInt16BE(at);
  private i16 = (at: number) => this.data.readInt16BE(at);
  private u32 = (at: number) => this.data.readUInt32BE(at);
  private tag = (at: number) => this.data.toString('latin1', at, at + 4);
}

/**
 * A TrueType contour leaves out the points between two control points. Two such curves in a row
 * follow one cubic curve closely enough, which halves the size of a drawn word.
 */
function contourOutline(points: { on: boolean; at: Point }[]): Outline {
  const first = points.findIndex((point) => point.on);
  // Starts at a point on the curve and ends with the same one, so [off, A, B] becomes [A, B, off,
  // A] and the last curve closes the ring.
  const ring = [...points.slice(first), ...points.slice(0, first + 1)];
  const knots: Knot[] = [];
  let controls: Point[] = [];
  const curveTo = (to: Point) => {
    const from = knots[knots.length - 1];
    const [start, end] = [controls[0], controls[controls.length - 1]];
    // A quadratic curve becomes an exact cubic with handles 2/3 of the way to its control. Two
    // controls stand for two curves merged into one, whose handles are twice as long, hence 4/3.
    const reach = controls.length === 1 ? 2 / 3 : 4 / 3;
    if (from && start) from.out = between(from.at, start, reach);
    knots.push({ at: to, in: end ? between(to, end, reach) : to, out: to });
    controls = [];
  };
  for (const point of ring) {
    const [, second] = controls;
    // A third control in a row ends the curve at the implied point halfway between it and the
    // second, then starts the next curve.
    if (!point.on && second) curveTo(between(second, point.at, 0.5));
    if (point.on) curveTo(point.at);
    else controls.push(point.at);
  }
  // The ring ended on a repeat of the first point, so that knot goes and its incoming handle
  // passes to the first.
  const last = knots.pop();
  if (last && knots[0]) knots[0].in = last.in;
  return { knots, closed: true };
}
