import { isIos } from '@/platform/target';

/** Creative projects are sold as NFTs, which the rules of iOS keep out of apps. */
export const isArtuvoProjectsFeatureEnabled = !isIos;
