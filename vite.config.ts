import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

export const alias = {
  app: join(import.meta.dirname, 'app'),
  __generated__: join(import.meta.dirname, '__generated__'),
};

export default defineConfig({
  plugins: [
    react({ jsxImportSource: '@emotion/react' }),
    {
      // The texts of the editing library's own toolbar, which is never shown.
      name: 'without-editor-languages',
      enforce: 'pre',
      load: (id) => (/jodit\/esm\/languages\.js$/.test(id) ? 'export default {};' : undefined),
    },
  ],
  resolve: { alias },
  cacheDir: '.data/vite',
  build: { target: 'es2022', chunkSizeWarningLimit: 800 },
});
