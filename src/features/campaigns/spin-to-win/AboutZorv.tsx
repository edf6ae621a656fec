/*
 * Renders six reasons beside a banner, with a register button that carries the campaign's query to
 * the login route.
 */
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { type Reason, Reasons, RegisterButton } from '../landing';
import { ABOUT_ZORV_EMAIL_PAYLOAD } from './campaign';

/**
 * `as const` keeps the numbers literal in the keys: 1 gives `about-zorv-01`, `spin_about_1` and
 * `spin_about_1_text`.
 */
const reasons = (): Reason[] =>
  ([1, 2, 3, 4, 5, 6] as const).map(at => ({
    icon: `about-zorv-0${at}`,
    title: translate(`spin_about_${at}`),
    desc: translate(`spin_about_${at}_text`),
  }));

export const AboutZorv = () => (
  <Reasons title={translate('spin_about_title')} reasons={reasons()} src="/spin-to-win/about-zorv-banner.png">
    <RegisterButton
      from="root.spinToWinVisual"
      to={ABOUT_ZORV_EMAIL_PAYLOAD}
      title={useLgScreen() ? translate('spin_register_email') : undefined}
    />
  </Reasons>
);
