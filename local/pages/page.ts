/** What the pages of the web shop share: who uses them, and how they speak with the app around them. */
const SHARED = `
const stored = (key) => localStorage.getItem(key);
const credentials = () =>
  stored('access_token') ? { Authorization: 'Bearer ' + stored('access_token') }
  : stored('guest_token') ? { 'Commerce-Cart-Token': stored('guest_token') }
  : undefined;
const ask = (method, path, body) =>
  fetch('/site/api/' + path, {
    method,
    headers: { ...credentials(), 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  }).then((answer) => answer.json());
// The app listens only once the page has loaded.
const loaded = new Promise((done) => addEventListener('load', () => setTimeout(done)));
const tell = (type, more) => loaded.then(() => window.postMessage(JSON.stringify({ webview: { type, ...more } })));
const element = (name, values = {}, ...children) => {
  const made = Object.assign(document.createElement(name), values);
  made.append(...children);
  return made;
};
const peso = (amount) => '₱' + amount.toFixed(2);
document.addEventListener('click', ({ target }) => {
  const { say } = target.dataset;
  if (say) tell(say);
});`;

const STYLE = `
* { box-sizing: border-box }
body { margin: 0; padding: 16px; font: 16px/1.4 Jost-Regular, system-ui, sans-serif; color: #222731; background: #fff }
header { display: flex; gap: 8px; margin: -16px -16px 16px; padding: 10px 16px; background: #012cdb }
header button { border-color: transparent; background: #ffffff26; color: #fff }
h1 { margin: 0 0 4px; font-size: 24px }
ul { margin: 16px 0; padding: 0; list-style: none }
li { display: flex; align-items: center; gap: 8px; padding: 12px 0; border-bottom: 1px solid #dfe3e8 }
li > :first-child { flex: 1 }
a { color: #012cdb }
button, .button { min-width: 40px; min-height: 40px; padding: 8px 12px; border: 1px solid #012cdb; border-radius: 8px;
  background: #fff; color: #012cdb; font: inherit; text-decoration: none; cursor: pointer }
.main { display: block; width: 100%; margin-top: 16px; background: #012cdb; color: #fff; text-align: center }
[hidden] { display: none }
small { color: #5d6a7a }`;

/** A page of the web site, with its own part of the script. */
export const page = (title: string, body: string, script = '') => `<!DOCTYPE html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>@import url(/fonts/fonts.css);${STYLE}</style>
<body>${body}
<script>${SHARED}
${script}</script>`;
