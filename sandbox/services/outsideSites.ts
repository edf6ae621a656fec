import type { FastifyRequest } from 'fastify';
import { encodeDomains } from '@/platform/settingsRecord';
import type { SandboxFeature } from '../core/sandbox';

/** Sites beside the exchange that the phone app opens or asks. */
export const outsideSites: SandboxFeature = ({ api, options, pageSettings }) => {
  const address = (request: FastifyRequest, path: string) => `${request.protocol}://${request.host}/sandbox/${path}`;

  // Two services that tell a device its own address: while one answers, the device is online.
  pageSettings.ADDRESS_LOOKUP_URLS = request =>
    encodeDomains([address(request, 'services/address/1'), address(request, 'services/address/2')]);
  api.get('/sandbox/services/address/:service', async ({ ip }) => ({ query: ip }));

  // Few browsers find faces by themselves, and a test's camera shows none.
  pageSettings.PLAYED_FACE_DETECTOR = () => true;

  pageSettings.VANTORIX_LOYALTY_URL = request => address(request, 'loyalty');
  api.get('/sandbox/loyalty', async (_, reply) => reply.type('text/html; charset=utf-8').send(loyaltyPage));

  // The builds of the stores can go back to the older app.
  if (options.env !== 'production') return;
  pageSettings.CODE_PUSH_DEPLOYMENT_KEY_ANDROID = () => 'sandbox-android';
  pageSettings.CODE_PUSH_DEPLOYMENT_KEY_IOS = () => 'sandbox-ios';
};

/** Speaks to the app around it: names itself, asks for the language, and shares a picture. */
const loyaltyPage = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Loyalty programme</title>
<style>
*{box-sizing:border-box}
body{margin:0;padding:16px;font:14px/20px system-ui,sans-serif;color:#2F2839;background:#F6F4F8}
section{padding:16px;border-radius:4px;background:#fff}
h1{margin:0 0 4px;font-size:20px;line-height:28px}
p{margin:0 0 16px}
button{width:100%;min-height:48px;border:0;border-radius:4px;background:#8442A6;color:#fff;font:600 16px system-ui;cursor:pointer}
</style>
<section><h1></h1><p></p><button></button></section>
<script>
const texts = {
  en: {title: 'Loyalty programme', level: 'Silver', next: '320 points more and you are Gold.', share: 'Share my level'},
  vi: {title: 'Khách hàng thân thiết', level: 'Hạng Bạc', next: 'Thêm 320 điểm để lên hạng Vàng.', share: 'Chia sẻ hạng của tôi'},
};
const waiting = new Map();
window.VantorixBrowser = {
  callbackEvent(id, reply) {
    const {resolve, reject} = waiting.get(id) ?? {};
    waiting.delete(id);
    if (reply.type === 'resolve') resolve?.(Object.values(reply.payload)[0]);
    else reject?.(new Error(reply.message));
  },
};
const ask = (event, data = {}) =>
  new Promise((resolve, reject) => {
    const responseId = event + Math.random();
    waiting.set(responseId, {resolve, reject});
    window.ReactNativeWebView.postMessage(JSON.stringify({event, data: JSON.stringify(data), responseId}));
  });
const show = ({title, level, next, share}) => {
  document.querySelector('h1').textContent = level;
  document.querySelector('p').textContent = next;
  const button = document.querySelector('button');
  button.textContent = share;
  button.onclick = () => ask('shareScreen', {message: level});
  ask('config', {title});
};
const start = async () => show(texts[await ask('language')] ?? texts.en);
// In a browser the app reaches into the page only once it is loaded.
const timer = setInterval(() => {
  if (!window.ReactNativeWebView) return;
  clearInterval(timer);
  start();
}, 50);
</script>`;
