import { appAsyncStorage } from '@/platform/storage';
import { POST_DRAFT } from './records';
import { emptyForm, type SubmitPostValues } from './values';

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

/** What somebody has begun themselves; nothing of another user's. */
export async function ownDraft(author: number): Promise<SubmitPostValues> {
  const { author: owner, ...values } = await getPostDraft();
  return { ...emptyForm, ...(owner === author && values) };
}

export const setPostDraft = (values: PostDraft) => appAsyncStorage.setItem(POST_DRAFT, JSON.stringify(values));
