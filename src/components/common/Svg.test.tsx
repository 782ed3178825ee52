import { render, waitFor } from '@testing-library/react-native';
import { SvgXml } from 'react-native-svg';
import { recolour } from './iconFile';
import { Svg } from './Svg';

const FILE =
  '<svg fill="none"><path fill-rule="evenodd" fill="red" stroke-width="2" stroke-linecap="round" stroke="black"/></svg>';

test('an icon takes every colour that its file names, and no other attribute changes', () => {
  expect(recolour(FILE, { stroke: '#123456', strokeWidth: 1.5 })).toBe(
    '<svg fill="none"><path fill-rule="evenodd" fill="none" stroke-width="1.5" stroke-linecap="round" stroke="#123456"/></svg>',
  );
});

/** Answers to requests are given by hand, in any order. */
function holdAnswers() {
  const waiting = new Map<string, (answer: Response) => void>();
  globalThis.fetch = (address) =>
    new Promise((resolve) => waiting.set(String(address).replace(/.*\//, ''), resolve));
  return (file: string, status = 200) =>
    waiting.get(file)?.(new Response(`<svg><path d="${file}"/></svg>`, { status }));
}

const shown = (screen: ReturnType<typeof render>): string[] =>
  screen.UNSAFE_queryAllByType(SvgXml).map(({ props }) => props.xml);

test('an icon that comes late does not replace the one that is wanted by now', async () => {
  const answer = holdAnswers();
  const screen = render(<Svg icon="chevron-down" />);
  screen.rerender(<Svg icon="chevron-up" />);
  answer('chevron-up.svg');
  await waitFor(() => expect(shown(screen)).toEqual([expect.stringContaining('chevron-up')]));
  answer('chevron-down.svg');
  await new Promise(setImmediate);
  expect(shown(screen)).toEqual([expect.stringContaining('chevron-up')]);
});

test("the host's error page is not drawn as an icon", async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const answer = holdAnswers();
  const screen = render(<Svg icon="gone" />);
  answer('gone.svg', 404);
  await waitFor(() => expect(log).toHaveBeenCalled());
  expect(shown(screen)).toEqual([]);
});
