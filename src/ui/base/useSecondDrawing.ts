import { useDeferredValue } from 'react';

/** False in a component's first drawing, true right after it: what lies below the window keeps nobody waiting for the rest. */
export const useSecondDrawing = () => useDeferredValue(true, false);
