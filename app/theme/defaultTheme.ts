export const DEFAULT_PRIMARY_COLOR = '#9E3C84';
const DEFAULT_SECONDARY_COLOR = null as string | null;

/** The gray scale from light to dark. Dark mode reverses it. */
export const DEFAULT_NEUTRAL = {
  50: '#EEEEF2',
  100: '#E3E3EB',
  200: '#D8D9E8',
  300: '#B8BAD6',
  400: '#7F8099',
  500: '#575878',
  600: '#3C3E5A',
  700: '#21233E',
};

export type NeutralScale = typeof DEFAULT_NEUTRAL;

export const DEFAULT_THEME = {
  color: {
    primary: DEFAULT_PRIMARY_COLOR,
    secondary: DEFAULT_SECONDARY_COLOR,
    primaryText: DEFAULT_NEUTRAL[50],
    indexedBackgrounds: [
      DEFAULT_NEUTRAL[300],
      '#CF2472',
      '#16A086',
      '#F5735D',
      '#A489C0',
      '#6D9A35',
      '#00588F',
      '#F68028',
      '#5F3577',
      '#003F2E',
      '#012851',
      '#67BCDA',
      '#FFCA30',
    ],
    /** The background of cards and panels; dark in dark mode. */
    white: '#ffffff',
    sidebar: DEFAULT_NEUTRAL[600],
    sidebarSelected: DEFAULT_NEUTRAL[400],
    derivedSecondary: DEFAULT_PRIMARY_COLOR,
    derivedSecondaryText: DEFAULT_NEUTRAL[50],
    /** The primary color, adjusted until it is readable as text, icon or line on pages and in fields. */
    accentText: DEFAULT_PRIMARY_COLOR,
    /** The same for menus, whose background is neutral 600. */
    menuAccent: DEFAULT_PRIMARY_COLOR,
    linkText: DEFAULT_PRIMARY_COLOR,
    /** For secondary text, and for what has been read. */
    fadedText: DEFAULT_NEUTRAL[500],
    neutral: DEFAULT_NEUTRAL,
  },
  dimensions: {
    headerHeight: '3.375rem',
    lockedSidebarWidth: 320,
    unlockedSidebarWidth: 52,
    rightDrawerPost: 600,
    rightDrawerUser: 416,
  },
  shadow: {
    header:
      '0 2px 4px -1px rgba(0, 0, 0, 0.2), 0 4px 5px 0 rgba(0, 0, 0, 0.14), 0 1px 10px 0 rgba(0, 0, 0, 0.12)',
    light: '0 2px 6px rgba(0, 0, 0, 0.12)',
    medium: '0 2px 6px rgba(0, 0, 0, 0.24)',
    big: '0 8px 16px rgba(0, 0, 0, 0.24)',
    dark: '0 2px 6px rgba(0, 0, 0, 0.32)',
    darkUpward: '0 -2px 6px rgba(0, 0, 0, 0.32)',
    inner: 'inset 0 1px 6px rgba(0, 0, 0, 0.12)',
  },
  mediaBreakpoints: { mobile: '(max-width: 640px)', tablet: '(max-width: 1240px)' },
  font: { family: "'Assistant', sans-serif", style: 'normal' },
};

export type AppTheme = typeof DEFAULT_THEME;
