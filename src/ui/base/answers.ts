import { clearAnswers } from '@/core/flash/actions';
import { line, proof } from '@/core/http';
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
let unsentAt = 0;
let isUp = true;
/** Told when the line comes or goes. */
const waiting = new Set<() => void>();

const sayUnsent = () => {
  const latest = pressed.at(-1);
  if (latest) latest.say(translate('line_not_sent'));
  // The button went with its question, and nothing else here was pressed.
  else noticeError(translate('line_not_sent'));
};

lineNotes.pressed = say => {
  say(undefined);
  pressed = [...pressed.filter(one => one.say !== say), { say, at: Date.now() }];
};

lineNotes.left = say => {
  const wasLatest = pressed.at(-1)?.say === say;
  pressed = pressed.filter(one => one.say !== say);
  if (wasLatest && Date.now() - unsentAt < SOON) sayUnsent();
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

line.sends = () => {
  beginTry();
  const hadLine = isUp;
  const begun = Date.now();
  return () => {
    // A device without a line says no before anything has left it.
    const isUnsent = !hadLine && !isUp && Date.now() - begun < AT_ONCE;
    if (!isUnsent) return undefined;
    if (Date.now() - (pressed.at(-1)?.at ?? 0) >= SOON) return 'unsent';
    unsentAt = Date.now();
    sayUnsent();
    return 'told';
  };
};

listenNetworkAccess(next => {
  isUp = next;
  for (const look of waiting) look();
});
// Without a line they would not come any more.
void loadWords('coreStatuses').catch(() => {});
