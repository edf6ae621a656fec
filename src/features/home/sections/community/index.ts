/** The people around the exchange: how many there are, and where they meet. */
export { CommunitySocialSection } from './CommunitySocialSection';
export { CommunityStatisticsSection } from './CommunityStatisticsSection';
export { socialAddresses } from './socialData';
