/*
 * Looks up the component for the group named in the address in a fixed table and hands it the
 * whole route match.
 */
import type { ComponentType } from 'react';
import type { RouteMatch } from '@/core/location/records';
import CreditProgramContainer from '../learn-and-earn/credits';
import { MlmProfileContainer } from '../profile';
import { LearningAnnouncementsGroup } from './LearningAnnouncementsGroup';

/**
 * Partial makes each lookup possibly undefined, so the compiler insists on the check before
 * rendering.
 */
const bodies: Partial<Record<string, ComponentType<{ match: RouteMatch }>>> = {
  'learning-announcements': LearningAnnouncementsGroup,
  profile: MlmProfileContainer,
  credits: CreditProgramContainer,
};

/** What the address names. An unknown name shows nothing. */
export function GroupBody({ match }: { match: RouteMatch }) {
  const Body = bodies[match.params.group];
  return Body && <Body match={match} />;
}
