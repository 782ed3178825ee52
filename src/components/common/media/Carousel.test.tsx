import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { Carousel } from './Carousel';

const DOTS = { size: 5, color: 'white', currentColor: 'black' };

async function open(items: string[], props: { loops?: boolean } = {}) {
  render(
    <Carousel
      items={items}
      height={80}
      period={4000}
      dots={DOTS}
      renderItem={(item) => <Text>{item}</Text>}
      {...props}
    />,
  );
  await act(async () => {}); // the phone tells whether it wants less motion
}
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('slides turn by themselves and begin again after the last', async () => {
  await open(['first', 'last'], { loops: true });
  pass(3999);
  expect(screen.getByText('first')).toBeTruthy();
  pass(1);
  expect(screen.getByText('last')).toBeTruthy();
  pass(4000);
  expect(screen.getByText('first')).toBeTruthy();
});

test('without looping the last slide stays', async () => {
  await open(['first', 'last']);
  pass(20000);
  expect(screen.getByText('last')).toBeTruthy();
});

test('slides wait while a finger rests on them', async () => {
  await open(['first', 'last'], { loops: true });
  fireEvent(screen.getByText('first'), 'touchStart');
  pass(20000);
  fireEvent(screen.getByText('first'), 'touchEnd');
  pass(3999);
  expect(screen.getByText('first')).toBeTruthy();
  pass(1);
  expect(screen.getByText('last')).toBeTruthy();
});

test('for people who want less motion only a dot turns them', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValueOnce(true);
  await open(['first', 'last'], { loops: true });
  pass(20000);
  expect(screen.getByText('first')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Slide 2 of 2' }));
  expect(screen.getByText('last')).toBeTruthy();
});
