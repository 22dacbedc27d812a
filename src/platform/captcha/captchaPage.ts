/**
 * The page that runs the invisible check and posts `{ token }`, `{ error }` or `{ puzzle: true }`.
 * The service tells nobody when it shows its puzzle or when the member closes it, so the page watches the frame.
 */
export function captchaPage(siteKey: string): string {
  const key = JSON.stringify(siteKey).replace(/</g, '\\u003c');
  return `<!DOCTYPE html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1">
<script>
  var puzzleShown = false
  var done = false
  function post(message) {
    if (done) return
    done = !message.puzzle
    window.ReactNativeWebView.postMessage(JSON.stringify(message))
  }
  function start() {
    grecaptcha.render('check', {
      sitekey: ${key},
      size: 'invisible',
      callback: function (token) { post({ token: token }) },
      'error-callback': function () { post({ error: 'The captcha service cannot be reached' }) },
      'expired-callback': function () { post({ error: 'The captcha has expired' }) },
    })
    grecaptcha.execute()
    setInterval(watchPuzzle, 200)
  }
  function watchPuzzle() {
    var frame = document.querySelector('iframe[src*="bframe"]')
    var isVisible = !!frame && getComputedStyle(frame).visibility === 'visible'
    if (isVisible && !puzzleShown) post({ puzzle: true })
    if (!isVisible && puzzleShown) setTimeout(function () { post({ error: 'The captcha was closed' }) }, 1000)
    puzzleShown = isVisible
  }
</script>
<script src="https://www.google.com/recaptcha/api.js?onload=start&render=explicit" async defer
  onerror="post({ error: 'The captcha service cannot be reached' })"></script>
</head>
<body><div id="check"></div></body>
</html>`;
}
