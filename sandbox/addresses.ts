import type { SandboxContext } from './router';

/** Where the things lie that answers point to. */
export interface Addresses {
  /** Below "app/images/" of the asset host. */
  picture(path: string): string;
  /** On the public web site. */
  web(path: string): string;
  /** On a host of the environment that was asked: `host('main', 'users/jump')`. */
  host(name: string, path: string): string;
  /** A page of somebody else, which the app must take for foreign: see `partners`. */
  foreign(path: string): string;
}

export function addressesOf({ req }: SandboxContext): Addresses {
  const { origin, pathname } = new URL(req.url);
  const environment = /^\/(uat|india)\//.exec(pathname)?.[1] ?? 'prod';
  const otherName = origin.includes('//localhost')
    ? origin.replace('//localhost', '//127.0.0.1')
    : origin.replace('//127.0.0.1', '//localhost');
  return {
    picture: (path) => `${origin}/asset-host/app/images/${path}`,
    web: (path) => `${origin}/${environment}/web/${path}`,
    host: (name, path) => `${origin}/${environment}/${name}/${path}`,
    foreign: (path) => `${otherName}/${path}`,
  };
}
