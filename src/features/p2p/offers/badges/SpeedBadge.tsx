/*
 * Marks a trader as quick or slow with a label, or shows the score as stars.
 */
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { ScoreStars } from './ScoreStars';

const QUICK = 0.9;
const SLOW = 0.5;

/** How fast a trader is; nothing is said of those in between. */
export function SpeedBadge({ speedScore, asStar }: { speedScore?: number; asStar?: boolean }) {
  const isQuick = speedScore !== undefined && speedScore >= QUICK;
  // Stars are drawn for the middle range and for a missing score too, so this must come before the
  // null below. A quick score is passed on as a full 1.
  if (asStar) return <ScoreStars score={isQuick ? 1 : speedScore} />;
  const isSlow = speedScore !== undefined && speedScore < SLOW;
  if (!isQuick && !isSlow) return null;
  return (
    <Lozenge special size="md" variant={isQuick ? 'success' : 'danger'}>
      {translate(isQuick ? 'quick' : 'slow')}
    </Lozenge>
  );
}
