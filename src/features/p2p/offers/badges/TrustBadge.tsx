/*
 * Grades a trust score as a coloured label, or passes it on to be drawn as stars.
 */
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { ScoreStars } from './ScoreStars';

/**
 * Listed from the highest bound down, because the first match wins. Bounds are exclusive: 1.01 is
 * 'instant', exactly 1 is 'safe', and 0.9 falls to 'trader_mixed_reviews'.
 */
const grades = [
  { above: 1, variant: 'primary', label: 'instant' },
  { above: 0.9, variant: 'success', label: 'safe' },
  { above: 0.6, variant: 'warning', label: 'trader_mixed_reviews' },
  { above: Number.NEGATIVE_INFINITY, variant: 'danger', label: 'trader_poor_reviews' },
] as const;

/**
 * A missing score counts as 0 and gets the last grade. The fallback catches NaN, which is above no
 * bound.
 */
const gradeOf = (score = 0) => grades.find(({ above }) => score > above) ?? grades[3];

/** How far a trader can be trusted. */
export function TrustBadge({ trustScore, asStar }: { trustScore?: number; asStar?: boolean }) {
  if (asStar) return <ScoreStars score={trustScore} />;
  const { variant, label } = gradeOf(trustScore);
  return (
    <Lozenge special size="md" variant={variant}>
      {translate(label)}
    </Lozenge>
  );
}
