import { useEffect } from 'react';
import { setOwnHead } from './ownHead';

/** Tells search engines that there is nothing at this address, for as long as the page says so. */
export const useNotIndexed = (isGone = true) =>
  useEffect(() => {
    if (!isGone) return;
    setOwnHead([{ meta: 'name', name: 'robots', content: 'noindex' }]);
    return () => setOwnHead([]);
  }, [isGone]);
