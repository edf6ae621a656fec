import { asText } from '../../site/template';

interface SitePage {
  /** Of the whole page; texts that are `said` come in the reader's own. */
  language?: string;
  title: string;
  paragraphs: string[];
  picture?: string;
}

/** A page with a few words, of a site beside the exchange. */
export const sitePage = ({ language, title, paragraphs, picture }: SitePage) => `<!doctype html>
<html${language ? ` lang="${language}"` : ''}><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${asText(title)}</title>
<style>
body{max-width:640px;margin:0 auto;padding:32px 16px;font:17px/28px system-ui,sans-serif;color:#1D1627}
h1{font-size:32px;line-height:40px}
img{display:block;width:100%;max-width:320px;border-radius:4px}
</style><h1>${asText(title)}</h1>${picture ? `<img src="${picture}" alt="">` : ''}${paragraphs.map(text => `<p>${asText(text)}</p>`).join('')}`;
