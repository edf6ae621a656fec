import { isTestEnv } from '@/platform/target';

/** How long a movement takes, in ms: none in tests. */
export const movement = (duration: number) => (isTestEnv ? 0 : duration);
