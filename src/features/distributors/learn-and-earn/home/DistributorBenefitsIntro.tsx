import { View } from 'react-native';
import { translate } from '@/i18n';
import { Accordion } from '@/ui/classic/Accordion';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';

/** What people ask before they become a distributor. */
export const DistributorBenefitsIntro = ({ lang }: { lang?: string }) => (
  <View>
    <VText heading={2} type="h4">
      {translate('footer_faq')}
    </VText>
    <Accordion multiple items={questions(lang)} />
  </View>
);

const questions = (lang?: string) => [
  { title: translate('what_is_distributor_title'), content: translate('what_is_distributor_content') },
  { title: translate('what_is_PV_title'), content: translate('what_is_PV_content') },
  {
    title: translate('receive_commissions_requirement_title'),
    content: translate('receive_commissions_requirement_content'),
  },
  { title: translate('when_receive_commissions_title'), content: translate('when_receive_commissions_content') },
  { title: translate('distributor_benefit_title'), content: translate('distributor_benefit_content') },
  {
    title: translate('commissions_old_referral_title'),
    content: (
      <View style={{ gap: 12 }}>
        <VText size={16}>{translate('commissions_old_referral_content')}</VText>
        <VImage src={lang === 'vi' ? '/mlm_benefit_vn.png' : '/mlm_benefit_en.png'} label="" />
      </View>
    ),
  },
];
