/*
 * Puts the parts of the profile page together once the user is loaded, and passes on the outcome
 * of their requests. The name and volume parts send changes, the document part fetches the
 * profile, and all of them report through the one flash in the slice, which useFlash turns into a
 * message.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { PhoneNumberStatus } from '@/features/verification/phone-status';
import { translate } from '@/i18n';
import { Loading } from '@/ui/classic/Loading';
import { VText } from '@/ui/kit/VText';
import { SettingsLayout } from '../SettingsLayout';
import { useLoadedUser } from '../useLoadedUser';
import { DocumentStatus } from './DocumentStatus';
import { NameForm } from './NameForm';
import { settingsProfile } from './slice';
import { TradingVolume } from './TradingVolume';

export function ProfilePage() {
  const user = useLoadedUser();
  useFlash();
  return (
    <SettingsLayout testID="profile-page" title={translate('settings_section_profile')}>
      {user ? (
        <>
          <NameForm user={user} />
          <TradingVolume user={user} />
          <DocumentStatus user={user} />
          <VText bold>{translate('trader_phone')}</VText>
          <PhoneNumberStatus showPhoneNumberIfVerified />
        </>
      ) : (
        <Loading />
      )}
    </SettingsLayout>
  );
}

/** Says what came of the last request, in place of all that was said before. */
function useFlash() {
  const dispatch = useDispatch();
  const { flash } = useSelector(settingsProfile.select);
  useEffect(() => {
    if (!flash) return;
    // A success has a code to translate, a failure its finished text. It is read before the
    // dispatches below, which empty the slice's flash.
    const message = 'code' in flash ? translate(flash.code) : flash.msg;
    // Clearing has to come first, or it would take the new message away too.
    dispatch(clearFlashMessages());
    dispatch(addFlashMessage({ type: flash.type, message }));
  }, [flash, dispatch]);
}
