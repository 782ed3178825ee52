import type { Hosts } from './hosts';
import type { Quirks } from './quirks';
import { reloadCount } from './react';
import type { Element } from './screen';

interface Choice {
  name: string;
  /** Where it leads. */
  to?: string;
  /** What it posts to the app. */
  message?: string;
}

const CHOICE = /<button data-to="([^"]*)" data-message="([^"]*)">([^<]*)</g;

const unescapeHtml = (text: string) =>
  text.replaceAll('&quot;', '"').replaceAll('&#39;', "'").replaceAll('&amp;', '&');

/** The partners' pages in the app's web views, of which only the buttons matter. */
export function createWebPages(hosts: Hosts, quirks: Quirks) {
  /** Where a view has got to, by the address that it began with. */
  const places = new Map<string, string>();
  /** An inline page hands over to the gateway's mandate. */
  const startOf = ({ props }: Element): string => {
    if (props.source.uri) return props.source.uri;
    const html: string = props.source.html ?? '';
    const session = /subsSessionId: "([^"]+)"/.exec(html)?.[1];
    const sdk = /sdk\.src = "([^"]+)"/.exec(html)?.[1];
    return session && sdk ? new URL(`../../mandates/${session}`, sdk).href : '';
  };
  const placeOf = (view: Element): string => places.get(startOf(view)) ?? startOf(view);

  /** It stays as it is until the app reloads it, or a button leads on. */
  let shown = { load: '', html: '' };

  async function read(view: Element): Promise<string> {
    const place = placeOf(view);
    const load = `${reloadCount()} ${startOf(view)} ${place}`;
    if (shown.load === load) return shown.html;
    const response = await hosts.handle(new Request(place, { headers: { accept: 'text/html' } }));
    const target = response.headers.get('location');
    if (!target) {
      shown = { load, html: await response.text() };
      return shown.html;
    }
    if (!view.props.source.uri) {
      // The gateway returns to the partner, which the app takes note of.
      if (view.props.onShouldStartLoadWithRequest?.({ url: target }) === false) {
        shown = { load, html: '' };
        return '';
      }
      places.set(startOf(view), target);
      return read(view);
    }
    // After a sign-in, the web apps find their page by the fragment, which a browser keeps.
    const [page] = new URL(place).hash.slice(1).split('?');
    places.set(view.props.source.uri, `${target.split('#')[0]}view${page}`);
    return read(view);
  }

  async function choices(view: Element): Promise<Choice[]> {
    if (!startOf(view)) return [];
    const html = await read(view);
    return [...html.matchAll(CHOICE)].map(([, to = '', message = '', name = '']) => ({
      name: unescapeHtml(name),
      to: unescapeHtml(to),
      message: unescapeHtml(message),
    }));
  }

  async function choose(view: Element, name: string): Promise<void> {
    const choice = (await choices(view)).find((each) => each.name === name);
    if (!choice) return;
    const { props } = view;
    const url = placeOf(view);
    if (choice.message) props.onMessage?.({ nativeEvent: { data: choice.message, url } });
    if (!choice.to) return;
    // The page doesn't notice what the user approves in another app.
    if (choice.to.startsWith('upi:') && quirks.has('approval before closing')) {
      await hosts.handle(new Request(`${url}/SUCCESS`), true);
    }
    const target = new URL(choice.to, url).href;
    if (props.onShouldStartLoadWithRequest?.({ url: target }) === false) return;
    places.set(startOf(view), target);
    shown = { load: '', html: '' };
    if (!props.source.uri) await read(view);
    props.onNavigationStateChange?.({ url: target, title: '', loading: false });
  }

  return { choices, choose };
}

export type WebPages = ReturnType<typeof createWebPages>;
