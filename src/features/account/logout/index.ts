/** Signing out, by a page, a link or an action. */
export { LogoutPage as default } from './LogoutPage';

export const words = [];
