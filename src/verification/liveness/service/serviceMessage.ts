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

const originOf = (address: string) => (URL.canParse(address) ? new URL(address).origin : undefined);

/**
 * Reads a message from the window of a service. The page in it may have led on to another site, whose word proves
 * nothing.
 */
export function readServiceMessage(text: string, from: string, service: string): ServiceMessage {
  if (!originOf(from) || originOf(from) !== originOf(service)) return {};
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}
