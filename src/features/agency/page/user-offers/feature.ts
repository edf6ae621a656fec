import { type Feature, untilLogout } from '@/core/store';
import { watchEstimatedApr } from './estimated-apr/routine';
import { estimatedApr } from './estimated-apr/slice';
import { watchMyOfferOverview } from './overview/routine';
import { myOfferOverview } from './overview/slice';
import { watchUserOfferList } from './routine';
import { userOfferList } from './slice';

/** Everything on the page of the agent's offers. */
export const userOffersFeature: Feature = {
  slices: [userOfferList, estimatedApr, myOfferOverview],
  routines: {
    watchUserOfferList: untilLogout(watchUserOfferList),
    watchEstimatedApr: untilLogout(watchEstimatedApr),
    watchMyOfferOverview: untilLogout(watchMyOfferOverview),
  },
};
