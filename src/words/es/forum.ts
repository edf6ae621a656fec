/*
 * Supplies the Spanish wording for the forum: its tabs, front page, posts, comments, article form
 * and search. Most entries are fixed strings; the few functions take one object and put a name, a
 * length or a search text into a sentence. The wording follows a piece of writing from form to
 * publication, telling its author that it was received, that it will be read first, and when
 * others can see it. The imports are types only, so nothing else is loaded with this table.
 */
import type { Translated, Values } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/**
 * Some texts state how the forum behaves and must change along with it. A new comment is visible
 * only to its writer until it has been read, and an article is published after reading, with a
 * notification to its author. The search notes also give "price" different meanings: among people
 * it is what they ask for one unit, while in a swap it is what the reader receives for one.
 */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Noticias',
  forum_knowledge_tab: 'Aprender',
  forum_discussion_tab: 'Conversaciones',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Comunicados',
  forum_game_tab: 'Juegos',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Distribuidores',

  // The front page
  post_series_list_title: 'Series',
  no_series_available: 'Todavía no hay series.',
  articles: 'Artículos',
  posts: 'Publicaciones',
  top_post: 'Más leídos',
  submit_an_article: 'Escribir un artículo',
  fendara_hero_head: 'Empieza aquí',
  fendara_hero_description: 'Lecciones cortas sobre criptos, desde tu primera compra hasta tu primer swap.',
  fendara_basic: 'Para principiantes',
  fendara_series_intermediate: 'Para quienes conocen lo básico',
  fendara_advance: 'Para usuarios con experiencia',
  fendara_zorv_feature: 'Lo que puedes hacer aquí',
  forum_no_posts: 'Todavía no hay nada aquí.',
  fendara_sub_hero_head: 'Por qué aprender aquí',
  fendara_sub_hero_description: 'Escribimos para quienes tienen poco tiempo y no quieren apostar.',
  fendara_sub_hero_title_one: 'Tres minutos cada una',
  fendara_sub_hero_description_one: 'Cada lección responde una pregunta, en palabras sencillas.',
  fendara_sub_hero_title_two: 'Sin consejos de compra',
  fendara_sub_hero_description_two: 'Aquí nadie te dice qué cripto va a subir. Nadie lo sabe.',
  fendara_sub_hero_title_three: 'Hechas para practicar',
  fendara_sub_hero_description_three:
    'La mayoría de las lecciones termina con un paso que puedes probar con un monto pequeño.',
  fendara_complete_title: 'Mira lo que recuerdas',
  fendara_complete_description:
    'Acertijos cortos sobre lo que dicen las lecciones. No se gana nada más que lo que aprendes.',
  fendara_take_quiz: 'Todos los acertijos',
  get_started: 'Empezar',
  videos: 'Videos',

  // A post
  post_getting_error: 'No pudimos cargar esta publicación.',
  post_gone: 'Esta publicación no está aquí',
  post_gone_newest: 'Publicaciones más recientes',
  home_page: 'Foro',
  posted_by: 'Autor:',
  likes: 'Me gusta',
  forum_like: 'Me gusta esta publicación',
  forum_unlike: 'Quitar tu me gusta',
  related_posts: 'Leer después',
  share_post: 'Compartir esta publicación',
  sign_in: 'Inicia sesión.',
  get_link_to_share: 'Así obtienes tu propio enlace para compartir.',
  upload_sharing_proof: 'Muéstranos dónde la compartiste',

  // Comments
  comments: 'Comentarios',
  login_to_comment: 'Inicia sesión para comentar',
  load_more_comments: 'Ver más comentarios',
  report: 'Reportar',
  report_post_comment_title: 'Reportar este comentario',
  comment_new: 'Escribir un comentario',
  comment_send: 'Enviar',
  comment_answer: 'Responder',
  // Names the writer of the comment being answered: 'ana' gives "Responder a ana". The plain
  // comment_answer serves where no name is needed.
  comment_answer_to: ({ username }: Values<'username'>) => `Responder a ${username}`,
  comment_pending: 'Solo tú puedes ver esto hasta que lo hayamos leído.',
  comment_reported: 'Gracias. Revisaremos este comentario.',
  sharing_proof_address: 'La dirección de tu publicación',
  sharing_proof_sent: 'Gracias. La revisaremos.',

  // Writing an article
  submit_post_field_title: 'Título',
  submit_post_field_title_placeholder: '¿De qué trata?',
  submit_post_field_content: 'Tu artículo',
  submit_post_field_cover_image: 'Imagen de portada',
  submit_post_send: 'Enviar artículo',
  // The value is the required minimum, not the length typed so far. If 10 letters are needed and
  // the title has 4, pass 10 to get "Escribe 10 letras o más."
  submit_post_short_title: ({ length }: Values<'length'>) => `Escribe ${length} letras o más.`,
  submit_post_success: 'Recibimos tu artículo.',
  submit_post_sent: 'Ahora leeremos tu artículo',
  submit_post_sent_note:
    'Cuando esté publicado, recibirás una notificación y todos podrán leerlo entre las conversaciones del foro.',
  submit_post_to_forum: 'Volver al foro',
  submit_post_another: 'Escribir otro artículo',

  // Search
  search_everything: 'Buscar criptos y publicaciones',
  search_what: 'Escribe dos letras o más: el nombre de una cripto o sobre qué quieres leer.',
  search_p2p_note: 'Opera con otras personas. El precio es lo que piden por una unidad.',
  search_swap_note: 'Cambia lo que tienes en tu cartera. El precio es lo que recibes por una unidad.',
  search_express_note: 'Compra a Vantorix o véndenos, en un solo paso.',
  // Repeats the search text between double quotes, exactly as passed, with no trimming or
  // shortening here. Searching for 'luna' gives: No encontramos nada para "luna". An empty text
  // would leave a bare pair of quotes, so use this only after a real search; search_what covers
  // the time before one.
  search_found_nothing: ({ text }: Values<'text'>) => `No encontramos nada para "${text}". Prueba con otra palabra.`,
  posts_have_title_of: 'Publicaciones sobre',
};
