/** Where a device was when it opened the account. */
export { LoginRecords as default } from './LoginRecords';
export { watchDeviceLoginRecords } from './routine';
export { deviceLoginRecords } from './slice';
