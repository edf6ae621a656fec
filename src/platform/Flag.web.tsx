import { useEffect, useState } from 'react';
import type { FlagProps } from './flagRecord';

/** A country's flag. Each is a picture of its own; the list of their addresses comes with the first one. */
export function Flag({ country, width }: FlagProps) {
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    let isShown = true;
    import('./flagFiles').then(
      ({ flagFile }) => isShown && setAddress(flagFile(country)),
      () => {}, // no connection: the country's name stands beside the flag
    );
    return () => {
      isShown = false;
    };
  }, [country]);
  const size = { width, height: (width * 2) / 3 };
  return address ? (
    <img alt="" src={address} {...size} style={{ display: 'block' }} />
  ) : (
    <span style={{ ...size, flexShrink: 0 }} />
  );
}
