import { useEffect, useState } from 'react';
import { translate } from '@/i18n';
import { LoadFailed, Skeleton } from '@/ui/shared';

/** After three questions without an answer, in ms, it is time to say so. */
const LONG = 9000;

/** Holds the place of an address that is still to come. It is asked for again and again. */
export function AddressOnItsWay({ onReload }: { onReload: () => void }) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), LONG);
    return () => clearTimeout(timer);
  }, []);
  return isLate ? (
    <LoadFailed message={translate('deposit_address_not_loaded')} onReload={onReload} />
  ) : (
    <Skeleton rows={3} />
  );
}
