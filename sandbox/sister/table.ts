import { html, raw } from 'hono/html';

type Text = ReturnType<typeof html> | string | number;

/** Two columns, each with an optional caption below. */
interface Row {
  left: Text;
  under?: Text;
  right: Text;
  underRight?: Text;
}

const STYLE = `
  table { width: 100%; margin: 20px 0; border-collapse: collapse; }
  td { padding: 10px 0; border-top: 1px solid #dcdfe9; vertical-align: top; }
  td:last-child { padding-left: 12px; text-align: right; }
  td:last-child small { white-space: nowrap; }
  td a { color: #12503f; font-weight: 600; }
  small { display: block; color: #626880; }
`;

/** A two-column table for partner pages. */
export const table = (rows: Row[]) =>
  html`<style>${raw(STYLE)}</style>
    <table>
      ${rows.map(
        ({ left, under, right, underRight }) =>
          html`<tr>
            <td>${left}<small>${under}</small></td>
            <td>${right}<small>${underRight}</small></td>
          </tr>`,
      )}
    </table>`;
