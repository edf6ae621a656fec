import { useCallback, useRef } from 'react';
import type { OpenHandle } from '../base/props';

/** Opens and closes a `ToggleDropdown`, which takes the ref. */
export function useDropdown() {
  const refDropdown = useRef<OpenHandle>(null);
  const openDropdown = useCallback(() => refDropdown.current?.open(), []);
  const closeDropdown = useCallback(() => refDropdown.current?.close(), []);
  return { refDropdown, openDropdown, closeDropdown };
}
