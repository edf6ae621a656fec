import type { ShellCall } from './messages';
import { send } from './send';

/** Longer than that takes no call that needs nobody's finger or password. */
const PATIENCE = 1000;
const waiting = new Map<string, (result: string) => void>();

const newId = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, sign =>
    Math.floor(sign === 'x' ? Math.random() * 16 : 8 + Math.random() * 4).toString(16),
  );

/** Asks the phone app for something that only it can do. An empty answer means no. */
export async function invokeShell(name: ShellCall, payload: unknown, shouldWaitForUserAction: boolean) {
  const id = newId();
  return new Promise<string>((resolve, reject) => {
    const timer = shouldWaitForUserAction
      ? undefined
      : setTimeout(() => {
          waiting.delete(id);
          reject(new Error('timeout'));
        }, PATIENCE);
    waiting.set(id, result => {
      clearTimeout(timer);
      waiting.delete(id);
      resolve(result);
    });
    send(`${name}*${id}`, payload);
  });
}

/** Gives an answer to whoever waits for it; one that comes too late is for nobody. */
export const answer = (id: string, result: string) => waiting.get(id)?.(result);
