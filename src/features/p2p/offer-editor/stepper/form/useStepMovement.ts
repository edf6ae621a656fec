import { useState } from 'react';
import { useStepsInHistory } from '@/navigation';
import { pageScroll } from '@/ui/base/pageScroll';
import { type Step, touchedIn } from './steps';

const STEPS: Step[] = [1, 2, 3];

interface Movement {
  validInputs: Record<Step, boolean>;
  /** Shows what is wrong in these fields. */
  touch(fields: Record<string, boolean>): void;
}

/** Nobody goes on past a fault: the first step that has one is shown, with what is wrong. After the last comes the preview. */
export function useStepMovement({ validInputs, touch }: Movement) {
  const [currentStep, setCurrentStep] = useState<Step>(1);
  const [isPreviewed, setPreviewed] = useState(false);
  const [failures, setFailures] = useState(0);
  const goTo = (step: Step) => {
    if (step === currentStep) return;
    setCurrentStep(step);
    pageScroll.goTo(0);
  };
  useStepsInHistory(currentStep, goTo);
  return {
    currentStep,
    failures,
    isPreviewed,
    closePreview: () => setPreviewed(false),
    onGoNextStep: () => {
      const done = STEPS.slice(0, currentStep);
      touch(touchedIn(done));
      const wrong = done.find(step => !validInputs[step]);
      if (wrong) {
        goTo(wrong);
        setFailures(failures + 1);
      } else if (currentStep === 3) setPreviewed(true);
      else goTo((currentStep + 1) as Step);
    },
    onGoPreviousStep: () => {
      if (currentStep > 1) goTo((currentStep - 1) as Step);
    },
  };
}
