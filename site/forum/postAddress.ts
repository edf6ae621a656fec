/*
 * Joins id and slug with the dash that firstPost looks for.
 */
import type { ForumPost } from '@/features/forum/posts/records';

export const postAddress = (country: string, { id, slug }: ForumPost) =>
  `/forum/${country}/${id}-${encodeURIComponent(slug)}`;
