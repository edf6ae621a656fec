import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';

interface Activity {
  id: string;
  src: string;
  title: string;
  text: string;
  /** The post that tells more. Without one the activity has still to come. */
  payload?: RouteAction;
}

export const activitiesData = (): Activity[] => [
  {
    id: '1',
    src: '/morvane/mrv-activities-0_1.png',
    title: 'Reply Me If You Can',
    text: translate('mrv_activities_content_post_one'),
  },
  {
    id: '2',
    src: '/morvane/mrv-activities-0_2.png',
    title: translate('mrv_activities_title_two'),
    text: translate('mrv_activities_content_post_two'),
    payload: {
      type: 'root.postDetails',
      payload: { mode: 'forum', id: 116303, canonical: 'nha-phe-binh-giau-mat' },
      query: {
        ref: '5647553',
        utm_source: 'zorv-web',
        utm_medium: '221024_ac',
        utm_campaign: 'morvane-nhaphebinhgiaumat_zorv-web_221024_ac',
      },
    },
  },
];
