import { crashlytics } from '@/platform/sdk/crashlytics';
import { CrashReportingService } from './CrashReportingService';

test('crash reports keep the stack, but not what a message says of the user', () => {
  const recordError = jest.spyOn(crashlytics, 'recordError');
  const error = new TypeError('No account for asha@mail.example');
  CrashReportingService.reportError(error);
  CrashReportingService.reportError('thrown text');
  const [[report], [second]] = recordError.mock.calls as [[Error], [Error]];
  expect(report).toMatchObject({ name: 'TypeError', message: 'No account for (removed)' });
  expect(report.stack).toMatch('CrashReportingService.test');
  expect(second.message).toBe('thrown text');
});
