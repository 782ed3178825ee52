import type { SandboxContext } from './router';

/** Builds the absolute URLs that responses link to. */
export interface Urls {
  /** An image under "app/images/" on the asset host. */
  picture(path: string): string;
  /** A page of the public website. */
  web(path: string): string;
  /** A path on an API host of the request's environment: `host('main', 'users/jump')`. */
  host(name: string, path: string): string;
  /** A partner page, served from another origin so that the app treats it as third-party. */
  crossOrigin(path: string): string;
}

export function urlsOf({ req }: SandboxContext): Urls {
  const { origin, pathname } = new URL(req.url);
  const environment = /^\/(uat|india)\//.exec(pathname)?.[1] ?? 'prod';
  const otherOrigin = origin.includes('//localhost')
    ? origin.replace('//localhost', '//127.0.0.1')
    : origin.replace('//127.0.0.1', '//localhost');
  return {
    picture: (path) => `${origin}/asset-host/app/images/${path}`,
    web: (path) => `${origin}/${environment}/web/${path}`,
    host: (name, path) => `${origin}/${environment}/${name}/${path}`,
    crossOrigin: (path) => `${otherOrigin}/${path}`,
  };
}
