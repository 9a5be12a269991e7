/**
 * Word processors write list items as paragraphs, with the level in the style and a number or bullet at the start of
 * the text. This converts them to lists. Headings keep their numbers as text.
 */
export function makeWordLists(body: HTMLElement) {
  let open: { list: HTMLElement; level: number; kind: string }[] = [];
  let last: Element | null = null;
  /** The number of items of each list, by level. */
  const counts = new Map<string | undefined, number[]>();
  for (const paragraph of body.querySelectorAll<HTMLElement>('[style*="mso-list:"]:not(span, li)')) {
    const style = paragraph.getAttribute('style') ?? '';
    const level = Number(/level(\d+)/.exec(style)?.[1] ?? 1);
    const mark = paragraph.querySelector('[style*="mso-list:Ignore"], [style*="mso-list: Ignore"]');
    const numbering = mark?.textContent.trim() ?? '';
    if (paragraph.matches('h1, h2, h3, h4, h5, h6')) {
      mark?.replaceWith(`${numbering} `);
      continue;
    }
    const kind = /^(\(?\w+[.)]|\d)/.test(numbering) ? 'ol' : 'ul';
    mark?.remove();
    const name = /l\d+/.exec(style)?.[0];
    const count = (counts.get(name) ?? []).slice(0, level + 1);
    count[level] = (count[level] ?? 0) + 1;
    counts.set(name, count);

    // Another paragraph between two items ends the list.
    if (paragraph.previousElementSibling !== last) open = [];
    open = open.filter((entry) => entry.level < level || (entry.level === level && entry.kind === kind));
    let current = open.at(-1);
    if (!current || current.level < level) {
      const list = body.ownerDocument.createElement(kind);
      // The list continues after the paragraph in between, with a number such as "3.", "1.3" or "c)".
      const first = Number(/(\d+)\D*$/.exec(numbering)?.[1]) || count[level];
      if (kind === 'ol' && first > 1) list.setAttribute('start', String(first));
      if (current) (current.list.lastElementChild ?? current.list).append(list);
      else paragraph.before(list);
      current = { list, level, kind };
      open.push(current);
    }
    const item = body.ownerDocument.createElement('li');
    item.append(...paragraph.childNodes);
    current.list.append(item);
    paragraph.remove();
    last = open[0]?.list ?? null;
  }
}
