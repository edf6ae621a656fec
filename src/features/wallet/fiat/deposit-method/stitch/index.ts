/** Linking the user's accounts at other banks, so that deposits can be fetched from there. */
export type { DepositToLinkFor } from './bankReturn';
export { watchStitchLinkAccountDialog } from './routine';
export { StitchLinkAccountDialog as default } from './StitchLinkAccountDialog';
