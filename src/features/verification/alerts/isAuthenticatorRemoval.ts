/**
 * Matches one exact string, so the exclamation mark counts too.
 */
export const isAuthenticatorRemoval = ({ action }: { action: string }) => action === 'disable_authenticator!';
