import { fireEvent, render, screen } from '@testing-library/react-native';
import { AlertCard } from './AlertCard';

test('renders only the configured buttons, each with its own callback', () => {
  globalThis.fetch = () => new Promise(() => {}); // icons don't matter here
  const calls: string[] = [];
  const props = {
    showAlert: true,
    title: 'End this SIP?',
    primaryActionCallback: () => calls.push('continue'),
    secondaryActionCallback: () => calls.push('end'),
    dismissCallback: () => calls.push('dismiss'),
  };
  render(<AlertCard {...props} />);
  expect(screen.queryByRole('button')).toBeNull();

  screen.rerender(
    <AlertCard {...props} showCloseButton primaryAction="Continue SIP" secondaryAction="End SIP" />,
  );
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(calls).toEqual(['dismiss', 'end', 'continue']);
});
