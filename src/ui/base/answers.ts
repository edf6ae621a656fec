import { clearAnswers } from '@/core/flash/actions';
import { followsPayment, line, proof } from '@/core/http';
import { dispatchAction } from '@/core/store';
import { clearNotices, noticeError } from '@/core/toast';
import { loadWords, translate } from '@/i18n';
import { listenNetworkAccess } from '@/platform/network';
import { lastAsk, lineNotes, type Say } from './usePressed';

/** In ms: so long after a press, a command that could not be sent is the one that it was for. */
const SOON = 3000;
/** In ms: a line that is there may still be dead. */
const SILENCE = 5000;
/** In ms: no answer comes from anywhere else as fast as from the device itself. */
const AT_ONCE = 1000;

/** The buttons on the screen that were pressed, the latest last: a question closes with its own button. */
let pressed: { say: Say; at: number }[] = [];
let unsent = { at: 0, words: '' };
let isUp = true;
/** Told when the line comes or goes. */
const waiting = new Set<() => void>();

/** Commands that move money or coins: whoever gave one wants to know first of all that these are still there. */
const MONEY =
  /^\/api\/v\d\/(trades|coin_|fiat_|amm_|swap_|limit_orders|instant_orders|investments|earn_|lending_|fixed_lending_|simplex|artuvo|payer|merchant\/merchant_charges|recurring_buy)/;

/** If these don't arrive, what they were to stop goes on, and its money or coins may move all the same. */
const STOPS = /\/(cancel|stop|abort|pause|remove|unpick)(\?|$)/;

const nothingMoves = (path: string) => MONEY.test(path) && !STOPS.test(path) && !followsPayment(path);

const sayUnsent = () => {
  const latest = pressed.at(-1);
  if (latest) latest.say(unsent.words);
  // The button went with its question, and nothing else here was pressed.
  else noticeError(unsent.words);
};

lineNotes.pressed = say => {
  say(undefined);
  unsent = { at: 0, words: '' };
  pressed = [...pressed.filter(one => one.say !== say), { say, at: Date.now() }];
};

lineNotes.left = say => {
  const wasLatest = pressed.at(-1)?.say === say;
  pressed = pressed.filter(one => one.say !== say);
  if (wasLatest && Date.now() - unsent.at < SOON) sayUnsent();
};

lineNotes.waits = say => {
  const words = translate('line_waiting');
  const tell = () => void (proof.isAsking || say(words));
  const look = () => void (isUp || tell());
  look();
  waiting.add(look);
  const silence = setInterval(tell, SILENCE);
  return () => {
    waiting.delete(look);
    clearInterval(silence);
    say(said => (said === words ? undefined : said));
  };
};

let lastCommandAt = 0;

/** A new try takes the answers to the last one away. What the app sends by itself is none. */
function beginTry() {
  const isNewTry = lastAsk.at > lastCommandAt && Date.now() - lastAsk.at < SOON;
  lastCommandAt = Date.now();
  if (!isNewTry) return;
  clearNotices();
  dispatchAction(clearAnswers());
}

line.sends = path => {
  beginTry();
  const hadLine = isUp;
  const begun = Date.now();
  return () => {
    // A device without a line says no before anything has left it.
    const isUnsent = !hadLine && !isUp && Date.now() - begun < AT_ONCE;
    if (!isUnsent) return undefined;
    const words = nothingMoves(path) ? 'line_no_money_moved' : 'line_not_sent';
    if (Date.now() - (pressed.at(-1)?.at ?? 0) >= SOON) return words;
    unsent = { at: Date.now(), words: translate(words) };
    sayUnsent();
    return 'line_told';
  };
};

listenNetworkAccess(next => {
  isUp = next;
  for (const look of waiting) look();
});
// Without a line they would not come any more.
void loadWords('coreStatuses').catch(() => {});
