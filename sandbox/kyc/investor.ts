/*
 * Answers questions about the signed-in investor, such as profile, progress and available
 * products, and deletes accounts. Most handlers resolve the user with `currentUser`, then derive
 * the answer from the KYC record and the orders instead of storing anything. Deletion is the
 * exception: it changes the sandbox's lists of people and sign-ins, and is refused while a paid
 * order is in progress.
 */
import type { CugProducts, UserProfile } from '@/api/userRecords';
import { respond } from '../http';
import { isSettled } from '../orders';
import { type Person, userFields } from '../people';
import { createRouter } from '../router';
import { currentUser, signOut } from '../signIn';
import type { Sandbox } from '../state';
import { checkpointsOf, ordersOf } from './checkpoints';
import { kycOf } from './record';

function profilesOf(person: Person): UserProfile[] {
  const { details, isApproved, rejectRemarks } = kycOf(person);
  // Until a PAN is saved there is no profile, so the list is empty.
  if (!details.pan) return [];
  const { email, phone, userId } = person;
  const name = details.name ?? person.name;
  // Uses the last eight characters of the id: `user-12ab34cd` gives `PVM12AB34CD`. It stays empty
  // until approval.
  const custId = isApproved ? `PVM${userId.slice(-8).toUpperCase()}` : '';
  return [{ pan: details.pan, email, name, phone, custId, rejectRemarks }];
}

/** Only Indian residents may remit money abroad to buy shares. */
function availableProducts(person: Person): CugProducts {
  // A user who hasn't stated a residential status counts as resident.
  const isResident = kycOf(person).details.residentialStatus !== 'non_resident_individual';
  const open = { cugMode: true, allowed: ['onboarding'] };
  return { bullion: open, internationalequities: isResident ? open : { ...open, allowed: [] } };
}

/** Deletes the user, which frees their phone number and ends their sessions. */
function remove({ people, signIns }: Sandbox, person: Person): void {
  // `person` must be the object held in `people`, not a copy, because `indexOf` compares by
  // identity.
  people.splice(people.indexOf(person), 1);
  // Covers the user's sign-ins on other devices too. A map allows deletion while it is being
  // iterated.
  for (const [token, signIn] of signIns) if (signIn.person === person) signIns.delete(token);
}

/** Investor profile, checkpoints, consents and account deletion. */
export const investor = createRouter()
  .get('/zefbonds/users/getPans', async (context) =>
    respond(context, profilesOf(await currentUser(context))),
  )
  .post('/stats/checkpoints/status', async (context) => {
    const person = await currentUser(context);
    const { checkpoints = [] } = await context.req.json<{ checkpoints?: string[] }>();
    // Strips the prefix: `zefbonds:defaultbullion` becomes `bullion`, and `zefbonds:default` an
    // empty string. Without the header the product is undefined.
    const product = context.req.header('x-product')?.replace(/^zefbonds:(default)?/, '');
    const flags = checkpointsOf(person, product);
    // Each requested name gets an answer; one that `checkpointsOf` doesn't know is false.
    const results = Object.fromEntries(checkpoints.map((name) => [name, flags[name] ?? false]));
    return context.json({ success: true, results });
  })
  .post('/users/setConsent', async (context) => {
    await currentUser(context);
    const { consent, type } = await context.req.json();
    // Only the boolean true counts as consent, not the string 'true', and a type must be named.
    const hasConsent = consent === true && Boolean(type);
    return context.json(
      hasConsent
        ? { successs: true }
        : { successs: false, error: 'Please give your consent first.' },
    );
  })
  .post('/cug/products', async (context) =>
    respond(context, availableProducts(await currentUser(context))),
  )
  .post('/users/delete', async (context) => {
    const person = await currentUser(context);
    // Unpaid orders don't block deletion, nor do paid ones that have ended or settled.
    const isBusy = ordersOf(person).some(
      (order) => order.paidAt !== undefined && !order.ended && !isSettled(order),
    );
    if (isBusy) {
      const msg = 'An order of yours is being processed. Please try again when it is complete.';
      return context.json({ success: false, msg });
    }
    await signOut(context);
    remove(context.get('sandbox'), person);
    return context.json({ success: true });
  })
  .get('/authStatus', async (context) => respond(context, userFields(await currentUser(context))))
  .get('/content/stats', (context) => respond(context, { investors: 52_000, products: 40 }))
  .on('GET', ['/hyperverge/user', '/hyperverge/syncKycResult'], async (context) =>
    respond(context, { isApproved: kycOf(await currentUser(context)).isApproved }),
  );
