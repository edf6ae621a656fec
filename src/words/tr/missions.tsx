/*
 * Supplies the Turkish wording for paid missions, from offering one and applying to it through the
 * work, its review and the payment, and closes with texts for job openings. Most entries are plain
 * strings; those that need a name, a number or an address are functions that put it into the
 * sentence, and one builds markup. The status messages come in two sets, one addressed to the
 * person doing the work and one to the person paying, so the same state is told from both sides.
 * The English table is imported as a type, so it shapes this one while compiling and adds nothing
 * at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { missions as english } from '../en/missions';

/**
 * Several entries repeat the same promises and have to agree: a place is taken by starting and not
 * by being chosen, the pay for all places is locked when the mission is offered, and what is not
 * paid out becomes usable again. When one of these rules changes, the offer texts, the status
 * texts and the confirmation questions change together.
 */
export const missions: Translated<typeof english> = {
  // What is asked for
  mission_offer_upload_proof: 'Yapabileceğinizi gösterin',
  mission_offer_uploaded_files: 'Dosyanızı bu görevi veren kişi görür.',
  mission_offer_other_file: 'Yanlış dosya mıydı? Yanıt gelene kadar başka bir dosya gönderebilirsiniz.',
  action_verification_submitted: 'Gönderdik.',
  mission_offer_reviewing_application: 'Başvurunuz okunuyor.',
  mission_offer_approved_application: 'Seçildiniz. Hemen başlayın: Yer ancak başladıktan sonra sizin olur.',
  mission_offer_rejected_application: 'Bu kez seçilmediniz.',
  delete_mission_offer_confirmation:
    'Bu görev silinsin mi? Bunun geri dönüşü yok. Görev için hâlâ kilitli olan para cüzdanınızda yeniden kullanılabilir.',
  no_applicants: 'Burada henüz kimse yok.',
  reject_applicant: 'Reddet',
  approve_applicant: 'Seç',
  applicant_reject_confirmation: 'Bu başvuru reddedilsin mi?',
  applicant_approve_confirmation: 'Görevi başvuran bu kişi yapsın mı?',
  started_mission: 'Başladı',
  not_yet_started_mission: 'Henüz başlamadı',
  view: 'Gör',
  submitting: 'Gönderiliyor',
  reminded: 'Hatırlatıldı',
  remind: 'Hatırlat',
  mission_offer: 'Görev',
  mission_offer_needs_application: 'Önce başvurun',
  mission_offer_places_left: 'Kalan yer',
  mission_offer_full: 'Dolu',
  mission_offer_full_text: 'Bu görevdeki tüm yerler dolu.',
  // Being chosen does not reserve a place, as the approval text above also says, so a chosen
  // applicant can still find the mission full. The last sentence keeps the hope conditional: a
  // freed place goes to whoever starts first.
  mission_offer_full_chosen: ({ requester }: Values<'requester'>) =>
    `${requester} sizi seçti ama başkaları daha hızlıydı: Tüm yerler dolu. Biri vazgeçerse buradan başlayabilirsiniz, yeter ki biri yine sizden hızlı davranmasın.`,
  mission_offer_over: 'Bitti',
  mission_offer_over_text: 'Bu görev sona erdi. Artık kimse başlatamaz.',
  mission_offer_for_you: 'İşiniz kabul edilince bunu alırsınız',
  mission_offer_for_each: 'Yapan herkes bunu alır',
  // Says the money is already locked, which agrees with the confirmation shown when a mission is
  // created. It promises payment on acceptance of the work, not on handing it in.
  mission_offer_money_locked: ({ requester }: Values<'requester'>) =>
    `${requester} bu parayı bizde zaten kilitledi. İşiniz kabul edilir edilmez sizin olur.`,
  mission_offer_by: 'Görevi veren',
  mission_offer_time_for_work: 'İş için süre',
  mission_offer_log_in: 'Katılmak için giriş yapın',
  mission_offer_start: 'Bu göreve başla',
  mission_offer_own_mission: 'Görevinize gidin',
  mission_offer_applicants: 'Yapmak isteyenler',
  uploaded: 'Yüklendi',

  // A mission at work
  mission_requirements: 'Yapılacaklar',
  mission_status: 'Durum',
  deadline_for_work_submission: 'Son teslim',
  mission_cancel_confirmation:
    'Bu görev iptal edilsin mi? Karşılığında hiçbir şey almazsınız ve yeniden başlatamazsınız.',
  confirm_mission_completion: 'Bu iş kabul edilsin mi? Para yapan kişiye geçer ve geri alamazsınız.',
  in_progress: 'Sürüyor',
  changes_requested: 'Değişiklik istendi',
  status_reviewing: 'İnceleniyor',
  status_changes_requested: 'Değişiklik istendi',
  mission_done_by: 'Üstlenen',
  mission_request_review: 'İnceleme iste',
  // A function, because it returns markup and not a string. The button is referred to by its key
  // in this table, so renaming that key means changing it here too, while a new label needs no
  // edit to this sentence. The explicit space is needed because JSX drops whitespace around a line
  // break, and the non-breaking space keeps the following word on the same line as the button.
  mission_request_review_reminder_message: () => (
    <VText>
      Kanıtı yükledikten sonra, görevi verenin işinizi değerlendirip ödemesi için lütfen{' '}
      <ButtonName of="mission_request_review" />
      &nbsp;düğmesine basın.
    </VText>
  ),
  mission_request_changes: 'Değişiklik iste',
  mission_complete: 'Kabul et ve öde',
  mission_cancel: 'Görevi iptal et',
  mission_changes_which: 'Ne değişmeli?',
  mission_accepted_at: 'Kabul edilmiş sayılacağı zaman',
  mission_report: 'Sorun bildir',
  mission_report_reason: 'Ne olduğunu yazın',
  mission_reported: 'Destek ekibimiz bu göreve bakacak ve mesajlarında yanıt verecek.',
  // Whose turn it is, for the one who does the work and for the one who pays
  mission_tasker_in_progress: ({ requester }: Values<'requester'>) =>
    `Aşağıda yazanı yapın ve kanıtınızı mesajlardan ${requester} kullanıcısına gönderin. Sonra süreniz dolmadan inceleme isteyin. Yoksa görev iptal edilir ve hiçbir şey almazsınız.`,
  // The 7 days are written into the text and are not a parameter. The message for the requester in
  // the same state names the same period, so both must change together, along with whatever
  // enforces it.
  mission_tasker_reviewing: ({ requester }: Values<'requester'>) =>
    `${requester} işinize bakıyor. Para bizde kilitli kalır; kimse yanıt vermezse ödemenizi 7 gün sonra alırsınız.`,
  // Repeats the warning from the in-progress message, because asking for changes does not lift the
  // deadline: review must be requested again in time, or the mission is cancelled without pay.
  mission_tasker_changes_requested: ({ requester }: Values<'requester'>) =>
    `${requester} değişiklik istedi. Ne istediğini mesajlarda bulursunuz. Değişiklikleri yapınca süreniz dolmadan inceleme isteyin. Yoksa görev iptal edilir ve hiçbir şey almazsınız.`,
  mission_tasker_completed: 'İşiniz kabul edildi. Para cüzdanınıza geçti.',
  // The name stands at the start without a suffix, since a Turkish ending would have to follow the
  // vowels of a name that isn't known here. With "Deniz" it reads "Deniz üzerinde çalışıyor."
  mission_requester_in_progress: ({ tasker }: Values<'tasker'>) =>
    `${tasker} üzerinde çalışıyor. Kanıtı mesajlarda bulursunuz.`,
  // The counterpart of the tasker's reviewing message, with the same 7 days. It tells the
  // requester that silence counts as acceptance, so that doing nothing is understood as a decision
  // to pay. The name is used twice, as the subject of both sentences.
  mission_requester_reviewing: ({ tasker }: Values<'tasker'>) =>
    `${tasker} bitirdi. Mesajlardaki kanıta bakın, sonra ödeyin veya değişiklik isteyin. 7 gün sonra iş kabul edilmiş sayılır ve ${tasker} ödemesini alır.`,
  // Tells the requester that the next move is not theirs; the deadline is left to the message the
  // tasker sees.
  mission_requester_changes_requested: ({ tasker }: Values<'tasker'>) =>
    `${tasker} istediğiniz değişiklikler üzerinde çalışıyor.`,
  // Reports both acceptance and payment, so it fits once the money has moved. The tasker's version
  // says the same from the receiving side.
  mission_requester_completed: ({ tasker }: Values<'tasker'>) => `İş kabul edildi ve ${tasker} ödemesini aldı.`,
  mission_cancelled: 'Bu görev iptal edildi. Kimseye ödeme yapılmadı.',
  missions_offered: 'Verilen',
  missions_at_work: 'Yapılan',
  missions_none: 'Burada görev yok',
  missions_find: 'Görev bul',
  missions_wip_tab: 'Sürüyor',
  missions_changes_requested_tab: 'Değişiklik istendi',
  missions_reviewing_tab: 'İnceleniyor',
  missions_completed_tab: 'Tamamlandı',
  missions_cancelled_tab: 'İptal edildi',

  // Offering a mission
  missions: 'Görevler',
  filters: 'Filtreler',
  no_mission_offers: 'Burada henüz görev yok.',
  by_countries: 'Ülkeye göre',
  mission_offers_show: 'Göster',
  delete_mission_offer_successfully: 'Göreviniz silindi.',
  title: 'Başlık',
  requirements: 'Ne yapılmalı',
  total_slots: 'Kaç kişi',
  work_submission_in_hour: 'Yapma süresi (saat)',
  require_application_uploading: 'Dosyayla başvurmak gerekiyor mu?',
  deadline_for_starting_mission: 'Son başlama',
  category: 'Kategori',
  create_mission_offer: 'Görev ver',
  mission_offer_create_confirm_message:
    'Tüm yerlerin ücreti cüzdanınızda kilitlenecek. İş için ödenmeyen kısım sonra yeniden kullanılabilir.',
  mission_offer_not_allowed: 'Henüz görev veremezsiniz.',
  create_mission_offer_successfully: 'Göreviniz yayında.',
  mission_offer_update_confirm_message:
    'Bu değişiklikler kaydedilsin mi? Zaten başlamış olanlar için eski şartlar geçerli kalır.',
  update_mission_offer_successfully: 'Değişiklikleriniz kaydedildi.',
  offer_location: 'Ülke',
  leave_blank_to_select_all_countries: 'Tüm ülkeler için boş bırakın',
  mission_offer_title_missing: 'Görevinize bir başlık verin.',
  mission_offer_price_missing: 'Her kişinin ne alacağını girin: en az 0.01\u00a0USDT.',
  mission_offer_slots_missing: 'Kaç kişinin yapabileceğini girin, örneğin 20.',
  // The count is the number of places already taken, and it is itself an acceptable answer: with 3
  // taken the text asks for at least 3, so an offer can shrink to its taken places but no further.
  mission_offer_slots_taken: ({ count }: Values<'count'>) => `En az ${count} girin. Bu kadar yer zaten dolu.`,
  // The lower bound of 1 is fixed in the sentence, while the upper one comes from the caller so
  // that the text can follow the limit really checked. With 72 it asks for a number of hours
  // between 1 and 72.
  mission_offer_hours_missing: ({ most }: Values<'most'>) => `1 ile ${most} arasında bir saat sayısı girin.`,
  mission_offer_deadline_wrong: 'Önümüzdeki 6 ay içinde bir zaman seçin.',
  mission_offer_category_missing: 'Bir kategori seçin.',
  mission_offer_check_fields: 'Bir şey eksik. Yukarıda işaretli alanlara bakın.',
  mission_offer_edit: 'Görevi düzenle',
  mission_offer_save: 'Değişiklikleri kaydet',
  mission_offer_total: 'Cüzdanınızda kilitlenecek',

  // Jobs with us
  no_jobs_available: 'Şu anda kimseyi aramıyoruz.',
  full_time: 'Tam zamanlı',
  remote_working: 'Her yerden',
  apply_now: 'Başvur',
  we_are_also_looking_for: 'Şunları da arıyoruz',
  part_time: 'Yarı zamanlı',
  office_working: 'Ofisimizde',
  careers_see_positions: 'Açık pozisyonları gör',
  careers_how_to_apply: 'Ne yapacağınızı ve nasıl başvuracağınızı okumak için bir iş seçin.',
  careers_other_department: 'Diğer işler',
  // The address ends the sentence after a colon, so it needs no Turkish case ending that could be
  // mistaken for part of it.
  careers_apply_by_email: ({ email }: Values<'email'>) => `Başvurunuz e-postayla şu adrese gider: ${email}.`,
};
