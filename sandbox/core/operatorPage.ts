/*
 * Draws the operator's page as one HTML string, with a script inside that keeps it current in the
 * browser. operatorPage hands letters, people, hints and switches to the draw functions and joins
 * what they return. A submitted switch form posts its fields as JSON to the address that ends in
 * its name, and the answer appears in the form's own output. After each answer, and every two
 * seconds, the script fetches the whole page again but takes over only the letters, the codes and
 * the time, so half-filled forms and opened groups stay as they are.
 */
import { asText } from '../../site/template';
import type { Hint, Letter, Switch } from './operator';
import type { SandboxUser } from './users';

interface Content {
  /**
   * In ms since the epoch, by the sandbox's clock, which can be ahead of the machine's.
   */
  now: number;
  letters: Letter[];
  switches: Switch[];
  hints: Hint[];
  /**
   * Without those whom the sandbox plays itself; the route in operator.ts leaves them out.
   */
  people: SandboxUser[];
}

/** On a phone a link of ours opens the app. Here the phone app stands at an address of its own. */
const inPhoneApp = (link: string) => {
  // The link has to be absolute, as new URL throws on a bare path. Encoding keeps its own ? and &
  // inside the one parameter: a link with path /a and query ?b=1&c=2 becomes
  // /phone?link=%2Fa%3Fb%3D1%26c%3D2.
  const { pathname, search } = new URL(link);
  return `<a href="/phone?link=${encodeURIComponent(pathname + search)}">Open it in the phone app</a>`;
};

/**
 * The slice takes hours and minutes out of the ISO string, so the time is in UTC like the one in
 * the header. Link, code and denial each draw nothing when they are missing.
 */
const drawLetter = ({ kind, to, subject, text, link, code, denial, at }: Letter) => `<article>
  <small>${kind} to ${asText(to)} · ${new Date(at).toISOString().slice(11, 16)}</small>
  <b>${asText(subject)}</b>
  <p>${asText(text)}</p>
  ${link ? `<a href="${asText(link)}">${asText(link)}</a>${inPhoneApp(link)}` : ''}
  ${code ? `<output>${asText(code)}</output>` : ''}
  ${denial ? `<a href="${asText(denial)}">It wasn't me</a>` : ''}
</article>`;

/**
 * Somebody without an "about" is described by their email. The page to open after signing in
 * travels encoded: for linh in the phone app the address is /sandbox/sign-in/linh?to=%2Fphone.
 */
const drawPerson = ({ record: { username, email, country_code = '' }, about = email }: SandboxUser) => {
  const signIn = (page: string) => `/sandbox/sign-in/${encodeURIComponent(username)}?to=${encodeURIComponent(page)}`;
  return `<li><b>${asText(username)}</b> <small>${country_code.toUpperCase()} · ${asText(about)}</small>
  <a href="${signIn('/')}">website</a> <a href="${signIn('/phone')}">phone app</a></li>`;
};

const drawCodes = (people: SandboxUser[]) => {
  // Whoever has no authenticator gives an empty array, which flatMap drops. The code is worked out
  // while drawing, so each refresh of the page brings the one that counts now.
  const codes = people.flatMap(({ record, authenticatorCode }) =>
    authenticatorCode ? [`<li>${asText(record.username)}<output>${authenticatorCode()}</output></li>`] : [],
  );
  // Without codes the heading goes too, but the #codes element around it stays in the page,
  // because the script looks it up on every refresh.
  return codes.length > 0 ? `<h2>Authenticator apps</h2><ul>${codes.join('')}</ul>` : '';
};

const drawHint = ({ where, text }: Hint) =>
  `<li class="hint"><b>${asText(where)}</b> <small>${asText(text)}</small></li>`;

/**
 * The script reads data-name to build the address, and the input names become the keys of the JSON
 * that run receives. A switch without fields has no label, by which the style recognises it and
 * puts its button on the same line.
 */
const drawSwitch = ({ name, label, fields = {} }: Switch) => `<form data-name="${asText(name)}">
  <b>${asText(label)}</b>
  <div>${Object.entries(fields)
    .map(([field, value]) => `<label>${asText(field)}<input name="${field}" value="${asText(value)}"></label>`)
    .join('')}<button>Do it</button></div>
  <output role="status"></output>
</form>`;

/**
 * Switches keep the order in which they were added.
 */
const drawGroup = (group: string, switches: Switch[]) => `<details>
  <summary>${asText(group)}</summary>
  ${switches
    .filter(one => one.group === group)
    .map(drawSwitch)
    .join('')}
</details>`;

/**
 * The Set keeps the first mention of each group, so groups stand in the order in which their first
 * switch was added. style and script are defined further down, which works because this runs only
 * after the module has loaded.
 */
export const operatorPage = ({ now, letters, switches, hints, people }: Content) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Vantorix sandbox</title>
<link rel="icon" href="/favicon.png">
<style>${style}</style>
<header>
  <h1>Vantorix <span>sandbox</span></h1>
  <nav><a href="/">Website</a><a href="/phone">Phone app</a><a href="/sandbox/shops">Shops</a><a href="/sandbox/requests">Requests</a><a href="/catalogue">Components</a></nav>
  <time>${new Date(now).toISOString().slice(0, 16).replace('T', ' ')} UTC</time>
</header>
<main>
  <div>
    <h2>Sent out</h2>
    <section id="letters">${letters.map(drawLetter).join('') || '<p>Mails, text messages and pushes arrive here.</p>'}</section>
    <div id="codes">${drawCodes(people)}</div>
    <h2>Look around as</h2>
    <ul>${people.map(drawPerson).join('')}</ul>
    <h2>Things to try</h2>
    <ul>${hints.map(drawHint).join('')}</ul>
  </div>
  <div>
    <h2>Make something happen</h2>
    ${[...new Set(switches.map(one => one.group))].map(group => drawGroup(group, switches)).join('')}
  </div>
</main>
<script>${script}</script>
</html>`;

/** Of all pages for whoever plays the exchange. */
export const style = `
*{box-sizing:border-box}
body{margin:0;background:#F6F4F8;color:#2F2839;font:14px/20px Roboto,system-ui,sans-serif}
a{color:#8442A6}small,time,p{color:#5A5366}:focus-visible{outline:2px solid #8442A6;outline-offset:2px}
header{display:flex;flex-wrap:wrap;gap:8px 24px;align-items:center;padding:16px max(16px,50vw - 570px);background:#fff;border-bottom:1px solid #EEEBF2}
h1{margin:0;font-size:20px;line-height:28px;color:#5B2C83}h1 span{font-weight:400}nav{display:flex;flex-wrap:wrap;gap:4px 20px;flex:1 1 auto;white-space:nowrap}
main{display:grid;grid-template-columns:repeat(auto-fit,minmax(min(100%,420px),1fr));gap:0 24px;max-width:1172px;margin:auto;padding:8px 16px 48px}
h2{margin:20px 0 8px;font-size:16px;line-height:24px}
section,ul,details{margin:0 0 12px;padding:0 16px;background:#fff;border-radius:4px;list-style:none}
article,li,form{padding:14px 0;border-top:1px solid #EEEBF2}article:first-child,li:first-child{border:0}
section>p{margin:0;padding:16px 0}article small,article b,article a{display:block;overflow-wrap:anywhere}
article p{margin:4px 0;white-space:pre-wrap}output:is(article *,li *){font:700 24px/32px Roboto,system-ui,sans-serif;letter-spacing:2px;color:#2F2839}
li{display:flex;flex-wrap:wrap;gap:4px 12px}li small{flex:1}.hint{display:block}.hint small{display:block}
summary{padding:12px 0;font-weight:700;cursor:pointer}
form div{display:flex;flex-wrap:wrap;gap:8px;align-items:end;margin-top:8px}
form:not(:has(label)){display:flex;flex-wrap:wrap;align-items:center}form:not(:has(label)) div{margin:0 0 0 auto}
label{flex:1 1 110px;font-size:12px;line-height:16px;color:#5A5366}
input{display:block;width:100%;height:40px;margin-top:4px;padding:0 12px;border:1px solid #C9C4D1;border-radius:4px;font:inherit;font-size:14px;color:#2F2839}
button{height:40px;margin-left:auto;padding:0 16px;border:0;border-radius:4px;background:#F0E7F7;color:#6A3590;font:inherit;font-weight:700;cursor:pointer}
button:hover{background:#E4D5F0}form output:not(:empty){display:block;margin-top:8px;color:#0F6B4F;overflow-wrap:anywhere}
form output.failed{color:#C62F2F}`;

/**
 * Listeners are attached once, to the forms there at loading. A form inside #letters, #codes or
 * time would lose its listener at the next refresh, which replaces their content. A refusal shows
 * its message; a run without a result shows "Done.", since JSON leaves out undefined, and a result
 * of 5 shows "Done: 5". If the fetch in refresh fails, the page stays as it is until the next try.
 */
const script = `
for (const form of document.forms) form.addEventListener('submit', async event => {
  event.preventDefault();
  const body = JSON.stringify(Object.fromEntries(new FormData(form)));
  const headers = { 'content-type': 'application/json' };
  const response = await fetch('/sandbox/api/' + form.dataset.name, { method: 'POST', headers, body });
  const { message, result } = await response.json();
  const output = form.querySelector('output');
  output.className = response.ok ? '' : 'failed';
  output.textContent = message ?? (result === undefined ? 'Done.' : 'Done: ' + JSON.stringify(result));
  refresh();
});
async function refresh() {
  const response = await fetch('/sandbox').catch(() => undefined);
  if (!response) return;
  const fresh = new DOMParser().parseFromString(await response.text(), 'text/html');
  for (const place of ['#letters', '#codes', 'time'])
    document.querySelector(place).innerHTML = fresh.querySelector(place).innerHTML;
}
setInterval(refresh, 2000);`;
