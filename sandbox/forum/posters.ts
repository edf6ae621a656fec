import type { PostPosterRecord } from '@/features/forum/posters/records';
import type { SandboxFeature } from '../core/sandbox';

/** The pictures that stand beside posts. They are those of the front page, as the operator has no others. */
export const posters: SandboxFeature = ({ api, operator }) => {
  api.get<{ Querystring: { language?: string; country_code?: string } }>(
    '/api/v1/post_posters',
    async ({ query, protocol, host }): Promise<PostPosterRecord> => {
      const { country_code: country = 'vn', language } = query;
      const pictures = `/banners/${language === 'vi' ? 'vi' : 'en'}`;
      return {
        first_link: `${protocol}://${host}/btc/${country}/gift-card`,
        first_image_url: `${pictures}/gift-cards`,
        second_link: `${protocol}://${host}/pool/${country}`,
        second_image_url: `${pictures}/pools`,
        third_link: '',
        third_image_url: '',
      };
    },
  );

  /** How often people followed the operator's pictures, here and on the front page. */
  const clicks: Record<string, number> = {};
  api.post<{ Body: { place: string; language: string } }>('/api/v1/click_statistics', async ({ body }) => {
    clicks[body.place] = (clicks[body.place] ?? 0) + 1;
    return true;
  });
  operator.add({
    name: 'clicks',
    group: 'Forum',
    label: "See how often the operator's pictures were followed",
    run: () => clicks,
  });
};
