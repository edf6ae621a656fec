import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { CodeDialog } from '@/features/account/settings/ask-otp';
import { translate } from '@/i18n';
import { deleteSavedAddress } from '../actions';
import { settingsSavedAddresses } from './slice';

interface Props {
  id: number;
  addressName: string;
  onClose: () => void;
}

/** Asks for the code that lets an address go. */
export function DeleteSavedAddress({ id, addressName, onClose }: Props) {
  const dispatch = useDispatch();
  const { deleting, wrongAuthyCode } = useSelector(settingsSavedAddresses.select);
  useUpdate(() => {
    // What came of it stands on the page; only another code is asked for here.
    if (!deleting && !wrongAuthyCode) onClose();
  }, [deleting]);
  return (
    <CodeDialog
      title={translate('saved_address_delete')}
      explanation={translate('saved_address_delete_text', { name: addressName })}
      loading={deleting}
      wrongCode={wrongAuthyCode}
      onSend={authyCode => dispatch(deleteSavedAddress({ id, addressName, authyCode }))}
      onClose={onClose}
    />
  );
}
