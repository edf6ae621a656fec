/*
 * Holds the form that saves an address and ties it to the store. Submitting validates the values
 * with `faultsOf` and dispatches them as a request; the outcome comes back through the
 * `savedAddress` slice, and its `success` closes the sheet. Users without an authenticator get an
 * explanation and a button to the settings instead, as saving needs a code.
 */
import { FormikProvider, useFormik } from 'formik';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { useIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { FormFields } from '@/ui/shared/fields/FormFields';
import { resetSuccessStatus, submitSavedAddress } from '../actions';
import { CreateSavedAddressForm } from './CreateSavedAddressForm';
import { savedAddress } from './slice';
import { faultsOf, type GivenAddress, initialValues, isFilledIn, toNewAddress } from './values';

interface Props extends GivenAddress {
  isOpened: boolean;
  closeModal(): void;
}

/** Asks for what an address needs to be kept, and for a code. Each time it opens it begins anew. */
export function SavedAddressSheet({ isOpened, closeModal, ...given }: Props) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const hasCodes = useIsAuthenticatorEnabled();
  const { success, loading } = useSelector(savedAddress.select);
  const form = useFormik({
    initialValues: initialValues(given),
    validate: faultsOf,
    onSubmit: values => void dispatch(submitSavedAddress(toNewAddress(values))),
  });
  // Depends on `isOpened` alone, so a parent that renders again with a new `given` object doesn't
  // wipe what is being typed. The values are worked out anew because Formik would otherwise go
  // back to those of the first render.
  useEffect(() => {
    if (isOpened) form.resetForm({ values: initialValues(given) });
  }, [isOpened]);
  // `success` lives in the store and outlasts the sheet, so it is taken back once it has been
  // acted on. That change runs the callback again, which then stops at the first check.
  useUpdate(() => {
    if (!success) return;
    closeModal();
    dispatch(resetSuccessStatus());
  }, [success]);

  // Stays disabled until `isFilledIn` accepts the values; `faultsOf` still has its say on submit.
  const save = {
    title: translate('button_submit'),
    loading,
    disabled: !isFilledIn(form.values),
    onPress: () => void form.submitForm(),
  };
  const turnCodesOn = {
    title: translate('enable_authenticator_now'),
    // Closes the sheet before leaving, so that it isn't left open over the settings page.
    onPress: () => {
      closeModal();
      stateGo({ type: 'root.settings.authenticator' });
    },
  };
  return (
    <BottomSheet
      ref={useSheet(isOpened)}
      title={translate('create_saved_address')}
      testID="modal-dialog"
      height="100%"
      scroll
      backDropClosable={false}
      shouldPreventMultiModal={false}
      closable={!loading}
      onClose={closeModal}
      actionButtons={[hasCodes ? save : turnCodesOn]}
    >
      {hasCodes ? (
        <FormikProvider value={form}>
          <FormFields>
            <View style={styles.form}>
              <CreateSavedAddressForm isGiven={!!given.coinAddress} />
            </View>
          </FormFields>
        </FormikProvider>
      ) : (
        <VText>{translate('setting_needs_authenticator')}</VText>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
