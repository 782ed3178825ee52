/*
 * Creates reports on a user's unlisted shares and serves them as HTML pages. The three report
 * routes check their input, build rows from the updated orders and hand them to `sendFile`, which
 * stores the statement under a random id and returns its URL. The file route later finds it by
 * that id in the same sandbox's map and renders it on request.
 */
import { randomUUID } from 'node:crypto';
import { refuse, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { type Sandbox, stateFor } from '../state';
import { urlsOf } from '../urls';
import { readUsDate } from './days';
import { shareOrdersOf } from './orders';
import type { Statement } from './statementPage';
import { dateOf, holdingRows, taxRows, transactionRows } from './statements';

const LINK_LIFETIME_MS = 10 * 60_000;

/**
 * `createdAt` is kept as a number beside the printed date, because the expiry check needs the
 * exact time.
 */
interface File extends Statement {
  createdAt: number;
}

/** Generated reports by the random id in their URL. */
const filesOf = stateFor((_: Sandbox) => new Map<string, File>());

/** The start of a day in the sandbox's time zone, so that today includes what was just ordered. */
function readDay(text?: string): number | undefined {
  const day = readUsDate(text);
  // The offset is in minutes and negative east of UTC. At UTC+5:30 it is -330, which moves the
  // start of the day five and a half hours before UTC midnight.
  return day === undefined ? undefined : day + new Date(day).getTimezoneOffset() * 60_000;
}

/** Stores the statement and responds with its URL. */
async function sendFile(
  context: SandboxContext,
  statement: Pick<Statement, 'title' | 'subject' | 'rows'>,
) {
  // The name is stored with the file because the download route has no signed-in user to ask.
  const { name } = await currentUser(context);
  const id = randomUUID();
  const now = Date.now();
  const file = { ...statement, owner: name, date: dateOf(now), createdAt: now };
  filesOf(context.get('sandbox')).set(id, file);
  return respond(
    context,
    urlsOf(context).host('stocks', `unlisted/equities/reports/files/${id}.html`),
  );
}

/** Reports on unlisted shares. The download links need no session and expire. */
export const reports = createRouter()
  .basePath('/unlisted/equities/reports')
  .get('/holdings', async (context) => {
    const orders = shareOrdersOf(await currentUser(context));
    const day = readDay(context.req.query('date'));
    // Covers both a missing date and one that can't be read.
    if (day === undefined) return refuse(context, 'Please choose a date.');
    const rows = holdingRows(orders, day);
    // Refusing here means that no empty statement is stored.
    if (rows.length === 0) return refuse(context, 'You held no unlisted shares on this day.');
    const subject = `Your unlisted shares on ${dateOf(day)}`;
    return sendFile(context, { title: 'Holding statement', subject, rows });
  })
  .get('/transactions', async (context) => {
    const orders = shareOrdersOf(await currentUser(context));
    const first = readDay(context.req.query('startDate'));
    const last = readDay(context.req.query('endDate'));
    if (first === undefined || last === undefined) {
      return refuse(context, 'Please choose a start date and an end date.');
    }
    // Equal dates pass, so a period can be a single day.
    if (last < first) return refuse(context, 'The end date lies before the start date.');
    const rows = transactionRows(orders, first, last);
    if (rows.length === 0) return refuse(context, 'You ordered no unlisted shares in this period.');
    const subject = `Your orders of unlisted shares from ${dateOf(first)} to ${dateOf(last)}`;
    return sendFile(context, { title: 'Transaction history', subject, rows });
  })
  .get('/tax', async (context) => {
    const rows = taxRows(shareOrdersOf(await currentUser(context)));
    if (rows.length === 0) return refuse(context, 'You hold no unlisted shares yet.');
    const subject = 'Your gains if you sold all your unlisted shares today';
    return sendFile(context, { title: 'Tax computation', subject, rows });
  })
  .get('/files/:file', (context) => {
    // The map's keys lack the extension that `sendFile` puts in the URL.
    const id = context.req.param('file').replace('.html', '');
    const file = filesOf(context.get('sandbox')).get(id);
    // An unknown id gets the same answer as an expired one. Age counts from creation, so opening
    // the link doesn't extend it.
    if (!file || Date.now() - file.createdAt > LINK_LIFETIME_MS) {
      return context.text('This link has expired. Please download the report again.', 410);
    }
    // Loaded when a report is opened, not with the router. The import at the top is only a type
    // and loads nothing at runtime.
    const { statementPage }: typeof import('./statementPage') = require('./statementPage');
    return context.html(statementPage(file));
  });
