import { MISSING } from '@/utils/figures';

const MAX_NAME_LENGTH = 14;

/** Cuts a name to what fits on one line of a tile. */
export const shortenName = (name = MISSING): string =>
  name.length > MAX_NAME_LENGTH ? `${name.slice(0, MAX_NAME_LENGTH)}...` : name;
