import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import { noticeError, noticeWarning } from '@/core/toast';
import { translate } from '@/i18n';
import { useLocationStateParams } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import type { OpenHandle } from '@/ui/base/props';
import type { StitchLinkedAccount } from '../records';
import { activateStitchBankAccount, cancelActivationStitchBankAccount, linkStitchBankAccount } from './actions';
import { type DepositToLinkFor, leaveForBank, readBankReturn } from './bankReturn';
import type { BankReturn } from './records';
import { StitchLinkAccountDialogScreen } from './StitchLinkAccountDialogScreen';

interface StitchLinkAccountDialogProps extends DepositToLinkFor {
  ref?: Ref<Pick<OpenHandle, 'open'>>;
  onLinked(account: StitchLinkedAccount): void;
}

/** What a bank answered last: good for one account, however often the address with it is opened. */
let lastState: string | undefined;
/** The answer by which an account was linked. Its address stays open, and nobody is told after a reload that it failed. */
const LINKED_BY = 'link_stitch_account_linked_by';

/** Links an account of the user's at another bank. The phone app shows the bank in a sheet, the website goes there. */
export function StitchLinkAccountDialog({ ref, onLinked, ...deposit }: StitchLinkAccountDialogProps) {
  const dispatch = useDispatch();
  const sheet = useRef<OpenHandle>(null);
  const [parUrl, setParUrl] = useState<string>();

  const fail = (message: string) => {
    sheet.current?.close();
    noticeError(message || translate('link_account_unsuccessfully'));
  };

  const open = () => {
    setParUrl(undefined);
    sheet.current?.open();
    dispatch(
      linkStitchBankAccount({
        callback(isDone, answer) {
          if (!isDone) fail(answer.message);
          else if (isNativeApp) setParUrl(answer.par_url);
          else void leaveForBank(answer.par_url, deposit);
        },
      }),
    );
  };
  useImperativeHandle(ref, () => ({ open }));

  const finish = ({ code, state }: BankReturn) => {
    if (state && state === lastState) return;
    lastState = state;
    setParUrl(undefined);
    if (!code || !state) {
      dispatch(cancelActivationStitchBankAccount({ state }));
      sheet.current?.close();
      return noticeWarning(translate('link_account_declined'));
    }
    dispatch(
      activateStitchBankAccount({
        code,
        state,
        callback(isDone, answer) {
          if (!isDone) return fail(answer.message);
          void saveItem(LINKED_BY, state);
          sheet.current?.close();
          onLinked(answer);
        },
      }),
    );
  };

  // The website's reader comes back from the bank by an address that holds its answer.
  const { code, state } = useLocationStateParams() as BankReturn;
  useEffect(() => {
    if (!code || !state) return;
    void getAsyncStorageItem(LINKED_BY).then(linkedBy => linkedBy !== state && finish({ code, state }));
  }, [code, state]);

  const onRequest = (address: string) => {
    const back = readBankReturn(address);
    if (back) finish(back);
    return !back;
  };
  return <StitchLinkAccountDialogScreen ref={sheet} loading={!parUrl} parUrl={parUrl} onRequest={onRequest} />;
}
