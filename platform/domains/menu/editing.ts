import type { UpdateMenuEditsInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { FAVORITES, menuOf, ROOT, sectionsOf } from './menu';

/** The options that the menu editor gives a new category. */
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
 * Saves a menu that an administrator has rearranged. The editor shows administrators only their own links, so all
 * other links keep their places.
 */
export function rearrange({ order, parents, extend }: UpdateMenuEditsInput, context: Context) {
  const { database } = context;
  const categories = extend as Extend;
  const lists: Record<string, string[]> = { ...(parents as Record<string, string[]>), [ROOT]: order };
  // Favorites are stored for each member.
  delete lists[FAVORITES];
  const seen = menuOf(context).menuItems;
  const sections = sectionsOf(context);
  const placed = new Set(Object.values(lists).flat());

  for (const { id, kind, options } of sections) {
    const isGone = kind === 'Category' && !(id in lists) && id !== FAVORITES && !options.immutable;
    if (isGone) database.run('DELETE FROM menu_sections WHERE id = ?', id);
    // A landing zone must stay in the menu; otherwise new links of its kind would have no place.
    if (kind === 'landingZone' && !placed.has(id)) lists[ROOT]?.push(id);
  }
  for (const [id, children] of Object.entries(lists)) {
    const known = sections.find((section) => section.id === id);
    const all = [...children];
    known?.children.forEach((child, index, before) => {
      // Keeps the link after its previous neighbor, or first.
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

/** Adds a new room to the end of the category if it accepts new rooms. Otherwise the room goes to the landing zone. */
export function placeRoom(context: Context, roomId: number, categoryId: string) {
  const category = sectionsOf(context).find(({ id }) => id === categoryId);
  const { allowCreate, creationType } = (category?.options ?? {}) as Partial<typeof NEW_CATEGORY>;
  if (!category || !allowCreate || creationType !== 'room') return;
  const children = JSON.stringify([...category.children, `l${roomId}`]);
  context.database.run('UPDATE menu_sections SET children = ? WHERE id = ?', children, categoryId);
}
