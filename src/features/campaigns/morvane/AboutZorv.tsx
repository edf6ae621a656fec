import { getCurrentCountryCode } from '@/core/env';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Reasons, RegisterButton } from '../landing';
import { ABOUT_ZORV_EMAIL_PAYLOAD } from './register';

const aboutZorvData = () =>
  ([1, 2, 3, 4, 5, 6] as const).map(at => ({
    icon: `about-zorv-0${at}`,
    title: translate(`mrv_about_op_${at}`),
    desc: translate(`mrv_about_op_${at}_sub`),
  }));

/** Why to learn it here. The heading speaks the language of the country, whatever the reader has chosen. */
export const AboutZorv = () => (
  <Reasons
    title={getCurrentCountryCode() === 'vn' ? 'Vì sao nên chọn Vantorix?' : 'Why Vantorix'}
    reasons={aboutZorvData()}
    src={useLgScreen() ? '/morvane/about-zorv.png' : '/solvira-visual/about-zorv-banner.png'}
  >
    <RegisterButton from="root.morvane" to={ABOUT_ZORV_EMAIL_PAYLOAD} />
  </Reasons>
);
