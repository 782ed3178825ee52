import type { ChunkyListCardItemProps } from './ChunkyListCard';

/** A row of a `ChunkyListCard` that does the same wherever it is pressed. */
export const linkRow = (text: string, icon: string, open: () => void): ChunkyListCardItemProps => ({
  text,
  showItemLeft: true,
  iconLeft: icon,
  showItemRight: true,
  iconRight: 'arrow-narrow-right',
  textCallback: open,
  itemLeftCallback: open,
  itemRightCallback: open,
});
