/** What the header tells whoever is signed in: notifications, trades that wait, and whether they make a sound. */
export { ActiveTradesCounter } from './ActiveTradesCounter';
export { NotificationCounter } from './NotificationCounter';
export { NotificationDropdown } from './NotificationDropdown';
export { SystemSound } from './SystemSound';
