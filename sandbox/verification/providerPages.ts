/** What both pages have: a title, a sentence, and a button for each way in which a check can end. */
const page = (script: string) => `<!doctype html><html lang="en"><meta charset="utf-8">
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
// What the app says about the check stands behind the #: no server gets to see it.
const given = JSON.parse(decodeURIComponent(location.hash.slice(1)) || '{}');
const isVietnamese = /^vi/.test(given.lang);
document.documentElement.lang = isVietnamese ? 'vi' : 'en';
const said = (english, vietnamese) => isVietnamese ? vietnamese : english;
const main = document.querySelector('main');
const add = (name, text) => {
  const element = document.createElement(name);
  element.textContent = text;
  main.append(element);
  return element;
};
const tell = (event, payload) => {
  const text = JSON.stringify({event, payload});
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (parent !== window) parent.postMessage(text, '*');
};
let timer;
const end = text => {
  clearTimeout(timer);
  main.textContent = '';
  add('p', text);
};
const thanks = said('Thank you. We have your photos.', 'Cảm ơn bạn. Chúng tôi đã nhận được ảnh.');
const task = said('Here you would take photos of your ID and of your face.', 'Tại đây, bạn sẽ chụp ảnh giấy tờ và khuôn mặt.');
const itIsMe = said('It is me', 'Đây là tôi');
const itFails = said('It fails', 'Không thành công');
${script}
</script></html>`;

export const passbasePage = page(`
const submit = key => {
  end(thanks);
  tell('submitted', key);
};
add('h1', 'Passbase');
add('p', task);
add('button', itIsMe).onclick = () => submit('key-' + Date.now() + '-' + Math.random().toString(36).slice(2));
add('button', said('Send photos that were sent before', 'Gửi lại ảnh đã dùng')).onclick = () => submit('used-before');
add('button', itFails).onclick = () => tell('error', {errorCode: 'CANCELLED_BY_USER', context: {step: 'RESOURCE'}});
`);

export const sumsubPage = page(`
const texts = Object.assign({}, ...Object.values(given.i18n || {}));
if (/^https?:/.test(given.uiConf?.customCss)) {
  const style = document.createElement('link');
  style.rel = 'stylesheet';
  style.href = given.uiConf.customCss;
  document.head.append(style);
}
const expire = () => {
  end('');
  tell('idCheck.onError', {code: 'access-token-expired'});
};
const show = ({applicantId, seconds}) => {
  timer = setTimeout(expire, seconds * 1000);
  tell('idCheck.onApplicantLoaded', {applicantId});
  tell('idCheck.onStepInitiated', {idDocSetType: 'IDENTITY'});
  add('h1', texts.sns_step_IDENTITY_title || 'Sumsub');
  add('p', texts.sns_step_IDENTITY_prompt || texts.sns_step_APPLICANT_DATA_prompt || task);
  add('button', itIsMe).onclick = () => {
    tell('idCheck.onStepCompleted', {idDocSetType: 'IDENTITY'});
    tell('idCheck.onApplicantSubmitted', {});
    end(thanks);
  };
  add('button', said('Time runs out', 'Hết thời gian')).onclick = expire;
  add('button', itFails).onclick = () => tell('idCheck.onError', {code: 'technical-error'});
};
fetch(location.pathname, {
  method: 'POST',
  headers: {'content-type': 'application/json'},
  body: JSON.stringify({accessToken: given.accessToken}),
}).then(async answer => answer.ok ? show(await answer.json()) : expire());
`);
