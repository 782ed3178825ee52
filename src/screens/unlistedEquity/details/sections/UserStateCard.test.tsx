import { fireEvent, render, screen } from '@testing-library/react-native';
import { UserStateCard } from './UserStateCard';

test.each([
  ['ORDER_APPROVED', 2, /in 2 working days\. Click here to view details\.$/, true],
  ['ORDER_APPROVED', undefined, /in 3 working days\./, true],
  ['NEW', 2, /^Complete your KYC/, true],
  ['PENDING', 2, /Email\/WhatsApp soon\.$/, false],
] as const)('%s, settling in %s days, reads %s', (state, value, text, isPressable) => {
  const callback = jest.fn();
  render(
    <UserStateCard
      type="unlistedShares"
      loading={false}
      currentUserState={state}
      assetDetails={{ settlementDays: { value } }}
      callback={callback}
    />,
  );
  fireEvent.press(screen.getByText(text));
  expect(callback.mock.calls).toEqual(isPressable ? [[state]] : []);
});
