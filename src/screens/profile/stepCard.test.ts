import { buttonLabel, statusIcon, statusSentence } from './stepCard';

test.each([
  ['IN_PROGRESS', 'IN_PROGRESS', '', 'clock', 'Bank verification pending', 'Update'],
  ['IN_PROGRESS', 'COMPLETED', '', 'clock', 'Bank verification under process', 'Update'],
  ['IN_REVIEW', 'IN_REVIEW', '', 'clock', 'Bank verification under process', 'Update'],
  ['REJECTED', 'NOT_STARTED', '', 'clock', 'Bank verification under process', 'Update'],
  ['REJECTED', 'REJECTED', '', 'x-circle', 'Bank verification is rejected', 'Update'],
  ['REJECTED', 'REJECTED', 'Too old', 'x-circle', 'Too old', 'Update'],
  ['SUCCESSFUL', 'COMPLETED', '', 'check-circle', 'Bank verification is successful', 'Preview'],
] as const)(
  'KYC %s, step %s, remark "%s"',
  (kycStatus, stepStatus, message, icon, sentence, label) => {
    const step = {
      statusTextLabel: 'Bank',
      kycStatus,
      stepStatus,
      rejectionDetails: [{ message }],
    };
    expect(statusIcon(step).name).toBe(`octicons:${icon}`);
    expect(statusSentence(step)).toBe(sentence);
    expect(buttonLabel(step)).toBe(label);
  },
);
