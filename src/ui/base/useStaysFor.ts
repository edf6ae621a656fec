import { useEffect, useState } from 'react';

/** True while open, and for as long as the way out takes afterwards. */
export function useStaysFor(isOpen: boolean, time: number) {
  const [stays, setStays] = useState(isOpen);
  useEffect(() => {
    if (isOpen || time === 0) return setStays(isOpen);
    const timer = setTimeout(() => setStays(false), time);
    return () => clearTimeout(timer);
  }, [isOpen, time]);
  return isOpen || (time > 0 && stays);
}
