/**
 * Row shape of plug-ins, and the entries that their included and excluded lists hold as JSON.
 */
export interface UserOrGroup {
  type: 'group' | 'user';
  id: number;
}

export interface Plugin {
  id: number;
  type: string;
  description: string;
  options: string;
  active: 0 | 1;
  security: 'all' | 'appAdmin' | 'custom' | 'external' | 'internal' | 'superAdmin' | 'teamAdmin';
  included: string;
  excluded: string;
}
