/*
 * Holds the state of the applicant form and decides when the user may go on. The edits are laid
 * over the stored details, and the resulting values feed the local rules and two server checks. A
 * submission waits for those checks, saves the details of a user who isn't approved, and hands the
 * UPI id to onNext. An edit, a newer press, unmounting or a sign-out makes a running submission
 * stop without a word.
 */
import { useRef, useState } from 'react';
import { useAction } from '@/hooks/useAction';
import { useIsMounted } from '@/hooks/useIsMounted';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { takesTooLong } from '@/utils/takesTooLong';
import { checkDemat, checkPan, saveApplicant } from './applicantRequests';
import {
  type ApplicantErrors,
  DEMAT_LENGTH,
  DEMAT_MISMATCH,
  type FormContext,
  fieldValues,
  isSameName,
  PAN_LENGTH,
  type TypedDetails,
  validateApplicant,
} from './applicantRules';
import { initialUpi } from './upi';
import { useCheck } from './useCheck';

interface Options extends FormContext {
  currentUpiId: string;
  /** From an earlier showing of the form. */
  typed: TypedDetails;
  onType(change: TypedDetails): void;
  scrollToTop(): void;
  onNext(details: { upiId: string }): void;
}

/**
 * No field maps to newName, so an edit leaves it set. The next submission clears it by replacing
 * the whole record.
 */
type Message = keyof ApplicantErrors | 'newName';

/** The message that an edit of each field hides until the next press of Next. */
const MESSAGE_OF: Record<keyof TypedDetails, Message> = {
  pan: 'pan',
  name: 'name',
  demat: 'demat',
  demat1: 'demat',
  upiLocalPart: 'upiId',
  upiHandle: 'upiId',
};

const SLOW = 'This is taking longer than usual. You can wait, or press Next again.';

export function useApplicantForm({
  currentUpiId,
  typed,
  onType,
  scrollToTop,
  onNext,
  ...context
}: Options) {
  const { userDetails, userApproved } = context;
  // Worked out once, so a stored id that loads later doesn't change the field under the user.
  const [upi] = useState(() => initialUpi(currentUpiId, userDetails?.upiId));
  // What was typed in an earlier showing comes last and therefore wins.
  const [edits, setEdits] = useState<TypedDetails>({
    upiLocalPart: upi.localPart,
    upiHandle: upi.handle,
    ...typed,
  });
  const { upiHandle = '' } = edits;
  const [shown, setShown] = useState<Partial<Record<Message, boolean>>>({});
  const isMounted = useIsMounted();
  // A ref, because a submission must read the latest count after its waits, not the one of its own
  // render.
  const changes = useRef(0);

  const values = fieldValues(edits, context);
  const { pan, name, demat, demat1, upiLocalPart } = values;
  const invalid = validateApplicant(values, context);
  const isPairComplete = demat.length === DEMAT_LENGTH && demat1.length === DEMAT_LENGTH;
  const panCheck = useCheck(checkPan, pan, !userApproved && pan.length === PAN_LENGTH);
  // Nothing is sent until both entries are complete and equal.
  const dematCheck = useCheck(checkDemat, demat, isPairComplete && demat === demat1);

  // Each response to the PAN check replaces the name once.
  const [lastPanResult, setLastPanResult] = useState(panCheck.result);
  // Setting state while rendering is allowed here because the comparison ends it: the next pass
  // finds the same result.
  if (panCheck.result !== lastPanResult) {
    setLastPanResult(panCheck.result);
    const holder = panCheck.result?.name;
    // This bypasses setValue, so the count stays the same and a submission that awaits this very
    // check goes on.
    if (holder !== undefined) setEdits({ ...edits, name: holder });
  }

  function setValue(field: keyof TypedDetails, text: string) {
    changes.current += 1;
    onType({ [field]: text });
    setEdits((last) => ({ ...last, [field]: text }));
    setShown((last) => ({ ...last, [MESSAGE_OF[field]]: false }));
  }

  async function submit() {
    const hasSignedOut = watchSignOut();
    // If this makes the count 5, an edit or another press makes it 6, and this run is outdated.
    const change = ++changes.current;
    const isOutdated = () => change !== changes.current || !isMounted.current || hasSignedOut();
    setShown({ pan: true, name: true, demat: true, upiId: true });

    // A field that fails the local rules isn't sent. Its undefined result stops the submission
    // further down.
    const [holder, participant] = await Promise.all([
      invalid.pan ? undefined : panCheck.settle(),
      invalid.demat ? undefined : dematCheck.settle(),
    ]);
    if (isOutdated()) return;
    const isPanValid = userApproved || (holder && !holder.error);
    // The name here is the one at the time of the press, even if the check has filled in another
    // since. "ananya iyer" matches "Ananya Iyer", but "Ananya" doesn't and stops the submission
    // once.
    const isNameNew = !!holder?.name && !isSameName(holder.name, name);
    // On a small screen the messages of the first fields are out of sight.
    if (!isPanValid || isNameNew || invalid.name) scrollToTop();
    if (!isPanValid || !participant || participant.error) return;
    // A name that arrived after the press is not saved unseen: the PAN may be somebody else's.
    if (isNameNew) {
      setShown((last) => ({ ...last, newName: true }));
      return;
    }
    // The PAN and the demat number have passed by now, so this stops for the name or the UPI id.
    if (Object.values(invalid).some(Boolean)) return;

    if (!userApproved) {
      const saved = { pan, name: holder?.name || name, demat };
      const failure = await saveApplicant(saved);
      // An edit during the save keeps the form open, although the details may already be saved.
      if (isOutdated()) return;
      if (failure) return showToast('error', failure);
    }
    onNext({ upiId: upiLocalPart + upiHandle });
  }

  // When the wait gets too long the action ends but the submission runs on. Another press outdates
  // it through the count.
  const [submitKycForm, isBusy] = useAction(async () => {
    const submission = submit();
    if (!(await takesTooLong(submission))) return submission;
    if (isMounted.current) showToast('error', SLOW);
  });

  const messageOf = (field: keyof ApplicantErrors) => (shown[field] ? invalid[field] : '');
  const mismatch = isPairComplete && demat !== demat1 ? DEMAT_MISMATCH : undefined;
  // Stored details that arrive late must not lock a half-typed number.
  const isDematStored = !!demat && demat === userDetails?.demat && demat === demat1;
  // A check that passes without giving a name leaves the name open to edits.
  const isNameVerified = panCheck.hasPassed && !!panCheck.result?.name;

  return {
    values,
    setValue,
    upiHandle,
    errors: {
      pan: messageOf('pan') || panCheck.result?.error,
      name: panCheck.isRunning ? '' : messageOf('name'), // the check may yet fill it in
      demat: messageOf('demat') || mismatch || dematCheck.result?.error,
      upiId: messageOf('upiId'),
    },
    locked: {
      pan: userApproved || (pan === userDetails?.pan?.toUpperCase() && panCheck.hasPassed),
      name: userApproved || isNameVerified,
      demat: userApproved || isDematStored,
    },
    isCheckingPan: panCheck.isRunning,
    isCheckingDemat: dematCheck.isRunning,
    /** Next stopped so that the user sees the name that the PAN check filled in. */
    isNameNew: !!shown.newName && isNameVerified,
    dpName: dematCheck.result?.name,
    submitKycForm,
    isBusy,
  };
}
