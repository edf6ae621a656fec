/** @jest-environment jsdom */
import { pressesNextStep } from './enterKey.web';

// Whether a button is seen depends here on the hidden attribute alone, its own or that of an
// element around it.
Element.prototype.checkVisibility = function () {
  return !this.closest('[hidden]');
};

/**
 * The state goes into the tag as it stands, so "disabled" makes a button that is off.
 */
const next = (name: string, state = '') => `<button ${state} data-next-step>${name}</button>`;

test.each([
  [
    'the button that goes on',
    `<div><div><input><button>Max</button></div>${next('Buy')}</div>${next('Other')}`,
    ['Buy'],
    false,
  ],
  [
    'nothing while that is off, not even another',
    `<div><input>${next('Buy', 'disabled')}</div>${next('Other')}`,
    [],
    false,
  ],
  ['nothing where no button goes on', '<div><input><button>Max</button></div>', [], false],
  ['nothing of a page that was left', `<div><input></div><div hidden>${next('Left')}</div>`, [], false],
  ['nothing that stands above the field', `<div>${next('Buy')}</div><input>`, [], false],
  ['nothing where two forms have a button', `<input><div>${next('Buy')}</div><div>${next('Lend')}</div>`, [], false],
  ['nothing while the key is held down', `<div><input>${next('Buy')}</div>`, [], true],
])('the enter key in a field presses %s', (_, form, expected, repeat) => {
  // A layer lies over a page that has such a button, too.
  document.body.innerHTML = `<div id="root">${next('Below')}</div><div>${form}</div>`;
  // Names are kept in the order of the presses, so a second or a wrong press would show up too.
  const pressed: (string | null)[] = [];
  for (const button of document.querySelectorAll('button')) button.onclick = () => pressed.push(button.textContent);
  // The handler reads no more of the event than these two fields. It presses at once and leaves
  // only the blur to a timer, so the result can be checked without waiting.
  pressesNextStep.onSubmitEditing?.({ target: document.querySelector('input'), nativeEvent: { repeat } } as never);
  expect(pressed).toEqual(expected);
});
