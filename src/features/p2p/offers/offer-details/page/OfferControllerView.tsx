/*
 * Shows either the way to trade or the reason why there is none, never both. Without an obstacle
 * the form, the note on missing money and the next step share one form object; nextStep may be
 * false when the page draws it in a bar.
 */
import { View } from 'react-native';
import { useStateGo } from '@/core/location';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { OpenTradeFormView } from '../../open-trade-form';
import { MissingMoney } from './MissingMoney';
import type { Obstacle } from './obstacle';
import type { OfferViewProps } from './viewProps';

/** What the reader can do with the offer; or why there is nothing, and where to go instead. */
export const OfferControllerView = ({ form, obstacle, nextStep }: OfferViewProps) =>
  obstacle ? (
    <NoTrade {...obstacle} />
  ) : (
    <View style={{ gap: 16 }}>
      <OpenTradeFormView form={form} />
      <MissingMoney form={form} />
      {nextStep}
    </View>
  );

/**
 * The button needs both a title and a target; an obstacle that lacks either shows only its
 * warning.
 */
function NoTrade({ title, button, to }: Obstacle) {
  const stateGo = useStateGo();
  return (
    <View style={{ gap: 16 }}>
      <Alert variant="warning">
        <VText bold>{title}</VText>
      </Alert>
      {button && to && <Button fullWidth type="light" title={button} onPress={() => stateGo(to)} />}
    </View>
  );
}
