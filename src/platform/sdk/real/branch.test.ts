import sdk from 'react-native-branch';
import { branch } from './branch';

jest.mock('react-native-branch', () => ({
  __esModule: true,
  default: { skipCachedEvents: jest.fn(), subscribe: jest.fn() },
}));

test('only Branch links are reported, not returns to the app or plain links', () => {
  const links: unknown[] = [];
  branch.onLink((parameters) => links.push(parameters));
  const [report] = jest.mocked(sdk.subscribe).mock.calls[0] ?? [];
  const open = (params?: object) => (report as (event: object) => void)({ params });
  const referral = { '+clicked_branch_link': true, ref_code: 'ASHA' };
  open({ '+clicked_branch_link': false, '+is_first_session': false });
  open({ '+clicked_branch_link': false, '+non_branch_link': 'dazodazizaz://profile' });
  open(); // offline
  open(referral);
  expect(links).toEqual([referral]);
});
