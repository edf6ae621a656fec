/** What the owner of an account reads above the main pages: that it will be closed, or that a phone number is missing. */
export { AccountAlerts, OwnAlerts } from './AccountAlerts';
export { AccountSuspendedAlert } from './AccountSuspendedAlert';
