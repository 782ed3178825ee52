import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { PromptHost } from './PromptHost';
import { showSystemPrompt } from './systemPrompt';

test.each(['android', 'ios'] as const)('%s offers more than three choices', async (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const choices = ['Pay', 'Pay slowly', 'Fail', 'Time out', 'Close'];
  const onChoice = jest.fn();
  render(<PromptHost />);
  act(() => void showSystemPrompt({ title: 'Checkout', choices }).then(onChoice));
  expect(screen.getAllByRole('button')).toHaveLength(5);

  await act(async () => fireEvent.press(screen.getByText('Time out')));
  expect(onChoice).toHaveBeenCalledWith('Time out');
  expect(screen.queryByText('Checkout')).toBeNull();
});
