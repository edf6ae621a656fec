import { getRoutesMap } from '../routes';
import { addressOf, buildLocation } from './address';
import { makeRouteAction } from './makeRouteAction';

/** A value that the pattern of a parameter allows. */
function example(allowed = '[^/]+') {
  const word = allowed.split('|')[0] ?? '';
  const counted = word
    .replace(/\\d\{(\d+)\}/g, (_, count) => '1'.repeat(Number(count)))
    .replace(/\[(\d)-\d\](?!\+)/g, '$1');
  if (/^[\w-]+$/.test(counted)) return counted;
  return /\\d|0-9\]\+/.test(allowed) ? 'a7'.slice(allowed.includes('w') ? 0 : 1) : 'some';
}

/** For tests: an address of each state, with made-up parameters where none are given, for it alone or for all. */
export function exampleAddress(type: string, given: Record<string, string> = {}) {
  const { url = '' } = getRoutesMap()[type] ?? {};
  const params = [...url.matchAll(/:(\w+)(?:\(([^)]+)\))?/g)].map(([, name = '', allowed]) => [
    name,
    given[`${type}.${name}`] ?? given[name] ?? example(allowed),
  ]);
  const currentParams = { mode: 'btc' };
  return addressOf(buildLocation(makeRouteAction({ type, toParams: Object.fromEntries(params), currentParams })));
}
