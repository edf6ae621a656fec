import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useStepsInHistory } from '@/navigation';
import { verifyAdvancedDocumentsReducer } from './slice';
import { isTaken, type Step } from './steps';

/**
 * Which step is open: at first the one whose document isn't taken yet. On the website each is a step of the browser's way
 * back too, until there are none.
 */
export function useOpenStep(steps: Step[]) {
  const { taken } = useSelector(verifyAdvancedDocumentsReducer.select);
  const [place, setPlace] = useState<Step['name']>();
  const go = (step?: Step) => setPlace(step?.name);
  if (Boolean(place) !== steps.length > 0) go(steps.find(step => !isTaken(step, taken)) ?? steps.at(-1));
  const at = Math.max(
    0,
    steps.findIndex(({ name }) => name === place),
  );
  useStepsInHistory(steps.length > 0 ? at + 1 : 1, shown => go(steps[shown - 1]), 'identityStep');
  return { at, go };
}
