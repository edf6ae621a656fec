/*
 * Turns a component's props into what React puts on an element of the page. One rule first copies
 * the names and brings older accessibility names to their aria form; the steps after it correct
 * single entries, so they have to follow the copying. Styles become a class and, where needed, an
 * inline rest. The hook from `turning` comes last and gets the finished result.
 */
import StyleSheet from 'react-native-web/dist/exports/StyleSheet';
import roleOf from 'react-native-web/dist/modules/AccessibilityUtil/propsToAriaRole';
import { turning } from '../turning';

type Props = Record<string, unknown>;

const FIELD = /^(input|select|textarea)$/;
const CONTROL = /^(button|form|input|select|textarea)$/;
const TAB_STOP = /^(a|button|input|select|textarea)$/;
const TAB_STOP_ROLE = /^(button|checkbox|link|radio|textbox|switch)$/;

const pointers = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
  none: { pointerEvents: 'none' },
});

const ariaNames = new Map<string, string | undefined>();

/** The name that browsers know. "accessibilityColumnCount" is an older form of "aria-colcount". */
function ariaName(name: string) {
  // Asks with `has`, because undefined is an answer too: "onClick" has no aria name, and that is
  // worked out once.
  if (!ariaNames.has(name)) {
    const known = name.replace(/^accessibility/, 'aria-').toLowerCase();
    const short = known.replace('-column', '-col').replace('-liveregion', '-live');
    ariaNames.set(name, known.startsWith('aria-') ? short : undefined);
  }
  return ariaNames.get(name);
}

/**
 * What an element of the page gets of a component's props. The toolkit does this name by name, twice for each; here one
 * rule holds for all, and then come the few that are special.
 */
export default function domProps(element: string, props: Props | null | undefined, options?: object): Props {
  // What is taken out by name here is not copied by the loop and gets a step of its own below.
  const { dataSet, focusable, id, nativeID, pointerEvents, style, tabIndex, testID, ...others } = props ?? {};
  const role = roleOf(others);
  const dom: Props = {};
  for (const name in others) {
    if (name === 'role' || name === 'accessibilityRole') continue;
    const aria = ariaName(name);
    // The aria form wins over the older name, whichever comes first in the props, and null becomes
    // undefined.
    const value = aria ? (others[aria] ?? others[name] ?? undefined) : others[name];
    dom[aria ?? name] = aria && Array.isArray(value) ? value.join(' ') : value; // ids of other elements
  }

  const isDisabled = (others['aria-disabled'] || others.accessibilityDisabled) === true;
  dom['aria-disabled'] = isDisabled || undefined;
  if (isDisabled && CONTROL.test(element)) dom.disabled = true;
  if (dom['aria-hidden'] !== true) delete dom['aria-hidden'];
  if (dom['aria-live'] === 'none') dom['aria-live'] = 'off';
  if (dom['aria-readonly'] !== undefined && FIELD.test(element)) dom.readOnly = true;
  if (dom['aria-required'] !== undefined && FIELD.test(element)) dom.required = others.accessibilityRequired;
  if (role) dom.role = role === 'none' ? 'presentation' : role;

  // "ownName" becomes "data-own-name".
  for (const [name, value] of Object.entries(dataSet ?? {}))
    dom[`data-${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}`] = value ?? undefined;

  const isTabStop = TAB_STOP.test(element);
  // A tabIndex other than 0 or -1 is passed over, and the next two rules decide as if none were
  // given.
  if (/^(0|-1)$/.test(String(tabIndex))) dom.tabIndex = tabIndex;
  else if (focusable === false || (isTabStop && others.accessibilityDisabled === true)) dom.tabIndex = '-1';
  else if (!isTabStop && (focusable === true || TAB_STOP_ROLE.test(role))) dom.tabIndex = '0';

  // Stands behind the style in the list, so that the prop wins over a pointerEvents in the style.
  const pointer = pointerEvents && pointers[pointerEvents as keyof typeof pointers];
  const [className, inline] = StyleSheet([style, pointer], { writingDirection: 'ltr', ...options });
  if (className) dom.className = className;
  if (inline) dom.style = inline;

  dom.id = id ?? nativeID ?? undefined;
  dom['data-testid'] = testID ?? undefined;
  // Without a type, a button inside a form would submit it.
  if (element === 'button') dom.type ??= 'button';
  turning.turn?.(dom, element);
  return dom;
}
