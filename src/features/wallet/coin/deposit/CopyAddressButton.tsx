/*
 * Copies an address and shows a tick and other words while useCopy reports it as copied.
 */
import { translate } from '@/i18n';
import { useCopy } from '@/ui/base/useCopy';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { splitAddress } from '../address';

interface Props {
  address: string;
  coinCurrency: string;
}

/** What nearly everybody does with an address. */
export function CopyAddressButton({ address, coinCurrency }: Props) {
  // An xrp address `rHb9?dt=67827` is copied as `rHb9`; the tag is copied separately, in
  // DestinationTag.
  const { isCopied, copy } = useCopy(splitAddress(address, coinCurrency).address);
  return (
    <Button
      testID="copy-address"
      fullWidth
      left={<Icon name={isCopied ? 'tick' : 'chain'} size={18} color="white" />}
      title={translate(isCopied ? 'ui_copied' : 'copy_address')}
      onPress={copy}
    />
  );
}
