import { useEffect, useState } from 'react';

const read = () => decodeURIComponent(window.location.hash.slice(1));

/** The name of the page stands in the address: it can be sent to somebody. */
export function useOpenedPage(): [string, (name: string) => void] {
  const [name, setName] = useState(read);
  useEffect(() => {
    const follow = () => setName(read());
    window.addEventListener('hashchange', follow);
    return () => window.removeEventListener('hashchange', follow);
  }, []);
  return [
    name,
    next => {
      window.location.hash = encodeURIComponent(next);
    },
  ];
}
