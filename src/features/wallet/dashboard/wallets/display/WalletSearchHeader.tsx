import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { Col, Row, SearchInput, VerticalLayout } from '@/ui/classic';
import { CheckBox } from '@/ui/kit/CheckBox';
import { setHideZeroBalance } from '../actions';
import { useHidesEmpty } from '../rules';
import { MoneyBand } from './MoneyBand';

interface Props {
  setSearchCoin(text: string): void;
  visible?: boolean;
}

/** The top of the wallets: how much it is all together, and how to find one of them. */
export const WalletSearchHeader = memo(({ setSearchCoin, visible = false }: Props) => {
  const dispatch = useDispatch();
  const isOn = useHidesEmpty();
  if (!visible) return null;
  const change = () => dispatch(setHideZeroBalance({ hideZeroBalance: !isOn }));
  return (
    <VerticalLayout testID="wallet-balance-search-header" itemSpacing="lg">
      <MoneyBand />
      <Row verticalSpacing="sm" alignItems="center">
        <Col xs={5} md={8}>
          <View testID="hide-0-balances" style={styles.choice}>
            <CheckBox checked={isOn} title={translate('hide_zero_balances')} onPress={change} />
          </View>
        </Col>
        <Col xs={7} md={4}>
          <SearchInput sm id="searchWalletCoin" testID="search-wallet-coin" onChangeText={setSearchCoin} />
        </Col>
      </Row>
    </VerticalLayout>
  );
});

const styles = StyleSheet.create({ choice: { flexDirection: 'row' } });
