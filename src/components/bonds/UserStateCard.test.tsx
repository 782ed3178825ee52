import { fireEvent, render, screen } from '@testing-library/react-native';
import { UserStateCard } from './UserStateCard';

test.each([
  ['NEW', /^Finish your KYC within 7 days .+ Click here to start now\.$/, [['NEW']]],
  ['DOC_ERROR', /^Your KYC is rejected\. Click here/, [['DOC_ERROR']]],
  ['PENDING', /under verification\s*$/, []],
  ['ORDER_APPROVED', /order is processed\. Click here/, [['ORDER_APPROVED']]],
] as const)('%s: its sentence and its press', (state, name, calls) => {
  const callback = jest.fn();
  render(
    <UserStateCard
      loading={false}
      currentUserState={state}
      isLongAgo
      thirdPartyData={{ signedUpOn: new Date().toISOString() }}
      appConf={{ upToOfferBenefit: '0.5%' }}
      callback={callback}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name }));
  expect(callback.mock.calls).toEqual(calls);
});

test('nothing can be pressed while loading or without a state', () => {
  render(<UserStateCard loading currentUserState="NEW" callback={jest.fn()} />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<UserStateCard loading={false} currentUserState="" callback={jest.fn()} />);
  expect(screen.toJSON()).toBeNull();
});
