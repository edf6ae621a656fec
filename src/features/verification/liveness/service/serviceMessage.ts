import { isOfSite } from '@/platform/isOfSite';

/** What the page of an outside check says. */
export interface ServiceMessage {
  /** "ld_service.success", "id_detection.cancel". */
  eventName?: string;
  args?: {
    identityAccessKey?: string;
    data?: { id_detection_id?: string };
    failCode?: string;
    fullLogs?: unknown;
  } | null;
}

/**
 * Reads a message from the window of a service. The page in it may have led on to another site, whose word proves
 * nothing.
 */
export function readServiceMessage(text: string, from: string, service: string): ServiceMessage {
  if (!isOfSite(service, from)) return {};
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}
