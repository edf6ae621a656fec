/** @jest-environment jsdom */
import { coverScreen } from './coverScreen.web';

test('the second press of a double one does not reach what lay below the layer that the first one closed', () => {
  document.body.innerHTML = '<div id="root"><button>Account</button></div><div id="layer"></div>';
  const [below, layer] = [document.querySelector('button'), document.querySelector<HTMLElement>('#layer')];
  if (!below || !layer) throw new Error();
  const pressed = jest.fn();
  below.onclick = pressed;
  const click = (detail: number) => below.dispatchEvent(new MouseEvent('click', { detail, bubbles: true }));
  // Covers the page and gives it back at once, which starts the short time in which second presses
  // are stopped on their way down to the button.
  coverScreen(layer, null, () => {})();
  click(2);
  expect(pressed).not.toHaveBeenCalled();
  // A detail of 1 is a first press and gets through, though that time still runs.
  click(1);
  expect(pressed).toHaveBeenCalledTimes(1);
});
