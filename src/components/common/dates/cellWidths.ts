/**
 * The widths of the cells in a wrapping row of seven or three. They are a hair less than exact: phones
 * round, and would often move the last cell to the next row.
 */
export const DAY_WIDTH = '14.2857%';
export const PERIOD_WIDTH = '33.3333%';
