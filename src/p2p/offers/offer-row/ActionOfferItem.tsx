/*
 * Draws the button that starts a trade, in the look of the market's generation. The classic
 * drawing is a lone button, v2 adds payment details and the usual time, and v2.1 is a small button
 * again. ActionOfferItem measures the screen once and passes the result to the chosen drawing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PressHandler } from '@/ui/base/props';
import { VButton } from '@/ui/components/VButton';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import type { OfferType } from '../records';
import { inGenerations } from './generation';
import { TradeCompletionTime } from './TradeCompletionTime';

interface ActionOfferItemProps {
  title: string;
  disabled?: boolean;
  /** The reader's side. */
  tradeType?: OfferType;
  handleStartTrade?: PressHandler;
  // What the newer views call the two before.
  offerType?: OfferType;
  /**
   * Classic reads `tradeType` and `handleStartTrade`, the newer drawings read `offerType` and
   * `onStartTrade`. A caller has to pass the pair that fits the generation drawn, or the button
   * does nothing.
   */
  onStartTrade?: PressHandler;
  /** In seconds; null when nobody has traded with it yet. */
  time?: number | null;
  /** The offer of a pool, which trades at once. */
  isAmm?: boolean;
  renderPaymentInfo?: ReactNode;
}

interface DrawingProps extends ActionOfferItemProps {
  isLgScreen: boolean;
}

/**
 * Shared by the drawings, so a test finds the button in each generation.
 */
const ID = 'best-offers-list-item-btn';

const Classic = ({ title, disabled, tradeType, handleStartTrade }: DrawingProps) => (
  <VButton
    testID={ID}
    variant={tradeType === 'buy' ? 'success' : 'danger'}
    disabled={disabled}
    onClick={handleStartTrade}
  >
    {title}
  </VButton>
);

/**
 * Green needs exactly "buy"; a missing side gives red.
 */
const NewerButton = ({
  title,
  disabled,
  offerType,
  onStartTrade,
  size,
}: ActionOfferItemProps & { size: 'small' | 'extra-small' }) => (
  <Button
    testID={ID}
    title={title}
    titleProps={{ bold: true }}
    size={size}
    backgroundColor={offerType === 'buy' ? 'green500' : 'red500'}
    disabled={disabled}
    onPress={onStartTrade}
  />
);

/**
 * A time of null leaves the time out, unless the offer is a pool's, which passes undefined in
 * place of a time. Left out altogether, `time` counts as 0 and so is shown. The payment info
 * appears on large screens only.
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

/** For rows that are the newest themselves. */
export const ActionOfferItemV2Point1 = (props: ActionOfferItemProps) => <NewerButton {...props} size="small" />;

const Drawn = inGenerations('ActionOfferItem', { classic: Classic, v2: V2, 'v2.1': ActionOfferItemV2Point1 });

/** The way from an offer into a trade. */
export const ActionOfferItem = (props: ActionOfferItemProps) => <Drawn {...props} isLgScreen={useLgScreen()} />;

const styles = StyleSheet.create({ column: { alignItems: 'flex-end' } });
