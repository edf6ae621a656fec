/** Finished trades whose value somebody goes on watching. */

export { FollowedTradesPage } from './FollowedTradesPage';
export { FollowToggle } from './FollowToggle';
export { followedTradesFeature } from './feature';
