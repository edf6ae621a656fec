/*
 * Turkish wording for linking a bank account whose incoming payments are reported, so that coins
 * can be handed over automatically. It follows the user from choosing a bank, through the state of
 * the consent, to renewing or withdrawing it. Fixed sentences are plain strings; a sentence with a
 * value in it is a function that returns a string, or JSX where part of it is bold. Values go in
 * exactly as passed, so callers hand over text that is ready to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/**
 * Typed from the English table through a type-only import, which is erased on compiling, so this
 * module pulls in no English text at run time.
 */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'İlanınızda bağlı bir banka hesabı seçin; bankası ödemeyi bildirince coinlerinizi sizin yerinize teslim edelim. Diğer ilanlarınızda coinleri kendiniz teslim edersiniz.',
  p2p_banking_none: 'Henüz banka hesabı bağlamadınız.',
  p2p_banking_no_invitation_message: 'Henüz banka hesabı bağlayamazsınız.',
  p2p_banking_not_found_title: 'Bu banka hesabı bulunamadı. Artık bağlı olmayabilir.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Bankanızı seçin. Onayınızı kendi sayfasında ister. Yalnızca orada giriş yaparsınız, burada asla.',
  p2p_banking_we_see: 'Gelen ödemeleri görürüz: tutar, zaman, açıklama ve gönderen.',
  p2p_banking_we_cannot: 'Para gönderemeyiz, hiçbir şeyi değiştiremeyiz, bakiyenizi göremeyiz.',
  p2p_banking_it_ends: '90 gün sonra veya siz istediğinizde sona erer.',
  // "ile" stands as its own word, so any bank name fits; an attached ending would have to follow
  // the name's last vowel.
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `${bankName} ile devam et`,
  p2p_banking_all_linked: 'Şu anda bağlayabileceğiniz başka banka yok.',

  // How an account stands
  p2p_banking_verification_status: 'Durum',
  p2p_banking_account_being_verification: 'Kontrol ediliyor',
  p2p_banking_account_pending_verification: 'Onayınız bekleniyor',
  p2p_banking_account_succeed_verification: 'Bağlı',
  p2p_banking_account_failed_verification: 'Bağlı değil',
  p2p_banking_consent_ended: 'Onay sona erdi',
  p2p_banking_account_number: 'Hesap numarası',
  p2p_banking_account_holder: 'Hesap sahibi',
  p2p_banking_consent_until: 'Onayınızın bitişi',
  p2p_banking_not_answered:
    'Bankanız, izin verdiğinizi bize henüz bildirmedi. Bankanızda devam edin veya yeniden başlayın.',
  p2p_banking_ended: 'Onayınız sona erdi. Ödemesi bu hesaba yapılan ilanlar, siz onayı yenileyene kadar kapalı.',
  // The date sits after a colon and takes no Turkish case ending, so any date format reads
  // correctly.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Onayınızın bitiş tarihi: ${date}. Yenileyin, coinlerinizi otomatik teslim etmeye devam edelim.`,

  // What can be done with it
  p2p_banking_renew: 'Onayı yenile',
  p2p_banking_withdraw: 'Onayı geri al',
  p2p_banking_remove: 'Bu hesabı kaldır',
  p2p_banking_withdraw_effect:
    'Bu hemen sona erer. Ödemesi bu hesaba yapılan ilanlar kapanır ve açık işlemlerin coinlerini kendiniz teslim edersiniz.',
  auto_bank_accounts_notice_deleting_success: 'Tamam. Bankanız artık bize ödeme bildirmiyor.',
  // The four asterisks are fixed text and the value supplies just the digits after them: "1234"
  // shows as ****1234. A full account number passed here would be shown in full.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      <VText bold>{bankName}</VText>&nbsp;hesabınız <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;bağlandı.
    </VText>
  ),
  // The explanation comes after a full stop, so it has to be a complete sentence of its own.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      <VText bold>{bankName}</VText>&nbsp;hesabınız bağlanamadı. {statusExplanation}
    </VText>
  ),
};
