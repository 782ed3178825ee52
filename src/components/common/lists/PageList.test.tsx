/*
 * Checks which rows `PageList` renders as its page scrolls, resizes, refreshes or jumps. The test
 * renderer has no layout, so the `with layout` tests supply one: a fake `getBoundingClientRect`
 * works out positions from component props, and fired events bring the window height and the
 * scroll offset. Fake timers let an animated scroll settle on demand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, Profiler } from 'react';
import { View } from 'react-native';
import { Text } from '@/theme/typography';
import { Layer } from '../sheets/Layer';
import { PageList } from './PageList';
import { PageScroll, type PageScrollHandle } from './PageScroll';

const ROW_HEIGHT = 100;
const ALL = Array.from({ length: 200 }, (_, index) => index);

const List = ({ data = ALL }) => (
  <PageList
    data={data}
    keyExtractor={String}
    renderItem={(number) => <Text testID="row">{number}</Text>}
    estimatedRowHeight={ROW_HEIGHT}
  />
);
const page = createRef<PageScrollHandle>();
const onCommit = jest.fn();
const Page = ({ data = ALL }) => (
  <Profiler id="page" onRender={onCommit}>
    <PageScroll ref={page} testID="page">
      <List data={data} />
    </PageScroll>
  </Profiler>
);
const rows = () => screen.getAllByTestId('row').map(({ props }) => Number(props.children));

test('without layout, as in screen tests, every row is rendered', () => {
  render(
    <PageScroll>
      <List />
    </PageScroll>,
  );
  expect(rows()).toEqual(ALL);
});

describe('with layout', () => {
  const resize = (height: number) =>
    fireEvent(screen.getByTestId('page'), 'layout', { nativeEvent: { layout: { height } } });
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('page'), { nativeEvent: { contentOffset: { y } } });

  let rowHeight = ROW_HEIGHT;
  /** A spacer begins where its first row would. */
  function getBoundingClientRect(this: View) {
    const view = screen.UNSAFE_getAllByType(View).find(({ instance }) => instance === this);
    // A row has an `index`, a spacer has `start` and `heights`. Row 7 gives top 700 and height
    // 100; a spacer for rows 15 to 199 gives 1500 and 18,500. Other views fall back to top 0 and
    // the height of one row.
    const { index, start = index ?? 0, heights = [index] } = view?.parent?.props ?? {};
    // There is no width here, so `PageList` finds equal widths and doesn't compensate the scroll
    // offset in these tests.
    return { top: start * rowHeight, height: heights.length * rowHeight };
  }

  beforeAll(() => jest.useFakeTimers());
  beforeEach(() => {
    rowHeight = ROW_HEIGHT;
    // Everything measures zero while mounting, because the fake above searches `screen`, which
    // isn't set until `render` returns.
    Object.assign(View.prototype, { getBoundingClientRect: () => ({ top: 0, height: 0 }) });
    render(<Page />);
    Object.assign(View.prototype, { getBoundingClientRect });
    resize(600);
  });
  afterAll(() => Object.assign(View.prototype, { getBoundingClientRect: undefined }));

  test('rows are rendered near the viewport only, in one commit per half screenful', () => {
    expect(rows()).toEqual(ALL.slice(0, 15));
    onCommit.mockClear();
    // 19,400 is the last offset: 200 rows of 100, less a window of 600.
    for (let y = 0; y <= 19_400; y += 100) {
      scrollTo(y);
      expect(rows()).toEqual(expect.arrayContaining(ALL.slice(y / 100, y / 100 + 6)));
      expect(rows().length).toBeLessThan(15 + 30);
    }
    // 19,400 divided by half a window, 300, is about 64.7.
    expect(onCommit.mock.calls.length).toBeLessThan(65);
  });

  test('a row that is no longer rendered leaves its own height behind', () => {
    rowHeight = 140;
    for (let y = 0; y <= 8000; y += 200) scrollTo(y);
    // The first 15 rows stay rendered, so the spacer above the viewport starts at 15. Its heights
    // must be the measured 140, not the estimated 100.
    const [above] = screen.UNSAFE_getAllByProps({ start: 15 });
    expect(new Set(above?.props.heights)).toEqual(new Set([140]));
  });

  test('a tall window is filled without scrolling', () => {
    resize(3000);
    // Row 30 begins at 3000, right at the window's lower edge, and no scroll event has been fired.
    expect(rows()).toContain(30);
  });

  test('an animated scroll renders only the rows around its target', () => {
    page.current?.scrollToEnd();
    // Gaps of 150 ms must keep rendering paused and 200 ms of quiet must end the pause, or rows
    // near 5000 and 10,000 would show up as well.
    for (const y of [5000, 10_000, 19_400]) {
      act(() => jest.advanceTimersByTime(150));
      scrollTo(y);
    }
    act(() => jest.advanceTimersByTime(200));
    expect(rows()).toEqual([...ALL.slice(0, 15), ...ALL.slice(185)]);
  });

  test('a refresh keeps the rendered rows, and clearing a filter starts small again', () => {
    scrollTo(1500);
    scrollTo(0);
    const before = rows();
    screen.rerender(<Page data={[...ALL]} />);
    expect(rows()).toEqual(before);

    // Filtering cuts the remembered keys down to 3 and 150. The full list then returns with its
    // first 15 rows, which include 3, and with 150.
    screen.rerender(<Page data={[3, 150]} />);
    expect(rows()).toEqual([3, 150]);
    screen.rerender(<Page />);
    expect(rows()).toEqual([...ALL.slice(0, 15), 150]);
  });

  test('outside a page, or in a layer over one, every row is rendered', () => {
    // With no page in the context, the initial count is the length of the data.
    render(<List />);
    expect(rows()).toEqual(ALL);
    render(
      <PageScroll>
        <Layer isOpen label="Sheet">
          <List />
        </Layer>
      </PageScroll>,
    );
    expect(rows()).toEqual(ALL);
  });
});
