/** Confirming sensitive actions with a fingerprint or face instead of a typed code. */
export { selectCapabilities, selectHasTouchIdKey, selectTouchIdAvailable } from './slice';
export { authenticateTouchId, confirmWithTouchId, getTouchIdStatus, type TouchIdStatus } from './touchId';
export { checkHasTouchId, migrateTouchIdKeyFromStorage, removeTouchIdKey, saveTouchIdKey } from './touchIdKey';
