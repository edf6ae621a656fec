import { waitForTimeOut } from '@/core/env/timers';
import { areFiguresDrawn } from '@/platform/splash';

/** Who waits longer with nothing to read, in ms, sees the rest of the page first. */
const LONGEST_WAIT = 1000;

/** A page that is drawn when its figures are there begins with them, in the place where the server had drawn them. */
export const figuresArrived = (figures?: Promise<void>) =>
  areFiguresDrawn() ? figures : Promise.race([figures, waitForTimeOut(LONGEST_WAIT)]);
