/*
 * Checks which page a deep link opens, by its title and number of choices. An offer has three
 * amounts to choose from; a refusal has none.
 */
import { seedPeople } from '../people';
import { pageAt } from './depositPages';

/**
 * Picks the third and fourth seeded people by position, so the order of the seed list matters.
 */
const [, , meera, arjun] = seedPeople();

test.each([
  ['no target', '', meera, 'Fixed deposits', 9],
  ['an offer', '?fsiList=BJFLIN&source=DEEPLINK', meera, 'Bijoy Finance', 3],
  ['an offer, encoded', '%3FfsiList%3DBJFLIN%26source%3DDEEPLINK', meera, 'Bijoy Finance', 3],
  ['an offer, from abroad', '?fsiList=BJFLIN&source=DEEPLINK', arjun, 'Bijoy Finance', 0],
  ['an upcoming offer', '?fsiList=MGCFIN&source=DEEPLINK', meera, 'Meghdoot Capital', 0],
  [
    'tax savers',
    'app/home/category/TAX_SAVER_FIXED_DEPOSIT?source=DEEPLINK',
    meera,
    'Tax-saving deposits',
    4,
  ],
  [
    'unpaid deposits',
    'app/home%23dashboard?activeTab%3DPENDING?source=DEEPLINK',
    meera,
    'Your deposits',
    1,
  ],
])('%s', (_, target, person, title, choices) => {
  // Without such a person the page is undefined, which fails the comparison.
  const page = person && pageAt(`https://partner.example/PRVL?redirect=${target}`, person);
  expect([page?.title, page?.choices.length]).toEqual([title, choices]);
});
