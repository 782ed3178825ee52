import { showAlert } from '@/platform/alert';
import { branch } from '@/platform/sdk/branch';
import { cloudMessaging } from '@/platform/sdk/cloudMessaging';
import { selectNotifications } from '@/store/pushNotifications';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { endSession } from '../session/endSession';
import { AirshipService } from './AirshipService';
import { FirebaseCloudMessagingService } from './FirebaseCloudMessagingService';

jest.mock('@/platform/alert');

declare const device: Record<'deliverPush' | 'deliverAirshipPush', (push: object) => void>;

const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeAll(async () => {
  AirshipService.subscribe();
  await FirebaseCloudMessagingService.subscribe();
});
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(clearAllReducers());
});

const actions = JSON.stringify({ '^d': 'dazodazizaz://profile' });

test.each([
  ['a note', 'deliverPush', { notification: { title: 'Gold', body: 'Up 4 %' } }, false],
  [
    'a note with a link',
    'deliverPush',
    {
      data: {
        'com.urbanairship.title': 'Gold',
        'com.urbanairship.push.ALERT': 'Up 4 %',
        'com.urbanairship.actions': actions,
      },
    },
    true,
  ],
  ['an Airship note', 'deliverAirshipPush', { title: 'Gold', alert: 'Up 4 %' }, false],
  [
    'an Airship note with a link',
    'deliverAirshipPush',
    {
      title: 'Gold',
      alert: 'Up 4 %',
      extras: { '^d': 'dazodazizaz://profile' },
    },
    true,
  ],
] as const)('%s is shown in an alert at once', async (_, deliver, push, hasLink) => {
  const openUrl = jest.spyOn(branch, 'openUrl').mockResolvedValue();
  device[deliver](push);
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
  const [title, body, buttons] = jest.mocked(showAlert).mock.calls[0] ?? [];
  expect([title, body]).toEqual(['Gold', 'Up 4 %']);
  buttons?.find(({ text }) => text === 'Check Now')?.onPress?.();
  await settle();
  expect(openUrl.mock.calls).toEqual(hasLink ? [['dazodazizaz://profile']] : []);
});

test('a push delivered by both providers is shown once and stored once', async () => {
  const extras = { 'gcm.message_id': 'one', title: 'Gold' };
  device.deliverPush({ messageId: 'one', notification: { title: 'Gold' } });
  device.deliverAirshipPush({ title: 'Gold', extras });
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);

  device.deliverPush({ messageId: 'one', data: { subType: 'popUp', title: 'Gold' } });
  device.deliverAirshipPush({ extras: { ...extras, type: 'inApp', subType: 'popUp' } });
  await settle();
  expect(selectNotifications(store.getState())).toMatchObject([
    { id: 'one', title: 'Gold', data: { triggerScreen: 'HomeScreen' }, isBackground: false },
  ]);
});

test('a push that has waited for a user who signed out without a connection is not shown', async () => {
  const note = { notification: { title: 'Your order' } };
  jest.spyOn(cloudMessaging, 'renewToken').mockRejectedValueOnce(new Error('offline'));
  await endSession(() => {});
  await settle();
  device.deliverPush({ ...note, messageId: 'for the last user' });
  await settle();
  expect(showAlert).not.toHaveBeenCalled();
  device.deliverPush({ ...note, messageId: 'for this phone' });
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
