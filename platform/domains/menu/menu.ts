/*
 * Builds each member's menu from sections that all members share and from the links that this
 * member may open. Stored children that the member can't open are left out, and landing zones pick
 * up links that have no place yet. Favorites and open states come from the member's own rows.
 */
import type { Context } from '../../context';
import { type LinkKind, linksOf } from './links';
import type { MenuSection } from './tables';

export const ROOT = 'menuRoot';
export const FAVORITES = 'favoritesSection';

/** A section's `options`, sent to the client as they are. */
interface SectionOptions {
  immutable?: boolean;
  /** For a landing zone: the kind of links that it collects. */
  gathers?: LinkKind;
}

/**
 * The order of the rows is fixed by `rowid`, and the two JSON columns are parsed here, so callers
 * work with arrays and objects.
 */
export function sectionsOf({ database }: Pick<Context, 'database'>) {
  return database.all<MenuSection>('SELECT * FROM menu_sections ORDER BY rowid').map((section) => ({
    ...section,
    children: JSON.parse(section.children) as string[],
    options: JSON.parse(section.options) as SectionOptions,
  }));
}

/** The member's menu: the shared sections, filled with the links that the member may open. */
export function menuOf(context: Context) {
  const { database, viewer } = context;
  const links = linksOf(context);
  const sections = sectionsOf(context);
  const isThere = (id: string) =>
    links.some((link) => link.id === id) || sections.some((section) => section.id === id);
  // Covers the children of all sections, so a link that was put into one category doesn't show up
  // in a landing zone too.
  const placed = new Set(sections.flatMap(({ children }) => children));
  const opened = database.all<{ section_id: string; is_open: 0 | 1 }>(
    'SELECT section_id, is_open FROM menu_open_states WHERE member_id = ?',
    viewer.id,
  );
  const favorites = database
    .all<{ link_id: string }>(
      'SELECT link_id FROM menu_favorites WHERE member_id = ? ORDER BY added, link_id',
      viewer.id,
    )
    .map(({ link_id }) => link_id);

  const childrenOf = ({ id, children, options: { gathers } }: (typeof sections)[number]) => {
    if (id === FAVORITES) return favorites.filter(isThere);
    // If a zone gathers rooms and lists l3, and another category lists l2, then of the rooms l1,
    // l2 and l3 the zone shows l3 and then l1.
    const landed = gathers ? links.filter(({ id, kind }) => kind === gathers && !placed.has(id)) : [];
    return [...children.filter(isThere), ...landed.map((link) => link.id)];
  };
  // The member's own open state wins over the section's default, even when it is 0, because `??`
  // replaces only a missing value.
  const items = sections
    .filter(({ id }) => id !== ROOT)
    .map((section) => ({
      __typename: section.kind,
      id: section.id,
      value: section.title,
      children: childrenOf(section),
      expand: (opened.find(({ section_id }) => section_id === section.id)?.is_open ?? section.expand) === 1,
      ...section.options,
    }));
  const root = sections.find(({ id }) => id === ROOT);
  // `menuItems` has all of the member's links, placed or not; `rearrange` uses it to tell which
  // links the editor could show.
  return {
    order: root ? childrenOf(root) : [],
    menuItems: Object.fromEntries([...items, ...links].map((item) => [item.id, item])),
  };
}
