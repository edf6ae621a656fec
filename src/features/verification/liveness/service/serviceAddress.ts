import { getServerEnvFromStore } from '@/core/env';
import { segment } from '@/core/http';

/** The page of an outside check: it speaks the user's language and learns who is in front of it. */
export function serviceAddress(service: string, facts: Record<string, string | number>) {
  // Each value is encoded: whatever somebody is called, it can't say who they are to the service.
  const query = Object.entries(facts).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${service}/#/${segment(getServerEnvFromStore('locale', 'en'))}?${query.join('&')}`;
}
