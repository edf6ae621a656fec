import { servicePage } from './servicePage';

/**
 * Runs before the rest of the page's script, which needs `language` to choose its texts. An empty
 * hash becomes `{}`, and without a language the page is in English.
 */
const asked = `
const given = JSON.parse(decodeURIComponent(location.hash.slice(1)) || '{}');
const language = given.lang;`;

/** What both pages have. */
const page = (script: string) =>
  servicePage(
    asked,
    `
const tell = (event, payload) => post({event, payload});
let timer;
const end = text => {
  clearTimeout(timer);
  main.textContent = '';
  add('p', text);
};
const thanks = said('Thank you. We have your photos.', 'Cảm ơn bạn. Chúng tôi đã nhận được ảnh.');
const task = said('Here you would take photos of your ID and of your face.', 'Tại đây, bạn sẽ chụp ảnh giấy tờ và khuôn mặt.');
${script}`,
  );

/**
 * The first button gets a fresh key from the server. The second sends `used-before`, which the
 * server knows as already used, so it is refused there. A failure leaves the page open for another
 * try.
 */
export const passbasePage = page(`
const submit = key => {
  end(thanks);
  tell('submitted', key);
};
add('h1', 'Passbase');
add('p', task);
add('button', itIsMe).onclick = async () => submit((await (await fetch(location.pathname, {method: 'POST'})).json()).key);
add('button', said('Send photos that were sent before', 'Gửi lại ảnh đã dùng')).onclick = () => submit('used-before');
add('button', itFails).onclick = () => tell('error', {errorCode: 'CANCELLED_BY_USER', context: {step: 'RESOURCE'}});
`);

/**
 * Nothing is shown until the server has accepted the token; if it doesn't, the page reports an
 * expired token at once. With 120 seconds left the timer is set to 120000 ms. Handing in calls
 * `end`, which stops that timer, so no expiry is reported afterwards.
 */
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

/** The exchange lends Sumsub's page its colours. */
export const sumsubStyle = `
body{color:#2F2839}
button:first-of-type{background:#8442A6}
`;
