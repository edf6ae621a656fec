import { askedByPage } from '@/platform/askedByPage';
import { fetchWithProgress } from '@/platform/fetchWithProgress';
import type { OnProgress } from '@/platform/records';
import { getApiAddress } from './address';

interface Request extends RequestInit {
  method: string;
  signal: AbortSignal;
}

interface Sent {
  /** The domain. */
  base: string;
  path: string;
  request: Request;
  /** When it left. */
  at: number;
}

/** Told of each request. Gives its answer, maybe from another domain. */
type Watch = (sent: Sent, answer: Promise<Response>) => Promise<Response>;

let isWatched = false;
let watchOver!: (watch: Watch) => void;
const watcher = new Promise<Watch>(resolve => {
  watchOver = resolve;
});
void watcher.then(() => {
  isWatched = true;
});

/** Who knows of the device's line, and of other domains, comes after the first screen, and connects itself here. */
export const line = {
  /**
   * A command goes out. Should no answer come although it never left the device, the returned function gives the words
   * for that: fewer where the button that it was for has told already.
   */
  sends: (_path: string) => (): 'line_not_sent' | 'line_no_money_moved' | 'line_told' | undefined => undefined,
  /** Looks after every request from now on, and after those that still wait. */
  watchOver,
  reach(path: string, request: Request, onProgress?: OnProgress): Promise<Response> {
    const base = getApiAddress();
    const address = base + path;
    const answer = askedByPage(request.method, address, request.signal).then(
      early => early ?? fetchWithProgress(address, request, onProgress),
    );
    const sent = { base, path, request, at: Date.now() };
    const watched = watcher.then(watch => watch(sent, answer));
    return Promise.race([watched, answer.catch(error => (isWatched ? watched : Promise.reject(error)))]);
  },
};
