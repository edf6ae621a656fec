import type { KeyboardEvent } from 'react';
import type { EnterKey } from './enterKeyRecord';

const MARK = 'data-next-step';

/**
 * The nearest such button is the field's own, if it comes after the field and is the only one there: these buttons move
 * money. Pages that were left stay drawn unseen on the phone's face, and are never pressed, nor is what lies below a layer,
 * as each layer stands in the body by itself.
 */
function findNextStep(field: Element) {
  const isSeen = (button: Element) => button.checkVisibility?.() !== false; // older browsers can't tell
  for (let place = field.parentElement; place && place !== document.body; place = place.parentElement) {
    const [button, another] = [...place.querySelectorAll<HTMLButtonElement>(`[${MARK}]`)].filter(isSeen);
    if (!button) continue;
    const isBelow = field.compareDocumentPosition(button) & Node.DOCUMENT_POSITION_FOLLOWING;
    return another || !isBelow ? undefined : button;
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
