/*
 * Draws the request log as one HTML page. The requests are sorted by the time they were last
 * asked, each becomes a plain line or a block that unfolds, and a small script in the page hides
 * those that don't contain the words typed into the search field, without asking the server again.
 */
import { asText } from '../../site/template';
import { style } from './operatorPage';
import type { KnownRequest } from './requestLog';

const drawRequest = ({ name, last }: KnownRequest) => {
  const [method, path] = name.split(' ') as [string, string];
  const title = `<b>${method}</b> <span>${asText(path)}</span>`;
  // Never asked since the start: there is nothing to unfold. Such requests sort as time 0 and so
  // come last, in the order they were added. The script finds these paragraphs because they follow
  // the search label, and so leaves the introduction alone.
  if (!last) return `<p>${title}</p>`;
  // Only the time of day, such as 14:05:09, in the time zone of the server and not of the reader.
  const time = new Date(last.at).toLocaleTimeString('en-GB');
  // A status from 400 up is shown in red. Question and answer are in the page even while folded,
  // so the search finds words in them too.
  return `<details><summary>${title} <small${last.status < 400 ? '' : ' class="failed"'}>${last.status} · ${time}</small></summary>
<h2>Asked</h2><pre>${asText(last.question) || 'Nothing more'}</pre><h2>Answered</h2><pre>${asText(last.answer) || 'Nothing'}</pre></details>`;
};

/** Every request, what was asked last before all others. */
export const drawRequests = (requests: KnownRequest[]) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Requests · Vantorix sandbox</title>
<link rel="icon" href="/favicon.png">
<style>${style}
main{display:block}main>label{display:block;margin:12px 0}
main>p,details{margin:0 0 4px;padding:12px 16px;background:#fff;border-radius:4px;overflow-wrap:anywhere}
summary{padding:0;font-weight:400}details h2{margin:12px 0 4px;font-size:13px;line-height:20px}summary small{white-space:nowrap}small.failed{color:#C62F2F}
pre{margin:0;font:12px/18px ui-monospace,monospace;white-space:pre-wrap}[hidden]{display:none}
</style>
<header>
  <h1>Vantorix <span>requests</span></h1>
  <nav><a href="/sandbox">Sandbox</a><a href="/sandbox/requests">Load again</a></nav>
</header>
<main>
  <p>Every request of the app with its last question and answer, the latest first. What each takes, gives and refuses stands in <b>docs/api</b>. Codes and tokens are left out.</p>
  <label>Find<input type="search" placeholder="trades"></label>
  ${requests
    .toSorted((one, other) => (other.last?.at ?? 0) - (one.last?.at ?? 0))
    .map(drawRequest)
    .join('\n  ')}
</main>
<script>
document.querySelector('input').addEventListener('input', ({ target }) => {
  for (const one of document.querySelectorAll('main > details, main > label ~ p'))
    one.hidden = !one.textContent.toLowerCase().includes(target.value.trim().toLowerCase());
});
</script>
</html>`;
