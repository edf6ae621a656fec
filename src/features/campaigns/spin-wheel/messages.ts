/** What the wheel on the website says to the phone app around it. */
export const DATA_EMIT_START_SPIN = 'startSpin';
export const DATA_EMIT_SUCCESS_SPIN = 'winSpinWheel';

/** Stands in the address of a wheel that the phone app shows: the app asks for the gift, the page only turns. */
export const IN_APP = 'in_app';
