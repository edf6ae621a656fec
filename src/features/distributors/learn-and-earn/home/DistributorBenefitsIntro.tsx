/*
 * Answers common questions about distributors in an accordion where several answers can be open at
 * once. Four of the six answers pass through ForDistributors, which puts a note before them for
 * users who aren't distributors; the first and the last read the same for everybody. The language
 * given by the caller matters for one picture alone, as the texts come from translate.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserMlmEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { Accordion } from '@/ui/classic/Accordion';
import { VImage } from '@/ui/classic/VImage';
import { VTextWrapper } from '@/ui/classic/VTextWrapper';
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

/**
 * A function and not a constant, so that the texts are translated when drawn and not when the
 * module is loaded. For 'vi' the last answer shows the Vietnamese picture; any other language, or
 * none, gets the English one.
 */
const questions = (lang?: string) => [
  { title: translate('what_is_distributor_title'), content: translate('what_is_distributor_content') },
  {
    title: translate('what_is_PV_title'),
    content: <ForDistributors>{translate('what_is_PV_content')}</ForDistributors>,
  },
  {
    title: translate('receive_commissions_requirement_title'),
    content: <ForDistributors>{translate('receive_commissions_requirement_content')}</ForDistributors>,
  },
  {
    title: translate('when_receive_commissions_title'),
    content: <ForDistributors>{translate('when_receive_commissions_content')}</ForDistributors>,
  },
  {
    title: translate('distributor_benefit_title'),
    content: <ForDistributors>{translate('distributor_benefit_content')}</ForDistributors>,
  },
  {
    title: translate('commissions_old_referral_title'),
    content: (
      <View style={styles.answer}>
        <VText size={16}>{translate('commissions_old_referral_content')}</VText>
        <VImage src={lang === 'vi' ? '/mlm_benefit_vn.png' : '/mlm_benefit_en.png'} label="" />
      </View>
    ),
  },
];

/** An answer that says "you get": whoever is no distributor reads first that it isn't about them, and how one becomes one. */
function ForDistributors({ children }: { children: ReactNode }) {
  // Read from the store, so the note goes away by itself when the user becomes a distributor.
  const isDistributor = useSelector(selectUserMlmEnabled);
  return (
    <View style={styles.answer}>
      {!isDistributor && (
        <View>
          <VText bold>{translate('distributor_only')}</VText>
          <VText>{translate('distributor_by_invitation')}</VText>
        </View>
      )}
      <VTextWrapper size={16}>{children}</VTextWrapper>
    </View>
  );
}

const styles = StyleSheet.create({ answer: { gap: 12 } });
