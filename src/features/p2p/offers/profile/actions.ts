import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { ProfileFeedback, PublicProfile } from '../records';
import type { PrivateProfile } from './records';

// "PUBIC" is part of the types.
const summary = (name: string) => `vantorix/shared/profile-summary/${name}`;
const feedbacks = (name: string) => `vantorix/Profile/ProfileFeedbackContents/${name}`;
const relation = (name: string) => `vantorix/Profile/ProfileBlocking/${name}`;

/** Asks who a trader is to others; without a name, who the reader is. */
export const loadPublicProfile = action<{ username?: string; refreshingScreen?: string } | undefined>(
  summary('LOAD_PUBIC_PROFILE'),
);
export const loadPublicProfileSuccess = action<{ publicProfile: PublicProfile }>(summary('LOAD_PUBIC_PROFILE_SUCCESS'));
export const loadPublicProfileError = action<{ error: Error }>(summary('LOAD_PUBIC_PROFILE_ERROR'));
/** Asks what the exchange knows of the reader's papers. */
export const loadPrivateProfile = action(summary('LOAD_PRIVATE_PROFILE'));
export const loadPrivateProfileSuccess = action<{ privateProfile: PrivateProfile }>(
  summary('LOAD_PRIVATE_PROFILE_SUCCESS'),
);
export const loadPrivateProfileError = action<{ error: Error }>(summary('LOAD_PRIVATE_PROFILE_ERROR'));
/** Both of the reader. */
export const loadProfileSummary = action(summary('LOAD_PROFILE_SUMMARY'));

interface FeedbackPage {
  feedbacks: ProfileFeedback[];
  meta: PagingMeta;
}

export const loadFeedbackContents = action(
  feedbacks('LOAD_FEEDBACK_CONTENTS'),
  (_: { username: string; page: number }) => false,
  asked => asked,
);
export const loadFeedbackContentsSuccess = action(
  feedbacks('LOAD_FEEDBACK_CONTENTS_SUCCESS'),
  ({ feedbacks }: FeedbackPage) => ({ feedbacks }),
  ({ meta }) => meta,
);
export const loadFeedbackContentsError = action<Error>(feedbacks('LOAD_FEEDBACK_CONTENTS_ERROR'));

/** Keeps a trader away, or lets them come back: `isBlocked` is how it shall be. */
export const blockProfile = action(
  relation('BLOCK_PROFILE'),
  (_: { username: string; isBlocked: boolean }) => false,
  wanted => wanted,
);
// Both say in `meta` whose block it was: by now another trader's page may be open.
const ofTrader = (_: unknown, username: string) => ({ username });
export const blockProfileSuccess = action(
  relation('BLOCK_PROFILE_SUCCESS'),
  (answer: { is_blocked: boolean }, _: string) => answer,
  ofTrader,
);
export const blockProfileError = action(relation('BLOCK_PROFILE_ERROR'), (error: Error, _: string) => error, ofTrader);

/** The reader knows and trusts this trader, and wants to say so. */
export const submitPeerCertify = action<{ username: string }>(relation('SUBMIT_PEER_CERTIFY'));
export const submitPeerCertifySuccess = action<{ id: number }>(relation('SUBMIT_PEER_CERTIFY_SUCCESS'));
export const submitPeerCertifyError = action(relation('SUBMIT_PEER_CERTIFY_ERROR'));
