import { family } from '../family';
import { market } from './market';
import { trading } from './trading';

/** Bonds, market-linked debentures and public issues. */
export const bonds = family().route('/', market).route('/', trading);
