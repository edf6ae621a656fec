import { useEffect, useRef } from 'react';
import type { OpenHandle } from '../props';

/** The handle of a sheet whose caller says whether it is open. */
export function useSheet(isOpened: boolean) {
  const sheet = useRef<OpenHandle>(null);
  useEffect(() => (isOpened ? sheet.current?.open() : sheet.current?.close()), [isOpened]);
  return sheet;
}
