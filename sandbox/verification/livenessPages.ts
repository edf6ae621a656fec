/*
 * Builds the face page and the ID page once, as strings, from one template. In the browser its
 * script asks the sandbox for a key, then reports success, failure or cancelling through `post`.
 */
import { servicePage } from './servicePage';

/**
 * `#/vi?u=nam&t=faceup` gives the language `vi` and the fields `u` and `t`. The defaults apply
 * only where the hash doesn't match at all.
 */
const asked = `
const [, language = 'en', query = ''] = /^#\\/([^?]*)\\??(.*)/.exec(location.hash) ?? [];
const asked = new URLSearchParams(query);`;

/** Whoever is seen gets a key from the service, which the app hands in. */
const page = (service: string, title: string, text: string, event: string, key: string) =>
  servicePage(
    asked,
    `
const say = (name, args) => post({eventName: '${event}.' + name, args});
add('h1', ${title});
const state = add('p', ${text});
state.role = 'status';
add('button', itIsMe).onclick = async () => {
  const answer = await fetch('/sandbox/${service}/keys', {
    method: 'POST',
    headers: {'content-type': 'application/json'},
    body: JSON.stringify({username: asked.get('u')}),
  });
  const {key} = await answer.json();
  say('success', ${key});
};
add('button', itFails).onclick = () => {
  state.textContent = said("We couldn't see that. Try again.", 'Chúng tôi chưa nhìn rõ. Hãy thử lại.');
  say('fail', {failCode: 'not_seen', fullLogs: []});
};
add('button', said('Cancel', 'Hủy')).onclick = () => say('cancel');
`,
  );

/**
 * Title, text and key are pasted in as source code and run in the browser, which is why the
 * strings hold calls and quotes of their own.
 */
export const livenessPage = page(
  'liveness',
  `said('Look into the camera', 'Nhìn vào camera')`,
  `asked.get('t') === 'faceup'
  ? said('Lift your chin slowly.', 'Từ từ ngẩng mặt lên.')
  : said('Follow the point with your nose.', 'Đưa mũi theo chấm tròn.')`,
  'ld_service',
  '{identityAccessKey: key}',
);

/**
 * Here the key travels inside `data`, under another name than for faces.
 */
export const idDetectionPage = page(
  'id-detection',
  `said('Hold your ID into the frame', 'Đưa giấy tờ vào khung')`,
  `said('All four corners have to be in it.', 'Thấy đủ bốn góc giấy tờ.')`,
  'id_detection',
  '{data: {id_detection_id: key}}',
);
