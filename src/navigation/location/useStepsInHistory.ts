import { useEffect, useLayoutEffect, useRef } from 'react';
import { useStateGo } from '@/core/location';
import { browserPage } from '@/platform/browserPage';
import { restPresses } from '@/platform/pressRest';
import { isNativeApp } from '@/platform/target';
import { useLocationQuery, useLocationStateParams, useLocationType } from './hooks';

/**
 * For a page of several steps, counted from 1. On the website each is a step of the browser's history too: its way back
 * leads to the step before, and nothing typed is lost. Steps inside a page that has its own are noted under another name.
 */
export function useStepsInHistory<Step extends number>(currentStep: Step, goTo: (step: Step) => void, name = 'step') {
  const type = useLocationType();
  const query = useLocationQuery();
  const { redirect: _, [name]: step = 1, ...params } = useLocationStateParams();
  const shown = step as Step;
  const stateGo = useStateGo();
  const lastShown = useRef(shown);
  /** The browser takes a moment to go back; asked again meanwhile, it would leave the page. */
  const isReturning = useRef(false);
  useLayoutEffect(restPresses, [currentStep]);
  useEffect(() => {
    if (isNativeApp) return;
    if (shown !== lastShown.current) isReturning.current = false;
    const wentBack = shown < lastShown.current;
    lastShown.current = shown;
    if (shown === currentStep || isReturning.current) return;
    if (shown > currentStep) {
      // By the form's own button, or after a reload, which begins at the first step.
      isReturning.current = true;
      browserPage.back();
    } else if (wentBack) goTo(shown);
    else stateGo({ type, payload: { ...params, [name]: currentStep, noScrollTop: true }, query });
  }, [shown, currentStep]);
}
