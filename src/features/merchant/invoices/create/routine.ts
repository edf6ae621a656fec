import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { MerchantCharge } from '../../payment/records';
import { createMerchantInvoice, doneSubmitting, startSubmitting } from './actions';

export function* watchMerchantInvoiceCreate() {
  // Nobody gets the same invoice twice, however often it is sent.
  yield* takeLeading(createMerchantInvoice, create);
}

function* create({ payload }: ActionOf<typeof createMerchantInvoice>) {
  const isStillHere = stayedHere();
  yield* put(startSubmitting());
  try {
    const wanted = { ...payload, coin_currency: 'usdt' };
    const { id } = yield* postOnce<MerchantCharge>('/api/v1/merchant/merchant_invoices', wanted);
    noticeSuccess(translate('create_invoice_successfully'));
    // The form is done with: nobody comes back to it, still filled in.
    if (isStillHere()) yield* put(stateGo({ type: 'root.merchantInvoiceDetails', payload: { id, redirect: true } }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  yield* put(doneSubmitting());
}
