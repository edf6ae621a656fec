/*
 * Shows the price and standing of the open project's sale and, until it is over, the fields to buy
 * with. It has to stand inside the Formik form of BidForm, whose values the quantity and the total
 * price share. Typing in either field works out the other: 3 NFTs at 1.5 USDT make a total of 4.5.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatCoinAmount, multiply } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../../pieces/Panel';
import { selectProject, selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { QuantityField } from '../market/QuantityField';
import { UsdtAtHand } from '../market/UsdtAtHand';
import type { BidFormValues } from './BidForm';
import { BidTotalPriceField } from './BidTotalPriceField';
import { Status } from './Status';
import { SubmitButton } from './SubmitButton';
import { usePricePerNFT } from './usePricePerNFT';
import { useSaleWord } from './useSaleWord';

/** How a project's sale stands; and while it goes on, how many NFTs to buy. */
export function BidBox() {
  const t = useArtuvoTranslate();
  const { price, available_quantity } = useSelector(selectProject);
  const nftName = useSelector(selectProjectNftName);
  const pricePerNFT = usePricePerNFT(price);
  // setValues writes quantity and total together, so the total doesn't stand beside a quantity it
  // wasn't worked out from. An emptied quantity empties the total too, instead of making it 0.
  const { values, setValues } = useFormikContext<BidFormValues>();
  // The fields go once there is a word for the end of the sale; the submit button stays and shows
  // that word.
  const isOver = useSaleWord() !== undefined;
  return (
    <Panel testID="bid-form">
      <View style={styles.head}>
        <VText type="h5">{formatCoinAmount(pricePerNFT, 'usdt')} USDT / NFT</VText>
        <Status />
      </View>
      {!isOver && (
        <>
          <QuantityField
            label={t('project.order-book.amount-nfts')}
            remainingQuantity={available_quantity}
            nftName={nftName}
            onChangeText={quantity =>
              void setValues({ quantity, totalOrderPrice: quantity && multiply(quantity, pricePerNFT) })
            }
          />
          <BidTotalPriceField />
          <UsdtAtHand needed={values.totalOrderPrice} />
        </>
      )}
      <SubmitButton />
    </Panel>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
