/*
 * Tells the user that no deposit method is available and offers what is left: publishing an offer
 * to buy the token, picking somebody's withdrawal, or contacting support. useCreateAds settles the
 * first by returning a function or undefined, and that result also chooses the wording of both
 * texts. The caller settles the second by a flag, and the contact block is shown either way.
 */
import { StyleSheet, View } from 'react-native';
import { currentFiatToken } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import type { Amount } from '@/core/market/records';
import { useCurrentUser } from '@/core/session';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { useDrawing } from './drawing';
import { SelectFiatWithdrawalStep } from './SelectFiatWithdrawalStep';

interface NoAvailableDepositMethodsProps {
  shouldShowPickingFiatWithdrawal: boolean;
  fiatAmount: Amount;
  currency: string;
}

/** What else somebody can do whose deposit nobody takes: get the money from other users. */
export function NoAvailableDepositMethods({
  shouldShowPickingFiatWithdrawal,
  ...deposit
}: NoAvailableDepositMethodsProps) {
  const { Words, Action } = useDrawing();
  const createAds = useCreateAds();
  return (
    <View style={styles.block}>
      {createAds ? (
        <>
          <Words>{translate('no_deposit_methods_available_suggest_p2p_fiat')}</Words>
          <Action isMain testID="create-offer" title={translate('escrow_create_offer')} onPress={createAds} />
        </>
      ) : (
        <Words>{translate('no_deposit_methods_available')}</Words>
      )}
      {shouldShowPickingFiatWithdrawal && (
        <>
          <Words bold>
            {translate(
              createAds
                ? 'no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal'
                : 'no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal',
            )}
            :
          </Words>
          <SelectFiatWithdrawalStep {...deposit} />
        </>
      )}
      <ContactSupportV2 />
    </View>
  );
}

/** Opens the form for an offer to buy the country's token; nothing for those who may not publish one. */
function useCreateAds() {
  const stateGo = useStateGo();
  const score = useCurrentUser()?.banker_score;
  const hasTokens = useServerEnv('fiat_token_pair_enabled');
  const here = useServerEnv('current_country', '');
  // The least score is set per country. One without an entry gives undefined, which means that
  // nobody there may publish, not that everybody may.
  const least = useServerEnv('creating_fiat_offer_required_banker_min_score')?.[here];
  const offerForm = { type: 'root.offerCreate', payload: { mode: currentFiatToken(), type: 'buy' } };
  // The comparison with undefined lets a score or a limit of 0 count as a real value. With a limit
  // of 50, a score of 50 is enough and 49 is not. Without a user there is no score, and so no
  // offer.
  const mayCreate = hasTokens && score !== undefined && least !== undefined && score >= least;
  // isBuilt is asked about the same type and payload that the press opens, so both must change
  // together.
  return mayCreate && isBuilt(offerForm.type, offerForm.payload) ? () => stateGo(offerForm) : undefined;
}

const styles = StyleSheet.create({ block: { gap: 12 } });
