import { crashReports } from '@/platform/crashReports';
import { isProdEnv, isWeb } from '@/platform/target';

/**
 * Tells developers of an error that nobody sees on the screen. On a developer's machine it stands in the console. Of the
 * phone app only its crashes are collected, not these.
 */
export function reportError(error: unknown, options: Record<string, unknown> = {}) {
  if (!isProdEnv) console.error(error, options);
  else if (isWeb && !isLostLine(error)) crashReports.message(describe(error, options));
}

/** A request that nobody answered. What a page asks for every few seconds would be reported as often. */
const isLostLine = (error: unknown) => {
  const { request, status } = (error ?? {}) as { request?: string; status?: number };
  return request !== undefined && status === undefined;
};

function describe(error: unknown, options: Record<string, unknown>) {
  // What the user read says little; a failed request also knows what was asked and how the server answered.
  const { message = '', request, status } = (error ?? {}) as { message?: string; request?: string; status?: number };
  const facts = Object.entries({ ...(request && { request, status }), ...options }).map(
    ([key, value]) => `${key}=${value};`,
  );
  return facts.length > 0 ? `${message}  options:${facts.join('')}` : message;
}
