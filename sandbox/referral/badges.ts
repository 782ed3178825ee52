import { addressesOf } from '../addresses';
import { respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { benefit, programmeOf } from './general';
import { badgesOf } from './milestones';
import { activitiesOf } from './programme';

/** Loaded when first asked for: most tests of the app never do. */
const files = (): typeof import('./badgeFiles') => require('./badgeFiles');

/** The milestones of an investor, with the pictures that belong to them. */
export const badges = createRouter()
  .get('/plg/badge/user/details', async (context) => {
    const person = await currentUser(context);
    const { people } = context.get('sandbox');
    const { registered } = activitiesOf(programmeOf(person), benefit, people);
    const { host } = addressesOf(context);
    const addressOf = (file: string) => host('main', `plg/badge/files/${file}`);
    return respond(context, badgesOf(person, registered, addressOf));
  })
  .get('/plg/badge/files/:name', (context, next) => {
    const found = files().badgeFile(context.req.param('name'));
    return found ? context.body(found.body, 200, { 'content-type': found.type }) : next();
  });
