/*
 * Changes only the price side of one offer, in a dialog over the market. Opening dispatches a
 * load; until useKeptOffer gives the offer, the dialog shows a spinner, or the load error with a
 * retry. Once the offer is there, it becomes the initial values of OfferForm, and PriceDialog
 * works on them through the form's contexts. A save reports back to finish, which reloads the
 * market and closes the dialog.
 */
import { useFormikContext } from 'formik';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Spin } from '@/ui/kit/Spin';
import { Facts } from '@/ui/shared/Facts';
import { reloadMarket } from '../../offers/offers-list/actions';
import { loadOfferForEdit, type SaveResult } from '../actions';
import { CoinPriceTypeSelection, FixedCoinPriceInput, PriceInput, TakerInput } from '../classic/fields';
import { useOfferCreateEdit } from '../classic/OfferCreateEditContext';
import { OfferForm } from '../classic/OfferForm';
import { BadPriceConfirmDialog } from '../classic/sections/BadPriceConfirmDialog';
import { useKeptOffer } from '../classic/useKeptOffer';
import { offerEditSlice, savedMessage } from '../editing';
import type { OfferFormValues } from '../records';
import { offerToSave, validatePrices } from '../rules';
import { FarFromMarket } from '../standing';

interface QuickEditProps {
  offerId: number;
  isOpened: boolean;
  closeModal(): void;
}

/** Another price for an own offer, without leaving the market. */
export const QuickEdit = ({ isOpened, ...props }: QuickEditProps) => isOpened && <OpenQuickEdit {...props} />;

function OpenQuickEdit({ offerId, closeModal }: Omit<QuickEditProps, 'isOpened'>) {
  const dispatch = useDispatch();
  const offer = useKeptOffer(one => one.id === offerId);
  const { error } = useSelector(offerEditSlice.select);
  // One stable function serves both the effect and the retry button. Without useCallback the
  // effect would see a new function on every render and dispatch again. The void matters too:
  // React would take a returned value for the effect's cleanup.
  const load = useCallback(() => void dispatch(loadOfferForEdit({ offerId })), [dispatch, offerId]);
  useEffect(load, [load]);

  const finish = (result: SaveResult) => {
    if (result.type === 'error') return; // the dialog says it
    noticeSuccess(savedMessage('updated', result.data));
    dispatch(reloadMarket());
    closeModal();
  };
  // An offer that is already kept opens the form at once, while the load from the effect still
  // runs.
  if (offer)
    return (
      <OfferForm initialValues={offer} validate={validatePrices} onSaved={finish}>
        <PriceDialog closeModal={closeModal} />
      </OfferForm>
    );
  // The confirm button appears only with an error, because there is nothing to try again while the
  // first load is under way.
  return (
    <ConfirmDialog
      isOpened
      hideConfirmButton={!error}
      title={translate('edit_price')}
      confirmText={translate('ui_try_again')}
      cancelText={translate('cancel')}
      body={error ?? <Spin size="large" />}
      onConfirm={load}
      onClose={closeModal}
    />
  );
}

/**
 * Has to be rendered inside OfferForm, since useFormikContext reads the form from a provider above
 * it.
 */
function PriceDialog({ closeModal }: { closeModal(): void }) {
  const { values, submitForm } = useFormikContext<OfferFormValues>();
  const { saving, submitError } = useOfferCreateEdit();
  return (
    <>
      <ConfirmDialog
        isOpened
        testID="quick-edit"
        title={translate('edit_price')}
        confirmText={translate('button_update')}
        cancelText={translate('cancel')}
        loading={saving}
        onConfirm={() => void submitForm()}
        onClose={closeModal}
        body={
          <VerticalLayout itemSpacing="lg">
            {submitError && <AlertSection hideCloseBtn type="error" content={submitError} />}
            <CoinPriceTypeSelection />
            {values.coin_price_type === 'fixed' ? <FixedCoinPriceInput /> : <PriceInput />}
            <Facts>
              <TakerInput />
            </Facts>
            <FarFromMarket offer={offerToSave(values)} />
          </VerticalLayout>
        }
      />
      <BadPriceConfirmDialog />
    </>
  );
}
