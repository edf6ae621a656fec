/*
 * Holds the Indonesian wording for the forum and the search beside it, from tabs and lessons to
 * comments, shared posts and sent articles. Fixed wording is a plain string; a sentence that needs
 * a value is a function that takes it by name and returns the finished string. Nothing here keeps
 * state or runs on load, so the order of the keys is for readers alone. The English table gives
 * the shape and is imported for its type only, so its text is not pulled in at run time, and keys
 * and parameter names have to agree between the two.
 */
import type { Translated, Values } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/** What people write and read, and the search for all of it. */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Berita',
  forum_knowledge_tab: 'Belajar',
  forum_discussion_tab: 'Diskusi',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Pengumuman',
  forum_game_tab: 'Permainan',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Distributor',

  // The front page
  post_series_list_title: 'Seri',
  no_series_available: 'Belum ada seri.',
  articles: 'Artikel',
  posts: 'Artikel',
  top_post: 'Paling banyak dibaca',
  submit_an_article: 'Tulis artikel',
  fendara_hero_head: 'Mulai di sini',
  fendara_hero_description: 'Pelajaran singkat tentang koin, dari pembelian pertama sampai penukaran pertama Anda.',
  fendara_basic: 'Untuk pemula',
  fendara_series_intermediate: 'Untuk yang sudah tahu dasarnya',
  fendara_advance: 'Untuk yang berpengalaman',
  fendara_zorv_feature: 'Yang bisa Anda lakukan di sini',
  forum_no_posts: 'Belum ada apa-apa di sini.',
  fendara_sub_hero_head: 'Mengapa belajar di sini',
  fendara_sub_hero_description: 'Kami menulis untuk orang yang waktunya sedikit dan tidak ingin berjudi.',
  fendara_sub_hero_title_one: 'Tiga menit per pelajaran',
  fendara_sub_hero_description_one: 'Satu pelajaran menjawab satu pertanyaan, dengan bahasa sehari-hari.',
  fendara_sub_hero_title_two: 'Tanpa ajakan membeli',
  fendara_sub_hero_description_two:
    'Tidak ada yang memberi tahu Anda koin mana yang akan naik. Memang tidak ada yang tahu.',
  fendara_sub_hero_title_three: 'Langsung bisa dicoba',
  fendara_sub_hero_description_three:
    'Sebagian besar pelajaran ditutup dengan langkah yang bisa Anda coba dengan jumlah kecil.',
  fendara_complete_title: 'Uji ingatan Anda',
  fendara_complete_description:
    'Teka-teki singkat dari isi pelajaran. Tidak ada hadiahnya, selain pengetahuan yang Anda ingat.',
  fendara_take_quiz: 'Semua teka-teki',
  get_started: 'Mulai',
  videos: 'Video',

  // A post
  post_getting_error: 'Artikel ini gagal dimuat.',
  post_gone: 'Artikel ini tidak ada',
  post_gone_newest: 'Artikel terbaru',
  home_page: 'Forum',
  posted_by: 'Penulis:',
  likes: 'Suka',
  forum_like: 'Sukai artikel ini',
  forum_unlike: 'Batal menyukai',
  related_posts: 'Baca juga',
  share_post: 'Bagikan artikel ini',
  sign_in: 'Masuk.',
  get_link_to_share: 'Setelah itu, Anda mendapat tautan sendiri untuk dibagikan.',
  upload_sharing_proof: 'Tunjukkan di mana Anda membagikannya',

  // Comments
  comments: 'Komentar',
  login_to_comment: 'Masuk untuk berkomentar',
  load_more_comments: 'Tampilkan komentar lainnya',
  report: 'Laporkan',
  report_post_comment_title: 'Laporkan komentar ini',
  comment_new: 'Tulis komentar',
  comment_send: 'Kirim',
  comment_answer: 'Balas',
  // The name goes in exactly as given, with no @ or quotes added, so "rina" gives "Balas rina". It
  // serves where the reader must see whose comment gets the answer; comment_answer is the same
  // verb without a name.
  comment_answer_to: ({ username }: Values<'username'>) => `Balas ${username}`,
  comment_pending: 'Hanya Anda yang bisa melihat ini sampai kami selesai membacanya.',
  comment_reported: 'Terima kasih. Kami akan memeriksa komentar ini.',
  sharing_proof_address: 'Alamat unggahan Anda',
  sharing_proof_sent: 'Terima kasih. Kami akan memeriksanya.',

  // Writing an article
  submit_post_field_title: 'Judul',
  submit_post_field_title_placeholder: 'Tentang apa?',
  submit_post_field_content: 'Artikel Anda',
  submit_post_field_cover_image: 'Gambar sampul',
  submit_post_send: 'Kirim artikel',
  // The number is the smallest length that passes, because "atau lebih" includes it: 10 gives
  // "Tulis 10 huruf atau lebih." and a title of exactly 10 is long enough. Indonesian nouns keep
  // their form after a number, so 1 needs no separate wording.
  submit_post_short_title: ({ length }: Values<'length'>) => `Tulis ${length} huruf atau lebih.`,
  submit_post_success: 'Artikel Anda sudah kami terima.',
  submit_post_sent: 'Selanjutnya, kami membaca artikel Anda',
  submit_post_sent_note:
    'Begitu diterbitkan, Anda mendapat notifikasi, dan semua orang bisa membacanya di bagian diskusi forum.',
  submit_post_to_forum: 'Kembali ke forum',
  submit_post_another: 'Tulis artikel lain',

  // Search
  search_everything: 'Cari koin dan artikel',
  search_what: 'Ketik dua huruf atau lebih: nama koin, atau topik yang ingin Anda baca.',
  search_p2p_note: 'Bertransaksi dengan orang lain. Harganya adalah yang mereka minta untuk satu koin.',
  search_swap_note: 'Tukar isi dompet Anda. Harganya adalah yang Anda dapat untuk satu koin.',
  search_express_note: 'Beli dari Vantorix atau jual kepada kami, dalam satu langkah.',
  // The quotation marks belong to the sentence, so the text comes without its own: btc gives
  // 'Tidak ada hasil untuk "btc". Coba kata lain.' Nothing is trimmed or shortened here, and an
  // empty text would leave a bare pair of quotation marks.
  search_found_nothing: ({ text }: Values<'text'>) => `Tidak ada hasil untuk "${text}". Coba kata lain.`,
  posts_have_title_of: 'Artikel tentang',
};
