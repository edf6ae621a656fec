/** How a page inside the app and the app speak to each other. */
export interface InAppBrowserMessage {
  /** What the page asks for. */
  event?: string;
  /** JSON text of a record. */
  data?: string;
  /** Under this name the page waits for the reply. A message without it is ignored. */
  responseId?: string;
}

type Reply = { type: 'resolve'; payload: object } | { type: 'reject'; message: string };

const readRecord = (text: unknown): Record<string, unknown> => {
  try {
    const record = JSON.parse(String(text));
    return typeof record === 'object' && record !== null ? record : {};
  } catch {
    return {}; // a page says many things that are not for the app
  }
};

export const parseEventData = (text: string): InAppBrowserMessage => readRecord(text);
/** The arguments of an event; what cannot be read counts as none. */
export const readData = ({ data }: InAppBrowserMessage) => (data ? readRecord(data) : {});

/** A result under the name of its type. */
function wrap(result: unknown): object {
  if (typeof result === 'string') return { string: result };
  if (typeof result === 'number') return { number: result };
  if (typeof result === 'boolean') return { boolean: result };
  return typeof result === 'object' ? { object: result } : {};
}

export const resolved = (result: unknown): Reply => ({ type: 'resolve', payload: wrap(result) });
export const rejected = (failure: unknown): Reply => ({
  type: 'reject',
  message: typeof failure === 'string' ? failure : ((failure as Error | undefined)?.message ?? ''),
});

/** Texts of the page come back to it inside a script: nothing in them may end the text that they stand in. */
const escaped = (text: string) =>
  text.replace(/['\\<\n\r\u2028\u2029]/g, sign => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Hands a reply to the page, when it has asked for replies at all. */
export function replyScript(responseId: string, reply: Reply) {
  const browser = 'window.VantorixBrowser';
  const json = JSON.stringify(reply).replace(/[<\u2028\u2029]/g, escaped);
  return `
${browser} && typeof ${browser}.callbackEvent === 'function' && ${browser}.callbackEvent('${escaped(responseId)}', ${json});
true;`;
}
