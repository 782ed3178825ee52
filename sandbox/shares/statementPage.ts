import { html } from 'hono/html';
import { drawLogo, page } from '../document';
import type { Row } from './statements';

export interface Statement {
  title: string;
  /** What the figures refer to. */
  subject: string;
  /** The user's name. */
  owner: string;
  date: string;
  rows: Row[];
}

/** On a phone, every line of the table becomes a card. */
const STYLE = `
  body { color: #494f6e; background: #fff; padding: 24px; font-size: 14px; }
  main { max-width: 1080px; margin: 0 auto; }
  h1 { color: #0f1016; font-size: 24px; line-height: 1.3; margin-top: 24px; }
  .owner { margin: 4px 0 20px; }
  table { width: 100%; border-collapse: collapse; font-variant-numeric: tabular-nums; }
  th, td { padding: 10px 8px; text-align: right; border-bottom: 1px solid #e8e9ed; }
  th:first-child, td:first-child { padding-left: 0; text-align: left; }
  td:not(:first-child) { white-space: nowrap; }
  td:first-child { color: #0f1016; font-weight: 600; }
  .total td { color: #0f1016; font-weight: 700; }
  @page { size: landscape; }
  @media screen and (max-width: 960px) {
    thead, td:empty { display: none; }
    tr, td { display: block; }
    tr { padding: 12px 0; border-bottom: 1px solid #e8e9ed; }
    td { display: flex; justify-content: space-between; gap: 16px; padding: 2px 0; border: 0; }
    td:not(:first-child)::before { content: attr(data-column); }
  }
`;

export function statementPage({ title, subject, owner, date, rows }: Statement) {
  const columns = Object.keys(rows[0] ?? {});
  return page(
    `${title} | Parvel Money`,
    STYLE,
    html`<main>
      ${drawLogo(28, '#0f1016')}
      <h1>${title}</h1>
      <p>${subject}</p>
      <p class="owner">Prepared for ${owner} on ${date}</p>
      <table>
        <thead><tr>${columns.map((column) => html`<th>${column}</th>`)}</tr></thead>
        <tbody>
          ${rows.map(
            (row) =>
              html`<tr class="${row.Company === 'Total' ? 'total' : ''}">${columns.map(
                (column) => html`<td data-column="${column}">${row[column]}</td>`,
              )}</tr>`,
          )}
        </tbody>
      </table>
    </main>`,
  );
}
