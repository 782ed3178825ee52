const GATEWAY = 'https://servers.example/partner/gateway/pay';
const HEADERS = [['content-type', 'application/json']];

/** Both sides name the payment's order and its session like this, and refuse anything but texts. */
const FIELDS = ['payment_session_id', 'orderID', 'environment'];

module.exports = ({ platform, emit, send, lifeCycle, reportError, openPage }) => {
  const isIos = platform === 'ios';
  let hasCallback = false;
  let listeners = 0;
  let session;
  let page;

  /** On iOS, events without a listener are lost. */
  function tell(event, text) {
    session = undefined;
    page.close();
    if (hasCallback && (listeners > 0 || !isIos)) emit(event, text);
    lifeCycle.closeActivity();
  }

  /** JSON in JSON. Android's library may leave out the order. */
  function fail(code, orderID = session.orderID) {
    const details = {
      status: 'FAILED',
      message: 'payment has failed',
      code,
      type: 'request_failed',
    };
    tell('cfFailure', JSON.stringify({ error: JSON.stringify(details), orderID }));
  }

  async function pay(outcome) {
    const body = JSON.stringify({ session: session.payment_session_id, outcome });
    await send(GATEWAY, 'POST', HEADERS, body);
  }

  return {
    modules: {
      CashfreePgApi: {
        setCallback() {
          hasCallback = true;
        },
        doWebPayment(text) {
          const opened = JSON.parse(text);
          if (FIELDS.every((name) => typeof opened[name] === 'string' && opened[name])) {
            session = opened;
            page = openPage('Cashfree');
            lifeCycle.openActivity();
          } else if (!isIos) {
            reportError('The app has ended: java.lang.IllegalStateException: Session is invalid');
          }
        },
      },
      CashfreeEventEmitter: isIos
        ? {
            addListener() {
              listeners += 1;
            },
            removeListeners(count) {
              listeners -= count;
            },
          }
        : undefined,
    },
    expoModules: {},
    controls: {
      isOpen: () => session !== undefined && page.isOpen(),
      /** The gateway says so too if the order isn't paid: "PENDING" or "FAILED". */
      async complete(outcome = 'SUCCESS') {
        await pay(outcome);
        tell('cfSuccess', session.orderID);
      },
      async decline() {
        await pay('FAILED');
        fail('payment_failed');
      },
      /** With the page's own button, or Android's back button. */
      cancel: () => fail('action_cancelled', isIos ? session.orderID : undefined),
      /**
       * An iPhone's user goes back from the page, Android's opens the app by a push, perhaps after paying.
       * `isSeen` is false if the phone ends the app instead.
       */
      async vanish(outcome, isSeen = true) {
        if (outcome) await pay(outcome);
        session = undefined;
        page.close();
        if (isSeen) lifeCycle.closeActivity();
      },
    },
  };
};
