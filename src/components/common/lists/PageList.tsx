import {
  memo,
  type ReactNode,
  startTransition,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hasFocus } from '@/platform/views/hasFocus';
import { type Batch, isFar, rowsToRender } from './rowsToRender';
import { IsAheadContext, PageContext } from './viewport';

/** How much of a list is always rendered: its beginning, to which a page can jump back. */
const INITIAL_HEIGHT = 1500;

interface Props<Item> {
  data: readonly Item[];
  keyExtractor(item: Item, index: number): string;
  renderItem(item: Item, index: number): ReactNode;
  /** A typical row with the gap below it. Rows may differ; when in doubt, guess low. */
  estimatedRowHeight: number;
  /** Of the column that holds the rows, such as its `gap`. */
  style?: StyleProp<ViewStyle>;
  /** For rows that the user can open: they stay as they are, however far away. */
  keepsRows?: boolean;
}

interface Size {
  width: number;
  height: number;
}

interface Rendered {
  keys: ReadonlySet<string>;
  /** Of the rows that were rendered before. */
  sizes: ReadonlyMap<string, Size>;
  /** The list's previous height, when the latest rows were added above the viewport. */
  heightBefore?: number;
}

/**
 * A long list as part of a page. It renders the rows near the viewport, and reserves space for the
 * others. Outside a `PageScroll`, and in unit tests, it renders every row.
 */
export function PageList<Item>({
  data,
  keyExtractor,
  renderItem,
  estimatedRowHeight,
  style,
  keepsRows = false,
}: Props<Item>) {
  const page = useContext(PageContext);
  const column = useRef<View>(null);
  const [rows] = useState(() => new Map<string, View>());
  const [rendered, setRendered] = useState<Rendered>({ keys: new Set(), sizes: new Map() });
  const compensated = useRef<Rendered>(null);

  const keys = data.map(keyExtractor);
  const initialCount = page ? Math.ceil(INITIAL_HEIGHT / estimatedRowHeight) : data.length;
  const shown = new Set(keys.filter((key, i) => i < initialCount || rendered.keys.has(key)));
  // Forget rows that left the data, or clearing a filter would mount all of them at once.
  if ([...rendered.keys].some((key) => !shown.has(key))) setRendered({ ...rendered, keys: shown });

  const gap = Number(StyleSheet.flatten(style)?.gap ?? 0);
  const heightOf = (key: string) => {
    const size = rendered.sizes.get(key);
    return size ? size.height + gap : estimatedRowHeight;
  };

  function renderBatch({ start, end, isAbove }: Batch) {
    const batch = keys.slice(start, end);
    const sizes = new Map(rendered.sizes);
    const near = keys.filter((key, index) => {
      if (!shown.has(key)) return false;
      const view = rows.get(key);
      const position = view && page?.viewport.locate(view);
      if (index < initialCount || keepsRows || !position || !isFar(position)) return true;
      if (hasFocus(view)) return true; // or the next key press would go nowhere
      sizes.set(key, view.getBoundingClientRect());
      return false;
    });
    const next = { keys: new Set([...near, ...batch]), sizes };
    const list = isAbove && column.current?.getBoundingClientRect();
    // In a list that is as wide as it was then, the rows take up the space that was reserved.
    if (list && batch.some((key) => sizes.get(key)?.width !== list.width)) {
      setRendered({ ...next, heightBefore: list.height });
    } else {
      startTransition(() => setRendered(next)); // without dropping a frame
    }
  }

  useLayoutEffect(() => {
    if (rendered.heightBefore === undefined || !column.current) return;
    if (compensated.current === rendered) return; // effects run again when a screen is unfrozen
    compensated.current = rendered;
    page?.compensate(column.current.getBoundingClientRect().height - rendered.heightBefore);
  }, [rendered, page]);

  const isShown = keys.map((key) => shown.has(key));
  return (
    <View ref={column} style={style}>
      {data.map((item, index) => {
        const key = keys[index] ?? '';
        if (isShown[index]) {
          return (
            <Row
              key={key}
              id={key}
              rows={rows}
              item={item}
              index={index}
              isAhead={index >= initialCount}
              renderItem={renderItem}
            />
          );
        }
        if (!isShown[index - 1]) return null;
        const nextShown = isShown.indexOf(true, index);
        const hidden = keys.slice(index, nextShown < 0 ? data.length : nextShown);
        return (
          <Spacer
            key={`spacer:${key}`}
            start={index}
            heights={hidden.map(heightOf)}
            gap={gap}
            onNear={renderBatch}
          />
        );
      })}
    </View>
  );
}

interface RowProps<Item> extends Pick<Props<Item>, 'renderItem'> {
  id: string;
  /** Where it leaves its view, to be measured. */
  rows: Map<string, View>;
  item: Item;
  index: number;
  isAhead: boolean;
}

/** Memoised, so that a new batch doesn't render the earlier rows again. */
const Row = memo(function Row<Item>({
  id,
  rows,
  item,
  index,
  renderItem,
  isAhead,
}: RowProps<Item>) {
  const keepView = (view: View | null) => {
    if (view) rows.set(id, view);
    else rows.delete(id);
  };
  return (
    <View ref={keepView}>
      <IsAheadContext value={isAhead}>{renderItem(item, index)}</IsAheadContext>
    </View>
  );
});

interface SpacerProps {
  /** The first of the rows that it stands for. */
  start: number;
  /** Of those rows, each with the gap below it. */
  heights: readonly number[];
  gap: number;
  onNear(batch: Batch): void;
}

/** Stands in for a run of rows that are not rendered. */
function Spacer({ start, heights, gap, onNear }: SpacerProps) {
  const viewport = useContext(PageContext)?.viewport;
  const view = useRef<View>(null);

  useEffect(() => {
    let isWaiting = false; // for the rows that it has asked for
    return viewport?.subscribe(() => {
      if (!view.current || isWaiting) return;
      const position = viewport.locate(view.current);
      const batch = position
        ? rowsToRender(start, heights, position)
        : { start, end: start + heights.length, isAbove: false };
      if (!batch) return;
      isWaiting = true;
      onNear(batch);
    });
  }, [viewport, start, heights, onNear]);

  const height = heights.reduce((sum, each) => sum + each, -gap);
  return <View ref={view} style={{ height }} />;
}
