import { getStore } from '@/core/store';
import { later } from '@/ui/shared/later';

/** A survey at the place in the app that it is about. Its code comes when a page has such a place. */
export const NpsFeedbackContainer = later(async () => {
  const [view, { npsFeedbackFeature }] = await Promise.all([import('./NpsFeedbackContainer'), import('./feature')]);
  await getStore()?.addFeature(npsFeedbackFeature);
  return view.NpsFeedbackContainer;
}, null);
