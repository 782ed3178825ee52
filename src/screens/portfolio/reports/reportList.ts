/**
 * Describes the report cards as constant data: the type decides what a press does, and the other
 * fields are what the card shows.
 */
export interface Report {
  type: 'holding' | 'transaction' | 'tax';
  icon: string;
  title: string;
  description: string;
}

/**
 * Cards appear in this order. Each type may occur once, as it is the React key.
 */
export const REPORTS: readonly Report[] = [
  {
    type: 'holding',
    icon: 'pie-chart-02',
    title: 'Portfolio holding report',
    description: 'Unlisted Shares - holding statement',
  },
  {
    type: 'transaction',
    icon: 'file-06',
    title: 'Transaction report',
    description: 'Unlisted Shares - transaction history',
  },
  {
    type: 'tax',
    icon: 'file-06',
    title: 'Tax report',
    description: 'Unlisted Shares - tax computation',
  },
];
