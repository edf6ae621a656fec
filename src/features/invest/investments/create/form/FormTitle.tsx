/*
 * Heads the form with the name and icon of the coin in the Formik values, so both follow when
 * `baseCoin` changes there. Its button calls `showCoinDialog` from the create screen's context,
 * while the dialog itself is rendered by `InvestmentFormView`.
 */
import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Button } from '@/ui/kit/Button';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { selectAltcoinListMap } from '../../coins';
import { useCreateScreen } from '../InvestmentCreateProvider';
import type { InvestmentValues } from './calculations';

/** Says in which coin, and lets the user choose another. */
export function FormTitle() {
  const { baseCoin } = useFormikContext<InvestmentValues>().values;
  const { showCoinDialog } = useCreateScreen();
  // Has no entry for a coin outside the list, or before the list is there; the title then falls
  // back on `displayCurrencyName`.
  const investingCoin = useSelector(selectAltcoinListMap)[baseCoin];
  return (
    <PageHead
      isLong
      title={translate('you_re_investing_form_title', {
        coinName: investingCoin?.name ?? displayCurrencyName(baseCoin),
      })}
      icon={<CoinIcon coin={baseCoin} size={32} />}
      back={{ type: 'root.invest' }}
    >
      <Button
        testID="btn-select-altcoin"
        type="light"
        size="small"
        title={translate('invest_other_coin')}
        onPress={showCoinDialog}
      />
    </PageHead>
  );
}
