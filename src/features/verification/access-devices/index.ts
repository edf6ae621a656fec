/** Tells people from which new devices their account was opened. */
export { AccessDeviceAlerts, AccessDeviceAlerts as default } from './AccessDeviceAlerts';
export { useNewDevices } from './useNewDevices';
