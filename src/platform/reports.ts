import { listenAppState } from './appState';
import { settings } from './settings';

/** Something that developers learn from the running app. The collector hands it on to the service it is meant for. */
export interface Report {
  service: 'amplitude' | 'appsflyer' | 'firebase' | 'huawei' | 'crashes' | 'monitoring';
  kind: string;
  at: number;
  properties: Record<string, unknown>;
}

const MOST_WAITING = 200;
let waiting: Report[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let sendsWhenHidden = false;

/** How long reports wait for company, so that a slow line is not busy with them. */
let patience = 3000;
export const setReportPatience = (ms: number) => {
  patience = ms;
};

async function send() {
  clearTimeout(timer);
  timer = undefined;
  const reports = waiting;
  if (reports.length === 0) return;
  waiting = [];
  try {
    const answer = await fetch(`${settings.SERVICES_URL}/reports`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ reports }),
      keepalive: true, // a browser finishes it also when the page closes
    });
    if (!answer.ok) throw new Error(`The collector answered ${answer.status}`);
  } catch {
    // They go with the next ones. Reporting this failure would only add to them.
    waiting = [...reports, ...waiting].slice(-MOST_WAITING);
  }
}

/** Puts a report on its way. Never fails and never holds up the caller. */
export function report(service: Report['service'], kind: string, properties: Record<string, unknown> = {}) {
  if (!settings.SERVICES_URL) return;
  waiting = [...waiting, { service, kind, at: Date.now(), properties }].slice(-MOST_WAITING);
  timer ??= setTimeout(() => void send(), patience);
  if (sendsWhenHidden) return;
  sendsWhenHidden = true;
  listenAppState(state => {
    if (state !== 'active') void send();
  });
}
