/*
 * Opens a bank's approval page in a full-height sheet and waits for the address that leads back. A
 * parent calls open(url) through the ref, which opens the sheet and sets the address for the web
 * page. Addresses it requests pass through onRequest, where a recognised return gives a toast and
 * closes the sheet. Closing empties the address again.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { WebPage } from '@/platform/WebPage';
import type { OpenHandle } from '@/ui/base/props';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { readPaymentReturn } from './paymentReturn';

export interface PartnerPages {
  open(url: string): void;
}

/** The pages on which the user's own bank asks them to approve a payment. */
export function StitchPAWebviewDialog({ ref }: { ref?: Ref<PartnerPages> }) {
  const sheet = useRef<OpenHandle>(null);
  const [address, setAddress] = useState('');
  useImperativeHandle(ref, () => ({
    open(url) {
      sheet.current?.open();
      setAddress(url);
    },
  }));

  // Whether the money moved is no matter of this address: the deposit itself tells.
  const onRequest = (next: string) => {
    const answer = readPaymentReturn(next);
    // Addresses that are no return, such as the bank's own pages, are answered with true and leave
    // the sheet open.
    if (!answer) return true;
    if (answer === 'approved') noticeSuccess(translate('payment_authorization_has_been_successful'));
    else noticeError(translate('payment_authorization_has_failed'));
    // A refused payment closes the sheet just as an approved one does.
    sheet.current?.close();
    return false;
  };
  const title = translate('stitch_payment_authorization');
  return (
    <BottomSheet
      ref={sheet}
      height="100%"
      title={title}
      animation={!isTestEnv}
      bodyStyle={styles.body}
      onClose={() => setAddress('')}
    >
      <WebPage title={title} address={address} purpose="payment" onRequest={onRequest} style={styles.page} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { padding: 0 },
  page: { flexGrow: 1, flexShrink: 0, flexBasis: 300, width: '100%' },
});
