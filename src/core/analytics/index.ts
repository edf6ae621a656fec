/** What developers learn from the running app: errors and events, with ids and counts and never with secrets. */
export { reportError, setErrorSink } from './reportError';
export { sendEventLog } from './sendEventLog';
