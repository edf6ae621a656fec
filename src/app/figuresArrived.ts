import { waitForTimeOut } from '@/core/env/timers';
import { areFiguresDrawn } from '@/platform/splash';

/** Who waits longer, in ms, gets the rest of the page first: sooner with nothing to read, but a lost answer holds nobody. */
const LONGEST_WAIT = 1000;
const LONGEST_READING = 5000;

/** A page that is drawn when its figures are there begins with them, in the place where the server had drawn them. */
export const figuresArrived = (figures?: Promise<void>) =>
  Promise.race([figures, waitForTimeOut(areFiguresDrawn() ? LONGEST_READING : LONGEST_WAIT)]);
