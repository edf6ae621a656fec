import { formatNumber } from '@/core/amounts';
import { AutoStackedInlineList } from '@/ui/components/AutoStackedInlineList';
import { IconWithText } from '@/ui/components/IconWithText';

interface ProfileFeedbacksProps {
  positive: number;
  neutral: number;
  negative: number;
}

/** How many judged somebody well, so-so and badly. */
export const ProfileFeedbacks = ({ positive, neutral, negative }: ProfileFeedbacksProps) => (
  <AutoStackedInlineList itemSpacing="md" breakpoint="sm">
    {Object.entries({ positive, neutral, negative }).map(
      ([judgement, count]) =>
        count > 0 && (
          <IconWithText key={judgement} icon={`emo-${judgement}-active`} iconProps={{ size: 32 }}>
            {`x ${formatNumber(count)}`}
          </IconWithText>
        ),
    )}
  </AutoStackedInlineList>
);
