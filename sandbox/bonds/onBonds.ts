import { createRouter } from '../router';
import { market } from './market';
import { trading } from './trading';

/** Bonds, market-linked debentures and public issues. */
export const bonds = createRouter().route('/', market).route('/', trading);
