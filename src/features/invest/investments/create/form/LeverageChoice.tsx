/*
 * Offers the choice between leverage 1 and 2 and writes it into the Formik values, where the
 * effect in `AmountFields` picks it up and derives the amounts anew.
 */
import { useFormikContext } from 'formik';
import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import type { InvestmentValues } from './calculations';

/**
 * One shared object, so the default stays identical from render to render.
 */
const NONE = {};
const CHOICES = [
  { leverage: 1, label: 'invest_own_money' },
  { leverage: 2, label: 'invest_with_loan' },
] as const;

/** With one's own money alone, or with as much again from the exchange, where it lends. */
export function LeverageChoice() {
  const { values, setFieldValue } = useFormikContext<InvestmentValues>();
  const ratios = useServerEnv('margin_liquidation_ratio', NONE);
  // Lending depends on the server's ratio for `2x`: where it is absent or 0, no choice is shown.
  if (!ratios['2x']) return null;
  return (
    <View role="radiogroup" aria-label={translate('invest_whose_money')}>
      {CHOICES.map(({ leverage, label }) => (
        <Radio
          key={leverage}
          testID={`leverage-${leverage}`}
          label={translate(label)}
          value={leverage}
          selected={leverage === values.marginLeverage}
          onClick={chosen => void setFieldValue('marginLeverage', chosen)}
        />
      ))}
    </View>
  );
}
