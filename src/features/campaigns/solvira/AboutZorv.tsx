import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { Reasons, RegisterButton } from '../landing';

const aboutZorvData = () =>
  ([1, 2, 3, 4, 5, 6] as const).map(at => ({
    icon: `about-zorv-0${at}`,
    title: translate(`solvira_about_op_${at}`),
    desc: translate(`solvira_about_op_${at}_sub`),
  }));

/** The login page, as the campaign leads to it. */
const ABOUT_ZORV_EMAIL_PAYLOAD: RouteAction = {
  type: 'root.login',
  payload: { mode: 'forum' },
  query: { target: '_blank', utm_source: 'homepage', utm_medium: 'button', utm_campaign: 'solvira' },
};

/** The heading is part of the campaign, and Vietnamese in every language. */
export const AboutZorv = () => (
  <Reasons title="Về Vantorix" reasons={aboutZorvData()} src="/solvira-visual/about-zorv-banner.png">
    <RegisterButton from="root.solviraVisual" to={ABOUT_ZORV_EMAIL_PAYLOAD} />
  </Reasons>
);
