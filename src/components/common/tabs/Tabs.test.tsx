import { fireEvent, render, screen } from '@testing-library/react-native';
import { Tabs } from './Tabs';

const tabs = [
  { title: 'Daily', value: '5' },
  { title: 'Weekly', value: 7 },
];

test('marks the open tab and reports every press by value', () => {
  const onTabPress = jest.fn();
  render(<Tabs tabs={tabs} type="UnderlineTab" size="md" activeTab={5} onTabPress={onTabPress} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Daily');
  fireEvent.press(screen.getByText('Daily'));
  fireEvent.press(screen.getByText('Weekly'));
  expect(onTabPress.mock.calls).toEqual([['5'], [7]]);
});

test('while loading there is nothing to press', () => {
  render(<Tabs tabs={tabs} activeTab={7} loading />);
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByText('Daily')).toBeNull();
});
