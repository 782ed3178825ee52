const GATEWAY = 'https://gateway.example/partner/razorpay/payments';

/** How each SDK tells that a checkout has ended without a payment. */
const CLOSED = { android: 0, ios: 2, text: 'Payment cancelled by user' };
const FAILED = { android: 5, ios: 0, text: 'Payment failed' };
const OFFLINE = { android: 2, ios: 0, text: 'Network error' };

/** What Android says if the gateway hasn't said anything. */
const NO_ERROR = {
  code: 'BAD_REQUEST_ERROR',
  description: 'undefined',
  source: 'customer',
  step: 'payment_authentication',
  reason: 'payment_error',
  metadata: {},
};

module.exports = ({ platform, emit, send, lifeCycle, openPage }) => {
  const isAndroid = platform === 'android';
  /** The options of the open checkout. */
  let open;
  let page;
  let lastError;
  /** On iOS, events without a listener are lost. */
  let listeners = 0;

  function readOptions(options) {
    const read = {};
    for (const [key, value] of Object.entries(options)) {
      if (Number.isNaN(value)) {
        if (isAndroid) return read; // it gives up on the rest
        throw new Error('Invalid number value (NaN) in JSON write');
      }
      read[key] = value;
    }
    return read;
  }

  function end(name, values) {
    open = undefined;
    page.close();
    if (isAndroid || listeners > 0) emit(`Razorpay::${name}`, values);
    lifeCycle.closeActivity();
  }

  function fail(ending) {
    const code = ending[platform];
    const { prefill } = open;
    if (isAndroid) {
      const error = lastError ?? NO_ERROR;
      return end('PAYMENT_ERROR', { error, code, description: JSON.stringify({ error }) });
    }
    const details = { ...prefill, ...(lastError && { error: lastError }) };
    end('PAYMENT_ERROR', { code, description: ending.text, details });
  }

  async function ask(isDeclined) {
    const { order_id, amount } = open;
    const body = JSON.stringify({ order_id, amount, isDeclined });
    const response = await send(GATEWAY, 'POST', [['content-type', 'application/json']], body);
    const { data, message: description, ...error } = JSON.parse(response.body.toString());
    if (!data) lastError = { code: 'BAD_REQUEST_ERROR', description, ...error };
    return data;
  }

  const RNRazorpayCheckout = {
    open(options) {
      open = readOptions(options);
      page = openPage('Razorpay', { aboveFirst: true });
      lastError = undefined;
      lifeCycle.openActivity();
    },
  };

  return {
    modules: {
      RNRazorpayCheckout,
      RazorpayEventEmitter: isAndroid
        ? undefined
        : {
            addListener() {
              listeners += 1;
            },
            removeListeners(count) {
              listeners -= count;
            },
          },
    },
    controls: {
      isOpen: () => open !== undefined && page.isOpen(),
      async pay() {
        const receipt = await ask(false);
        if (receipt) end('PAYMENT_SUCCESS', isAndroid ? { ...receipt, org_logo: '' } : receipt);
        else fail(FAILED);
      },
      /** The bank refuses the payment. The checkout stays open, and offers another try. */
      decline: () => ask(true),
      /** The user has no more tries. */
      giveUp: () => fail(FAILED),
      /** The user pays in another app, where the payment takes a while, or has paid before closing. */
      approveElsewhere: () => ask(false),
      close: () => fail(CLOSED),
      disconnect: () => fail(OFFLINE),
      /** It closes, and doesn't say so. */
      vanish() {
        open = undefined;
        page.close();
        lifeCycle.closeActivity();
      },
    },
  };
};
