/*
 * Connects the blacklist's slice to its list. The list asks for a page through onLoad, which
 * clears old flash messages and dispatches the query; the result comes back through the slice as
 * loading, error and meta.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useFlashMessage } from '@/core/flash';
import { translate } from '@/i18n';
import { SettingsLayout } from '../SettingsLayout';
import { getBlackList } from './actions';
import { BlackListView } from './BlackListView';
import { settingsBlacklist } from './slice';

export function BlacklistPage() {
  const dispatch = useDispatch();
  const { clearFlashMessages } = useFlashMessage();
  // The message in error isn't shown; it only decides whether the general translated text appears.
  const { fetching, error, blackListInfo } = useSelector(settingsBlacklist.select);
  return (
    <SettingsLayout title={translate('settings_section_other_blacklist')}>
      <View testID="blacklist-table">
        <BlackListView
          loading={fetching}
          error={error ? translate('fetching_data_error') : undefined}
          meta={blackListInfo?.meta}
          onLoad={query => {
            clearFlashMessages();
            dispatch(getBlackList(query));
          }}
        />
      </View>
    </SettingsLayout>
  );
}
