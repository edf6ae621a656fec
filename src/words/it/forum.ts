/*
 * Supplies the Italian wording for the forum, its comments, the article form and the search as one
 * flat constant. The entries are fixed strings, apart from three functions that take an object of
 * named values and build a sentence with a template literal. The constant is typed against the
 * English table of the same name, so the two tables belong together when a key or a placeholder
 * changes. Both imports are type imports and vanish on compilation, so nothing here loads the
 * English texts at run time. The functions keep no state and can be called in any order.
 */
import type { Translated, Values } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/** What people write and read, and the search for all of it. */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Notizie',
  forum_knowledge_tab: 'Impara',
  forum_discussion_tab: 'Discussioni',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Comunicazioni',
  forum_game_tab: 'Giochi',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Distributori',

  // The front page
  post_series_list_title: 'Serie',
  no_series_available: 'Ancora nessuna serie.',
  articles: 'Articoli',
  posts: 'Articoli',
  top_post: 'I più letti',
  submit_an_article: 'Scrivi un articolo',
  fendara_hero_head: 'Inizia qui',
  fendara_hero_description: 'Brevi lezioni sulle cripto, dal primo acquisto alla prima conversione.',
  fendara_basic: 'Per chi inizia',
  fendara_series_intermediate: 'Per chi conosce le basi',
  fendara_advance: 'Per chi ha esperienza',
  fendara_zorv_feature: 'Cosa puoi fare qui',
  forum_no_posts: 'Ancora niente qui.',
  fendara_sub_hero_head: 'Perché imparare qui',
  fendara_sub_hero_description: "Scriviamo per chi ha poco tempo e nessuna voglia di giocare d'azzardo.",
  fendara_sub_hero_title_one: 'Tre minuti ciascuna',
  fendara_sub_hero_description_one: 'Una lezione risponde a una domanda, in parole semplici.',
  fendara_sub_hero_title_two: 'Nessun consiglio su cosa comprare',
  fendara_sub_hero_description_two: 'Qui nessuno ti dice quale cripto salirà. Nessuno lo sa.',
  fendara_sub_hero_title_three: 'Fatte per provare',
  fendara_sub_hero_description_three:
    'La maggior parte delle lezioni finisce con un passo da provare con un piccolo importo.',
  fendara_complete_title: 'Scopri cosa ricordi',
  fendara_complete_description:
    'Brevi enigmi su quello che dicono le lezioni. Non si vince nulla, tranne quello che tieni a mente.',
  fendara_take_quiz: 'Tutti gli enigmi',
  get_started: 'Inizia',
  videos: 'Video',

  // A post
  post_getting_error: 'Non siamo riusciti a caricare questo articolo.',
  post_gone: "Questo articolo non c'è",
  post_gone_newest: 'Articoli più recenti',
  home_page: 'Forum',
  posted_by: 'Di:',
  likes: 'Mi piace',
  forum_like: 'Metti mi piace',
  forum_unlike: 'Togli mi piace',
  related_posts: 'Leggi anche',
  share_post: 'Condividi questo articolo',
  sign_in: 'Accedi.',
  get_link_to_share: 'Così ottieni un tuo link da condividere.',
  upload_sharing_proof: "Mostraci dove l'hai condiviso",

  // Comments
  comments: 'Commenti',
  login_to_comment: 'Accedi per commentare',
  load_more_comments: 'Mostra altri commenti',
  report: 'Segnala',
  report_post_comment_title: 'Segnala questo commento',
  comment_new: 'Scrivi un commento',
  comment_send: 'Invia',
  comment_answer: 'Rispondi',
  // The name goes in unchanged after "a", so "marta" gives "Rispondi a marta". There is no
  // fallback for an empty name, which would leave the phrase ending in "a". The entry above it,
  // comment_answer, is the wording that needs no name.
  comment_answer_to: ({ username }: Values<'username'>) => `Rispondi a ${username}`,
  comment_pending: "Finché non l'abbiamo letto, lo vedi solo tu.",
  comment_reported: "Grazie. Daremo un'occhiata a questo commento.",
  sharing_proof_address: "L'indirizzo del tuo post",
  sharing_proof_sent: "Grazie. Daremo un'occhiata.",

  // Writing an article
  submit_post_field_title: 'Titolo',
  submit_post_field_title_placeholder: 'Di cosa parla?',
  submit_post_field_content: 'Il tuo articolo',
  submit_post_field_cover_image: 'Immagine di copertina',
  submit_post_send: 'Invia articolo',
  // The length is the smallest one accepted, because "o più" includes the number itself: 10 gives
  // "Scrivi 10 lettere o più.", so a title of exactly 10 has to pass the check that shows this.
  // The search hint, search_what, writes its minimum of two as a word instead, so that one must be
  // edited by hand if the limit changes.
  submit_post_short_title: ({ length }: Values<'length'>) => `Scrivi ${length} lettere o più.`,
  submit_post_success: 'Abbiamo ricevuto il tuo articolo.',
  submit_post_sent: 'Ora leggiamo il tuo articolo',
  submit_post_sent_note:
    'Quando sarà pubblicato riceverai una notifica, e tutti potranno leggerlo fra le discussioni del forum.',
  submit_post_to_forum: 'Torna al forum',
  submit_post_another: 'Scrivi un altro articolo',

  // Search
  search_everything: 'Cerca cripto e articoli',
  search_what: 'Scrivi due lettere o più: il nome di una cripto, o di cosa vuoi leggere.',
  search_p2p_note: 'Scambia con altre persone. Il prezzo è quello che chiedono per una unità.',
  search_swap_note: 'Converti quello che hai nel wallet. Il prezzo è quello che ricevi per una unità.',
  search_express_note: 'Compra da Vantorix o vendi a noi, in un solo passo.',
  // Repeats the search words exactly as passed, between straight double quotes. Those quotes need
  // no escaping because backticks delimit the string. The result is plain text and not markup.
  search_found_nothing: ({ text }: Values<'text'>) => `Non abbiamo trovato nulla per "${text}". Prova un'altra parola.`,
  posts_have_title_of: 'Articoli su',
};
