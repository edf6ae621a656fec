/*
 * Leads a card purchase from the typed amount to the partner's page. The form hook has amounts
 * quoted into the store and calls onReady when the purchase can go on. The popup type then says
 * which step is shown: the confirm dialog, the partner's page as soon as paymentData has a
 * payment_id, or the closing message. Leaving a step resets the payment in the store.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentCoins, getSimplexFiatCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useUpdate } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { promptForLogin, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Card } from '@/ui/kit/Card';
import { resetAmount, resetPayment } from './actions';
import { PaymentConfirmPopup } from './PaymentConfirmPopup';
import { PaymentStatusPopup } from './PaymentStatusPopup';
import { PaymentWebView } from './PaymentWebView';
import { SimplexFormFields } from './SimplexFormFields';
import { SimplexFormOtherInfo } from './SimplexFormOtherInfo';
import { simplexCreate } from './slice';
import { usePopupType } from './usePopupType';
import { useSimplexForm } from './useSimplexForm';

/** Buys the current coin with a card. The payment itself is between the user and the card partner. */
export function SimplexCreateContainer() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const isLoggedIn = useIsLoggedIn();
  const { coin: coinCurrency } = getCurrentCoins();
  const pair = { coinCurrency, fiatCurrency: getSimplexFiatCurrency() };
  // Undefined while the server names no prices or none for this coin; the info card then has no
  // price row.
  const price = useServerEnv('simplex_prices')?.[coinCurrency];
  const { paymentData, error } = useSelector(simplexCreate.select);
  const [popupType, showPopup] = usePopupType();
  const isConfirming = popupType === 'payment_confirm';

  // quoteAgain is kept back for the effect below; the rest goes to the form fields as it is.
  const { quoteAgain, ...fields } = useSimplexForm({
    ...pair,
    // A visitor who is not logged in gets the login instead of the dialog, with this page noted as
    // the place to return to.
    onReady() {
      if (isLoggedIn) return showPopup('payment_confirm');
      setAfterLoginState({ type: 'root.simplexCreate' });
      promptForLogin();
    },
  });
  // Runs on mount, as dispatch stays the same. Its cleanup drops the payment when the page is
  // left, so that a later visit does not find it.
  useEffect(() => {
    dispatch(resetAmount());
    if (isConfirming) showPopup(); // after a reload nothing is left to confirm
    return () => void dispatch(resetPayment());
  }, [dispatch]);
  // Covers both ways out of confirming: closing the dialog and coming back from the partner. The
  // error is the one from this render, so resetting the payment first does not hide it from the
  // check that asks for a new quote.
  useUpdate(() => {
    if (isConfirming) return;
    dispatch(resetPayment());
    if (error) quoteAgain();
  }, [isConfirming]);

  // Both conditions count: a payment_id that outlives the confirm step by a render opens nothing.
  // The hooks stand above this return because React needs them to run in the same order on every
  // render.
  if (isConfirming && paymentData.payment_id)
    return <PaymentWebView paymentData={paymentData} onReturn={() => showPopup('payment_status')} />;
  return (
    <Container testID="simplex-create">
      <View style={styles.page}>
        <Row>
          <Col xs={12} lg={6}>
            <Card>
              <SimplexFormFields {...fields} {...pair} />
            </Card>
          </Col>
          <Col xs={12} lg={6}>
            <SimplexFormOtherInfo {...pair} price={price} />
          </Col>
        </Row>
      </View>
      <PaymentConfirmPopup {...fields.form.values} {...pair} showModal={isConfirming} closeModal={() => showPopup()} />
      <PaymentStatusPopup
        showModal={popupType === 'payment_status'}
        closeModal={() => showPopup()}
        handleBackToHome={() => stateGo({ type: 'root.landing', payload: { mode: 'home' } })}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: isNativeApp ? 16 : 0, paddingBottom: 16 } });
