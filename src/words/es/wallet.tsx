/*
 * Supplies the Spanish texts for the wallet: balances, deposits, withdrawals, saved addresses,
 * history, fees and the messages of amount forms. A text with nothing to fill in is a plain
 * string; one that needs data is a function taking a single object of named values. Such a
 * function returns a string when the values are plain text, or JSX built with VText when a value
 * is placed as a node or shown in bold. The code keeps no state and makes no decisions: the caller
 * picks the entry that fits the situation and hands over values already worded and formatted for
 * display.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The annotation checks this object against a type derived from the English table, so renaming a
 * key or a parameter on one side can stop the other from compiling. English is brought in with
 * `import type`, which is erased on compilation, so its texts are not loaded by this import.
 * Quoted entries are shown as they stand: a `${...}` written inside single quotes would appear
 * literally, so a text that gains a value has to become a function with a template string.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Carteras',
  dashboard_menu_wallet: 'Carteras',
  coin_name: 'Moneda',
  action: 'Acción',
  available: 'Disponible',
  frozen: 'Bloqueado',
  detail: 'Detalles',
  dashboard_swap: 'Swap',
  supply: 'Prestar',
  mine_kovra: 'Minar KOVRA',
  rewards: 'Recompensas',
  amount_other_coin: 'Elegir otra cripto',
  view_balance: 'Ver tu saldo',
  hide_zero_balances: 'Ocultar vacías',
  swap_to: 'Cambiar a',
  wallet_all_coins: 'Todas las criptos',
  wallet_total: 'Tu saldo total',
  wallet_own_offers: 'Mis anuncios',
  wallet_other_coin: 'Mostrar en otra cripto',
  wallet_show_balances: 'Mostrar saldos',
  wallet_hide_balances: 'Ocultar saldos',
  wallet_last_day: 'Últimas 24 horas:',
  wallet_liability: 'Debes',
  wallet_nothing_yet: 'Todavía no hay nada aquí. Las criptos que compres o recibas aparecerán aquí.',
  wallet_buy_first: 'Comprar tus primeras criptos',
  wallet_none_found: 'Ninguna moneda coincide',
  wallet_not_loaded: 'No pudimos cargar tus saldos. Revisa tu conexión e inténtalo de nuevo.',
  wallet_partly_loaded:
    'No pudimos cargar todos tus saldos, así que no podemos mostrar un total. Inténtalo de nuevo en un minuto.',
  wallet_prices_missing: 'Nos faltan algunos precios actuales, así que no podemos mostrar un total.',
  // The time lands straight after "son de", so it has to read on from there: "las 14:05" gives
  // "Estos saldos son de las 14:05." The second sentence says that newer balances failed to load,
  // so this entry suits old figures still on screen, while wallet_not_loaded is for having none to
  // show.
  wallet_not_current: ({ time }: Values<'time'>) =>
    `Estos saldos son de ${time}. No pudimos cargar otros más recientes.`,
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Direcciones recientes de ${coin}`,
  coin_detail_project: 'Ir al proyecto',
  coin_detail_learn_and_earn: 'Aprende y gana:',
  // The currency stands in the middle of the sentence. A code such as VND fits as it is, whereas
  // the money_ names below start with a capital and would look out of place here.
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Verifica tu identidad para usar tu cartera en ${currency}.`,
  // This returns JSX because the words to be copied by hand are set in bold, which a string can't
  // carry. JSX joins the two source lines with a single space, giving "hayas escrito". The
  // quotation marks sit outside the bold part and touch it, so a line break between them and the
  // inner VText is harmless, but a typed space would show up inside the quotes.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Para desbloquear tu saldo, tómate una selfie con tu documento de identidad y una hoja de papel en la que hayas
      escrito '<VText bold>{handWrittenContent}</VText>'.
    </VText>
  ),
  unblock_title: 'Desbloquea tu saldo',
  unblock_selfie_required: 'Agrega tu selfie.',
  unblock_note: '¿Algo más que debamos saber? (opcional)',
  unblock_send: 'Enviar solicitud',
  unblock_sent: 'Recibimos tu solicitud. Revisaremos tu foto y te escribiremos por correo.',

  // Money of countries
  money_vnd: 'Dong vietnamita',
  money_ngn: 'Naira nigeriana',
  money_zar: 'Rand sudafricano',
  money_kes: 'Chelín keniano',
  money_ves: 'Bolívar venezolano',
  money_inr: 'Rupia india',
  money_idr: 'Rupia indonesia',
  money_php: 'Peso filipino',
  money_khr: 'Riel camboyano',
  money_lak: 'Kip laosiano',
  money_thb: 'Baht tailandés',
  money_gbp: 'Libra esterlina',
  money_usd: 'Dólar estadounidense',

  // Deposit coins
  deposit_network_notice: 'Elige la red desde la que envías. Las criptos enviadas por cualquier otra red se perderán.',
  withdrawal_network_notice: 'Elige una red que acepte la dirección de destino.',
  deposit_network_question: '¿Por qué red envías?',
  deposit_same_network:
    'En la cartera desde la que envías, elige esta misma red. Las criptos enviadas por cualquier otra red se perderán.',
  // The text says "esta red" without naming it, so it only makes sense where the chosen network
  // can be seen. The coin alone is not enough to identify an address: someone may have one on
  // another network and still get this message.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Todavía no tienes una dirección de ${coin} en esta red.`,
  deposit_address_not_loaded: 'No pudimos cargar tu dirección. Inténtalo de nuevo en un momento.',
  // The reader is told that the page can be closed, so the deposit must be picked up without the
  // page staying open. "Tus" is plural, which suits a ticker such as BTC for any quantity.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Estamos atentos a la llegada de tus ${coin}. Aparecerán en tu cartera automáticamente, así que puedes cerrar esta página.`,
  // The amount needs its unit inside the value, since no coin is passed: "0.5 ETH" gives "Tu
  // depósito de 0.5 ETH está en camino." It describes a deposit the network has seen but not
  // finished confirming.
  deposit_on_its_way: ({ amount }: Values<'amount'>) =>
    `Tu depósito de ${amount} está en camino. La red lo está confirmando.`,
  // Counterpart of deposit_on_its_way for when the money is in the wallet. It is in the past
  // tense, so showing it before the deposit is credited would promise a balance the person can't
  // find.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `Tu depósito de ${amount} llegó a tu cartera.`,
  your_deposits: 'Tus depósitos',
  // Heading for when the network needn't be named; coin_address_on is the variant that names it.
  coin_address_of: ({ coin }: Values<'coin'>) => `Tu dirección de ${coin}`,
  // Both values are required, as the union in `Values` lists two keys and not a choice between
  // them. With coin "USDT" and network "TRON" it reads "Tu dirección de USDT en TRON". If the
  // network were left out, the template would print the word "undefined", so use coin_address_of
  // when there is none to give.
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Tu dirección de ${coin} en ${network}`,
  copy_address: 'Copiar la dirección',
  create_address: 'Crear dirección',
  new_address: 'Nueva dirección',
  old_addresses_work: 'Tus direcciones anteriores siguen funcionando.',
  scan_address_elsewhere: '¿Envías desde otro dispositivo? Escanea este código allí.',
  destination_tag_needed:
    'En la cartera desde la que envías, escribe este número como tag o memo. Sin él, tus criptos no llegarán.',
  // "Al menos" includes the limit itself: with "10 USDT", a deposit of exactly 10 is enough. The
  // value goes into a template string, so it must be text; a JSX element would come out as
  // "[object Object]". deposit_min has a key of the same name but does accept a node.
  network_min_deposit: ({ min }: Values<'min'>) => `Al menos ${min}`,
  // After the colon the value needs no grammar of its own, so an amount such as "0.1 USDT" and a
  // lower-case word such as the fees_free text both read well.
  network_fee: ({ fee }: Values<'fee'>) => `Comisión: ${fee}`,
  network_closed: 'No disponible en este momento',
  network_of_other_address: 'La dirección no es de esta red',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Tu cartera de ${coin}`,
  // The same node is placed twice, so an element passed in is rendered as two separate instances
  // and shouldn't rely on being unique, for instance through an id. With "10 USDT", the text asks
  // for at least 10 and warns about anything below 10, so exactly 10 is accepted. The line break
  // before "devuelve" becomes one space. Both sentences have to agree with the limit that is
  // really applied, because the second one warns of money that can't be recovered.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Deposita al menos <VText bold>{min}</VText>. Un depósito menor que <VText bold>{min}</VText> no se acredita ni se
      devuelve.
    </VText>
  ),
  cancel_withdrawal: 'Cancelar retiro',
  cancel_withdrawal_question: '¿Cancelar este retiro?',
  cancel_withdrawal_result: 'Lo que todavía no se ha enviado se queda en tu cartera y vuelve a estar disponible.',
  cancel_withdrawal_confirm: 'Sí, cancelarlo',
  cancel_withdrawal_keep: 'Mantenerlo',
  no_deposits: 'Todavía no hay depósitos',
  to: 'A',
  created_at: 'Fecha',

  // Withdraw coins
  withdraw_to_address: 'A una dirección',
  withdraw_to_address_description: 'Tu cartera en otro lugar o la de otra persona',
  withdraw_to_user: 'A un usuario de Vantorix',
  withdraw_to_user_description: 'Por nombre de usuario, al instante y gratis',
  // Title with the verb in the infinitive, so the coin follows directly with no article.
  // withdraw_fiat_title has the same pattern but calls its value `currency`.
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Retirar ${coin}`,
  address: 'Dirección',
  destination_tag: 'Memo/Tag',
  fee: 'Comisión',
  fees_free: 'gratis',
  // The key is written in capitals, and property names are case-sensitive: passing `coin`, as most
  // neighbouring entries expect, would print "Comisión de retiro (undefined)". The value is not
  // turned into capitals here, so it shows up in whatever case it is passed.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Comisión de retiro (${COIN})`,
  button_submit: 'Continuar',
  network_auto_match_notice: 'Encontramos la red de esta dirección.',
  network_manual_match_required: 'Elige la red de esta dirección. Si tienes dudas, pregúntale a quien recibe.',
  network_restricted_messsage: 'Esta red no está disponible en este momento. Elige otra o inténtalo más tarde.',
  network_congestion_exclamation: 'Esta red está congestionada',
  network_congestion_warning: 'Tus criptos pueden tardar unas horas en llegar.',
  i_got_it: 'Entendido',
  withdrawal_you_receive: 'Monto que llega',
  withdraw_to: 'Para',
  receiver_name: 'Destinatario',
  receiver_name_not_found: 'No encontramos a nadie con esta dirección. Revísala e inténtalo de nuevo.',
  donate_message_title: 'Mensaje',
  donate_phone_number_warning: 'Revisa el número de teléfono. El dueño de ese número puede reclamar las criptos.',
  do_not_withdraw_to_crowdfund_or_ico:
    'No envíes criptos directamente a una campaña de financiamiento ni a una venta de tokens. No recibirás sus tokens.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Confirmar',
  withdrawal_what_follows: 'Puede que ahora te pidamos un código. Si no lo pedimos, las criptos salen de inmediato.',
  disclaimer: 'Ten en cuenta',
  derivative_disclaimer_body:
    'Estás enviando criptos a una plataforma externa de derivados. Puedes perder todo lo que pongas y Vantorix no puede recuperarlo por ti.',
  derivatives_disclaimer_read_and_agreed: 'Leí esto y acepto el riesgo',
  give_coin_gift_req_success: 'Tu regalo se envió.',
  lucky_gift_not_confirmed_warning: 'Este regalo solo sale cuando lo confirmas',
  withdraw_to_any_address: 'Cualquier dirección',
  withdraw_to_derivatives: 'Plataforma de derivados',
  withdraw_lucky_money: 'Regalo',
  withdraw_voucher: 'Cupón',
  withdraw_voucher_description: 'Te enviamos un código por correo. Quien lo escriba recibe las criptos.',
  withdrawal_address_paste: 'Pega o escanea la dirección',
  withdrawal_network_missing: 'Elige la red.',
  withdrawal_saved_address_missing: 'Elige una de tus direcciones guardadas.',
  // The refusal is about this coin, not about the address in general: one that works for another
  // coin can still lead here. The coin is named for that reason, and the advice covers both an
  // incomplete address and a wrong one.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `No podemos enviar ${coin} a esta dirección. Revisa que esté completa o usa otra.`,
  withdrawal_address_not_as_pasted: 'Esta no es la dirección que pegaste. Pegaste:',
  withdrawal_address_restore: 'Usar esta',
  withdrawal_other_address: 'Otra dirección',
  withdrawal_save_address: 'Guardar esta dirección',
  // The number and its unit arrive separately and are joined with a space: most "0.5" and currency
  // "BTC" give "Puedes enviar hasta 0.5 BTC." Including the unit in `most` as well would print it
  // twice.
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Puedes enviar hasta ${most} ${currency}.`,
  // Meant for when the most that can be sent is less than the minimum. With 3 available and a
  // minimum of 10, withdrawal_amount_too_large alone would invite the person to type 3, which is
  // then too little; giving both figures shows that no amount will do. Only `most` gets the
  // currency added. `minimum` is followed by the full stop, so it has to bring its own unit, as in
  // "10 USDT".
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Puedes enviar hasta ${most} ${currency}. El retiro mínimo es de ${minimum}.`,
  // `left` is what remains of the limit now, expressed as a value and not as a quantity of the
  // coin. With a limit of 1000 USD and 700 USD already used, pass "300 USD". There is no separate
  // wording for nothing left: a zero would simply be printed as the remaining value.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `El límite es por cada 24 horas. Ahora todavía puedes enviar criptos por un valor de ${left}.`,
  // The minimum on its own, for an amount that is too small while a larger one is still possible.
  // As in withdrawal_most_below_minimum, the unit belongs inside the value.
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `El retiro mínimo es de ${minimum}.`,
  withdrawal_needs_phone_number: 'Lo necesitas para enviar criptos. Toma un minuto.',
  withdrawal_left_today: 'Queda de tu límite de 24 horas',
  receiver_is_you: 'Ese eres tú. Indica a otra persona.',
  withdrawal_arrives: 'Llega',
  // The time follows "hasta", so it needs its article and, if the block runs past today, the day
  // too: "las 15:00 de mañana" reads correctly. The text covers withdrawing and sending alike, so
  // it shouldn't be used where just one of them is blocked.
  money_stopped: ({ time }: Values<'time'>) =>
    `Cambió algo que protege tu cuenta. Por seguridad, no puedes retirar ni enviar nada hasta ${time}.`,
  withdrawal_checked_again: 'Podrás revisar todo una vez más antes de enviarlo.',
  withdrawal_limits: 'Límites',
  withdrawal_limits_text:
    'A una dirección tienes que enviar al menos este monto. Para enviar a usuarios no hay mínimo.',
  destination_tag_wrong: 'Este tag no puede existir. Es un número de hasta 4294967295.',
  withdrawal_without_tag:
    'No hay Memo/Tag. Si te dieron uno con la dirección, vuelve atrás y escríbelo, o tus criptos pueden perderse.',
  scan_address: 'Escanear un código QR',
  scan_address_guide: 'Apunta la cámara al código QR de la dirección.',
  // The username opens the sentence and is printed exactly as passed, with no capital or @ added.
  // It confirms that the account exists, so it belongs after a successful lookup;
  // receiver_username_unknown covers the failed one.
  receiver_found: ({ username }: Values<'username'>) => `${username} está en Vantorix.`,
  receiver_username_unknown: 'Nadie tiene este nombre de usuario. Confírmalo con quien recibe.',
  receiver_username_wrong: 'Escribe el nombre de usuario de quien recibe.',
  receiver_phone_number_wrong: 'Escribe el número de teléfono completo.',
  receiver_username_or_email: 'Usuario o correo',
  receiver_username_or_email_wrong: 'Escribe el usuario o el correo de quien recibe.',

  // Coins that were sent
  sent_coin_unconfirmed_note: 'Nada sale de tu cartera hasta que confirmes. Si no confirmas en 30 minutos, se cancela.',
  sent_coin_signing: 'Enviando',
  sent_coin_signing_note: 'Estamos pasando tus criptos a la red.',
  sent_coin_on_its_way: 'En camino',
  sent_coin_on_its_way_note: 'La red está confirmando el envío. Puedes cerrar esta página.',
  sent_coin_arrived: 'Enviado',
  sent_coin_back_note: 'Las criptos están de vuelta en tu cartera.',
  sent_gift_waits: 'Esperando que lo reclamen',
  sent_gift_waits_note: 'Si nadie lo reclama en la semana siguiente al envío, las criptos vuelven a ti.',
  sent_gift_claimed: 'Reclamado',
  sent_gift_unclaimed: 'No reclamado',
  sent_coin_total: 'Sale de tu cartera',
  sent_coin_hash: 'Transacción',

  // Saved addresses
  manage_saved_addresses: 'Administrar direcciones guardadas',
  create_saved_address: 'Guardar dirección',
  create_saved_address_successfully: 'La dirección se guardó.',
  // The key here is `address_name`, while the question asked before deleting takes `name`. The two
  // aren't interchangeable, although both stand for the label of the saved address.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} se eliminó.`,
  saved_addresses_none: 'Todavía no has guardado una dirección para esta cripto.',
  saved_address_code: 'Para guardar la dirección, escribe el código de tu app de autenticación',
  saved_address_wrong_code: 'Ese código no es correcto, así que la dirección no se guardó.',
  saved_address_failed:
    'No pudimos guardar la dirección. Esto no afecta a las criptos que estás enviando. Ve a Ajustes > Direcciones guardadas para revisarlo.',
  saved_address_coin: 'Cripto',
  saved_address_choose_coin: 'Elige una cripto',
  saved_address_name: 'Nombre',
  saved_address_name_example: 'Por ejemplo, Mi otra cartera',
  saved_address_tag_info: '¿Te dieron un tag o memo con la dirección? Escríbelo aquí, o tus criptos pueden perderse.',
  saved_address_delete: '¿Eliminar esta dirección?',
  // The second sentence promises that coins already on their way still arrive, so deleting may
  // only affect the list and must leave pending withdrawals alone.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} ya no estará en tu lista. Las criptos que ya están en camino llegarán igual.`,
  saved_address_every_coin: 'Todas las criptos',
  universal_address_title: 'Una dirección para todas las criptos de su red',
  universal_address_content:
    'Encontrarás esta dirección para todas las criptos de su red. Antes de enviar una cripto, asegúrate de que ahí se pueda recibir.',
  withdrawal_whitelist: 'Retirar solo a direcciones guardadas',
  withdrawal_whitelist_on:
    'Con esto activado, solo puedes retirar criptos a tus direcciones guardadas y no puedes enviar regalos.',
  withdrawal_whitelist_off: 'Con esto desactivado, tus criptos pueden ir a cualquier dirección.',
  withdrawal_whitelist_reason:
    'Con esto activado, ni siquiera alguien que entre en tu cuenta podrá enviar tus criptos a una dirección suya.',
  withdrawal_whitelist_more: '¿Qué cambia?',
  withdrawal_whitelist_setting_notice_title: 'Cuando está activado:',
  withdrawal_whitelist_setting_notice_message_1: 'Solo puedes retirar criptos a tus direcciones guardadas.',
  withdrawal_whitelist_setting_notice_message_2:
    'Durante las 24 horas siguientes a guardar una dirección nueva, no puedes retirar ni enviar dinero ni criptos.',

  // History
  coin_wallet_deposit: 'Depósitos',
  coin_wallet_withdrawal: 'Retiros',
  coin_withdrawal: 'Retiros',
  coin_gift: 'Regalos',
  changes: 'Movimientos',
  latest_deposits_and_withdrawals: 'Entradas y salidas',
  no_changes: 'Todavía no hay movimientos',
  // The format is a node, so it can be an element as well as plain text, and the result is JSX and
  // not a string. It can't be used where text is required, such as in an attribute. The space
  // before the brace is kept because both are on the same line; moving the brace to a new line
  // would drop it and join "en" to the format.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Todo en {downloadType}</VText>,
  // Narrower counterpart of download_all_withdrawals, limited to completed withdrawals. The line
  // breaks around VText are just layout and add no space to the text.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Solo lo completado, en {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Tardó:',
  withdrawal_processing_time: 'Tiempo transcurrido:',
  no_coin_withdrawals: 'Todavía no hay retiros',
  no_coin_gifts: 'Todavía no hay regalos',
  // The receiver is shown whole: a long address is not shortened here, so any trimming has to
  // happen before the call.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Para ${receiver}`,
  history_file_requested: 'Te estamos enviando el archivo por correo.',
  history_change_account: 'Cambiar cuenta',
  fiat_deposit_ownership_proof_dialog_title: 'Demostrar que esta cuenta es tuya',
  fiat_deposit_ownership_proof_instruction:
    'Graba un video corto de la app de tu banco donde se vean tu nombre y este pago.',
  add_ownership_proof_success_notice:
    'Recibimos tu video y lo estamos revisando. Puedes seguirlo en la página de tu depósito.',
  transaction_trade_operation: 'Operación P2P',
  transaction_fiat_withdrawal_operation: 'Retiro',
  transaction_deposit_fiat_operation: 'Depósito',
  transaction_trade_brought: 'Ingresó a tu cartera',
  transaction_coin_withdrawal_operation: 'Retiro de criptos',
  transaction_coin_deposit_operation: 'Depósito de criptos',
  transaction_coin_gift_operation: 'Regalo de criptos',
  transaction_amm_order_operation: 'Swap',
  transaction_instant_order_operation: 'Swap',
  transaction_limit_order_operation: 'Swap a tu precio',
  transaction_add_liquidity_operation: 'Agregado a un pool',
  transaction_remove_liquidity_operation: 'Retirado de un pool',
  transaction_lending_supply_operation: 'Prestado al fondo',
  transaction_lending_borrow_operation: 'Préstamo recibido del fondo',
  transaction_lending_withdraw_operation: 'Retirado del fondo de préstamos',
  transaction_lending_repay_operation: 'Pago de préstamo',
  transaction_open_investment_operation: 'Inversión abierta',
  transaction_close_investment_operation: 'Inversión cerrada',
  transaction_earn_deposit_operation: 'Aporte a un fondo',
  transaction_earn_withdrawal_operation: 'Retiro de un fondo',
  transaction_came_back: 'De vuelta en tu cartera',
  transaction_fixed_loan_operation: 'Préstamo',
  transaction_fixed_loan_collateral_operation: 'Garantía de un préstamo',
  transaction_fixed_loan_repayment_operation: 'Pago de préstamo',
  transaction_fixed_loan_liquidation_operation: 'Garantía vendida',
  transaction_agency_bonus_operation: 'Bono de agente',
  transaction_cashback_operation: 'Cashback',
  transaction_nft_purchase_operation: 'NFT comprados',
  transaction_mining_operation: 'KOVRA minados',
  transaction_mission_operation: 'Misión',
  transaction_referral_reward_operation: 'Recompensa por una invitación',
  transaction_lae_course_operation: 'Recompensa de un curso',
  transaction_lae_credit_operation: 'Puntos cambiados',
  received_charge: 'Pago recibido',
  paid_charge: 'Pago enviado',

  // Fees
  fees_of_trade: 'Comisión de una operación',
  fees_in_price: 'Los precios que ves ya la incluyen.',
  fees_swap_at_market_price: 'Swap a precio de mercado',
  fees_swap_at_own_price: 'Swap a tu precio',
  fees_swap_note: 'Ves la comisión antes de confirmar un swap.',
  fees_minimum: 'Mínimo',
  fees_none: 'Gratis',
  deposit_or_withdraw_coin: 'Depositar o retirar criptos',
  deposit_or_withdraw_fiat: 'Depositar o retirar –',
  deposit_fee_each_coin: 'Comisiones de depósito',
  withdrawal_fee_each_coin: 'Comisiones de retiro',
  withdraw_fee: 'Comisión de retiro',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Las comisiones dependen de cuánta actividad tiene cada red.',
  // The key is `fiat`, not `currency` as in the entries of the next section. The text speaks of
  // the bank's own fee, which comes on top of any deposit fee listed beside it.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Tu banco puede cobrarte su propia comisión por enviar ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Depositar ${currency}`,
  // The value can be a code such as NGN, giving "Retirar NGN". The same verb is used for coins in
  // withdraw_coin_title, so the currency is what tells the two titles apart.
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Retirar ${currency}`,
  // The sentence names the currency before the country, the reverse of the parameter list; this
  // does no harm because values are matched by key. The country follows "en", so a name that takes
  // an article must include it, as in "los Países Bajos".
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `La cartera en ${currency} todavía no está disponible en ${country}.`,
  // Describes a temporary state and so suggests trying later. fiat_account_unsupported gives no
  // such advice, since waiting a little doesn't change what a country offers; swapping the two
  // would send people back in vain.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `No puedes depositar ${currency} en este momento. Inténtalo más tarde.`,
  link_account_unsuccessfully: 'No pudimos vincular tu cuenta bancaria. Inténtalo de nuevo.',
  link_account_declined: 'Esta cuenta bancaria no quedó vinculada. Puedes vincularla cuando quieras.',
  // The verb is part of the text, so buying and selling each need an entry of their own. "Ya" says
  // that it is possible from now on, which fits the moment something has just been unlocked.
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Ya puedes comprar ${currency}.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Ya puedes vender ${currency}.`,
  go_to_buy_and_sell: 'Ir al mercado',
  express_continue: 'Continuar tu compra',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Tienes ${balance} ${currency} disponibles. Escribe ese monto o menos.`,
  // For an empty balance. The general amount_exceeds_balance would read "Tienes 0 USDT
  // disponibles. Escribe ese monto o menos.", which asks for an amount nobody can enter.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `No tienes ${currency} disponibles.`,
  // For a balance that exists but is below the minimum withdrawal. No currency is passed, unlike
  // in amount_exceeds_balance, so both values carry their unit: "5 USDT" and "10 USDT" give
  // "Tienes 5 USDT disponibles. El retiro mínimo es de 10 USDT."
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Tienes ${balance} disponibles. El retiro mínimo es de ${minimum}.`,
  // The limit itself is allowed: with "10 USDT", exactly 10 passes. Use it with a check that
  // accepts equality, or the person will type the suggested amount and be refused again.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Escribe ${minimum} o más.`,
  // Strict version of the entry above: with "10 USDT", exactly 10 is still too little and 10.01 is
  // enough. The wording must match the comparison made by the form.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Escribe más de ${minimum}.`,
  // Upper limit, itself included: with "100 USDT", exactly 100 passes. The unit comes within the
  // value.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Escribe ${maximum} o menos.`,
  // The limit applies to what the amount is worth, not to the number typed. One currency is
  // printed after both figures, so they must be converted to it first: minimum "10", currentValue
  // "7.5" and currency "USD" give "Escribe un monto que valga 10 USD o más. El tuyo vale 7.5 USD."
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Escribe un monto que valga ${minimum} ${currency} o más. El tuyo vale ${currentValue} ${currency}.`,
  // Takes the same values as the entry above but opens with "Para un swap", so it would mislead in
  // any other form. "Al menos" counts a worth equal to the minimum as enough.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Para un swap, escribe un monto que valga al menos ${minimum} ${currency}. El tuyo vale ${currentValue} ${currency}.`,
  // The opposite bound, with `maximum` in place of `minimum` and the limit itself allowed. With a
  // maximum of 500 USD and an amount worth 620 USD, the person sees both figures and can judge how
  // far to go down.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Escribe un monto que valga ${maximum} ${currency} o menos. El tuyo vale ${currentValue} ${currency}.`,
  // Judges the total of an order or form, not a single amount, and is strict: with a minimum of
  // "$10", a total of exactly $10 isn't enough. There is no currency key, so both values need
  // their symbol or code.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `El total debe ser mayor que ${formatted_minimum_value}. Ahora es ${formatted_current_value}.`,
  // The currency appears twice: as what is lacking and as what to swap into. It therefore fits
  // just where swapping another coin for it is possible; insufficient_coin_balance states the same
  // shortage without that advice.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `No tienes suficientes ${currency} disponibles. Cambia antes otra cripto por ${currency}.`,
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `No tienes suficientes ${currency} disponibles.`,
  // Label for an amount field. The key is `coinName`, unlike the `coin` and `currency` used
  // elsewhere, and the name follows "de" without an article.
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Cantidad de ${coinName}`,

  input_invalid_format: 'Esto no parece correcto. Revísalo e inténtalo de nuevo.',
};
