import type { RouteName, RouteParams } from '@/services/routeParams';
import type { Actions } from './actions';
import type { Phone } from './phone';
import type { Product } from './product';
import type { Control } from './screen';
import type { WebPages } from './webPages';

const ONE_TIME_CODE = '1234';

/** The user's hands, with the way in after a sign-out. */
export function createUser(phone: Phone, product: Product, webPages: WebPages) {
  const find = (name: RegExp) => phone.buttons().find((button) => name.test(button.name));

  function expect(name: RegExp): Control {
    const button = find(name);
    if (button) return button;
    const seen = phone.frontText().trim().slice(0, 100);
    throw new Error(`There is no button ${name} on "${seen}"`);
  }

  const user = {
    expect,
    wait: phone.advance,

    async press(name: RegExp, wait = 1200) {
      phone.press(expect(name).node);
      await phone.advance(wait);
    },

    async pressIfShown(name: RegExp) {
      const isShown = find(name) !== undefined;
      if (isShown) await user.press(name);
      return isShown;
    },

    async pressAll(name: RegExp) {
      const findAll = () => phone.buttons().filter((button) => name.test(button.name));
      for (const index of findAll().keys()) {
        const button = findAll()[index];
        if (button) phone.press(button.node);
        await phone.advance(200);
      }
    },

    async readToEnd() {
      phone.readToEnd();
      await phone.advance(600);
    },

    async answerIfAsked(name: string) {
      const alert = phone.frontAlert();
      if (!alert) return;
      await phone.answer(alert, name);
      await phone.advance(1200);
    },

    async choose(name: RegExp) {
      const view = phone.webPage();
      const choices = view ? await webPages.choices(view) : [];
      const choice = choices.find((each) => name.test(each.name));
      if (!view || !choice) throw new Error(`There is no button ${name} on a partner's page`);
      await webPages.choose(view, choice.name);
      await phone.advance(1200);
    },

    async type(label: string, text: string) {
      const field = phone.fields().find(({ name }) => name === label);
      if (!field) throw new Error(`There is no field "${label}"`);
      phone.type(field.node, text);
      await phone.advance(600);
    },

    openLink: (link: string) => phone.device().openLink(link),

    openScreen: <Name extends RouteName>(name: Name, params: RouteParams[Name]) =>
      phone.device().openScreen(name, params),

    /** Answers what is asked, and closes every sheet, as people do when they come back later. */
    async closeAll() {
      for (let count = 0; count < 10; count += 1) {
        const alert = phone.frontAlert();
        if (alert) await user.answerIfAsked(alert.buttons.at(-1)?.text ?? '');
        else if (phone.layer())
          await user.press(/^(Close|Cancel|Done|OK|Yes|Got it|Retry|Edit|Continue SIP)/);
        else return;
      }
    },

    async openPage() {
      const open = async () => {
        if (typeof product.page === 'string') phone.device().openLink(product.page);
        else if (!phone.isSignedOut()) await product.page(user); // a link waits for the sign-in
        await phone.advance(1200);
      };
      await open();
      // The way may lead through what could not be loaded.
      if (await user.pressIfShown(/^Try again$/)) await open();
    },

    async signIn() {
      phone.repair(['storage full']); // or it couldn't keep the session
      await user.closeAll();
      const [only] = phone.buttons();
      if (only && !/OTP/.test(only.name)) await user.press(/./); // on the landing page
      await user.type('Mobile number', product.phone);
      await user.press(/^Get OTP$/, 2400);
      await user.type('One-time password', ONE_TIME_CODE);
      await user.pressIfShown(/^Verify$/); // it may have been read from the message
      await phone.advance(1200);
      await user.openPage();
    },
  };
  return user satisfies Actions;
}
