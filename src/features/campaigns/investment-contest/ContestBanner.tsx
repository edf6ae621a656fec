/*
 * Opens the contest page with its title, what can be won, a sign-up link and a picture. Once the
 * contest is over, the prize gives way to the date on which it ended. A mention of the next
 * contest is added only when signUpForm gives an address. The link stands outside that choice and
 * is rendered in both cases.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/dates';
import { inOneText, translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Banner } from '@/ui/classic/Banner';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { OutsideLink } from '../landing';
import { DEADLINE, isContestOver, signUpForm } from './contest';

/**
 * The title takes PAGE_HEADING as its level, while sections further down use fixed levels.
 * WhatToWin asks isContestOver at each render, so the text turns at the first render after the
 * end.
 */
export function ContestBanner() {
  const isWide = useLgScreen();
  return (
    <Banner bgColor="violet1000">
      <View style={isWide ? styles.row : styles.column}>
        <View style={[styles.words, isWide && styles.half]}>
          <VText heading={PAGE_HEADING} bold color="white" size={36}>
            {translate('investment_contest_title')}
          </VText>
          <WhatToWin />
          <OutsideLink isRound address={signUpForm()} title={translate('investment_contest_banner_program_join')} />
        </View>
        <View style={isWide && styles.half}>
          <VImage src="/investment-contest/banner.png" height={isWide ? 340 : 200} resizeMode="contain" />
        </View>
      </View>
    </Banner>
  );
}

/** Nobody can win the prize of a contest that is over. */
const WhatToWin = () =>
  isContestOver() ? (
    <VText color="white" size={24}>
      {inOneText([
        translate('investment_contest_over', { date: formatDate(Number(DEADLINE) / 1000) }),
        signUpForm() && translate('investment_contest_next'),
      ])}
    </VText>
  ) : (
    <>
      <VText color="white" size={24}>
        {translate('investment_contest_banner_program_get_more')}
      </VText>
      <VText color="white" size={16}>
        {translate('investment_contest_banner_program_describe')}
      </VText>
    </>
  );

/**
 * ContestCountdown pulls its card up by 60 over the end of the banner; the bottom padding of 48
 * takes up most of that overlap, so that the card hides little else.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingBottom: 48 },
  column: { gap: 24, paddingBottom: 48 },
  half: { flex: 1 },
  words: { alignItems: 'flex-start', gap: 16 },
});
