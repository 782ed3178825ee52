/**
 * The page that runs Google's check. It posts `{ stage }` while it goes on, and `{ outcome, value }`
 * at its end.
 */
export const recaptchaPage = (siteKey: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>.grecaptcha-badge { visibility: hidden }</style>
<div id="challenge"></div>
<script>
  function post(message) {
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  function postOutcome(outcome, value) {
    post({ outcome: outcome, value: value || '' });
  }
  function postUnreachable() {
    postOutcome('error', 'unreachable');
  }
  // Google's script loads others, whose errors don't bubble.
  addEventListener('error', function (event) {
    if (event.target.tagName === 'SCRIPT') postUnreachable();
  }, true);

  // Google doesn't report its puzzles. Until one is needed, its frame is hidden far above the page.
  var hasPuzzle = false;
  function checkPuzzle() {
    var frame = document.querySelector('iframe[src*="bframe"]');
    var isShown = !!frame && getComputedStyle(frame).visibility === 'visible' &&
      frame.getBoundingClientRect().bottom + pageYOffset > 0;
    if (isShown !== hasPuzzle) post({ stage: isShown ? 'puzzle' : 'puzzleHidden' });
    hasPuzzle = isShown;
  }

  function start() {
    post({ stage: 'checking' });
    setInterval(checkPuzzle, 200);
    grecaptcha.render('challenge', {
      sitekey: ${JSON.stringify(siteKey)},
      size: 'invisible',
      callback: function (token) { postOutcome('token', token) },
      'error-callback': postUnreachable, // Google calls it when the connection is lost
      'expired-callback': function () { postOutcome('expired') },
    });
    grecaptcha.execute();
  }
</script>
<script src="https://www.google.com/recaptcha/api.js?onload=start&render=explicit" async></script>`;
