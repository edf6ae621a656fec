/**
 * True when the referrer lies under this origin; the slash rules out longer hosts that begin
 * alike.
 */
export const isLedHereByUs = (): boolean => document.referrer.startsWith(`${window.location.origin}/`);
