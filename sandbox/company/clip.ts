/** Plays steps one after the other, as the exchange's videos do. */
export const clipOf = (
  steps: string[],
) => `<!doctype html><html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<style>
body{margin:0;height:100vh;background:#27133A;color:#fff;font:600 20px/28px system-ui,sans-serif;overflow:hidden}
p{position:absolute;inset:0;margin:auto;height:56px;padding:0 24px;text-align:center;opacity:0;animation:show ${steps.length * 3}s infinite}
@keyframes show{2%,22%{opacity:1}25%,100%{opacity:0}}
</style>${steps.map((step, at) => `<p style="animation-delay:${at * 3}s">${at + 1}. ${step}</p>`).join('')}</html>`;
