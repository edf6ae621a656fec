export interface Values {
  [name: string]: string | Values[];
}

const marks: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** A text as it has to stand in a page, so that nothing in it is taken for a part of the page. */
export const asText = (text: string) => text.replace(/[&<>"']/g, mark => marks[mark] as string);

/**
 * Fills a template: `{{name}}` becomes a value, always as text, and what stands between `<!--each name-->` and
 * `<!--end-->` comes once for each item of a list.
 */
export const fillTemplate = (template: string, values: Values): string =>
  template.replace(/<!--each (\w+)-->([\s\S]*?)<!--end-->|\{\{(\w+)\}\}/g, (_, list, part, name) => {
    const value = values[list ?? name] ?? '';
    return typeof value === 'string' ? asText(value) : value.map(item => fillTemplate(part, item)).join('');
  });
