/*
 * Picks the component for the group in the address and hands it the match. The courses are
 * imported directly, the other three when they are first needed.
 */
import type { ComponentType } from 'react';
import type { RouteMatch } from '@/core/location/records';
import { later } from '@/ui/shared/later';
import { LearnAndEarnHome } from '../learn-and-earn';
import type { MlmGroup } from './groups';

/**
 * Typed by MlmGroup, so a new group without a body doesn't compile.
 */
const bodies: Record<MlmGroup, ComponentType<{ match: RouteMatch }>> = {
  'learn-and-earn': LearnAndEarnHome,
  'learning-announcements': later(
    async () => (await import('./LearningAnnouncementsGroup')).LearningAnnouncementsGroup,
  ),
  profile: later(async () => (await import('../profile')).MlmProfileContainer),
  credits: later(async () => (await import('../learn-and-earn/credits')).default),
};

/** What the address names. An unknown name shows nothing. */
export function GroupBody({ match }: { match: RouteMatch }) {
  const { group } = match.params;
  // Looks at own keys alone; otherwise an address such as toString would find an inherited
  // function.
  const Body = Object.hasOwn(bodies, group) && bodies[group as MlmGroup];
  return Body && <Body match={match} />;
}
