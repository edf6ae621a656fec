/*
 * Shows the seconds that are left, starting from the duration at mount: 3 gives 3, 2, 1, 0. A
 * later change of duration has no effect.
 */
import { useState } from 'react';
import { useIntervalEffect } from '@/core/hooks';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** Counts down to 0, once. */
export function TimerBox({ duration }: { duration: number }) {
  const [left, setLeft] = useState(duration);
  // The ticking goes on at 0, and Math.max keeps it from going below.
  useIntervalEffect(() => setLeft(seconds => Math.max(0, seconds - 1)), { interval: 1000 });
  return (
    <VText type="l2" bold align="center">
      {translate('ekyc_face_seconds', { seconds: left })}
    </VText>
  );
}
