import { createContext, useContext } from 'react';
import { useSelector } from 'react-redux';
import { selectLocation } from '@/core/location';
import type { Location } from '@/core/location/records';
import type { RootState } from '@/core/store';

/**
 * The place of the page that draws here. On the phone pages lie on top of each other: one that is covered keeps its own
 * place while the app's has moved on.
 */
export const PageLocation = createContext<Location | undefined>(undefined);

/** A part of the location, of the page around the component or else of the app. */
export function useFromLocation<Value>(pick: (location: Location) => Value): Value {
  const own = useContext(PageLocation);
  return useSelector((state: RootState) => pick(own ?? selectLocation(state)));
}
