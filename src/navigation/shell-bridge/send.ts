import { sendMessage } from '@/core/biometrics/actions';
import { dispatchAction } from '@/core/store';
import type { ShellCall, ToShell } from './messages';
import { exists } from './presence';

const textOf = (payload: unknown) => (typeof payload === 'object' ? JSON.stringify(payload) : String(payload));

/** Tells the phone app around the page something; in a plain browser nobody hears it. */
export function send(name: ToShell | `${ShellCall}*${string}`, payload: unknown = '') {
  if (exists()) dispatchAction(sendMessage(`${name}:${textOf(payload)}`));
}
