import { appsFlyer } from '@/platform/sdk/appsFlyer';
import { branch } from '@/platform/sdk/branch';
import { firebaseAnalytics } from '@/platform/sdk/firebaseAnalytics';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { AnalyticsService } from './AnalyticsService';

const sinks = {
  appsFlyer: jest.spyOn(appsFlyer, 'logEvent'),
  firebase: jest.spyOn(firebaseAnalytics, 'logEvent'),
  branch: jest.spyOn(branch, 'logEvent'),
};
beforeEach(() => jest.clearAllMocks());

test.each([
  ['  Bond Viewed ', 'Bond_Viewed'],
  ['a b c', 'a_b c'],
  ['x'.repeat(45), 'x'.repeat(45)],
])('%j is sent as %j, truncated for Firebase', (eventName, name) => {
  AnalyticsService.logEvent({ eventName });
  expect(sinks.appsFlyer).toHaveBeenCalledWith(name, expect.anything());
  expect(sinks.firebase).toHaveBeenCalledWith(name.slice(0, 39), expect.anything());
  expect(sinks.branch).toHaveBeenCalledWith(expect.objectContaining({ name, alias: name }));
});

test('a blank name sends nothing', () => {
  AnalyticsService.logEvent({ eventName: ' ' });
  expect(sinks.appsFlyer).not.toHaveBeenCalled();
});

test('standard fields override event data, except for Branch, which gets strings', () => {
  store.dispatch(setSession({ token: 'secret', userId: 'u1' }));
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  jest.spyOn(console, 'error').mockImplementation(() => {});
  AnalyticsService.logEvent({
    eventName: 'Event',
    eventData: { userId: 'typed', units: 3, bond: { code: 'A' }, none: null, loop },
  });

  const [, values] = sinks.appsFlyer.mock.calls[0] ?? [];
  expect(values).toMatchObject({ userId: 'u1', units: 3, bond: { code: 'A' }, platform: 'ios' });
  const customData = sinks.branch.mock.calls[0]?.[0].customData;
  expect(customData).toMatchObject({
    userId: 'typed',
    units: '3',
    bond: '{"code":"A"}',
    none: 'null',
  });
  expect(customData).not.toHaveProperty('platform');
  expect(customData).not.toHaveProperty('loop');
});

test('no service gets the name, e-mail address or phone number of a user', () => {
  const user = { name: 'Asha Rao', email: 'asha@mail.example', phone: '919876543210' };
  store.dispatch(setSession({ token: 'secret', userId: 'u1', ...user }));
  const razorpayRequest = { order_id: 'order_1', prefill: { ...user, contact: user.phone } };
  AnalyticsService.logEvent({
    eventName: 'Event',
    eventData: { ...user, razorpayRequest, error: `No mail to ${user.email}` },
  });

  const sent = JSON.stringify(Object.values(sinks).map((sink) => sink.mock.calls));
  expect(sent).toContain('order_1');
  expect(sent).not.toMatch(/asha|9876543210/i);
});

test('the name of a badge is sent', () => {
  AnalyticsService.logEvent({ eventName: 'Event', eventData: { badge: 'Earned', name: 'Rookie' } });
  const [, values] = sinks.appsFlyer.mock.calls[0] ?? [];
  expect(values).toMatchObject({ name: 'Rookie' });
});

test('a null name logs nothing and does not throw', () => {
  AnalyticsService.logEvent(JSON.parse('{ "eventName": null }'));
  expect(sinks.appsFlyer).not.toHaveBeenCalled();
});
