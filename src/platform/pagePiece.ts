import { createElement, type Ref, useMemo, useRef } from 'react';
import UIManager from 'react-native-web/dist/exports/UIManager';
import elementOf from 'react-native-web/dist/modules/AccessibilityUtil/propsToAccessibilityComponent';
import * as passedOn from 'react-native-web/dist/modules/forwardedProps';
import useElementLayout from 'react-native-web/dist/modules/useElementLayout';
import useMergeRefs from 'react-native-web/dist/modules/useMergeRefs';
import useResponderEvents from 'react-native-web/dist/modules/useResponderEvents';
import domProps from './light/domProps';

export type Props = Record<string, unknown> & { ref?: Ref<Element> };

const passed = new Set([
  'href',
  'lang',
  'onScroll',
  'onWheel',
  'pointerEvents',
  ...Object.values(passedOn).flatMap(Object.keys),
]);

/** Who has one of these wants to know the piece's size, or follows a finger on it. */
const WATCHES = /^on(Layout|\w+ShouldSetResponder(Capture)?)$/;

/**
 * A view or text as an element of the page; a link when it has an address. The toolkit's own prepares each for being
 * watched: four effects and a dozen more steps, a hundred times over in a list, while few are.
 *
 * The names of its properties alone decide, not their values: they stay the same while a piece is there, so that a watched
 * piece never changes into a plain one, which would draw all that is in it anew.
 */
export function usePiece(element: string, props: Props, own: Props) {
  const ref = useHold(props.ref);
  const plain: Props = {};
  let isWatched = false;
  for (const name in props)
    if (passed.has(name)) plain[name] = props[name];
    else if (WATCHES.test(name)) isWatched = true;
  Object.assign(plain, own, { ref });
  return isWatched ? createElement(Watched, { element, plain, props }) : draw(element, plain, props);
}

interface WatchedProps {
  element: string;
  plain: Props;
  props: Props;
}

function Watched({ element, plain, props }: WatchedProps) {
  const place = useRef<Element>(null);
  useElementLayout(place, props.onLayout);
  useResponderEvents(place, props);
  return draw(element, { ...plain, ref: useMergeRefs(place, plain.ref) }, props);
}

interface LinkAttributes {
  download?: string;
  rel?: string;
  target?: string;
}

function draw(element: string, plain: Props, { href, hrefAttrs }: Props) {
  const isLink = href != null;
  const { download, rel, target } = ((isLink && hrefAttrs) || {}) as LinkAttributes;
  const more = isLink && { download, rel, target: target && `_${target.replace(/^_/, '')}` };
  const name = elementOf(plain) ?? (isLink ? 'a' : element);
  return createElement(name, domProps(name, { ...plain, ...more }));
}

/** Who holds an element can ask about its place, as on phones. */
const useHold = (ref: Ref<Element> | undefined) =>
  useMemo(() => {
    if (!ref) return;
    return (element: Element | null) => {
      if (element) Object.assign(element, methods);
      if (typeof ref === 'function') return ref(element);
      ref.current = element;
    };
  }, [ref]);

const methods = {
  measure(this: Element, tell: unknown) {
    UIManager.measure(this, tell);
  },
  measureLayout(this: Element, around: Element, tell: unknown, fail: unknown) {
    UIManager.measureLayout(this, around, fail, tell);
  },
  measureInWindow(this: Element, tell: unknown) {
    UIManager.measureInWindow(this, tell);
  },
};
