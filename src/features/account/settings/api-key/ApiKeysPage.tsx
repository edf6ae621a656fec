import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { SettingsLayout } from '../SettingsLayout';
import { ApiKeyList } from './ApiKeyList';
import { cancelGenerateKey, fetchApiKeys, resetGeneratingState } from './actions';
import { NewKey } from './NewKey';
import { settingsApiKeys } from './slice';
import { useNeedVerified } from './useNeedVerified';
import { VerifyFirst } from './VerifyFirst';

/** What a user's own programs may use, and the way to let one in or throw it out. */
export function ApiKeysPage() {
  const dispatch = useDispatch();
  const { generating, justGeneratedKey } = useSelector(settingsApiKeys.select);
  const needVerified = useNeedVerified();
  // On the phone the confirmation lies above this page, which is open all the while.
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    // Somebody is back before their key was even asked for: the list is as they left it.
    if (isInFront && !needVerified) dispatch(generating ? resetGeneratingState() : fetchApiKeys());
  }, [dispatch, isInFront, needVerified]);
  useEffect(() => {
    if (isInFront) return () => void dispatch(cancelGenerateKey());
  }, [dispatch, isInFront]);
  return (
    <SettingsLayout testID="api-keys-page" title={translate('api_access')}>
      {needVerified ? (
        <VerifyFirst />
      ) : (
        <>
          {justGeneratedKey && <NewKey {...justGeneratedKey} />}
          <ApiKeyList />
        </>
      )}
    </SettingsLayout>
  );
}
