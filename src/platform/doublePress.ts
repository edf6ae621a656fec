/** Two presses closer than this, in ms, are one person's one wish. */
export const DOUBLE_PRESS = 600;
