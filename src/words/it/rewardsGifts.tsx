/*
 * Supplies further Italian wording on invitations, distributors and lucky draws, where some texts
 * need bold type or a link. Texts typed with Values return strings, while those typed with Nodes
 * place their gaps inside JSX and return elements, so a caller must be ready to render either
 * kind. The contact address in the distributor text is read by a function call whenever that text
 * is built, once for the link target and once for the visible label. No draw is decided here: the
 * caller picks the key that matches the result.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * The annotation ties this table to the type of the English one, so a new text or a renamed gap
 * should be changed in both languages together.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'Non troviamo questo gioco',
  game_refused: 'Al momento non puoi giocare a questo gioco. Riprova più tardi.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      Guadagni provvigioni solo sugli amici che:{'\n'} - comprano cripto con "Compra al prezzo migliore" o dall'elenco
      degli annunci nella pagina "Mercato"{'\n'} - comprano cripto con la valuta del loro paese usando "Conversione al
      prezzo di mercato" <VText italic>(nessuna provvigione su "Conversione al tuo prezzo")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'Ti piace Vantorix?',
  rate_app_text: 'La tua recensione aiuta altri a scegliere. Ci vuole un minuto.',
  rate_app_text_in_za: 'La tua recensione aiuta altri in Sudafrica a scegliere. Ci vuole un minuto.',
  review_now: 'Scrivi una recensione',
  // Takes no values: the 200 DOGE and the 40% are written into the sentence, so a different offer
  // means editing this text. The {' '} is needed because JSX drops a line break between elements,
  // which would glue the "e" to the bold part.
  referral_reward_description: () => (
    <VText>
      Invita ora una persona e ricevi <VText bold>200&nbsp;DOGE gratis</VText>&nbsp;e{' '}
      <VText bold>oltre il 40% di provvigione a vita!</VText>
    </VText>
  ),
  // Only the reward is a gap; the threshold of 2 BTC is fixed in the wording. Amount may be an
  // element as well as text, because it is placed as a child and not joined into a string.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      Ricevi <VText bold>{amount}</VText> quando chi inviti ha scambiato 2&nbsp;BTC.
    </VText>
  ),
  // The 20% is literal, and the sentence includes people brought in indirectly, so it suits only
  // an offer that also pays for friends of friends.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      Ricevi all'istante il <VText bold>20%</VText>&nbsp;di quanto Vantorix guadagna da tutte le persone che porti,
      direttamente o indirettamente.
    </VText>
  ),
  // One amount is shown twice, for the reader and for the friend, so this wording cannot express
  // unequal rewards. With "1 USDT" and 10, each side earns 1 USDT on each of the friend's first 10
  // trades.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      Guadagna all'istante <VText bold>{amount}</VText>&nbsp;per te e <VText bold>{amount}</VText>&nbsp;per chi inviti,
      a ognuno dei suoi primi <VText bold>{maxTimes}</VText>&nbsp;scambi.
    </VText>
  ),
  // The limit applies per invited person: with maxTimes 10, three friends could bring up to 30
  // bonuses. Pass the same number as in the reward text, or offer and conditions will disagree.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      Puoi ricevere questo bonus fino a <VText bold>{maxTimes} volte</VText>&nbsp;per ogni persona che inviti. Possiamo
      rifiutarlo se rileviamo un tentativo di frode.
    </VText>
  ),
  // Confirms a completed action, so show it after the sending has succeeded. The address is
  // repeated exactly as given, which lets the reader spot a typing error.
  invitation_email_sent: ({ email }: Values<'email'>) => `Abbiamo inviato il tuo invito a ${email}.`,
  // Starts with an infinitive and has no full stop, so it reads as an item under a heading about
  // what the friend must do. The volume is a minimum in USDT and needs no unit of its own.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Verificare un numero di telefono e comprare o vendere cripto in cambio di denaro, per un valore di almeno ${requiredTradeVolumeInUsdt}\u00a0USDT, entro ${days} giorni dall'iscrizione`,
  // The level 2 form asks for the identity check in place of the phone number. Everything after
  // that is the same as in level 1, including the values it takes.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `Superare la verifica dell'identità e comprare o vendere cripto in cambio di denaro, per un valore di almeno ${requiredTradeVolumeInUsdt}\u00a0USDT, entro ${days} giorni dall'iscrizione`,
  // Works as a label for a total shown beside it: coin is the name only, and an amount passed here
  // would read as part of that name.
  coin_rewards_given: ({ coin }: Values<'coin'>) => `Premi in ${coin} pagati`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      Loghi e immagini per promuovere Vantorix. Ti serve altro? Scrivi a{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name}, ultimo giorno: ${due_date}`,
  lucky_trade_congrats: 'Congratulazioni',
  // The winning texts share the same two gaps, so they can stand in for one another. Amount
  // includes its coin, and due_date is the last day of the draw, not the day of the win.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Nel tuo wallet trovi ${amount}. Ultimo giorno dell'estrazione: ${due_date}.`,
  // Goes on with a plural verb, "Sono nel tuo wallet", which refers back to the amount won; keep
  // that agreement when rewording.
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hai vinto ${amount}. Sono nel tuo wallet. Ultimo giorno dell'estrazione: ${due_date}.`,
  // Speaks of an extra gift and says that the draws go on, so it would mislead once due_date has
  // passed.
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} in più, solo per te. Le estrazioni continuano. Ultimo giorno: ${due_date}.`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Oggi è il tuo giorno fortunato: hai vinto ${amount}. Ultimo giorno dell'estrazione: ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Un piccolo grazie da parte nostra: ${amount}. Estrarremo altri regali. Ultimo giorno: ${due_date}.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Una sorpresa nel tuo wallet: ${amount}. Ultimo giorno dell'estrazione: ${due_date}.`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hai vinto ${amount}. Possono vincere anche i tuoi amici. Ultimo giorno: ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hai vinto ${amount}. Le estrazioni continuano. Ultimo giorno: ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Hai vinto ${amount}. Estrarremo altri regali. Ultimo giorno: ${due_date}.`,
  // The last of the numbered winning texts, which run from 1 to 10 without a gap. Code that builds
  // the key from a random number has to keep to that range.
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `Questo lo offriamo noi: ${amount}. Possono vincere anche i tuoi amici. Ultimo giorno: ${due_date}.`,
  // Most of the losing texts take a username and return a string, but number 2 returns an element
  // and number 13 is a plain string without gaps. Code that picks one by number has to handle all
  // of these forms.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `Questa volta nessun regalo, ${username}. La prossima estrazione è una nuova occasione.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `Questa volta nessun regalo, ${username}. Forse ne porta uno la prossima estrazione.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `Questa volta no, ${username}. Buona fortuna per la prossima estrazione.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `Oggi nessun regalo, ${username}. Forse la prossima volta.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `Questa volta i regali sono andati ad altri, ${username}. Il prossimo può essere tuo.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `Questa volta altri hanno avuto più fortuna, ${username}. La prossima potrebbe toccare a te.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `Niente vinto, niente perso, ${username}. La prossima estrazione è un'altra occasione.`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `Questa estrazione non aveva nulla per te, ${username}. Grazie di essere qui.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `Questa non ha portato regali, ${username}. La prossima potrebbe.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `Estrazione tranquilla oggi, ${username}. Buona fortuna per la prossima.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `Grazie di aver partecipato, ${username}. Ci vediamo alla prossima estrazione.`,
  // Uses Nodes because the name is set in bold, which a string could not carry. The colon directly
  // after the closing tag keeps it attached to the name.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      Ciao, <VText bold>{username}</VText>: questa volta nessun regalo. La prossima estrazione è un'altra occasione.
      #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13:
    'Questa volta nessun regalo. Il tuo prossimo scambio partecipa di nuovo. #Pellucor',
  // Meant for a trade below the minimum, which never entered the draw, unlike the losing texts
  // above. Since the wording says "at least", a trade of exactly min_volume_usdt takes part: with
  // 50, a trade of 49 is too small and one of 50 counts.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, l'universo vuole dirti una cosa: solo gli importi di almeno{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;partecipano all'estrazione. #Pellucor
    </VText>
  ),
  // Carries the same message without a name, so it also fits where no username is at hand. The
  // unit follows the gap in the markup, joined by &nbsp; so that the two don't separate at a line
  // end.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Questo importo era troppo piccolo per l'estrazione. L'universo fa i suoi regali agli importi di almeno{' '}
      <VText bold>{min_volume_usdt}&nbsp;USDT</VText>. #Pellucor
    </VText>
  ),
  // Gives the minimum without saying how far off the trade was, so it suits any amount below the
  // limit.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Questa volta niente estrazione. Gli importi di almeno <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;possono
      vincere qualcosa di speciale. #Pellucor
    </VText>
  ),
  // Opens with "Quasi!" and points to the next trade. It promises only a chance of a gift, and
  // that reservation should survive any rewording.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      Quasi! Fai il prossimo scambio di almeno <VText bold>{min_volume_usdt}&nbsp;USDT</VText>&nbsp;e un regalo speciale
      potrebbe essere tuo. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'Più scambi, più regali',
  reward_center_use: 'Usa',
  reward_center_use_later: 'Usa più tardi',
};
