import type { EnterKey } from './enterKeyRecord';

/** On phones this key only puts the keyboard away: the button comes into sight then. */
export const { nextStepMark, pressesNextStep }: EnterKey = { nextStepMark: {}, pressesNextStep: {} };
