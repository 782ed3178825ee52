/*
 * Lists the signed-in user's badges and serves the files that the list links to. The two routes
 * are tied by the file names: those in the links must be ones that `badgeFile` can take apart.
 */
import { respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { urlsOf } from '../urls';
import { GENERAL_RULES } from './general';
import { badgesOf } from './milestones';
import { activitiesOf } from './programme';

/** Loaded lazily: most app tests never need it. */
const files = (): typeof import('./badgeFiles') => require('./badgeFiles');

/** The user's milestone badges and their image files. */
export const badges = createRouter()
  .get('/plg/badge/user/details', async (context) => {
    const person = await currentUser(context);
    const { people } = context.get('sandbox');
    const { registered } = activitiesOf(person, GENERAL_RULES, people);
    const { host } = urlsOf(context);
    // Has to match the path of the route below, which serves these files.
    const urlOf = (file: string) => host('main', `plg/badge/files/${file}`);
    return respond(context, badgesOf(person, registered, urlOf));
  })
  .get('/plg/badge/files/:name', (context, next) => {
    const found = files().badgeFile(context.req.param('name'));
    // An unknown name is left to later handlers.
    return found ? context.body(found.body, 200, { 'content-type': found.type }) : next();
  });
