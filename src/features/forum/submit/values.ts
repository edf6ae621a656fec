import { translate } from '@/i18n';
import type { Article } from './records';

export interface SubmitPostValues extends Omit<Article, 'country_code'> {
  /** A small picture of the cover, to look at. */
  coverThumbUrl: string;
}

export const emptyForm: SubmitPostValues = {
  title: '',
  description: '',
  content: '',
  cover_image_url: '',
  coverThumbUrl: '',
};

const SHORTEST_TITLE = 10;

/** What is wrong with each field, in words. */
export function faultsOf({ title, content }: SubmitPostValues) {
  const length = title.trim().length;
  return {
    ...(length < SHORTEST_TITLE && {
      title:
        length === 0 ? translate('input_required') : translate('submit_post_short_title', { length: SHORTEST_TITLE }),
    }),
    ...(!content.trim() && { content: translate('input_required') }),
  };
}
