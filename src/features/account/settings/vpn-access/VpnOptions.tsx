/*
 * Lets the user choose between any address and a typed list, and sends the choice as
 * updateWhitelistIps. The form lays local edits over the values saved on the current user;
 * comparing the two decides whether there is anything to save.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { ActionOptionField, type ActiveOption } from './ActionOptionField';
import { updateWhitelistIps } from './actions';
import { areIpAddresses } from './addresses';
import { settingsVpnAccess } from './slice';

interface Values {
  activeOption: ActiveOption;
  whiteListIps: string;
}

/**
 * A missing setting counts as "any". That word becomes an option with an empty text, so it never
 * stands in the input.
 */
const valuesOf = ({ whitelist_vpn_ips: ips = 'any' }: CurrentUserRecord): Values =>
  ips === 'any' ? { activeOption: 'any', whiteListIps: '' } : { activeOption: 'input', whiteListIps: ips };

/**
 * With "any" the text is not looked at, even if it is malformed. Otherwise a blank text is
 * "required", and one like "1.0.0" has an invalid format.
 */
function errorOf({ activeOption, whiteListIps }: Values) {
  if (activeOption === 'any' || areIpAddresses(whiteListIps)) return undefined;
  return translate(whiteListIps.trim() ? 'input_invalid_format' : 'input_required');
}

/** From which addresses the account opens through a VPN. What was not touched follows the server. */
export function VpnOptions({ currentUser }: { currentUser: CurrentUserRecord }) {
  const dispatch = useDispatch();
  const { isSavingIps } = useSelector(settingsVpnAccess.select);
  // Holds just the fields that were changed; a full copy would hide later values from the server.
  const [edits, setEdits] = useState<Partial<Values>>({});
  const [isTouched, setTouched] = useState(false);
  const saved = valuesOf(currentUser);
  const values = { ...saved, ...edits };
  const { activeOption, whiteListIps } = values;
  // From a saved "any", choosing the list is already a change, so the button works while the text
  // is still empty; pressing it then shows the error and sends nothing.
  const isChanged = activeOption !== saved.activeOption || whiteListIps !== saved.whiteListIps;
  const error = errorOf(values);
  const submit = () => {
    // Shows an error that was held back because the input had not been left yet.
    setTouched(true);
    if (!error) dispatch(updateWhitelistIps({ ips: activeOption === 'any' ? 'any' : whiteListIps }));
  };
  return (
    <View style={styles.form}>
      <ActionOptionField value={activeOption} onChange={option => setEdits({ ...edits, activeOption: option })} />
      <Input
        multiline
        numberOfLines={4}
        id="whiteListIps"
        accessibilityLabel={translate('allow_access_from_these_ips')}
        placeholder={translate('allowed_ips_example')}
        value={whiteListIps}
        disabled={activeOption !== 'input'}
        error={isTouched && error}
        onChangeText={text => setEdits({ ...edits, whiteListIps: text })}
        onBlur={() => setTouched(true)}
      />
      <Button
        fullWidth
        title={translate('buttonUpdate')}
        disabled={!isChanged}
        loading={isSavingIps}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
