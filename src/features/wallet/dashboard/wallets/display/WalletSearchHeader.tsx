import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { hideZeroBalance } from '@/core/amounts';
import { translate } from '@/i18n';
import { COLORS_PALETTE, Col, Row, SearchInput, useLgScreen, VerticalLayout } from '@/ui/classic';
import { CheckBox } from '@/ui/kit/CheckBox';
import { setHideZeroBalance } from '../actions';
import { BalanceBanner } from './BalanceBanner';
import { WalletShortcuts } from './WalletShortcuts';

interface Props {
  setSearchCoin(text: string): void;
  visible?: boolean;
}

/** The top of the wallets: how much it is all together, and how to find one of them. */
export const WalletSearchHeader = memo(({ setSearchCoin, visible = false }: Props) => {
  const dispatch = useDispatch();
  const isOn = useSelector(hideZeroBalance) === true;
  const isWide = useLgScreen();
  if (!visible) return null;
  const change = () => dispatch(setHideZeroBalance({ hideZeroBalance: !isOn }));
  return (
    <VerticalLayout testID="wallet-balance-search-header" itemSpacing="lg">
      <View style={[styles.top, isWide ? styles.wide : styles.narrow]}>
        <View style={styles.banner}>
          <BalanceBanner />
        </View>
        <WalletShortcuts />
      </View>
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

const styles = StyleSheet.create({
  top: { backgroundColor: COLORS_PALETTE['violet-lighter'] },
  wide: { flexDirection: 'row', alignItems: 'center', marginTop: 24, borderRadius: 4 },
  // From edge to edge of a phone, as if it were part of the header.
  narrow: { marginHorizontal: -16 },
  banner: { flexGrow: 1 },
  choice: { flexDirection: 'row' },
});
