import { useEffect } from 'react';
import { getCurrentLocale } from '@/i18n';
import { setOwnHead } from '@/platform/ownHead';
import { calculateSharedImage } from './rooms';

/** Miners invite friends by this page's address: other sites show its picture in the reader's language. */
export function useSharedPicture() {
  const content = calculateSharedImage(getCurrentLocale());
  useEffect(() => {
    setOwnHead([{ meta: 'property', name: 'og:image', content }]);
    return () => setOwnHead([]);
  }, [content]);
}
