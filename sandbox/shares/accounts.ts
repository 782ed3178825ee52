/*
 * Derives full financial statements and key ratios from a handful of figures per company.
 * `statements` starts from the newest net worth and works backwards, taking off each year's profit
 * to find the equity a year earlier. `figures` combines the newest year with the share price and
 * formats everything as text, using `table` to label the columns with fiscal years. The order of
 * `years` therefore matters throughout: it drives both the equity chain and the labels.
 */
import type { UnlistedFinancialTable } from '@/api/unlistedRecords';

/** Amounts and share counts are in crores. `years` is newest first. */
export interface Accounts {
  shares: number;
  faceValue: number;
  years: {
    revenue: number;
    otherIncome: number;
    /** Excludes interest and tax. */
    expenses: number;
    borrowings: number;
    otherLiabilities: number;
  }[];
  /** Shareholders' equity at the end of the newest year. */
  netWorth: number;
}

const INTEREST = 0.09;
const TAX = 0.2517;

/** Years end in March, and unlisted companies publish their accounts by the end of September. */
export function newestYear(now = Date.now()): number {
  // Months count from 0, so `< 9` covers January to September: 30 September 2026 still gives 2025.
  const date = new Date(now);
  return date.getUTCFullYear() - (date.getUTCMonth() < 9 ? 1 : 0);
}

export const fiscalYear = (year: number): string => `FY${String(year).slice(-2)}`;

/** Profit and loss and balance sheet for each year. All profit is retained. */
export function statements({ shares, faceValue, years, netWorth }: Accounts) {
  // Equity at the end of the year being processed. With a net worth of 300 and a profit of 76 in
  // the newest year, the year before ends at 224.
  let worth = netWorth;
  return years.map((year) => {
    const { revenue, otherIncome, expenses, borrowings, otherLiabilities } = year;
    // Borrowings of 100 cost 9. With an income of 510 and operating expenses of 400, that leaves
    // 101 before tax, 25 tax and a profit of 76.
    const interest = Math.round(borrowings * INTEREST);
    const income = revenue + otherIncome;
    const allExpenses = expenses + interest;
    const beforeTax = income - allExpenses;
    // A loss is not taxed and brings no tax credit.
    const tax = Math.max(0, Math.round(beforeTax * TAX));
    const profit = beforeTax - tax;

    const capital = Math.round(shares * faceValue);
    // Both sides of the balance sheet use this total. "Other assets" is whatever the two rounded
    // shares leave, so the assets add up exactly: 1000 splits into 460, 170 and 370.
    const total = worth + borrowings + otherLiabilities;
    const fixedAssets = Math.round(total * 0.46);
    const cash = Math.round(total * 0.17);
    const result = {
      profitAndLoss: {
        'Revenue from operations': revenue,
        'Other income': otherIncome,
        'Total income': income,
        'Operating expenses': expenses,
        'Finance costs': interest,
        'Total expenses': allExpenses,
        'Profit before tax': beforeTax,
        Tax: tax,
        'Profit after tax': profit,
      },
      balanceSheet: {
        'Share capital': capital,
        'Reserves and surplus': worth - capital,
        Borrowings: borrowings,
        'Other liabilities': otherLiabilities,
        'Total equity and liabilities': total,
        'Fixed assets': fixedAssets,
        'Cash and bank balances': cash,
        'Other assets': total - fixedAssets - cash,
        'Total assets': total,
      },
    };
    // Must come after the balance sheet is built, which needs the equity at the end of this year.
    // A loss raises the earlier equity.
    worth -= profit;
    return result;
  });
}

/**
 * Groups digits the Indian way: 1234567.891 becomes 12,34,567.89.
 */
const indian = new Intl.NumberFormat('en-IN', { maximumFractionDigits: 2 });
export const grouped = (figure: number): string => indian.format(figure);

/**
 * Row titles come from the newest year, so the years must share the same keys. An empty list gives
 * a table without rows.
 */
function table(years: Record<string, number>[]): UnlistedFinancialTable {
  return {
    fiscalYears: years.map((_, yearsAgo) => fiscalYear(newestYear() - yearsAgo)),
    data: Object.keys(years[0] ?? {}).map((title) => ({
      title,
      values: years.map((year) => grouped(year[title] ?? 0)),
    })),
  };
}

/** The fields of a share's record that are derived from its accounts and price. */
export function figures(accounts: Accounts, price: number) {
  const { shares, faceValue, netWorth, years } = accounts;
  const all = statements(accounts);
  // Profit and share count are both in crores, so the quotient is in rupees per share: 76 / 10 =
  // 7.6. At a price of 152 the price-to-earnings ratio is 20; without a profit it is shown as
  // "NA".
  const earnings = (all[0]?.profitAndLoss['Profit after tax'] ?? 0) / shares;
  const bookValue = netWorth / shares;
  return {
    distribution: {
      marketCap: `₹${grouped(Math.round(price * shares))} Cr`,
      faceValue,
      priceToEarningsRatio: earnings > 0 ? grouped(price / earnings) : 'NA',
      priceToBookRatio: grouped(price / bookValue),
      earningsPerShare: grouped(earnings),
    },
    bookValue: grouped(bookValue),
    debtToEquityRatio: grouped((years[0]?.borrowings ?? 0) / netWorth),
    profitAndLossTable: table(all.map(({ profitAndLoss }) => profitAndLoss)),
    companyFinancials: table(all.map(({ balanceSheet }) => balanceSheet)),
  };
}
