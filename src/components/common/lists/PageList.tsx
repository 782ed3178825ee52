import {
  memo,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Batch, type Range, rowsToRender } from './rowsToRender';
import { PageContext } from './viewport';

/** How much of a list is rendered before anything has been measured. */
const INITIAL_HEIGHT = 1500;

interface Props<Item> {
  data: readonly Item[];
  keyExtractor(item: Item, index: number): string;
  renderItem(item: Item, index: number): ReactNode;
  /** A typical row with the gap below it. Rows may differ; when in doubt, guess low. */
  estimatedRowHeight: number;
  /** Of the column that holds the rows, such as its `gap`. */
  style?: StyleProp<ViewStyle>;
}

interface Rendered {
  keys: ReadonlySet<string>;
  /** The list's previous height, when the latest rows were added above the viewport. */
  heightBefore?: number;
}

/**
 * A long list as part of a page. It renders its first screenfuls and reserves space for the other
 * rows, which are rendered when they come near and then stay. Outside a `PageScroll`, and in unit
 * tests, it renders every row.
 */
export function PageList<Item>({
  data,
  keyExtractor,
  renderItem,
  estimatedRowHeight,
  style,
}: Props<Item>) {
  const page = useContext(PageContext);
  const column = useRef<View>(null);
  const [rendered, setRendered] = useState<Rendered>({ keys: new Set() });
  const compensated = useRef<Rendered>(null);

  const keys = data.map(keyExtractor);
  const initialCount = page ? Math.ceil(INITIAL_HEIGHT / estimatedRowHeight) : data.length;
  const shown = new Set(keys.filter((key, i) => i < initialCount || rendered.keys.has(key)));
  // Forget rows that left the data, or clearing a filter would mount all of them at once.
  if ([...rendered.keys].some((key) => !shown.has(key))) setRendered({ keys: shown });

  const renderBatch = ({ start, end, isAbove }: Batch) =>
    setRendered({
      keys: new Set([...shown, ...keys.slice(start, end)]),
      heightBefore: isAbove ? column.current?.getBoundingClientRect().height : undefined,
    });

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
        const key = keys[index];
        if (isShown[index]) {
          return <Row key={key} item={item} index={index} renderItem={renderItem} />;
        }
        if (!isShown[index - 1]) return null;
        const nextShown = isShown.indexOf(true, index);
        const end = nextShown < 0 ? data.length : nextShown;
        return (
          <Spacer
            key={`spacer:${key}`}
            start={index}
            end={end}
            height={(end - index) * estimatedRowHeight}
            onNear={renderBatch}
          />
        );
      })}
    </View>
  );
}

interface RowProps<Item> extends Pick<Props<Item>, 'renderItem'> {
  item: Item;
  index: number;
}

/** Memoised, so that a new batch doesn't render the earlier rows again. */
const Row = memo(function Row<Item>({ item, index, renderItem }: RowProps<Item>) {
  return renderItem(item, index);
});

interface SpacerProps extends Range {
  height: number;
  onNear(batch: Batch): void;
}

/** Stands in for a run of rows that are not rendered yet. */
function Spacer({ start, end, height, onNear }: SpacerProps) {
  const viewport = useContext(PageContext)?.viewport;
  const view = useRef<View>(null);

  useEffect(
    () =>
      viewport?.subscribe(() => {
        if (!view.current) return; // unmounted, but not unsubscribed yet
        const position = viewport.locate(view.current);
        const range = { start, end };
        const batch = position ? rowsToRender(range, position) : { ...range, isAbove: false };
        if (batch) onNear(batch);
      }),
    [viewport, start, end, onNear],
  );

  return <View ref={view} style={{ height }} />;
}
