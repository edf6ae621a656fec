/** What developers learn from the running app: errors and events, with ids and counts and never with secrets. */
export { gtmTracker } from './gtmTracker';
export { reportError } from './reportError';
export { sendEventLog } from './sendEventLog';
export { setLoggerUser } from './setLoggerUser';
