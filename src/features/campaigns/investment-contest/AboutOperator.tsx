/*
 * Introduces the operator of the contest with a picture, two paragraphs and a link to the sign-up
 * form. On large screens picture and words stand side by side in equal halves; on smaller ones
 * they are stacked, with the picture first and less tall.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { CampaignSection, OutsideLink } from '../landing';
import { signUpForm } from './contest';

/**
 * The address is asked for at each render, through the same signUpForm as in the banner and the
 * team challenge, so the three links lead to one form.
 */
export function AboutOperator() {
  const isWide = useLgScreen();
  return (
    <CampaignSection color="violet50">
      <View style={isWide ? styles.row : styles.column}>
        <View style={isWide && styles.half}>
          <VImage src="/investment-contest/about-us.png" height={isWide ? 300 : 200} resizeMode="contain" />
        </View>
        <View style={[styles.words, isWide && styles.half]}>
          <VText heading={2} bold size={32} align="center">
            {translate('investment_contest_about_us')}
          </VText>
          <VText type="l2">{translate('investment_contest_about_us_established')}</VText>
          <VText type="l2">{translate('investment_contest_about_us_trading_platform')}</VText>
          <View style={styles.join}>
            <OutsideLink isRound address={signUpForm()} title={translate('investment_contest_about_us_join_now')} />
          </View>
        </View>
      </View>
    </CampaignSection>
  );
}

/**
 * The half style is applied only in the row, where flex: 1 splits the width evenly; in the column
 * both parts keep the height of their content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  column: { gap: 24 },
  half: { flex: 1 },
  words: { alignItems: 'center', gap: 16 },
  join: { flexDirection: 'row', justifyContent: 'center' },
});
