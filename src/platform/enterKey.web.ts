import type { KeyboardEvent } from 'react';
import type { EnterKey } from './enterKeyRecord';

const MARK = 'data-next-step';

/** The nearest such button is the field's own. Each layer stands in the body by itself: what lies below is never pressed. */
function findNextStep(field: Element) {
  for (let place = field.parentElement; place && place !== document.body; place = place.parentElement) {
    const button = place.querySelector<HTMLButtonElement>(`[${MARK}]`);
    if (button) return button;
  }
}

function onEnter({ target, nativeEvent }: KeyboardEvent) {
  const field = target as HTMLInputElement;
  const button = findNextStep(field);
  // Whoever was too early goes on from where they are; nor does a key that is held down press twice.
  if (button?.disabled || nativeEvent.repeat) return;
  button?.click();
  setTimeout(() => field.blur()); // what opens now gives the focus back to the field
}

export const { nextStepMark, pressesNextStep } = {
  nextStepMark: { dataSet: { nextStep: '' } },
  pressesNextStep: { onSubmitEditing: onEnter, blurOnSubmit: false },
} as unknown as EnterKey;
