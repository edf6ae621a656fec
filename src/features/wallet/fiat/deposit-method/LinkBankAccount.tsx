/*
 * Offers a button that opens the dialog for linking an account, and names the banks below it. The
 * dialog is opened through its ref, so no open state is kept here. The props other than banks,
 * onLinked among them, are passed on to it.
 */
import { useRef } from 'react';
import { inSeries, translate } from '@/i18n';
import type { OpenHandle } from '@/ui/base/props';
import { useDrawing } from './drawing';
import type { StitchBank, StitchLinkedAccount } from './records';
import StitchLinkAccountDialog, { type DepositToLinkFor } from './stitch';

interface LinkBankAccountProps extends DepositToLinkFor {
  banks: StitchBank[];
  onLinked(account: StitchLinkedAccount): void;
}

/** The way to another account from which deposits can be fetched. */
export function LinkBankAccount({ banks, ...dialog }: LinkBankAccountProps) {
  const { Words, Action } = useDrawing();
  // Null until the dialog has mounted, hence the optional call in onPress.
  const linking = useRef<OpenHandle>(null);
  return (
    <>
      <Action title={translate('link_an_account')} onPress={() => linking.current?.open()} />
      <Words>{translate('deposit_linkable_banks', { banks: inSeries(banks.map(({ name }) => name)) })}</Words>
      <StitchLinkAccountDialog ref={linking} {...dialog} />
    </>
  );
}
