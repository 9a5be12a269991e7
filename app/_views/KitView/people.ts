/** Sample members, including missing and very long names. */
export const PEOPLE = [
  { id: 1, displayName: 'Anna Smith', alias: 'anna' },
  { id: 2, displayName: 'John  Smith', alias: 'john' },
  { id: 3, displayName: '', alias: 'jdoe' },
  { id: 4, displayName: '', alias: '' },
  { id: 5, displayName: 'Maria del Carmen Fernández de la Cruz y Villanueva', alias: 'mc' },
  { id: 6, displayName: 'ليلى حداد', alias: 'layla' },
  { id: 7, displayName: '🌻 Noor', alias: 'noor' },
] as const;
