/*
 * Shows the user's API keys and the button that asks for a new one. What appears depends on the
 * slice: a failed fetch, a skeleton until the first list has come, or the list itself. The
 * component only reads state and dispatches; the saga talks to the server.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { ApiKeyRow } from './ApiKeyRow';
import { fetchApiKeys, submitGeneratingKey } from './actions';
import { settingsApiKeys } from './slice';

export function ApiKeyList() {
  const dispatch = useDispatch();
  const { apiKeys, loaded, fetchError, generating } = useSelector(settingsApiKeys.select);
  // This has to come before the check of loaded. A first fetch that fails leaves loaded false, so
  // the skeleton would stay for good.
  if (fetchError) return <LoadFailed message={fetchError} onReload={() => dispatch(fetchApiKeys())} />;
  if (!loaded) return <Skeleton rows={2} />;
  return (
    <>
      {apiKeys.length === 0 ? (
        translate('not_generated_api_key_yet')
      ) : (
        <>
          <VText color="text600">{translate('api_keys_intro')}</VText>
          <View testID="api-keys">
            {apiKeys.map(apiKey => (
              <ApiKeyRow key={apiKey.id} apiKey={apiKey} />
            ))}
          </View>
        </>
      )}
      <VText color="text600">{translate('money_stops_then')}</VText>
      <Button
        fullWidth
        title={translate('api_key_create')}
        loading={generating}
        onPress={() => dispatch(submitGeneratingKey())}
      />
    </>
  );
}
