import type { UpdateMenuEditsInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { FAVORITES, menuOf, ROOT, sectionsOf } from './menu';

/** What the editor gives a category that it makes. */
const NEW_CATEGORY = {
  immutable: false,
  nestable: true,
  creationType: 'room',
  allowCreate: true,
  visible: true,
  alwaysVisible: false,
};

type Extend = Record<string, { title: string; expand: boolean }>;

/**
 * Takes over a menu that an administrator has rearranged. Administrators see only their own links in it, so the
 * others stay where they are.
 */
export function rearrange({ order, parents, extend }: UpdateMenuEditsInput, context: Context) {
  const { database } = context;
  const categories = extend as Extend;
  const lists: Record<string, string[]> = { ...(parents as Record<string, string[]>), [ROOT]: order };
  // Everybody has favourites of their own.
  delete lists[FAVORITES];
  const seen = menuOf(context).menuItems;
  const sections = sectionsOf(context);
  const placed = new Set(Object.values(lists).flat());

  for (const { id, kind, options } of sections) {
    const isGone = kind === 'Category' && !(id in lists) && id !== FAVORITES && !options.immutable;
    if (isGone) database.run('DELETE FROM menu_sections WHERE id = ?', id);
    // A landing zone has to stand somewhere, or what lands in it would be lost.
    if (kind === 'landingZone' && !placed.has(id)) lists[ROOT]?.push(id);
  }
  for (const [id, children] of Object.entries(lists)) {
    const known = sections.find((section) => section.id === id);
    const all = [...children];
    known?.children.forEach((child, index, before) => {
      // Behind the same neighbour as ever, or first.
      if (!(child in seen) && !placed.has(child))
        all.splice(all.indexOf(before[index - 1] ?? '') + 1, 0, child);
    });
    const { title = '', expand = true } = categories[id] ?? {};
    database.run(
      `INSERT INTO menu_sections (id, title, children, expand, options) VALUES (?, ?, ?, ?, ?)
       ON CONFLICT (id) DO UPDATE SET title = excluded.title, children = excluded.children, expand = excluded.expand`,
      id,
      known?.options.immutable ? known.title : title,
      JSON.stringify(all),
      expand ? 1 : 0,
      JSON.stringify(NEW_CATEGORY),
    );
  }
}

/** Puts a new room at the end of a category that takes new ones. Another category leaves it where new rooms come in. */
export function placeRoom(context: Context, roomId: number, categoryId: string) {
  const category = sectionsOf(context).find(({ id }) => id === categoryId);
  const { allowCreate, creationType } = (category?.options ?? {}) as Partial<typeof NEW_CATEGORY>;
  if (!category || !allowCreate || creationType !== 'room') return;
  const children = JSON.stringify([...category.children, `l${roomId}`]);
  context.database.run('UPDATE menu_sections SET children = ? WHERE id = ?', children, categoryId);
}
