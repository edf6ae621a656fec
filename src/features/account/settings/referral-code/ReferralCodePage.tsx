/*
 * Lets the user change the saved referral code once their record is loaded. What is typed is kept
 * apart from what is saved, and the trimmed text goes out in an action. On success the routine
 * calls back, the typed text is dropped and the field falls back to the saved code.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';
import { SettingsLayout } from '../SettingsLayout';
import { useLoadedUser } from '../useLoadedUser';
import { updateReferralCode } from './actions';
import { reducer } from './slice';

export function ReferralCodePage() {
  const user = useLoadedUser();
  return (
    <SettingsLayout testID="referral-code-page" title={translate('referral_code')}>
      <VText color="text600">{translate('referral_code_text')}</VText>
      {user ? <ReferralCodeForm saved={user.referral_code ?? ''} /> : <Loading />}
    </SettingsLayout>
  );
}

function ReferralCodeForm({ saved }: { saved: string }) {
  const dispatch = useDispatch();
  const { updatingReferrer, error } = useSelector(reducer.select);
  // Undefined means untouched and shows the saved code; an empty string means that the user has
  // cleared the field.
  const [typed, setTyped] = useState<string>();
  // Holds back messages until the first try, also one that an earlier visit left in the slice.
  const [isTried, setTried] = useState(false);
  // With "abc" saved, typing " abc " gives "abc" here, which equals the saved code, so the button
  // stays disabled.
  const referralCode = (typed ?? saved).trim();
  // The keyboard's submit key calls this too, without regard to the disabled button, so the check
  // for an empty code has to be here.
  const save = () => {
    setTried(true);
    // The field then shows what the server has, however it writes it.
    if (referralCode) dispatch(updateReferralCode({ referralCode, successCallback: () => setTyped(undefined) }));
  };
  return (
    <>
      <Input
        id="referralCode"
        label={translate('referral_code_or_username')}
        placeholder={translate('account_referrer_required_placeholder')}
        value={typed ?? saved}
        error={isTried && (referralCode ? error : translate('account_referral_is_required'))}
        onChangeText={setTyped}
        onSubmitEditing={save}
      />
      <Button
        fullWidth
        title={translate('buttonUpdate')}
        disabled={typed === undefined || referralCode === saved}
        loading={updatingReferrer}
        onPress={save}
      />
    </>
  );
}
