/*
 * Shows the page for writing a new invoice and turns the form's values into the action that
 * creates it. The page doesn't wait for an outcome: whatever handles createMerchantInvoice has to
 * deal with success and failure.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { PaymentGatewayContactSupport } from '@/merchant/shared';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Box } from '@/ui/components/Box';
import { VText } from '@/ui/kit/VText';
import { BackBand } from '../BackBand';
import { useWayBack } from '../useWayBack';
import { createMerchantInvoice } from './actions';
import { InvoiceCreateForm, type InvoiceValues } from './InvoiceCreateForm';

export function InvoiceCreatePage() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // The band at the top and the form's cancel button share this target, so both ways out lead to
  // the same place.
  const to = useWayBack();
  useEffect(() => void setTranslated(translate('create_new_invoice')), []);
  // Spaces around the two texts are cut off, so ' Table 4 ' is sent as 'Table 4', while the amount
  // passes as the form gave it. One field holds either a username or an email, and the two aren't
  // told apart here.
  const send = ({ amount, description, emailOrUsername }: InvoiceValues) =>
    void dispatch(
      createMerchantInvoice({
        coin_amount: amount,
        description: description.trim(),
        payer_username_or_email: emailOrUsername.trim(),
      }),
    );
  return (
    <ContainerCompact>
      <View style={styles.page}>
        <BackBand to={to} />
        {/* The phone's header says it already. */}
        {!isNativeApp && (
          <Box size="lg">
            <VText heading={1} type="h4">
              {translate('create_new_invoice')}
            </VText>
          </Box>
        )}
        <Box size="lg">
          <InvoiceCreateForm onCancel={() => stateGo(to)} onSubmit={send} />
        </Box>
        <PaymentGatewayContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
