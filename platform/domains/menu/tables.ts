/*
 * Types the rows of the menu's sections and pages, with 0 and 1 as flags and member levels on
 * pages.
 */
import type { Member } from '../members/tables';

export interface MenuSection {
  id: string;
  kind: 'Category' | 'landingZone';
  title: string;
  children: string;
  expand: 0 | 1;
  options: string;
}

export interface MenuPage {
  id: string;
  title: string;
  href: string;
  icon: string;
  needs_level: Member['admin_level'];
  desktop_only: 0 | 1;
  collection: string | null;
}
