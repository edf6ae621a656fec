/*
 * Tells somebody that the check failed too often and offers a button that asks for another
 * verification method. It takes the place of the next button in PassbaseVerifyView.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { changeVerifyMethod } from '../actions';
import { verifyWithEKyc } from '../slice';

/** The way out for people with whom a provider gets nowhere. */
export function TooManyFailuresView() {
  const dispatch = useDispatch();
  // The flag comes from the store and both shows progress and disables the button, so a second
  // press can't dispatch the change again while it is set.
  const { changeVerifyMethodSubmiting } = useSelector(verifyWithEKyc.select);
  return (
    <View style={styles.wayOut}>
      <Alert variant="danger">{translate('ekyc_too_many_failed_message')}</Alert>
      <Button
        fullWidth
        loading={changeVerifyMethodSubmiting}
        disabled={changeVerifyMethodSubmiting}
        title={translate('change_to_another_verification_method')}
        onPress={() => void dispatch(changeVerifyMethod())}
      />
    </View>
  );
}

const styles = StyleSheet.create({ wayOut: { gap: 12 } });
