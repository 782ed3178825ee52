import type { Step } from './steps';
import type { World } from './world';

/** Presses a button of the app, unless an alert covers it. */
function press({ phone, product, orders, judge }: World, name: string): void {
  const button = phone.buttons().findLast((each) => each.name === name);
  if (!button || phone.frontAlert()) return;
  const isTransfer = product.transfer?.test(name) && orders.list().at(-1)?.stage === 'transfer';
  if (isTransfer) judge.onMoneyMoved('THE USER TRANSFERS THE AMOUNT');
  phone.press(button.node);
}

/** What the user does on the screen. A sheet has to be closed before the page can be left. */
async function touch(world: World, step: Step): Promise<void> {
  const { phone, user, webPages } = world;
  const alert = phone.frontAlert();
  const webPage = phone.webPage();
  if (step.do === 'press') press(world, step.name);
  if (step.do === 'answer' && alert) await phone.answer(alert, step.name);
  if (step.do === 'choose' && webPage) await webPages.choose(webPage, step.name);
  if (step.do === 'type') {
    const field = phone.fields().find(({ name }) => name === step.name);
    if (field) phone.type(field.node, step.text);
  }
  if ((step.do === 'back' || step.do === 'leave') && !phone.layer()) phone.goBack();
  await phone.advance(step.wait);
  if (step.do === 'leave' && !phone.layer()) await user.openPage();
}

export async function act(world: World, step: Step): Promise<void> {
  const { phone, line, hosts, quirks, user, product, person, orders, judge } = world;
  switch (step.do) {
    case 'host':
      return quirks.add({ kind: step.kind, name: step.name, ms: step.wait });
    case 'fault':
      if (step.request === undefined) phone.addFault(step.kind, step.wait);
      else line.addFault({ request: step.request, kind: step.kind, ms: step.wait });
      return;
    case 'other phone':
      world.watch.noteOtherPhone();
      judge.assumeTold();
      hosts.run(() => product.quirks?.otherPhone?.[step.name]?.(person));
      orders.update(true);
      quirks.note();
      judge.assumeTold();
      return void (await phone.advance(step.wait));
    case 'restart':
      await phone.end();
      jest.advanceTimersByTime(step.wait);
      await phone.start();
      return user.openPage();
    case 'end session':
      await hosts.endSessions();
      phone.refresh();
      return void (await phone.advance(step.wait));
    default:
      // The gateway's own page covers the app.
      if (phone.isPaying()) await phone.advance(step.wait);
      else await touch(world, step);
  }
}
