import { appAsyncStorage } from '@/platform/storage';
import { POST_DRAFT } from './records';
import type { SubmitPostValues } from './values';

/** What somebody has typed. */
interface PostDraft extends Partial<SubmitPostValues> {
  /** Whose it is: another user of the device starts with an empty form. */
  author?: number;
}

export async function getPostDraft(): Promise<PostDraft> {
  try {
    return JSON.parse((await appAsyncStorage.getItem(POST_DRAFT)) ?? '{}');
  } catch {
    return {}; // it can't be read any more
  }
}

export const setPostDraft = (values: PostDraft) => appAsyncStorage.setItem(POST_DRAFT, JSON.stringify(values));
