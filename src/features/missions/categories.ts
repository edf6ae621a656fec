import type { MissionCategory } from './records';

/** Words that everybody here knows in English, in every language. */
export const categories: Record<MissionCategory, string> = {
  share: 'Share',
  post: 'Post',
  video: 'Video',
  view: 'View',
  article: 'Article',
  experience: 'Experience',
};
