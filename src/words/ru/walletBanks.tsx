/*
 * Gives the Russian words for linking a bank account, from choosing the bank, through the state of
 * the consent, to renewing or ending it. Entries that need no value are plain strings. The others
 * are functions that take one object and return a string or, where part of the text is bold, a
 * tree of VText. The table only words a state: which state applies, and how a date or name is
 * written, is settled before a value gets here. The type-only import of the English table gives
 * this one its shape and is gone once compiled, so it loads nothing.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'Выберите в своём объявлении привязанный банковский счёт, и мы передадим криптовалюту за вас, как только банк сообщит об оплате. По другим объявлениям вы передаёте её сами.',
  p2p_banking_none: 'Вы ещё не привязали банковский счёт.',
  p2p_banking_no_invitation_message: 'Пока вы не можете привязать банковский счёт.',
  p2p_banking_not_found_title: 'Не удалось найти этот банковский счёт. Возможно, он больше не привязан.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Выберите свой банк. Он задаст вопросы на своей странице. Вход в банк – только там и никогда здесь.',
  p2p_banking_we_see: 'Мы видим входящие платежи: сумму, время, назначение и отправителя.',
  p2p_banking_we_cannot: 'Мы не можем переводить деньги, что-либо менять или видеть ваш баланс.',
  p2p_banking_it_ends: 'Доступ закончится через 90 дней или когда вы захотите.',
  // The name goes in as given, with no Russian case ending: "Bank A" gives "Продолжить в Bank A".
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Продолжить в ${bankName}`,
  p2p_banking_all_linked: 'Сейчас нет других банков, которые можно привязать.',

  // How an account stands
  p2p_banking_verification_status: 'Статус',
  p2p_banking_account_being_verification: 'Проверяется',
  p2p_banking_account_pending_verification: 'Ждём вашего согласия',
  p2p_banking_account_succeed_verification: 'Привязан',
  p2p_banking_account_failed_verification: 'Не привязан',
  p2p_banking_consent_ended: 'Согласие закончилось',
  p2p_banking_account_number: 'Номер счёта',
  p2p_banking_account_holder: 'Владелец счёта',
  p2p_banking_consent_until: 'Согласие действует до',
  p2p_banking_not_answered: 'Ваш банк ещё не сообщил нам о вашем разрешении. Продолжите там или начните заново.',
  p2p_banking_ended: 'Ваше согласие закончилось. Объявления с оплатой на этот счёт закрыты, пока вы его не продлите.',
  // The colon lets the date stand in its basic form, so "5 мая" and "05.05" both read correctly
  // without being bent to fit the sentence.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Ваше согласие заканчивается: ${date}. Продлите его, и мы будем и дальше автоматически передавать криптовалюту за вас.`,

  // What can be done with it
  p2p_banking_renew: 'Продлить согласие',
  p2p_banking_withdraw: 'Отозвать согласие',
  p2p_banking_remove: 'Удалить этот счёт',
  p2p_banking_withdraw_effect:
    'Согласие закончится сразу. Объявления с оплатой на этот счёт закроются, а криптовалюту в открытых сделках вы будете передавать сами.',
  auto_bank_accounts_notice_deleting_success: 'Готово. Ваш банк больше не сообщает нам о платежах.',
  // The four asterisks are fixed text, so pass the last digits alone: 1234 shows as ****1234,
  // while a full number would be shown in full. The non-breaking space keeps the closing word on
  // the same line as the digits.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Ваш счёт в <VText bold>{bankName}</VText> <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;привязан.
    </VText>
  ),
  // The explanation comes after a full stop, so it has to be a sentence of its own, with its own
  // capital and stop. If it is empty, the text still ends properly after the bank's name.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Не удалось привязать ваш счёт в <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
