/*
 * Declares what the launchpad page needs around its view: the store features, the groups of words
 * and the way to refresh it.
 */
import { accountsFeature } from '@/core/accounts/feature';
import type { PageModule } from '@/navigation';
import { pollProjects } from '../actions';
import { artuvoProjectsFeature } from '../feature';

/** Creative projects that sell NFTs. */
export { ArtuvoLaunchpadView as default } from './ArtuvoLaunchpadView';
export const features: PageModule['features'] = [accountsFeature, artuvoProjectsFeature];
export const words: PageModule['words'] = ['launchpadPages', 'launchpadMarket', 'launchpadProjects'];
/**
 * The first argument is unused, as the list needs no parameters; only the refreshing screen is
 * handed on.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => pollProjects({ refreshingScreen });
