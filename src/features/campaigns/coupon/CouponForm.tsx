/*
 * Collects a coupon code and dispatches it with the campaign's id. Formik holds the text, while
 * the slice says whether a submission is running and how it ended. Only success empties the field,
 * so a refused code can be corrected.
 */
import { useFormik } from 'formik';
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { submitCouponRedemption } from './actions';
import { coupon } from './slice';

/** The code stays until its coupon is used. */
export function CouponForm({ campaignId }: { campaignId: number }) {
  const dispatch = useDispatch();
  const { submitCouponStatus, isSubmitting } = useSelector(coupon.select);
  const form = useFormik({
    initialValues: { code: '' },
    // A code of nothing but spaces counts as empty. Formik calls `onSubmit` only when this returns
    // no errors.
    validate: ({ code }) => (code.trim() ? {} : { code: translate('coupon_code_required') }),
    onSubmit: ({ code }) =>
      void dispatch(submitCouponRedemption({ coupon_campaign_id: campaignId, code: code.trim() })),
  });
  // Before anybody can press again: a used code is not sent twice.
  useLayoutEffect(() => {
    if (submitCouponStatus === 'success') form.resetForm();
  }, [submitCouponStatus]);
  // The keyboard's submit key does not pass through the button, so a running submission has to be
  // checked here too.
  const submit = () => void (isSubmitting || form.submitForm());
  return (
    <>
      <Input
        id="coupon-code"
        label={translate('coupon_code')}
        value={form.values.code}
        error={form.touched.code && form.errors.code}
        autoCapitalize="characters"
        onChangeText={code => void form.setFieldValue('code', code)}
        onSubmitEditing={submit}
      />
      <Button fullWidth title={translate('coupon_use')} loading={isSubmitting} onPress={submit} />
    </>
  );
}
