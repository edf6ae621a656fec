/*
 * Draws the button that starts a trade from an offer, in one of three looks that `inGenerations`
 * holds. The exported component reads the screen size and passes it on with its own props, so each
 * look gets the same set.
 */
import { StyleSheet, View } from 'react-native';
import { VButton } from '@/ui/classic/VButton';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { inGenerations } from './generation';
import { type ActionOfferItemProps, ActionOfferItemV2Point1, NewerButton, TRADE_BUTTON } from './TradeButton';
import { TradeCompletionTime } from './TradeCompletionTime';

interface DrawingProps extends ActionOfferItemProps {
  isLgScreen: boolean;
}

/**
 * Leaves out the completion time and the payment info, which this look does not draw.
 */
const Classic = ({ title, accessibilityLabel, disabled, tradeType, handleStartTrade }: DrawingProps) => (
  <VButton
    accessibilityLabel={accessibilityLabel}
    testID={TRADE_BUTTON}
    variant={tradeType === 'buy' ? 'success' : 'danger'}
    disabled={disabled}
    onClick={handleStartTrade}
  >
    {title}
  </VButton>
);

/**
 * A missing `time` becomes 0 and is shown, while null means none: a small screen then gets an
 * empty space instead. With `isAmm` the time line is drawn in any case, but without a value.
 */
const V2 = ({ isLgScreen, time = 0, isAmm = false, renderPaymentInfo, ...button }: DrawingProps) => (
  <View style={styles.column}>
    <NewerButton {...button} size={isLgScreen ? 'small' : 'extra-small'} />
    {isLgScreen && (
      <>
        <Space size="2x" />
        {renderPaymentInfo}
      </>
    )}
    {isAmm || time !== null ? (
      <>
        <Space size="2x" />
        <TradeCompletionTime time={isAmm ? undefined : (time ?? undefined)} />
      </>
    ) : (
      // Rows stay equally high.
      !isLgScreen && <Space size="6x" />
    )}
  </View>
);

const Drawn = inGenerations('ActionOfferItem', { classic: Classic, v2: V2, 'v2.1': ActionOfferItemV2Point1 });

/** The way from an offer into a trade. */
export const ActionOfferItem = (props: ActionOfferItemProps) => <Drawn {...props} isLgScreen={useLgScreen()} />;

const styles = StyleSheet.create({ column: { alignItems: 'flex-end' } });
