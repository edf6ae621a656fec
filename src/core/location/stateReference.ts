import type { RouteAction } from '@/core/location/records';

/**
 * How messages, banners and menus name a page: "root.<state>" or "root.<state>({"key": "value"})", with the parameters
 * as JSON.
 */
export type StateReference = string;

const GROUP = /\(([^)]+)\)/;

export function getSrefPayload(reference: StateReference | undefined): Required<Pick<RouteAction, 'type' | 'payload'>> {
  if (!reference) return { type: 'root.landing', payload: {} };
  const json = GROUP.exec(reference)?.[1];
  return { type: reference.replace(new RegExp(GROUP, 'g'), ''), payload: json ? readPayload(json) : {} };
}

function readPayload(json: string): Record<string, unknown> {
  try {
    return JSON.parse(json);
  } catch {
    return {}; // the page itself still opens
  }
}

/** Posts are opened by their address, which names them to the reader too; other pages have none here. */
export const buildUrlFromSref = (
  domain: string,
  type: string,
  payload: Record<string, unknown> | undefined,
  { country = 'vn' }: { country?: string } = {},
) =>
  type === 'root.postDetails' && payload
    ? `${domain}/${payload.mode ?? 'forum'}/${country}/${payload.id}-${payload.canonical}`
    : null;
