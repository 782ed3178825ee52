import { fireEvent, render, screen } from '@testing-library/react-native';
import { UserStateCard } from './UserStateCard';

test.each([
  ['ORDER_APPROVED', 2, false, /in 2 working days\. Click here to view details\.$/, true],
  ['ORDER_APPROVED', undefined, false, /in 3 working days\./, true],
  ['ORDER_APPROVED', 2, true, /order is processed\. Click here/, true],
  ['ORDER_REJECTED', 2, true, /order is rejected\. Click here/, true],
  ['NEW', 2, true, /^Complete your KYC/, true],
  ['PENDING', 2, false, /Email\/WhatsApp soon\.$/, false],
] as const)(
  '%s, settling in %s days, long ago: %s',
  (state, value, isLongAgo, text, isPressable) => {
    const callback = jest.fn();
    render(
      <UserStateCard
        type="unlistedShares"
        loading={false}
        currentUserState={state}
        isLongAgo={isLongAgo}
        assetDetails={{ settlementDays: { value } }}
        callback={callback}
      />,
    );
    fireEvent.press(screen.getByText(text));
    expect(callback.mock.calls).toEqual(isPressable ? [[state]] : []);
  },
);
