/*
 * Shows the moderation state of a feedback as a coloured icon with a word, a spinner while it is
 * being sent, or nothing when the state is not one of those in looks.
 */
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { PlainText } from '@/ui/classic/PlainText';
import { Spin } from '@/ui/kit/Spin';
import type { TradeFeedback } from '../records';

/**
 * The keys do double duty: they select the look and end the translation key, as in 'approved' and
 * trade_feedback_approved. A new state needs both.
 */
const looks = {
  approved: { icon: 'ok', color: 'success' },
  rejected: { icon: 'cancel', color: 'danger' },
  pending: { icon: 'hourglass', color: 'warning' },
} as const;

/** Whether others can read it yet. */
export function FeedbackStatus({ feedback, submitting }: { feedback: TradeFeedback; submitting: boolean }) {
  // Comes first because the stored status still belongs to the previous text while a new one is
  // under way.
  if (submitting) return <Spin />;
  const { status } = feedback;
  // Own keys only, so a missing or unfamiliar status shows nothing instead of failing when icon
  // and color are read from it.
  if (!status || !Object.hasOwn(looks, status)) return null;
  const { icon, color } = looks[status];
  return (
    <IconWithText icon={icon} iconProps={{ color }} spacing="xs">
      <PlainText color={color}>{translate(`trade_feedback_${status}`)}</PlainText>
    </IconWithText>
  );
}
