/*
 * Supplies the featured activities of the Solvira page, each with a picture, translated words and
 * a route to a forum post. A helper builds the routes, so the entries differ only in post id,
 * canonical name and query.
 */
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';

/** The forum post that tells how to take part. */
const post = (id: number, canonical: string, query: RouteAction['query']): RouteAction => ({
  type: 'root.postDetails',
  payload: { mode: 'forum', id, canonical },
  query,
});
const fromHome = { utm_source: 'homepage', utm_medium: 'button' };

/**
 * A function and not a constant, so the words are translated at each call and not once when the
 * module loads. The order here is the order of the cards, and the page's test relies on it.
 */
export const hotActionData = () => [
  {
    src: '/solvira-visual/hot-action-02.png',
    title: translate('solvira_featured_activities_title'),
    text: translate('solvira_content_post_one'),
    payload: post(100430, 'cuoc-thi-anh-online', {
      target: '_blank',
      ...fromHome,
      utm_campaign: 'solvira_photocontest',
    }),
  },
  {
    src: '/solvira-visual/hot-action-01.jpg',
    title: translate('solvira_content_post_two_title'),
    text: translate('solvira_content_post_two'),
    payload: post(104522, 'livestream-solvira', {
      utm_campaign: 'solvira_livestream',
      utm_medium: 'button',
      utm_source: 'homepage',
    }),
  },
  {
    src: '/solvira-visual/hot-action-03.jpg',
    title: translate('solvira_content_post_three_title'),
    text: translate('solvira_content_post_three'),
    payload: post(99275, 'qua-mung-ban-moi-cu-quay-la-trung', {
      target: '_blank',
      ...fromHome,
      utm_campaign: 'solvira_quamungbanmoi',
    }),
  },
];
