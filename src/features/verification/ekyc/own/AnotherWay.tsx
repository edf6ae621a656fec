import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { changeVerifyMethod } from '../actions';
import { verifyWithEKyc } from '../slice';

/** Leaves the camera for good: the exchange names another way to prove who one is. */
export function AnotherWay() {
  const dispatch = useDispatch();
  const { changeVerifyMethodSubmiting } = useSelector(verifyWithEKyc.select);
  return (
    <Button
      fullWidth
      type="light"
      loading={changeVerifyMethodSubmiting}
      title={translate('change_to_another_verification_method')}
      onPress={() => dispatch(changeVerifyMethod())}
    />
  );
}
