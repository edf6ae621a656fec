import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { WholePost } from '../posts/records';

const type = (name: string) => `vantorix/forum/postDetails/${name}`;

interface PostRequest {
  id: number | string;
  /** The post's name, as the address has it. */
  canonical: string;
  refreshingScreen?: string;
}

/** Takes everything that the address says. */
export const loadPost = action<PostRequest & Record<string, unknown>>(type('LOAD_POST'));
export const loadPostSuccess = action<WholePost>(type('LOAD_POST_SUCCESS'));
export const loadPostError = action<{ error: ApiError }>(type('LOAD_POST_ERROR'));
