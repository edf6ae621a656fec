import { useState } from 'react';
import { formatDurationInSymbols, formatDurationInWords } from '@/core/dates';
import { useIntervalEffect } from '@/core/hooks';
import { translate } from '@/i18n';
import { AutoStackedInlineList, InfoPopup, PlainText } from '@/ui/classic';

interface Props {
  /** Whole seconds. */
  duration: number;
  isCompleted: boolean;
}

/** How long a withdrawal has been under way, counting on until it is there. */
export function ElapsedTime({ duration, isCompleted }: Props) {
  const [seconds, setSeconds] = useState(duration);
  // By the clock: timers rest while the page is not looked at.
  const [start] = useState(() => Date.now() - duration * 1000);
  const count = () => setSeconds(Math.round((Date.now() - start) / 1000));
  useIntervalEffect(count, { interval: 1000, shouldRunEffect: !isCompleted });
  const said = translate(isCompleted ? 'withdrawal_completion_time' : 'withdrawal_processing_time');
  return (
    <AutoStackedInlineList itemSpacing="sm">
      <PlainText>-</PlainText>
      <PlainText>{formatDurationInSymbols(seconds)}</PlainText>
      <InfoPopup title={translate('information')} message={`${said} ${formatDurationInWords(seconds)}`} />
    </AutoStackedInlineList>
  );
}
