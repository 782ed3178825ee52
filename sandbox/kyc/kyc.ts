import type { UserDocument } from '@/api/userRecords';
import { refuse, respond } from '../http';
import { lockerUrl } from '../partners/documentLocker';
import { holdingPage, isPageView } from '../partners/page';
import type { Person } from '../people';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { detailsOf, saveDetails } from './details';
import { findFile, importLockerDocuments, upload } from './documents';
import { HOME_ADDRESSES, kycOf } from './record';
import { submitForReview } from './review';

/** Uploads carry no token. Without a cookie, the query's `email` and `pan` identify the user. */
async function uploaderOf(context: SandboxContext): Promise<Person> {
  const { pan, email } = context.req.query();
  const { people } = context.get('sandbox');
  return currentUser(context).catch((error) => {
    const match = people.find((person) => person.email && person.email === email);
    if (!match || !pan || kycOf(match).details.pan !== pan) throw error;
    return match;
  });
}

/** KYC details, documents and submission. */
export const kyc = createRouter()
  .get('/users/thirdpartyData', async (context) =>
    respond(context, detailsOf(await currentUser(context))),
  )
  .post('/users/thirdpartyData', async (context) => {
    const person = await currentUser(context);
    const msg = saveDetails(context.get('sandbox'), person, await context.req.json());
    if (msg) return context.json({ success: false, msg });
    return respond(context, { thirdPartyData: detailsOf(person) });
  })
  .post('/users/getUserDocsWithPan', async (context) => {
    const person = await currentUser(context);
    const { details, documents } = kycOf(person);
    const { pan } = await context.req.json();
    const { email } = person;
    const owned = documents.map(
      (document): UserDocument => ({
        ...document,
        email,
        pan,
        mandateId: {},
        partner: 'zefwealth',
      }),
    );
    return respond(context, pan === (details.pan ?? '') ? owned : []);
  })
  .post('/users/uploadDocs', async (context) => {
    const person = await uploaderOf(context);
    const form = await context.req.formData();
    const error = await upload(person, context.req.query('type'), form.get('files'));
    return context.json(error ? { success: false, error } : { success: true });
  })
  .post('/users/v2/downloadDocs', async (context) => {
    const person = await currentUser(context);
    const { filename } = await context.req.json();
    const file = findFile(person, filename);
    if (!file) return context.json({ success: false, message: 'There is no such document.' }, 404);
    return context.body(file.body, 200, { 'content-type': file.type });
  })
  .post('/zefbonds/users/processUserDocuments', async (context) => {
    const msg = submitForReview(kycOf(await currentUser(context)));
    return context.json(msg ? { success: false, msg } : { success: true });
  })
  .get('/zefbonds/users/processUser', async (context) => {
    await currentUser(context);
    return context.json({ success: true });
  })
  .post('/zefbonds/digio/onboarding/createKycRequest', async (context) => {
    const { details } = kycOf(await currentUser(context));
    details.digioKyc ??= { status: 'requested' };
    return respond(context, { kycRedirectionUrl: lockerUrl(context) });
  })
  .get('/zefbonds/digio/onboarding/kycCallback/app', async (context) => {
    if (isPageView(context)) return context.html(holdingPage());
    const person = await currentUser(context);
    const record = kycOf(person);
    const { status, delay, message = 'Your documents could not be fetched.' } = context.req.query();
    if (status !== 'success' || !record.details.digioKyc) return refuse(context, message);
    importLockerDocuments(person, record, Number(delay ?? 0));
    const lastDigits = Number.parseInt(person.userId.slice(-4), 16) % 10_000;
    Object.assign(record.details, {
      digioKyc: {
        status: 'approval_pending',
        aadhar: { id_number: `XXXXXXXX${String(lastDigits).padStart(4, '0')}` },
      },
      addressDetails: HOME_ADDRESSES.resident,
      addressDocType: 'aadhaar',
    });
    return respond(context, { thirdPartyData: detailsOf(person) }, { message });
  });
