/*
 * Lists the user's buy offers and sell offers of one coin, below a row of coins to choose from and
 * above a button that starts a new offer. The chosen coin isn't held here: a press on a coin
 * navigates, and the coin that comes back from the server's settings decides which pill is on and
 * what both lists filter by.
 */
import { StyleSheet, View } from 'react-native';
import { currentFiatToken, getP2pSupportedCoins, spokenCurrencyName } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { VButton } from '@/ui/classic/VButton';
import { Pill } from '../filters/Pill';
import { OffersList } from '../offers-list';

/** The user's own offers of a coin, with the tools to work on them. */
export function OwnOffers() {
  const stateGo = useStateGo();
  // Bitcoin stands in when the settings name no coin.
  const coinCurrency = useServerEnv('coin_currency', 'btc');
  // A new offer begins with the coin on show and as a sell offer, whichever list the user was
  // looking at.
  const publish = () =>
    stateGo({ type: 'root.offerCreate', payload: { mode: coinCurrency || 'btc' }, query: { type: 'sell' } });
  // Being blacklisted locks only the button for a new offer; the lists stay as they are.
  const blacklisted = useCurrentUser()?.is_in_blacklist;
  return (
    <View style={styles.lists}>
      <View role="tablist" style={styles.coins}>
        {[...getP2pSupportedCoins(), currentFiatToken()].filter(Boolean).map(coin => (
          <Pill
            key={coin}
            role="tab"
            title={spokenCurrencyName(coin)}
            isOn={coin === coinCurrency}
            onPress={() => stateGo({ type: 'root.dashboard.escrow.offers', payload: { mode: coin } })}
          />
        ))}
      </View>
      {/* Columns for comparing traders say nothing about one's own offers. */}
      <OffersList offerScope="my" isV2Point1={false} filters={{ coinCurrency, offerType: 'buy' }} pageKey="buy-page" />
      <OffersList
        offerScope="my"
        isV2Point1={false}
        filters={{ coinCurrency, offerType: 'sell' }}
        pageKey="sell-page"
      />
      {isBuilt('root.offerCreate') && (
        <View style={styles.publish}>
          <VButton variant="primary" disabled={blacklisted} onClick={publish}>
            {translate('escrow_create_offer')}
          </VButton>
        </View>
      )}
    </View>
  );
}

/**
 * The gap sets the coins, the two lists and the button apart, so none of them needs a margin of
 * its own here.
 */
const styles = StyleSheet.create({
  coins: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  lists: { gap: 24 },
  publish: { alignItems: 'flex-end' },
});
