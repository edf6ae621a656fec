import { useLayoutEffect } from 'react';
import { keepArticle } from './keepArticle';

/** As long as a page's own text is on its way, what the server drew can be read. */
export const useKeptArticle = (isComing: boolean) =>
  useLayoutEffect(() => {
    if (isComing) return keepArticle();
  }, [isComing]);
