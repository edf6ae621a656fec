/*
 * Turns three counts into a row of faces with numbers beside them, and into a plain sentence when
 * nobody has judged yet.
 */
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { AutoStackedInlineList } from '@/ui/components/AutoStackedInlineList';
import { IconWithText } from '@/ui/components/IconWithText';
import { VText } from '@/ui/kit/VText';

interface ProfileFeedbacksProps {
  positive: number;
  neutral: number;
  negative: number;
}

/** How many judged somebody well, so-so and badly. */
export function ProfileFeedbacks({ positive, neutral, negative }: ProfileFeedbacksProps) {
  // The keys are also part of the icon names (positive gives emo-positive-active), and their order
  // here is the order on the screen. With 3, 0 and 1 the neutral face is dropped and two remain.
  const given = Object.entries({ positive, neutral, negative }).filter(([, count]) => count > 0);
  if (given.length === 0) return <VText color="text500">{translate('noFeedbacks')}</VText>;
  return (
    <AutoStackedInlineList itemSpacing="md" breakpoint="sm">
      {given.map(([judgement, count]) => (
        <IconWithText key={judgement} icon={`emo-${judgement}-active`} iconProps={{ size: 32 }}>
          {`x ${formatNumber(count)}`}
        </IconWithText>
      ))}
    </AutoStackedInlineList>
  );
}
