import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isFiatWalletTechnicallyPossible } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { selectIsPhoneNumberVerified } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import { selectPreparedTradeOffer } from '@/features/p2p/offers/prepared-trade';
import { PhoneVerifyWizard } from '@/features/verification/phone';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Button } from '@/ui/kit/Button';
import { LoginStep } from '../LoginStep';

/** A new account. Its owner verifies a phone number or leaves it for later, and goes on to what asked for the login. */
export function LoginRegistrationComplete() {
  const dispatch = useDispatch();
  // Asked for again, the way on is forgotten already: a second tap would lead to the home page.
  const { press: goOn } = usePressOnce(() => void dispatch(goToAfterLoginState()));
  // Whoever is about to trade has a number of that country, whatever market the app began in.
  const country = useSelector(selectPreparedTradeOffer)?.country_code;
  const onVerified = () => {
    sendEventLog('[KYC register][VerifyPhone] Phone number verified');
    void goOn();
  };
  const isVerified = useSelector(selectIsPhoneNumberVerified);
  const whyPhone = isFiatWalletTechnicallyPossible() ? 'account_ready_phone' : 'account_ready_phone_coins';
  // The wizard stays once the number is proven: it is what leads on then.
  const [cameVerified] = useState(isVerified);
  return (
    <LoginStep
      icon="check"
      done
      title={translate('account_ready')}
      intro={translate(isVerified ? 'register_complete_description' : whyPhone)}
    >
      {!cameVerified && <PhoneVerifyWizard basedLayout country={country} onPhoneNumberUpdated={onVerified} />}
      {isVerified ? (
        <Button fullWidth title={translate('continue')} onPress={goOn} />
      ) : (
        <Button type="text" align="center" title={translate('account_phone_later')} onPress={goOn} />
      )}
    </LoginStep>
  );
}
