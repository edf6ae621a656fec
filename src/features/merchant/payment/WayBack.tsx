import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { resetPaymentMethod } from './actions';
import type { MerchantCharge } from './records';

interface Props {
  charge: MerchantCharge;
  /** Coins are on their way that were to pay the charge. */
  isCoinComing: boolean;
}

/** Back to the choice of how to pay. Coins that come after that pay nothing by themselves: who expects some is asked first. */
export function WayBack({ charge, isCoinComing }: Props) {
  const dispatch = useDispatch();
  const [isAsking, setAsking] = useState(false);
  const goBack = () => {
    setAsking(false);
    dispatch(resetPaymentMethod({ ref: charge.ref }));
  };
  return (
    <>
      <Button
        type="text"
        size="small"
        left={<Icon name="back" size={16} color="primaryA" />}
        title={translate('back')}
        onPress={isCoinComing ? () => setAsking(true) : goBack}
        style={styles.back}
      />
      <ConfirmDialog
        isLoss
        isOpened={isAsking && isCoinComing}
        title={translate('merchant_other_way')}
        body={translate('merchant_other_way_note', { name: charge.merchant_name })}
        cancelText={translate('merchant_keep_way')}
        confirmText={translate('merchant_other_way')}
        onConfirm={goBack}
        onClose={() => setAsking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start' } });
