/** For a page whose text is still on its way: what the server drew can be read until the returned function is called. */
export function keepArticle() {
  const article = document.querySelector<HTMLElement>('#article');
  if (article) article.dataset.kept = '';
  return () => article?.remove();
}
