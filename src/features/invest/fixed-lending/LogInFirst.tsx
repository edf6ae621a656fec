import { translate } from '@/i18n';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { EmptyBox } from '@/ui/kit/EmptyBox';

/** A stranger has no loans to ask for. */
export const LogInFirst = () => (
  <EmptyBox
    title={translate('lending_login_to_continue')}
    btnTitle={translate('login_or_register')}
    onPress={useLoginHere()}
  />
);
