import { useEffect, useState } from 'react';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';

/** A new address is usually there by then, in ms. If not, it can be asked for again. */
const USUAL_WAIT = 10_000;

interface Props {
  onRegenerate(wanted: { addressType?: string }): void;
  addressType?: string;
  title?: string;
}

/** Asks for another address. It belongs to the old one, and is gone with it. */
export function RegenerateButton({ onRegenerate, addressType, title = translate('new_address') }: Props) {
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setWaiting(false), USUAL_WAIT);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  const press = () => {
    setWaiting(true);
    onRegenerate({ addressType });
  };
  return (
    <Button
      testID="regenerate-address"
      type="text"
      size="small"
      paddingHorizontal="0x"
      loading={isWaiting}
      left={<Icon name="refresh" size={18} color="primaryA" />}
      title={title}
      onPress={press}
    />
  );
}
