/*
 * Puts the sections of the contest page in order and sets the page's translated title once, when
 * it is mounted. The countdown is left out once the contest is over; the banner makes the same
 * check and changes its words, and the other sections stay.
 */
import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { AboutOperator } from './AboutOperator';
import { LeaderBoards } from './boards/LeaderBoards';
import { ContestBanner } from './ContestBanner';
import { ContestCountdown } from './ContestCountdown';
import { ContestRule } from './ContestRule';
import { isContestOver } from './contest';
import { Information } from './Information';
import { Partners } from './Partners';
import { TeamChallenge } from './TeamChallenge';

export function InvestmentContestPage() {
  useEffect(() => void setTranslated(translate('investment_contest_title')), []);
  return (
    <>
      <ContestBanner />
      {!isContestOver() && <ContestCountdown />}
      <Information about="capital" />
      <Information about="profit" />
      <ContestRule />
      <LeaderBoards />
      <TeamChallenge />
      <Information about="risk" />
      <Partners />
      <AboutOperator />
    </>
  );
}
