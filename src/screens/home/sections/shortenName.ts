import { MISSING } from '@/utils/figures';
import { shorten } from '@/utils/text';

/** Cuts a name to what fits on one line of a tile. */
export const shortenName = (name = MISSING): string => shorten(name, 14);
