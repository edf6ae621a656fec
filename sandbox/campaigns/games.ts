/*
 * Lets a signed-in person open a small game that runs on a page of its own. The app asks whether
 * they may play, where the game is and by which code they are known there; the page is then opened
 * with that code. The page asks for no session, so the map of codes, shared by the two routes, is
 * the only link between them. A code must have been handed out before the page is opened, or the
 * page says that it is not known.
 */
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { serverSettings } from '../environment/settings';

/** The game inside the app: whoever is signed in may play, and is known there by a code. */
export const games: SandboxFeature = sandbox => {
  const { api, random } = sandbox;
  serverSettings(sandbox).bring({ lucky_draw_subdomain: 'lucky-draw' });
  // From a user's id to their code, in memory only.
  const codes = new Map<number, string>();
  const path = '/api/v1/game_coin_catchings';
  api.get(`${path}/user_valid_for_game`, async request => ({ valid: signedIn(request).id > 0 }));
  api.get(`${path}/game_url`, async ({ protocol, host }) => ({ url: `${protocol}://${host}/sandbox/game` }));
  api.post(`${path}/user_code`, async request => {
    const { id } = signedIn(request);
    // Whoever has a code keeps it. A new one for each request would leave the earlier one unknown
    // to a page that is opened or loaded again with it.
    const code = codes.get(id) ?? random.code(12);
    codes.set(id, code);
    return { code };
  });

  api.get<{ Params: { language: string }; Querystring: { code?: string } }>(
    '/sandbox/game/:language',
    async ({ params, query }, reply) => {
      const isKnown = [...codes.values()].includes(query.code ?? '');
      // Any language other than vi gets the English texts.
      const texts = params.language === 'vi' ? vietnamese : english;
      // Puts the texts where the script has its first pair of empty braces, so no such pair may
      // come earlier in the page, not even an empty style rule. The replacement is a function
      // because replace gives a meaning to dollar signs in a plain string.
      const page = isKnown ? gamePage.replace('{}', () => JSON.stringify(texts)) : texts.unknown;
      return reply.type('text/html; charset=utf-8').send(page);
    },
  );
};

/**
 * These constants stand below the feature that uses them. That works because they are read only
 * when a request comes, after the whole module has loaded.
 */
const english = { caught: 'Coins caught', leave: 'Leave the game', unknown: 'This code is not known.' };
const vietnamese = { caught: 'Số coin đã bắt', leave: 'Thoát trò chơi', unknown: 'Mã này không tồn tại.' };

/** A coin jumps about; who taps it has caught it. The last button leads back to the exchange. */
const gamePage = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Quobaria</title>
<style>
body{margin:0;height:100vh;overflow:hidden;font:16px/24px system-ui,sans-serif;color:#fff;background:#27133A}
p{position:absolute;top:16px;left:16px;margin:0}
#coin{position:absolute;width:64px;height:64px;border:0;border-radius:50%;background:#F7931A;color:#fff;font:700 32px system-ui;
  transition:transform .3s ease-out;cursor:pointer}
#leave{position:absolute;bottom:24px;left:16px;right:16px;min-height:48px;border:1px solid #C9ADDF;border-radius:4px;background:none;
  color:#fff;font:600 16px system-ui;cursor:pointer}
</style>
<p></p><button id="coin" aria-label="Bitcoin">B</button><button id="leave"></button>
<script>
const texts = {};
const [line, coin, leave] = document.querySelectorAll('p, #coin, #leave');
let caught = -1;
const jump = () => {
  caught += 1;
  line.textContent = texts.caught + ': ' + caught;
  const x = Math.random() * (innerWidth - 64), y = 64 + Math.random() * (innerHeight - 240);
  coin.style.transform = 'translate(' + x + 'px,' + y + 'px)';
};
coin.onclick = jump;
leave.textContent = texts.leave;
leave.onclick = () => {
  const app = window.ReactNativeWebView;
  if (app) app.postMessage(JSON.stringify({event: 'close', responseId: 'leave'}));
  else history.back();
};
jump();
</script>`;
