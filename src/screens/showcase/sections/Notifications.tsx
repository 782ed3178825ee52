/*
 * Opens the in-app notification modal with different contents. Each button dispatches
 * showNotification to the store, and nothing here renders the modal or holds its state. The
 * notifications are built from one base offer, whose pictures and colours come from the app's
 * fallback constants, and the variants override single fields of it.
 */
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { IN_APP_POP_UP_MODAL_FALLBACK } from '@/constants/inAppPopUp';
import { type NotificationData, showNotification } from '@/store/pushNotifications';
import { useAppDispatch } from '@/store/store';
import { Case } from '../Case';

const { assets, colors } = IN_APP_POP_UP_MODAL_FALLBACK;

/**
 * The spreads come first so that the fields written below them win over any of the same name in
 * the constants.
 */
const OFFER: NotificationData = {
  ...assets,
  ...colors,
  subType: 'popUp',
  title: 'New: shares before they are listed',
  actionBtn1: 'Maybe later',
  actionBtn2: 'Explore',
};
const OFFER_TEXT = 'Own a part of companies that are on their way to the stock exchange.';

/**
 * Joined with a blank line between paragraphs, which makes the body long enough to test how the
 * modal handles text that may not fit.
 */
const TERMS = [
  'From 1 April your interest is paid out on the first working day of each month.',
  'Payments that fall on a holiday of the banks arrive one working day later.',
  'Your bonds, their maturity dates and the interest that they pay stay as they are.',
  'Please check that the account in your profile is the one that you want to be paid to. A change takes up to three working days.',
  'Statements of the past year remain in your reports.',
].join('\n\n');

/**
 * The label does three jobs: it is the button text, the React key and the id of the notification,
 * so it must be unique within a list.
 */
interface Example {
  label: string;
  body: string;
  data: NotificationData;
}

/**
 * Both entries carry the same content, so the only difference between them is subType.
 */
const KINDS: readonly Example[] = [
  { label: 'Card', body: OFFER_TEXT, data: OFFER },
  { label: 'Bottom sheet', body: OFFER_TEXT, data: { ...OFFER, subType: 'bottomSheet' } },
];

/**
 * Keeps the folder of the real top picture and swaps the file name, so 'a/b/top.png' becomes
 * 'a/b/missing.png'. The request thus goes to the usual place but for another file. The address
 * must contain a slash: without one, lastIndexOf returns -1 and slice would merely cut off the
 * last character.
 */
const missing = `${assets.topImage.slice(0, assets.topImage.lastIndexOf('/'))}/missing.png`;

/**
 * "Text only" does not spread OFFER, which is why it has no pictures, colours or buttons. The
 * other two do, and replace just the fields they list.
 */
const CONTENTS: readonly Example[] = [
  {
    label: 'Long text',
    body: TERMS,
    data: {
      ...OFFER,
      title: 'Your interest is now paid every month',
      actionBtn1: 'Check my account',
      actionBtn2: 'Show the new payment dates',
    },
  },
  {
    label: 'Text only',
    body: 'Markets open again on Monday at 9:15.',
    data: { subType: 'popUp', title: 'Markets are closed' },
  },
  {
    label: 'Broken pictures',
    body: OFFER_TEXT,
    data: {
      ...OFFER,
      topImage: missing,
      bottomImage: missing,
      headerBackgroundImage: missing,
    },
  },
];

/**
 * Returns an array of buttons with no wrapper, so they become direct children of the row in Case.
 * The timestamp is taken inside the press handler, so it tells when the notification was sent and
 * not when the button was drawn. Repeated presses send the same id with a new timestamp.
 */
function Openers({ examples }: { examples: readonly Example[] }) {
  const dispatch = useAppDispatch();
  return examples.map(({ label, body, data }) => (
    <RegularButton
      key={label}
      size="S"
      style="secondary"
      label={label}
      onPress={() =>
        dispatch(
          showNotification({
            id: label,
            title: '',
            body,
            data,
            isBackground: false,
            timestamp: new Date().toISOString(),
          }),
        )
      }
    />
  ));
}

export default function Notifications() {
  return (
    <>
      <Case name="InAppNotificationModal: its kinds" inRow>
        <Openers examples={KINDS} />
      </Case>
      <Case name="InAppNotificationModal: more and less in it" inRow>
        <Openers examples={CONTENTS} />
      </Case>
    </>
  );
}
