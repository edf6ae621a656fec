import { type ReactNode, useState } from 'react';
import { addDomainIfEligible } from './pictureAddress';

/** A picture of the exchange, and what stands in its place when there is none. */
export function Picture({ source, size, fallback }: { source: string; size: number; fallback: ReactNode }) {
  const [missing, setMissing] = useState<string>();
  if (missing === source) return fallback;
  return (
    <img
      alt=""
      src={addDomainIfEligible(source)}
      onError={() => setMissing(source)}
      style={{ width: size, height: size, objectFit: 'contain' }}
    />
  );
}
