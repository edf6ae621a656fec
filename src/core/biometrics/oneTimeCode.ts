import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { serverNow } from '@/core/clock';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const STEP_MS = 30_000;

/** Servers hand secrets out as text of five-bit letters. */
function bytesOf(secret: string): Uint8Array {
  const bits = [...secret.toUpperCase().replace(/[\s=]/g, '')]
    .map(letter => LETTERS.indexOf(letter).toString(2).padStart(5, '0'))
    .join('');
  return Uint8Array.from(bits.match(/.{8}/g) ?? [], byte => Number.parseInt(byte, 2));
}

/** The six digits that this secret gives at this time, as an authenticator app shows them (RFC 6238). */
export function oneTimeCode(secret: string, at = serverNow()): string {
  const counter = new DataView(new ArrayBuffer(8));
  counter.setBigUint64(0, BigInt(Math.floor(at / STEP_MS)));
  const digest = hmac(sha1, bytesOf(secret), new Uint8Array(counter.buffer));
  const place = (digest.at(-1) ?? 0) & 15;
  const number = new DataView(digest.buffer, digest.byteOffset).getUint32(place) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

let lastStep = 0;

/**
 * The code to send now. Servers take each once, but one step early too: whoever confirms twice within half a minute gives
 * the next one.
 */
export function nextOneTimeCode(secret: string): string {
  const now = Math.floor(serverNow() / STEP_MS);
  lastStep = Math.min(Math.max(now, lastStep + 1), now + 1);
  return oneTimeCode(secret, lastStep * STEP_MS);
}
