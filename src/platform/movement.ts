import { isMotionWelcome } from './motion';
import { isTestEnv } from './target';

/** How long a movement takes, in ms: none in tests, and none where people asked their device for less motion. */
export const movement = (duration: number) => (isTestEnv || !isMotionWelcome() ? 0 : duration);
