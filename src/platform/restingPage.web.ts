import { DOUBLE_PRESS } from './doublePress';
import { page } from './pressRest.web';

let pressed: PointerEvent | undefined;
document.addEventListener(
  'pointerdown',
  event => {
    pressed = event;
  },
  true,
);

/** A tab or the header, which stay while the pages change: a second press finds there what the first one found. */
function isStillThere({ target, clientX, clientY }: PointerEvent) {
  const bar = (target as Element).closest('[role=tablist], [role=banner]');
  return bar?.contains(document.elementFromPoint(clientX, clientY)) === true;
}

let rest: ReturnType<typeof setTimeout> | undefined;

page.rest = () => {
  if (pressed && isStillThere(pressed)) return;
  const { dataset } = document.documentElement; // `index.html` says what that means
  dataset.rests = '';
  clearTimeout(rest);
  rest = setTimeout(() => delete dataset.rests, DOUBLE_PRESS);
};
