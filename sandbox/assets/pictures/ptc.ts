/*
 * Draws the parties of a pass-through certificate as a column of boxes, with a pair of arrows in
 * each gap for the two directions of money. The order of the list is the order on the page, and
 * each entry's texts describe the gap above it.
 */
import { palette } from '../drawing/palette';
import { arrow, box, diagram, INNER, LEFT, MIDDLE } from './diagram';
import { centred, rightAligned, words } from './lettering';

const { blue, blueTint, ink, orangeDeep, white } = palette;

/** `up` and `down` are the money that flows between a party and the one above it. */
const PARTIES = [
  { name: 'Borrowers' },
  { name: 'Originator (the lender)', up: 'Gives loans', down: 'Pay instalments' },
  {
    name: 'Trust (holds the pool, issues PTCs)',
    up: 'Buys a pool of loans',
    down: 'Passes them on',
  },
  { name: 'Investors', up: 'Buy the PTCs', down: 'Pays interest, principal' },
];

/** How money flows through pass-through certificates. */
export const ptcFlow = () =>
  diagram(
    { height: 300, title: 'How PTCs work' },
    PARTIES.flatMap(({ name, up, down }, index) => {
      // Boxes start at y 44, 115, 186 and 257. Each is 33 high, which leaves a gap of 38 for the
      // arrows and ends the last at 290 of 300.
      const y = 44 + index * 71;
      const isInvestor = index === PARTIES.length - 1;
      const party = [
        box([LEFT, y], INNER, 33, isInvestor ? blue : blueTint),
        centred(name, [MIDDLE, y + 21.5], 14, isInvestor ? white : ink, 'SemiBold'),
      ];
      // The first party has nobody above it, so it gets no arrows.
      if (!up) return party;
      return [
        ...party,
        arrow(MIDDLE - 12, y - 7, y - 31, blue),
        rightAligned(up, [MIDDLE - 24, y - 15], 12.5, blue),
        arrow(MIDDLE + 12, y - 31, y - 7, orangeDeep),
        words(down, [MIDDLE + 24, y - 15], 12.5, orangeDeep),
      ];
    }),
  );
