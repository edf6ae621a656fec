/**
 * The page of an outside service. Nobody looks through a camera here: a button stands for each way in which a check can
 * end. `asked` reads from the address what the app says about the check, and sets the `language`.
 */
export const servicePage = (asked: string, script: string) => `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Check</title>
<style>
*{box-sizing:border-box}
body{margin:0;padding:24px 16px;font:16px/24px system-ui,sans-serif;color:#2F2839;background:#fff}
main{max-width:420px;margin:0 auto}
h1{margin:0 0 4px;font-size:20px;line-height:28px}
p{margin:0 0 20px}
button{display:block;width:100%;min-height:48px;margin:0 0 12px;border:1px solid #C9C4D1;border-radius:4px;background:#fff;color:#2F2839;font:600 16px system-ui;cursor:pointer}
button:first-of-type{border:0;background:#2F2839;color:#fff}
</style>
<main></main>
<script>
// It stands behind the #: no server gets to see it.
${asked}
const isVietnamese = /^vi/.test(language);
document.documentElement.lang = isVietnamese ? 'vi' : 'en';
const said = (english, vietnamese) => isVietnamese ? vietnamese : english;
const main = document.querySelector('main');
const add = (name, text) => {
  const element = document.createElement(name);
  element.textContent = text;
  main.append(element);
  return element;
};
const post = message => {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message));
  else if (parent !== window) parent.postMessage(message, '*');
};
const itIsMe = said('It is me', 'Đây là tôi');
const itFails = said('It fails', 'Không thành công');
${script}
</script></html>`;
