import type { PressRest } from './pressRestRecord';

/** `restingPage` connects itself here: its code comes with the first page that somebody turns to. */
export const page = { rest() {} };

export const { restPresses, restArea, tabArea }: PressRest = {
  restPresses: () => page.rest(),
  restArea: {},
  tabArea: {},
};
