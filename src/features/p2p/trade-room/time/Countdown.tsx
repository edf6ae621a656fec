/*
 * Shows a title beside a running timer whose colour tells how pressing the time is. CountdownView
 * turns the buyer's deadline into whole seconds left, and Countdown draws them, so the deadline
 * itself is worked out elsewhere.
 */
import type { ReactNode } from 'react';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Lozenge } from '@/ui/classic/Lozenge';
import { PlainText } from '@/ui/classic/PlainText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { buyerDeadline } from '../now/situation';
import type { TradeWithRole } from '../records';

interface CountdownProps {
  title: ReactNode;
  secondsToDeadline: number;
  /** From here on the time is short. */
  warningInSecond: number;
}

function colourOf({ secondsToDeadline, warningInSecond }: CountdownProps) {
  // Zero has to be asked about first, as it is also below the warning limit. With a limit of 300,
  // 301 seconds are green, 300 are red and 0 is grey.
  if (secondsToDeadline <= 0) return 'gray-light';
  return secondsToDeadline <= warningInSecond ? 'danger-light' : 'success-light';
}

export const Countdown = (props: CountdownProps) => (
  <AutoStackedInlineList breakpoint="sm" itemSpacing="sm">
    <IconWithText icon="clock">
      <PlainText size={16}>{props.title}</PlainText>
    </IconWithText>
    <Lozenge size="md" variant={colourOf(props)}>
      <CountdownTimer initialTimeRemaining={props.secondsToDeadline * 1000} withHour size="sm" />
    </Lozenge>
  </AutoStackedInlineList>
);

/** How long the buyer of a trade has, to accept it or to pay. */
export function CountdownView({ tradeWithRole, title }: { tradeWithRole: TradeWithRole; title: ReactNode }) {
  const deadline = buyerDeadline(tradeWithRole);
  // A trade without a deadline and one whose deadline has passed both give 0; 90,400 ms ahead
  // gives 90.
  const left = deadline === undefined ? 0 : Math.max(0, Math.round((deadline - Date.now()) / 1000));
  // A new deadline is a new key, so React mounts a fresh timer instead of handing new seconds to
  // the running one.
  return <Countdown key={deadline} title={title} secondsToDeadline={left} warningInSecond={300} />;
}
