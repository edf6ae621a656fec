/*
 * Supplies the French wording for swapping coins, for the orders that result and for liquidity
 * pools. The entries follow the user's path: form and price warnings, confirmation, order progress
 * and history, then pool positions with their questions and answers. Strings and string templates
 * cover most phrases, and JSX is used where amounts are emphasised or a link is needed. No entry
 * calculates, rounds or checks anything, so units, percent signs and the choice between two
 * related messages are up to the caller.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * In the JSX entries, amount and coin are often separate placeholders so that they can be styled
 * differently: the first one makes both bold but colours just the amount. The non-breaking spaces
 * keep a number with its coin, and a question mark or colon on the line of the word before it.
 */
export const swap: Translated<typeof english> = {
  // Swapping coins
  swap_confirm_message: ({
    destinationAmount,
    destinationCoin,
    sourceAmount,
    sourceCoin,
  }: Nodes<'destinationAmount' | 'destinationCoin' | 'sourceAmount' | 'sourceCoin'>) => (
    <VText>
      Échanger{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;contre{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      &nbsp;?
    </VText>
  ),
  // The destination is listed first in the arguments but comes second in the sentence. Mixing them
  // up would reverse the swap for the reader: source '100 USDT' and destination '0.001 BTC' give
  // "Vous échangez 100 USDT contre 0.001 BTC".
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Vous échangez ${formattedSourceAmount} contre ${formattedDestinationAmount}`,
  // The price is quoted as source per destination. Paying 1000 USDT for 0.01 BTC means 1000 / 0.01
  // = 100000, shown as 100000 USDT/BTC. Passing the inverse price would contradict the unit
  // printed after it.
  expected_price_message: ({
    destination_coin_amount,
    destination_coin_currency,
    price,
    source_coin_amount,
    source_coin_currency,
  }: Nodes<
    'destination_coin_amount' | 'destination_coin_currency' | 'price' | 'source_coin_amount' | 'source_coin_currency'
  >) => (
    <VText>
      Votre dépôt de <VText bold>{source_coin_amount}</VText>&nbsp;{source_coin_currency} pour acheter{' '}
      <VText bold>{destination_coin_amount}</VText>&nbsp;{destination_coin_currency} au prix de {price}{' '}
      {source_coin_currency}/{destination_coin_currency} est terminé.
    </VText>
  ),
  // Gives the new price and the amount it leads to, both worked out by the caller, so they must
  // come from the same quote. The price is again source per destination. The non-breaking space at
  // the end of a line survives JSX trimming, so the amount stays separate from its coin on the
  // next line.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Le prix est maintenant de <VText bold>{new_price}</VText>&nbsp;{source_coin_currency}/{destination_coin_currency}.
      Si vous continuez, vous recevrez <VText bold>{new_destination_coin_amount}</VText>&nbsp;
      {destination_coin_currency}.
    </VText>
  ),
  // The value must already include its percent sign, since none is added: '2%' gives "de 2%". It
  // is the size of the gap without a sign, because "moins bon" already gives the direction for
  // buyers and sellers alike.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Votre prix est moins bon que celui du marché, de ${formattedPercentage}.`,
  // Describes the part of an order that waits. Buying below the market or selling above it can't
  // be filled at once, so that part makes the reader a maker.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText> : la personne qui passe un ordre « Swap à votre prix » à un meilleur prix que celui du
      marché, pour vendre plus cher ou acheter moins cher. C'est la partie de l'ordre qui n'est pas exécutée tout de
      suite.
    </VText>
  ),
  // Describes the part that is filled at once. Together with the maker text it covers a split
  // order: if 40 of 100 units are filled straight away, those 40 are the taker part and the other
  // 60 the maker part.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText> : la personne qui passe un ordre « Swap au prix du marché », ou un ordre « Swap à votre
      prix » à un prix moins bon que celui du marché. C'est la partie de l'ordre qui est exécutée tout de suite.
    </VText>
  ),
  // The bounds need their own percent signs, for instance '0.1%' and '0.3%', and the lower one
  // goes first in the sentence. The example is a finished phrase that names a pair and its fee.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Frais du <VText bold>Swap au prix du marché</VText> : de {lowerBoundFeePercentage} à {upperBoundFeePercentage},
      selon la paire. Par exemple : {pairFeeExample}.
    </VText>
  ),
  // Takes the same three values as the market version but names the other kind of swap. The two
  // notes may be given different bounds, so each needs the figures for its own kind.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Frais du <VText bold>Swap à votre prix</VText> : de {lowerBoundFeePercentage} à {upperBoundFeePercentage}, selon
      la paire. Par exemple : {pairFeeExample}.
    </VText>
  ),
  // Gives no figures and tells the reader that fees are shown before confirming. The confirmation
  // step has to show them for this to hold.
  swap_fee_note: () => (
    <VText>
      Les swaps passent par{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Vous
      voyez les frais avant de confirmer.
    </VText>
  ),
  // Says that the fee depends on the pool instead of the pair. The placeholder names differ from
  // the pair version, so its arguments can't be reused unchanged.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Frais du <VText bold>Swap au prix du marché</VText> : de {lowerLimitFee} à {upperLimitFee}, selon le pool. Par
      exemple : {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'Au prix du marché',
  order_type_your_price: 'À votre prix',
  swap_market_price_label: 'Prix du marché',
  swap_price_for_amount: 'Prix pour ce montant',
  more_information: 'Plus de détails',
  swap_fee_info: 'Frais',
  swap_route: 'Chemin',
  destination_amount_notice: "C'est une estimation : le prix peut changer jusqu'à la fin de votre swap.",
  price_excluded_fee: "Ce prix n'inclut pas les frais.",
  price_include_fee_display: 'Prix avec les frais',
  your_max_slippage: 'Écart de prix accepté',
  min_received_amount: 'Vous recevez au moins',
  slippage_tolerance_required: "Saisissez l'écart de prix que vous acceptez.",
  slippage_tolerance_invalid: 'Saisissez un pourcentage supérieur à 0, et de 50 au maximum.',
  slippage_tolerance_warning_fail: 'Votre swap peut échouer : le prix bouge souvent plus que cela.',
  slippage_tolerance_warning_frontrun: 'Vous pourriez obtenir un prix bien moins bon que celui affiché.',
  agree_to_swap_with_worse_price: "J'accepte ce prix moins bon",
  pair_not_supported_title: "Cette paire n'est pas disponible",
  pair_not_supported_introduction:
    'Nous ne pouvons pas échanger ces deux-là pour le moment. Choisissez une autre crypto.',
  swap_confirm_at_once:
    'Le marché est meilleur que votre prix : votre swap devrait se faire tout de suite, à votre prix.',
  swap_confirm_at_market: 'Le marché est à votre prix : votre swap devrait se faire tout de suite.',
  swap_confirm_with_your_price: 'Votre swap attend que le marché atteigne votre prix.',
  swap_order_being_processed: "Votre swap est enregistré, mais il n'est pas encore fait.",
  chart_view_fullscreen: 'Plein écran',
  forum_all_tab: 'Tout',
  top_coins: 'Principales cryptos',
  fiat_currencies: 'Devises',
  qbs_voucher_cash_back: 'Cashback',
  qbs_voucher_does_not_enough_minimun_volume: 'Ce swap est trop petit pour votre coupon.',
  voucher: 'Coupon',
  voucher_choose: 'Choisir un coupon',
  voucher_use: 'Utiliser',
  voucher_leave: 'Ne pas utiliser',
  // Least refers to the swap and most to the refund. With '100 USDT' and '5 USDT' it reads "À
  // partir de 100 USDT, jusqu'à 5 USDT remboursés", so exchanging them would turn the terms
  // around.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `À partir de ${least}, jusqu'à ${most} remboursés`,
  // The time follows "Jusqu'au", so it has to begin with a date and not with an hour alone.
  voucher_until: ({ time }: Values<'time'>) => `Jusqu'au ${time}`,
  swap_page_note: 'Une crypto contre une autre, au prix du marché ou au vôtre.',
  swap_price_chart: 'Graphique des prix',
  swap_choose_coin: 'Choisir une crypto',
  swap_kinds_explained:
    'Au prix du marché : votre swap se fait tout de suite. À votre prix : il attend que le marché atteigne le prix que vous indiquez.',
  swap_chart_time: 'Période',
  day: 'Jour',
  week: 'Semaine',
  month: 'Mois',
  year: 'Année',
  swap_slippage_explained:
    "Les prix bougent pendant votre swap. Si le prix se dégrade au-delà de cet écart, le swap s'arrête, et ce qui n'a pas été échangé reste dans votre portefeuille.",
  // The coin is a bare name, while the amount is a finished value with its unit, because nothing
  // is written after it. The amount is what to deposit, and the question needs a yes or no from
  // the user before the swap goes on.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Vous n'avez pas assez de ${coin} disponibles pour ce swap. Déposer d'abord ${amount} ?`,
  swap_from: 'De',
  swap_other_coin: 'En choisir une autre',
  // Shows the available balance. Coins locked in an order or a withdrawal are not available, so
  // this can be less than the total held.
  swap_you_have: ({ amount }: Values<'amount'>) => `Disponible : ${amount}`,
  // The amount is the shortfall and not the full swap. With 30 USDT available and 100 USDT
  // entered, pass '70 USDT'. The text also promises that the deposit comes at the next step, so
  // the flow has to lead there.
  swap_you_lack: ({ amount }: Values<'amount'>) =>
    `Il vous manque ${amount}. Vous pourrez les déposer à l'étape suivante.`,
  swap_turn_round: "Échanger dans l'autre sens",
  swap_about_fee_included: 'Environ, frais inclus',
  swap_before_fee: 'Avant les frais',
  swap_own_price: 'Votre prix',
  swap_use_market_price: 'Utiliser le prix du marché',
  // The wording gives the direction, so pass the percentage as a positive bare number. With a
  // market price of 100 and an own price of 103, pass 3 to get "3% au-dessus du prix du marché de
  // 100".
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% au-dessus du prix du marché de ${price}`,
  // Also takes a positive number: an own price of 97 against a market of 100 is 3 and not -3,
  // because a minus sign with "en dessous" would state the opposite.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% en dessous du prix du marché de ${price}`,
  // For a gap of zero, where neither "au-dessus" nor "en dessous" would be true.
  swap_at_market: ({ price }: Values<'price'>) => `Identique au prix du marché de ${price}`,
  swap_fee_inside: 'Frais, inclus',
  swap_price_may_move: 'Le prix peut encore bouger de',
  swap_change_slippage: "Modifier l'écart de prix accepté",
  // "Vos" is plural, so this suits an amount with its coin, such as '100 USDT'. It names the
  // amount put in, not what comes out.
  swap_best_way: ({ amount }: Values<'amount'>) => `Le meilleur chemin pour vos ${amount}`,
  swap_no_price: "Il n'y a pas de prix pour ce montant en ce moment. Essayez-en un autre.",
  // Lower limit of a swap. The amount itself is still allowed: with '10 USDT', a swap of exactly
  // 10 is fine.
  swap_least: ({ amount }: Values<'amount'>) => `Vous pouvez échanger au minimum ${amount}.`,
  // Upper limit, given as what the market can take at present and not as a fixed rule, so the
  // figure can be out of date soon after it is shown.
  swap_most: ({ amount }: Values<'amount'>) => `Personne n'en prend autant en ce moment. Essayez ${amount} ou moins.`,
  swap_old_price:
    "Aucun nouveau prix n'arrive, et les derniers sont trop anciens. Nous en afficherons de nouveaux dès que la connexion sera revenue.",
  swap_check: 'Vérifier votre swap',
  swap_check_order: 'Vérifier votre ordre',
  swap_get_about: 'Vous recevez environ',
  // The amount is the source side, the counterpart of the estimate that is introduced by "Vous
  // recevez environ".
  swap_given_for: ({ amount }: Values<'amount'>) => `Vous payez ${amount}`,
  // Short enough for a button. It repeats the source amount so that the last action shows what
  // will be spent.
  swap_now: ({ amount }: Values<'amount'>) => `Échanger ${amount}`,
  swap_price: 'Prix',
  // The percentage is the accepted price gap as a bare number; the form's error text asks for more
  // than 0 and at most 50. The coin is the one being given, because the part that isn't swapped
  // stays in that coin. With 1 and 'USDT', a price more than 1% worse stops the swap and the
  // remaining USDT stay in the wallet.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Si le prix se dégrade de plus de ${percentage}%, le swap s'arrête. Les ${coin} non échangés restent dans votre portefeuille.`,
  // For an order at the user's own price that has to wait. The coin is again the one being given,
  // which stays locked until the order is filled or cancelled.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `Vos ${coin} restent bloqués jusqu'à ce que le marché atteigne votre prix. Vous pouvez annuler l'ordre à tout moment.`,
  // For an order that could be filled right away but may miss its moment. Locking is a possibility
  // here and not a certainty, hence the "si" at the start.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Si le prix bouge avant, vos ${coin} restent bloqués jusqu'à ce qu'il revienne. Vous pouvez annuler l'ordre à tout moment.`,
  swap_show_order: "Afficher l'ordre une fois passé",
  // "Recevriez" is conditional because the user has not accepted the new price yet. The amount is
  // a fresh estimate on the receiving side.
  swap_price_moved: ({ amount }: Values<'amount'>) => `Le prix a changé. Vous recevriez maintenant environ ${amount}.`,
  swap_take_new_price: 'Vérifier le nouveau montant',

  // Orders
  type: 'Type',
  amount_to_be_paid: 'Vous payez',
  received_amount: 'Vous recevez',
  destination_amount_after_fee: 'Vous recevez après les frais',
  destination_fee_amount: 'Frais',
  executed_price: 'Prix',
  matched: 'Exécuté',
  start_time: 'Passé le',
  executed_time: 'Terminé le',
  changed: 'Évolution',
  amount_changed_explanation: "Ce que vous gagneriez ou perdriez en faisant l'échange inverse maintenant.",
  swap_back_now: "Faire l'échange inverse",
  swap_open_orders: 'Ordres ouverts',
  swap_stop_order_confirm: "Annuler cet ordre ? Ce qui n'a pas encore été échangé revient dans votre portefeuille.",
  swap_keep_order: 'Le garder',
  // Here the amount is everything the reverse swap needs, unlike the shortfall in the other
  // lacking-funds text. If 100 USDT are needed and 30 are there, pass '100 USDT'; the reader is
  // told to deposit what is missing.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Pour faire l'échange inverse, il vous faut ${amount} disponibles dans votre portefeuille. Déposez d'abord ce qui manque.`,
  swap_limit_estimate_explanation: 'Ce que vous recevez à votre prix, après les frais.',
  swap_order_usual_time: "En général, c'est fait en moins d'une minute.",
  swap_order_rest_waits: 'Une partie a été échangée. Le reste attend que le marché atteigne votre prix.',
  // The coin is the one received. The returned-coins note further down names the one given, so the
  // two must not be handed the same value for one order.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `Les ${coin} sont arrivés dans votre portefeuille.`,
  // For a swap made to fill a pool position. The coins went towards that position, so saying that
  // they reached the wallet would be misleading.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `Les ${coin} étaient destinés à votre position.`,
  swap_order_see_position: 'Voir votre position',
  // For an order with nothing swapped. The amount identifies the swap the user asked for.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Votre swap de ${amount} n'a pas abouti.`,
  // The amount is still the full size of the order, not the part that succeeded. If 40 of 100 USDT
  // were swapped, pass '100 USDT'.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Seule une partie de votre swap de ${amount} a abouti.`,
  // Completes either of the two previous messages by telling where the rest went. The coin is the
  // source coin, the one that was not exchanged.
  swap_order_returned_note: ({ coin }: Values<'coin'>) =>
    `Les ${coin} non échangés sont de retour dans votre portefeuille.`,
  swap_order_you_got: 'Vous avez reçu',
  swap_order_you_get_about: 'Vous recevrez environ',
  swap_order_step_placed: 'Ordre passé',
  swap_order_step_price: 'En attente de votre prix',
  swap_order_step_swapping: 'Échange en cours',
  // "Des" comes before the value, so pass a bare coin name; an amount here would not read as
  // French.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Vous recevez des ${coin}`,
  swap_order_may_leave: 'Vous pouvez quitter cette page. Le swap continue.',
  close_order: "Annuler l'ordre",
  swap_detail_show_more: 'Afficher plus',
  swap_detail_show_less: 'Afficher moins',
  swap_history_open_at: 'Passé le',
  swap_history_close_at: 'Terminé le',
  swap_history_opening: 'Ouverts',
  swap_history_closed: 'Fermés',
  swap_history_followed: 'Suivis',
  swap_history_all_pairs: 'Toutes les paires',
  swap_history_search_pair: 'Choisir une paire',
  status_placing: "En cours d'enregistrement",
  status_executing: 'En cours',
  status_filled: 'Terminé',
  status_stopping: "En cours d'annulation",

  // Pools
  all_pools: 'Tous les pools',
  pool: 'Pool',
  // No percent sign is added, so the fee has to include it: '0.3%' gives "Frais de 0.3%".
  pool_fee: ({ fee }: Values<'fee'>) => `Frais de ${fee}`,
  pool_liquidity: 'Dans le pool',
  pool_volume: 'Volume sur 24 h',
  pool_price_now: 'Prix actuel',
  pool_price_lowest: 'Prix le plus bas',
  pool_price_highest: 'Prix le plus haut',
  pool_price_range: 'Fourchette de prix',
  pool_usual_range: 'Utiliser la fourchette habituelle',
  // The pair is the unit in which the range is entered, such as 'USDT/BTC'. It must match the
  // direction of the prices, because the same range reads quite differently when inverted. Outside
  // the range the position earns no fees.
  pool_range_note: ({ pair }: Values<'pair'>) =>
    `En ${pair}. Vous gagnez des frais tant que le prix reste dans cette fourchette.`,
  pool_range_backwards: 'Le prix le plus haut doit dépasser le plus bas.',
  pool_choose_coin: 'Choisir une crypto',
  // Names the coin because a position uses two and either of them can run short.
  pool_not_enough: ({ coin }: Values<'coin'>) => `Vous n'avez pas assez de ${coin} disponibles.`,
  pool_no_price:
    'Nous ne pouvons pas échanger une partie de ce montant en ce moment. Saisissez un autre montant, ou ajoutez les deux cryptos.',
  pool_leaves_wallet: 'Débité de votre portefeuille',
  pool_swapped_first: "Échangé d'abord",
  pool_rest_returns: "Si le prix bouge avant le début, ce dont le pool n'a pas besoin revient dans votre portefeuille.",
  amm_positions_open: 'Ouvertes',
  amm_positions_closed: 'Fermées',
  amm_positions_log_in: 'Connectez-vous pour voir ce que vous avez dans les pools.',
  amm_position_in_pool: 'Dans le pool',
  amm_position_earned: 'Frais gagnés',
  amm_position_returned: 'Revenu dans votre portefeuille',
  amm_position_opened: 'Ouverte le',
  amm_position_closed: 'Fermée le',
  amm_position_ref: 'Référence',
  amm_position_remove: 'Tout retirer',
  amm_position_harvest: 'Récupérer les frais gagnés',
  apr: 'APR',
  account_balance: 'Disponible',
  add_liquidity_successfully: 'Vos cryptos sont en route vers le pool.',
  amm_position_awaiting: 'En attente',
  amm_position_starting: "En cours d'ouverture",
  amm_position_started: 'Rapporte des frais',
  amm_position_inactive: 'Ne rapporte rien',
  amm_position_stopping: 'En cours de fermeture',
  amm_position_verifying: 'En cours de vérification',
  amm_position_stopped: 'Fermée',
  amm_position_aborted: 'Non ouverte',
  amm_position_remove_confirm: 'Retirer toutes vos cryptos de cette position ?',
  amm_position_harvest_confirm: 'Récupérer les frais que vous avez gagnés ?',
  you_will_receive: 'Vous recevrez environ',
  detailed: 'En savoir plus',
  liquidity_question_1: "Qu'est-ce qu'un pool de liquidité ?",
  liquidity_answer_1:
    "Une réserve de deux cryptos, remplie par beaucoup de personnes. Qui fait un swap prend une crypto, y met l'autre et paie des frais.",
  liquidity_question_2: 'Comment puis-je y gagner ?',
  liquidity_answer_2:
    'Chaque swap dans le pool paie des frais. Ils sont partagés entre tous ceux dont la fourchette de prix couvre le prix actuel.',
  liquidity_question_3: "Qu'est-ce que Vantorix Liquidity ?",
  liquidity_question_4: "Qu'est-ce qu'une fourchette de prix ?",
  liquidity_answer_4:
    "Les prix auxquels vos cryptos participent aux swaps. Une fourchette étroite rapporte plus tant que le prix y reste, et plus rien dès qu'il en sort.",
  liquidity_question_5: 'Quand puis-je retirer mes cryptos ?',
  liquidity_answer_5:
    'À tout moment. Vous récupérez votre part des deux cryptos, avec les frais gagnés. Elle peut valoir moins que ce que vous avez mis.',
  liquidity_question_6: 'Que veut dire APR ?',
  liquidity_answer_6:
    "Ce que les frais des derniers jours du pool donneraient sur un an. Ce chiffre change sans cesse et n'est pas une promesse.",
  liquidity_question_7: "Qu'est-ce que la perte impermanente ?",
  // The value needs its own currency mark, since the text adds none despite the name of the
  // placeholder. Both values stand inside JSX, so the result has to be rendered and can't be used
  // where a plain string is expected, as with the position titles below.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Vous apportez {position_value_usd} de liquidité au pool {pool_name}.
      </VText>
    </VText>
  ),
  // Title for a position that is working. The five titles take the same single value, so the
  // status of the position alone decides which one to use.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Votre position dans ${pool_name} est ouverte`,
  // Comes before the open state, while the position is still being set up. It ends in either the
  // open title or the one for a failed opening.
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Ouverture de votre position dans ${pool_name}`,
  // Closing takes time, so this state lies between open and closed; the coins should not be
  // described as returned yet.
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Fermeture de votre position dans ${pool_name}`,
  // Final state after a position that had been open. A position that never opened has its own
  // title.
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Votre position dans ${pool_name} est fermée`,
  // Final state when the opening failed. It is kept apart from the closed title because such a
  // position never earned fees.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) =>
    `Nous n'avons pas pu ouvrir votre position dans ${pool_name}`,
  // The bonus is a bare number and comes on top of the pool's own yield: with a pool at 8% and a
  // bonus of 5, the text says "5% de plus par an", not 13.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Pendant notre campagne, vous pouvez gagner ${bonus_apr}% de plus par an.`,
  // Answers question 3, which is listed further up among the plain strings. It stands down here
  // with the other markup entries, and unlike the string answers it has to be called.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText>&nbsp;vous permet de <VText bold>gagner des revenus passifs</VText>&nbsp;en
      ajoutant de la liquidité à un pool. Chaque pool contient deux jetons : deux cryptos, ou une crypto et une devise
      (VND/NGN/MYR/INR/…). Le but : les meilleurs prix de la plateforme, et moins d'écart de prix pour les gros achats
      et les grosses ventes.
    </VText>
  ),
  // Answers question 7. A worked case for a plain two-coin pool with a constant product and no
  // fees: put in 1 ETH and 100 USDT at a price of 100, and let the price rise to 400. The pool
  // then holds 0.5 ETH and 200 USDT, worth 400, while keeping the coins would have given 500. Fees
  // earned may or may not cover the gap, so the wording must not promise a gain.
  liquidity_answer_7: () => (
    <VText>
      <P>
        La perte impermanente est un risque que vous prenez quand vous apportez de la liquidité. Si le taux entre les
        deux cryptos change pendant qu'elles sont dans le pool, ce que vous retirez peut valoir moins que si vous les
        aviez gardées dans votre portefeuille. Si les cryptos elles-mêmes baissent, vous perdez cela aussi.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Les frais que vous gagnez dans le pool peuvent compenser cette perte et vous laisser un gain, mais personne ne
        peut le promettre. Vous pouvez récupérer moins que ce que vous avez mis.
      </P>
    </VText>
  ),
};
