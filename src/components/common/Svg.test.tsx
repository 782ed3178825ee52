import { render, waitFor } from '@testing-library/react-native';
import { Profiler } from 'react';
import { SvgXml } from 'react-native-svg';
import { recolour } from './iconFile';
import { Svg } from './Svg';

const FILE =
  '<svg fill="none"><path fill-rule="evenodd" fill="red" stroke-width="2" stroke-linecap="round" stroke="black"/></svg>';

test('recolouring replaces fill, stroke and stroke width, and no other attribute', () => {
  expect(recolour(FILE, { stroke: '#123456', strokeWidth: 1.5 })).toBe(
    '<svg fill="none"><path fill-rule="evenodd" fill="none" stroke-width="1.5" stroke-linecap="round" stroke="#123456"/></svg>',
  );
});

/** Lets the test resolve each request manually, in any order. */
function deferResponses() {
  const pending = new Map<string, (response: Response) => void>();
  globalThis.fetch = (url) =>
    new Promise((resolve) => pending.set(String(url).replace(/.*\//, ''), resolve));
  return (file: string, status = 200) =>
    pending.get(file)?.(new Response(`<svg><path d="${file}"/></svg>`, { status }));
}

const shown = (screen: ReturnType<typeof render>): string[] =>
  screen.UNSAFE_queryAllByType(SvgXml).map(({ props }) => props.xml);

test('a stale response does not replace the current icon', async () => {
  const respond = deferResponses();
  const screen = render(<Svg icon="chevron-down" />);
  screen.rerender(<Svg icon="chevron-up" />);
  respond('chevron-up.svg');
  await waitFor(() => expect(shown(screen)).toEqual([expect.stringContaining('chevron-up')]));
  respond('chevron-down.svg');
  await new Promise(setImmediate);
  expect(shown(screen)).toEqual([expect.stringContaining('chevron-up')]);
});

test('an icon is fetched once, and later mounts draw it in their first render', async () => {
  const respond = deferResponses();
  const fetch = jest.spyOn(globalThis, 'fetch');
  const screen = render(
    <>
      <Svg icon="clock" />
      <Svg icon="clock" />
    </>,
  );
  respond('clock.svg');
  await waitFor(() => expect(shown(screen)).toHaveLength(2));
  screen.unmount();

  const onRender = jest.fn();
  const later = render(
    <Profiler id="icon" onRender={onRender}>
      <Svg icon="clock" />
    </Profiler>,
  );
  expect(shown(later)).toEqual([expect.stringContaining('clock')]);
  expect(onRender).toHaveBeenCalledTimes(1);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test.each([
  ['missing', new Response('<svg><path d="error"/></svg>', { status: 404 })],
  ['intercepted', new Response('<html>Sign in to the Wi-Fi</html>')],
])('a %s icon is not rendered, and the next mount fetches it again', async (icon, failure) => {
  const log = jest.spyOn(console, 'error').mockImplementation().mockClear();
  globalThis.fetch = async () => failure;
  const screen = render(<Svg icon={icon} />);
  await waitFor(() => expect(log).toHaveBeenCalled());
  expect(shown(screen)).toEqual([]);

  const respond = deferResponses();
  const later = render(<Svg icon={icon} />);
  respond(`${icon}.svg`);
  await waitFor(() => expect(shown(later)).toEqual([expect.stringContaining(icon)]));
});
