/**
 * The page of an outside service that looks at faces or IDs. It has no eyes: whoever plays the user says what it sees.
 * The app around it learns of it by messages.
 */
export const checkPage = (
  service: string,
) => `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Check</title>
<style>
*{box-sizing:border-box}
body{margin:0;padding:16px;font:14px/20px system-ui,sans-serif;color:#2F2839}
h1{margin:0 0 4px;font-size:20px;line-height:28px}
p{margin:0 0 16px}
button{display:block;width:100%;min-height:48px;margin-bottom:8px;border:1px solid #DFDBE5;border-radius:4px;background:#fff;font:600 16px system-ui;cursor:pointer}
button:first-of-type{border:0;background:#8442A6;color:#fff}
</style>
<h1></h1><p role="status"></p>
<button></button><button></button><button></button>
<script>
const texts = {
  liveness: {
    en: {title: 'Look into the camera', nose: 'Follow the point with your nose.', faceup: 'Lift your chin slowly.'},
    vi: {title: 'Nhìn vào camera', nose: 'Đưa mũi theo chấm tròn.', faceup: 'Từ từ ngẩng mặt lên.'},
  },
  'id-detection': {
    en: {title: 'Hold your ID into the frame'},
    vi: {title: 'Đưa giấy tờ vào khung'},
  },
}['${service}'];
const buttons = {
  en: {yes: 'It is me', no: 'It fails', cancel: 'Cancel', failed: "We couldn't see that. Try again."},
  vi: {yes: 'Là tôi', no: 'Không nhận ra', cancel: 'Hủy', failed: 'Chúng tôi chưa nhìn rõ. Hãy thử lại.'},
};
const [, locale = 'en', query = ''] = /^#\\/([^?]*)\\??(.*)/.exec(location.hash) ?? [];
const asked = new URLSearchParams(query);
const words = {...buttons.en, ...texts.en, ...buttons[locale], ...texts[locale]};
const isFace = '${service}' === 'liveness';

const say = (event, args) => {
  const message = {eventName: (isFace ? 'ld_service.' : 'id_detection.') + event, args};
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(message));
  else parent.postMessage(message, '*');
};
const state = document.querySelector('p');
const [yes, no, cancel] = document.querySelectorAll('button');
document.documentElement.lang = locale;
document.querySelector('h1').textContent = document.title = words.title;
state.textContent = words[asked.get('t')] ?? '';
yes.textContent = words.yes;
no.textContent = words.no;
cancel.textContent = words.cancel;
yes.onclick = async () => {
  const answer = await fetch('/sandbox/${service}/keys', {
    method: 'POST',
    headers: {'content-type': 'application/json'},
    body: JSON.stringify({username: asked.get('u')}),
  });
  const {key} = await answer.json();
  say('success', isFace ? {identityAccessKey: key} : {data: {id_detection_id: key}});
};
no.onclick = () => {
  state.textContent = words.failed;
  say('fail', {failCode: 'not_seen', fullLogs: []});
};
cancel.onclick = () => say('cancel');
</script>`;
