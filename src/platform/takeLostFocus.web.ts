import type { View } from 'react-native';

/**
 * What had the focus is gone: it goes on at this place, else the next press of Tab would begin at the top of the page.
 * Whoever is somewhere else, such as in a field, stays there.
 */
export function takeLostFocus(place: View | null) {
  const current = document.activeElement;
  if (!current || current === document.body) (place as unknown as HTMLElement | null)?.focus();
}
