/*
 * Supplies the Portuguese wording of the forum: its tabs and front page, posts with their
 * comments, the form for articles, and the search. Nearly everything is a fixed string; the few
 * functions insert one value from the caller into a sentence and return a string, without checking
 * or formatting it. Some phrases form sequences, such as the notes shown before and after an
 * article is sent, so a change of tone or term in one should be carried to its neighbours.
 */
import type { Translated, Values } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/**
 * The type comes from the English table, so an entry is added or renamed there as well as here.
 * Callers look phrases up by key, which is why a key stays even when its wording has moved on:
 * home_page, for instance, now reads "Fórum".
 */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Notícias',
  forum_knowledge_tab: 'Aprender',
  forum_discussion_tab: 'Conversas',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Comunicados',
  forum_game_tab: 'Jogos',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Distribuidores',

  // The front page
  post_series_list_title: 'Séries',
  no_series_available: 'Nenhuma série ainda.',
  articles: 'Artigos',
  posts: 'Publicações',
  top_post: 'Mais lidas',
  submit_an_article: 'Escrever um artigo',
  fendara_hero_head: 'Comece aqui',
  fendara_hero_description: 'Lições curtas sobre criptos, da primeira compra à primeira conversão.',
  fendara_basic: 'Para iniciantes',
  fendara_series_intermediate: 'Para quem já sabe o básico',
  fendara_advance: 'Para quem tem experiência',
  fendara_zorv_feature: 'O que você pode fazer aqui',
  forum_no_posts: 'Ainda não há nada aqui.',
  fendara_sub_hero_head: 'Por que aprender aqui',
  fendara_sub_hero_description: 'Escrevemos para quem tem pouco tempo e nenhuma vontade de apostar.',
  fendara_sub_hero_title_one: 'Três minutos cada',
  fendara_sub_hero_description_one: 'Cada lição responde a uma pergunta, em palavras simples.',
  fendara_sub_hero_title_two: 'Sem dicas de compra',
  fendara_sub_hero_description_two: 'Ninguém aqui diz qual cripto vai subir. Ninguém sabe.',
  fendara_sub_hero_title_three: 'Feitas para praticar',
  fendara_sub_hero_description_three:
    'A maioria das lições termina com um passo que você pode testar com um valor pequeno.',
  fendara_complete_title: 'Veja o que você lembra',
  fendara_complete_description:
    'Pequenos desafios sobre o que as lições dizem. Não há nada a ganhar além do que você guarda na memória.',
  fendara_take_quiz: 'Todos os desafios',
  get_started: 'Começar',
  videos: 'Vídeos',

  // A post
  post_getting_error: 'Não conseguimos carregar esta publicação.',
  post_gone: 'Esta publicação não está aqui',
  post_gone_newest: 'Publicações mais recentes',
  home_page: 'Fórum',
  posted_by: 'Autor:',
  likes: 'Curtidas',
  forum_like: 'Curtir esta publicação',
  forum_unlike: 'Descurtir',
  related_posts: 'Leia também',
  share_post: 'Compartilhar esta publicação',
  sign_in: 'Entre na sua conta.',
  get_link_to_share: 'Assim você recebe seu próprio link para compartilhar.',
  upload_sharing_proof: 'Mostre onde você compartilhou',

  // Comments
  comments: 'Comentários',
  login_to_comment: 'Entre para comentar',
  load_more_comments: 'Mostrar mais comentários',
  report: 'Denunciar',
  report_post_comment_title: 'Denunciar este comentário',
  comment_new: 'Escreva um comentário',
  comment_send: 'Enviar',
  comment_answer: 'Responder',
  // The form with a name, for a reply aimed at one person; comment_answer is the label without
  // one. The name is inserted as given, with no @ or other mark added.
  comment_answer_to: ({ username }: Values<'username'>) => `Responder a ${username}`,
  comment_pending: 'Só você pode ver isto até nós lermos.',
  comment_reported: 'Obrigado. Vamos olhar este comentário.',
  sharing_proof_address: 'O endereço da sua publicação',
  sharing_proof_sent: 'Obrigado. Vamos dar uma olhada.',

  // Writing an article
  submit_post_field_title: 'Título',
  submit_post_field_title_placeholder: 'Sobre o que é?',
  submit_post_field_content: 'Seu artigo',
  submit_post_field_cover_image: 'Imagem de capa',
  submit_post_send: 'Enviar artigo',
  // The length is the minimum and counts as enough, because the sentence says "ou mais". With 10,
  // a title of 10 passes by this wording and one of 9 does not. Pass the same limit that the form
  // checks.
  submit_post_short_title: ({ length }: Values<'length'>) => `Escreva ${length} letras ou mais.`,
  submit_post_success: 'Recebemos seu artigo.',
  submit_post_sent: 'Agora, lemos seu artigo',
  submit_post_sent_note:
    'Quando ele for publicado, você recebe uma notificação, e todos podem lê-lo nas conversas do fórum.',
  submit_post_to_forum: 'Voltar ao fórum',
  submit_post_another: 'Escrever outro artigo',

  // Search
  search_everything: 'Buscar criptos e publicações',
  search_what: 'Digite duas letras ou mais: o nome de uma cripto ou o assunto que você quer ler.',
  search_p2p_note: 'Negocie com outras pessoas. O preço é o que elas pedem por uma unidade.',
  search_swap_note: 'Converta o que está na sua carteira. O preço é o que você recebe por uma unidade.',
  search_express_note: 'Compre do Vantorix ou venda para nós, em um só passo.',
  // Repeats the search text inside quotation marks so that the reader can spot a typing mistake.
  // An empty text would leave a bare pair of quotes, so this message suits a search that was
  // really made; search_what covers the moment before.
  search_found_nothing: ({ text }: Values<'text'>) => `Não encontramos nada para "${text}". Tente outra palavra.`,
  posts_have_title_of: 'Publicações sobre',
};
