import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { usePrevious } from '@/core/hooks';
import { selectFiatDepositIdUnderWay, selectIsGeneratingFiatDeposit } from '../deposit';
import type { DepositOption } from './records';

/**
 * Where there is only one way to deposit, nobody has to choose it. It is taken once for each answer of the server, and
 * never beside a deposit that is under way: each time would order another one. Tells whether the reader has nothing to
 * choose; it is up to them after an order that was refused, and when they come with a deposit under way.
 */
export function useOnlyOption(options: DepositOption[], mayTake: boolean, take: (only: DepositOption) => void) {
  const isUnderWay = useSelector(selectFiatDepositIdUnderWay) !== undefined;
  const generating = useSelector(selectIsGeneratingFiatDeposit);
  const only = mayTake && options.length === 1 ? options[0] : undefined;

  const taken = useRef<DepositOption[]>(undefined);
  useEffect(() => {
    if (!only || isUnderWay || taken.current === options) return;
    taken.current = options;
    take(only);
  });

  const wasGenerating = usePrevious(generating);
  const [isRefused, setRefused] = useState(false);
  useEffect(() => {
    if (wasGenerating && !generating) setRefused(!isUnderWay);
  }, [wasGenerating, generating, isUnderWay]);
  const isTaken = taken.current === options;
  return only !== undefined && !isRefused && (isTaken || !isUnderWay);
}
