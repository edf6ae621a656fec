import { asText } from '../../../site/template';

/** The frame of a shop's own pages. `body` is made of safe parts. */
export const shopPage = (title: string, body: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${asText(title)}</title>
<link rel="icon" href="/favicon.png">
<style>
*{box-sizing:border-box}
body{margin:0 auto;max-width:480px;padding:24px 16px;background:#F7F5EF;color:#23302A;font:16px/24px Roboto,system-ui,sans-serif}
h1{margin:0 0 16px;font-size:28px;line-height:36px}h2{margin:24px 0 8px;font-size:18px}
a{color:#1F6B4A}p{margin:0 0 12px}
a.ware,button{display:flex;justify-content:space-between;gap:12px;width:100%;min-height:56px;align-items:center;margin:0 0 8px;padding:12px 16px;border:1px solid #DAD5C6;border-radius:8px;background:#fff;color:inherit;font:inherit;text-align:left;text-decoration:none;cursor:pointer}
a.pay{display:block;padding:16px;border-radius:8px;background:#1F6B4A;color:#fff;font-weight:700;text-align:center;text-decoration:none}
.code{display:block;width:240px;margin:0 auto 16px;background:#fff;border-radius:8px}
.state{margin:0 0 16px;padding:16px;border-radius:8px;background:#FFF0C7;text-align:center}
.state b{display:block;font-size:24px;line-height:32px}.state.done{background:#CDEDE3}.state.over{background:#EEEBF2}
small{color:#5B665F}
</style>
${body}
</html>`;

/** How a charge stands, asked for every second. */
export const liveState = (ref: string) => `<div class="state" role="status"><b></b><span></span></div>
<script>
const state = document.querySelector('.state');
const look = async () => {
  const answer = await fetch('/sandbox/shops/charges/${ref}/state').catch(() => undefined);
  if (!answer?.ok) return;
  const { tone, title, text } = await answer.json();
  state.className = 'state ' + tone;
  if (state.firstChild.textContent !== title) state.firstChild.textContent = title;
  if (state.lastChild.textContent !== text) state.lastChild.textContent = text;
  document.querySelector('.ask')?.toggleAttribute('hidden', tone !== 'waiting');
};
look();
setInterval(look, 1000);
</script>`;
