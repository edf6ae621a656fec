/*
 * Gives a link its colour and underline from its variant and from whether a mouse is over it.
 * useLinkStyles looks the variant up in the table, and the hook below it tells when the pointer
 * enters and leaves the element. In the native app that never changes, so links keep their plain
 * look there.
 */
import { type RefObject, useEffect, useState } from 'react';
import { isNativeApp } from '@/platform/target';
import type { ColorName } from './palette';
import type { LinkVariant } from './props';

/** Variant to its colour, its colour under the pointer, and whether it is underlined there. */
export const linkVariantsMap: Record<LinkVariant, [color: ColorName, hover: ColorName, isUnderlined: boolean]> = {
  none: ['base', 'base', false],
  base: ['base', 'primaryA', true],
  primary: ['primaryA', 'primaryB', true],
  white: ['white', 'violet100', true],
  simplex: ['simplex', 'simplex', true],
};

export const LINK_VARIANTS = Object.keys(linkVariantsMap) as LinkVariant[];

/** How a link looks now. */
export function useLinkStyles(element: RefObject<unknown>, variant: LinkVariant) {
  const [plain, hover, isUnderlined] = linkVariantsMap[variant];
  const isHovered = useIsUnderPointer(element);
  // A "base" link goes from base to primaryA and gets its line under the pointer; "none" looks the
  // same either way.
  return { color: isHovered ? hover : plain, underline: isHovered && isUnderlined };
}

function useIsUnderPointer(element: RefObject<unknown>) {
  const [isHovered, setHovered] = useState(false);
  // The ref object stays the same between renders, so the node is read once, after mounting. An
  // element that replaces it later gets no listeners.
  useEffect(() => {
    const node = element.current as HTMLElement | null;
    if (isNativeApp || !node?.addEventListener) return;
    const enter = () => setHovered(true);
    const leave = () => setHovered(false);
    node.addEventListener('mouseenter', enter);
    node.addEventListener('mouseleave', leave);
    return () => {
      node.removeEventListener('mouseenter', enter);
      node.removeEventListener('mouseleave', leave);
    };
  }, [element]);
  return isHovered;
}
