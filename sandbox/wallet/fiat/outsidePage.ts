import { asText } from '../../../site/template';

interface OutsidePage {
  title: string;
  text?: string;
  /** What the page was told, by name. */
  facts?: Record<string, string>;
  /** It may be shown in a frame, and what is chosen leads the whole window on. */
  isFramed?: boolean;
  /** A choice that changes something is sent; the others just lead on. */
  choices: { text: string; address: string; isSent?: boolean }[];
}

/** The page of a bank or another company, on which its customer says yes, or no. */
export const outsidePage = ({ title, text = '', facts = {}, isFramed, choices }: OutsidePage) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${asText(title)}</title>${isFramed ? '<base target="_top">' : ''}
<style>
body{margin:0 auto;max-width:420px;padding:16px;font:14px/20px system-ui,sans-serif;color:#2F2839}
h1{margin:0 0 12px;font-size:20px;line-height:28px}
a,button{display:block;box-sizing:border-box;width:100%;margin-bottom:8px;padding:14px;border:1px solid #DFDBE5;border-radius:4px;background:#fff;color:inherit;font:inherit;text-align:left;text-decoration:none;cursor:pointer}
dl{display:grid;grid-template-columns:auto 1fr;gap:0 12px;font-size:12px;overflow-wrap:anywhere}
dt{color:#6E6779}
dd{margin:0}
</style>
<h1>${asText(title)}</h1>
<p>${asText(text)}</p>
<dl>${Object.entries(facts).map(drawFact).join('')}</dl>
${choices.map(drawChoice).join('\n')}
`;

const drawFact = ([name, value]: [string, string]) => `<dt>${asText(name)}</dt><dd>${asText(value)}</dd>`;

const drawChoice = ({ text, address, isSent }: OutsidePage['choices'][number]) =>
  isSent
    ? `<form method="post" enctype="text/plain" action="${asText(address)}"><button>${asText(text)}</button></form>`
    : `<a href="${asText(address)}">${asText(text)}</a>`;
