/*
 * Holds the French wording for the forum: its tabs and front page, reading and sharing posts,
 * comments, writing an article, and search. Most entries are fixed strings, and the few that
 * depend on a username, a minimum length or a search text are functions returning the finished
 * sentence. The texts describe a shared order for contributions: a comment or an article is sent,
 * read by the team, and only then visible to others, so the messages shown after sending say it
 * has been received, not that it is published.
 */
import type { Translated, Values } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/**
 * Keys and wording do not map one to one: articles and posts both read "Articles", and forum_like
 * and likes differ because one names an action and the other labels a count or list. Strings
 * containing an apostrophe use double quotes, so switching them to single quotes would end the
 * string too early unless each apostrophe is escaped.
 */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Actualités',
  forum_knowledge_tab: 'Apprendre',
  forum_discussion_tab: 'Discussions',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Annonces officielles',
  forum_game_tab: 'Jeux',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Distributeurs',

  // The front page
  post_series_list_title: 'Séries',
  no_series_available: 'Pas encore de série.',
  articles: 'Articles',
  posts: 'Articles',
  top_post: 'Les plus lus',
  submit_an_article: 'Écrire un article',
  fendara_hero_head: 'Commencez ici',
  fendara_hero_description: 'De courtes leçons sur les cryptos, de votre premier achat à votre premier swap.',
  fendara_basic: 'Pour les débutants',
  fendara_series_intermediate: 'Pour qui connaît les bases',
  fendara_advance: 'Pour les habitués',
  fendara_zorv_feature: 'Ce que vous pouvez faire ici',
  forum_no_posts: 'Rien ici pour le moment.',
  fendara_sub_hero_head: 'Pourquoi apprendre ici',
  fendara_sub_hero_description: "Nous écrivons pour ceux qui ont peu de temps et aucune envie de jouer leur argent.",
  fendara_sub_hero_title_one: 'Trois minutes chacune',
  fendara_sub_hero_description_one: 'Une leçon répond à une question, en mots simples.',
  fendara_sub_hero_title_two: "Pas de conseils d'achat",
  fendara_sub_hero_description_two: 'Personne ici ne vous dit quelle crypto va monter. Personne ne le sait.',
  fendara_sub_hero_title_three: 'Faites pour être essayées',
  fendara_sub_hero_description_three:
    'La plupart des leçons finissent par une étape à essayer avec un petit montant.',
  fendara_complete_title: 'Voyez ce que vous avez retenu',
  fendara_complete_description:
    'De courtes énigmes sur les leçons. Rien à gagner, sauf ce que vous gardez en tête.',
  fendara_take_quiz: 'Toutes les énigmes',
  get_started: 'Commencer',
  videos: 'Vidéos',

  // A post
  post_getting_error: 'Impossible de charger cet article.',
  post_gone: "Cet article n'est pas ici",
  post_gone_newest: 'Derniers articles',
  home_page: 'Forum',
  posted_by: 'Par :',
  likes: "J'aime",
  forum_like: 'Aimer cet article',
  forum_unlike: "Ne plus aimer cet article",
  related_posts: 'À lire ensuite',
  share_post: 'Partager cet article',
  sign_in: 'Connectez-vous.',
  get_link_to_share: 'Vous recevrez alors votre propre lien à partager.',
  upload_sharing_proof: "Montrez-nous où vous l'avez partagé",

  // Comments
  comments: 'Commentaires',
  login_to_comment: 'Connectez-vous pour commenter',
  load_more_comments: 'Afficher plus de commentaires',
  report: 'Signaler',
  report_post_comment_title: 'Signaler ce commentaire',
  comment_new: 'Écrire un commentaire',
  comment_send: 'Envoyer',
  comment_answer: 'Répondre',
  // Same wording as sharing_reply_to in the distributors table, but a separate entry, so changing
  // one does not change the other. The value is the username alone: 'mina42' gives "Répondre à
  // mina42".
  comment_answer_to: ({ username }: Values<'username'>) => `Répondre à ${username}`,
  comment_pending: "Vous seul le voyez tant que nous ne l'avons pas lu.",
  comment_reported: 'Merci. Nous allons regarder ce commentaire.',
  sharing_proof_address: "L'adresse de votre publication",
  sharing_proof_sent: 'Merci. Nous allons regarder.',

  // Writing an article
  submit_post_field_title: 'Titre',
  submit_post_field_title_placeholder: 'De quoi parle-t-il ?',
  submit_post_field_content: 'Votre article',
  submit_post_field_cover_image: 'Image de couverture',
  submit_post_send: "Envoyer l'article",
  // The value is the minimum itself, not the number of letters still missing: with a minimum of 10
  // and 4 typed, pass 10 to get "Écrivez au moins 10 lettres."
  submit_post_short_title: ({ length }: Values<'length'>) => `Écrivez au moins ${length} lettres.`,
  submit_post_success: 'Nous avons reçu votre article.',
  submit_post_sent: 'Maintenant, nous lisons votre article',
  submit_post_sent_note:
    "Une fois qu'il sera publié, vous recevrez une notification, et tout le monde pourra le lire parmi les discussions du forum.",
  submit_post_to_forum: 'Retour au forum',
  submit_post_another: 'Écrire un autre article',

  // Search
  search_everything: 'Chercher des cryptos et des articles',
  search_what: "Saisissez au moins deux lettres : le nom d'une crypto, ou le sujet qui vous intéresse.",
  search_p2p_note: "Achetez et vendez entre particuliers. Le prix est celui demandé pour une unité.",
  search_swap_note: 'Échangez ce que contient votre portefeuille. Le prix est ce que vous recevez pour une unité.',
  search_express_note: 'Achetez à Vantorix ou vendez-nous, en une étape.',
  // The searched text is repeated unchanged between straight quotes, which need no escaping inside
  // backticks: 'solv' gives Aucun résultat pour "solv". An empty text would leave an empty pair of
  // quotes, so this entry suits a search that has actually run, while search_what asks for at
  // least two letters beforehand.
  search_found_nothing: ({ text }: Values<'text'>) => `Aucun résultat pour "${text}". Essayez un autre mot.`,
  posts_have_title_of: 'Articles sur',
};
