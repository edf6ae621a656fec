import { createContext, useCallback, useContext } from 'react';
import { setTranslated } from '@/core/env';

/** `renderFromOtherFeature`: the flow lies in a sheet over another feature, and not on its own page. */
export const KycContext = createContext({ renderFromOtherFeature: false });

export function useKycContext() {
  const { renderFromOtherFeature } = useContext(KycContext);
  const setNavigationTitle = useCallback(
    (title: string) => {
      // The screen below the sheet keeps its own.
      if (!renderFromOtherFeature) setTranslated(title);
    },
    [renderFromOtherFeature],
  );
  return { renderFromOtherFeature, setNavigationTitle };
}
