import { randomUUID } from 'node:crypto';
import { refuse, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { type Sandbox, stateFor } from '../state';
import { urlsOf } from '../urls';
import { readUsDate } from './days';
import { shareOrdersOf } from './orders';
import { holdingRows, type Row, taxRows, transactionRows } from './statements';

const LINK_LIFETIME_MS = 10 * 60_000;

interface File {
  name: string;
  text: string;
  createdAt: number;
}

/** Generated reports by the random id in their URL. */
const filesOf = stateFor((_: Sandbox) => new Map<string, File>());

const cell = (value: unknown) => {
  const text = String(value ?? '');
  return text.includes(',') ? `"${text}"` : text;
};

function csv(rows: readonly Row[]): string {
  const columns = Object.keys(rows[0] ?? {});
  const lines = [columns, ...rows.map((row) => columns.map((column) => row[column]))];
  return lines.map((line) => `${line.map(cell).join(',')}\r\n`).join('');
}

/** Stores the rows as a CSV file and responds with its URL. */
function sendFile(context: SandboxContext, name: string, rows: Row[]) {
  const id = randomUUID();
  filesOf(context.get('sandbox')).set(id, { name, text: csv(rows), createdAt: Date.now() });
  const url = urlsOf(context).host('stocks', `unlisted/equities/reports/files/${id}`);
  return respond(context, url);
}

/** Reports on unlisted shares. The download links need no session and expire. */
export const reports = createRouter()
  .basePath('/unlisted/equities/reports')
  .get('/holdings', async (context) => {
    const orders = shareOrdersOf(await currentUser(context));
    const day = readUsDate(context.req.query('date'));
    if (day === undefined) return refuse(context, 'Please choose a date.');
    const rows = holdingRows(orders, day);
    if (rows.length === 0) return refuse(context, 'You held no unlisted shares on this day.');
    return sendFile(context, 'unlisted-shares-holdings.csv', rows);
  })
  .get('/transactions', async (context) => {
    const orders = shareOrdersOf(await currentUser(context));
    const first = readUsDate(context.req.query('startDate'));
    const last = readUsDate(context.req.query('endDate'));
    if (first === undefined || last === undefined) {
      return refuse(context, 'Please choose a start date and an end date.');
    }
    if (last < first) return refuse(context, 'The end date lies before the start date.');
    const rows = transactionRows(orders, first, last);
    if (rows.length === 0) return refuse(context, 'You ordered no unlisted shares in this period.');
    return sendFile(context, 'unlisted-shares-transactions.csv', rows);
  })
  .get('/tax', async (context) => {
    const rows = taxRows(shareOrdersOf(await currentUser(context)));
    if (rows.length === 0) return refuse(context, 'You hold no unlisted shares yet.');
    return sendFile(context, 'unlisted-shares-tax.csv', rows);
  })
  .get('/files/:id', (context) => {
    const file = filesOf(context.get('sandbox')).get(context.req.param('id'));
    if (!file || Date.now() - file.createdAt > LINK_LIFETIME_MS) {
      return context.text('This link has expired. Please download the report again.', 410);
    }
    return context.body(file.text, 200, {
      'content-type': 'text/csv; charset=utf-8',
      'content-disposition': `attachment; filename="${file.name}"`,
    });
  });
