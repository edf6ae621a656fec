/*
 * Offers the challenge page to the navigation, with both features it runs on, its words and
 * scrolling.
 */
import type { PageModule } from '@/navigation';
import { livenessFeature } from '../feature';
import { challengeFeature } from './feature';

export { LivenessChallengePage as default } from './LivenessChallengePage';
export const features = [livenessFeature, challengeFeature];
export const words: PageModule['words'] = ['verification'];
export const scrolls = true;
