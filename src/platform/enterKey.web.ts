import type { KeyboardEvent } from 'react';
import type { EnterKey } from './enterKeyRecord';

export const nextStepMark = { dataSet: { nextStep: '' } } as EnterKey['nextStepMark'];

/** The nearest such button is the field's own. Each layer stands in the body by itself: what lies below is never pressed. */
export const pressNextStep = (({ target, nativeEvent }: KeyboardEvent<HTMLInputElement>) => {
  if (nativeEvent.repeat) return; // the key is held down
  for (let place = (target as Element).parentElement; place && place !== document.body; place = place.parentElement) {
    const button = place.querySelector<HTMLElement>('[data-next-step]');
    if (button) return button.click();
  }
}) as unknown as EnterKey['pressNextStep'];
