export { useTheme } from '@emotion/react';
