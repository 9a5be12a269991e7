import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig } from 'vite';
import { namedIcons } from './tools/namedIcons.ts';
import { startAhead } from './tools/startAhead.ts';

export const alias = {
  app: join(import.meta.dirname, 'app'),
  __generated__: join(import.meta.dirname, '__generated__'),
};

/** The start itself, and what the sign-in page and the signed-in app both use, so that neither brings the other along. */
const APP = new RegExp(
  [
    'app/index\\.tsx',
    'FormElements/(NewInput|NewCheckbox/Checkbox)\\.tsx',
    'es-toolkit/dist/function/debounce|useHandleOpenUrl|openExternalLink|fadeIn|useDebounce|loginRoutes',
    'fa(ChevronRight|ClockRotateLeft|MagnifyingGlass)\\.js',
  ].join('|'),
);

export default defineConfig({
  plugins: [
    react({ jsxImportSource: '@emotion/react' }),
    namedIcons(),
    startAhead(),
    {
      // The phrase library brings its own for browsers that lack it.
      name: 'without-older-browsers',
      enforce: 'pre',
      load: (id) => (/object\.entries\/index\.js$/.test(id) ? 'module.exports = Object.entries;' : undefined),
    },
    {
      // The texts of the editing library's own toolbar, which is never shown.
      name: 'without-editor-languages',
      enforce: 'pre',
      load: (id) => (/jodit\/esm\/languages\.js$/.test(id) ? 'export default {};' : undefined),
    },
  ],
  // What Apollo is made with comes in today's JavaScript only under this name.
  resolve: { alias, conditions: ['es2015', ...defaultClientConditions] },
  cacheDir: '.data/vite',
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 800,
    rolldownOptions: {
      output: {
        // Each of these comes whole: a slow line would wait for every one of the many small files that they share.
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 6 },
            // With the router it ends well after the app, which comes beside it (see `startAhead`).
            {
              name: 'react',
              test: /node_modules[\\/](react|react-dom|react-router|scheduler)[\\/]/,
              priority: 5,
            },
            { name: 'app', test: APP, priority: 4 },
            { name: 'login', test: /LoginView[\\/]index/, priority: 2 },
            { name: 'signedIn', test: /Root[\\/]signedIn\.ts/, priority: 1 },
            { name: 'frame', test: /Root[\\/]Frame\.tsx/ },
            // What the frame has ready once its first picture shows: its menus with the component kit, unsent texts, and
            // what embedded pages ask for, who would hear of no failure.
            {
              name: 'later',
              test: /(MobileSidebar|ProfileMenu|LeavingQuestion|AfterStart|kitTheme|AppBrowserOpen|OpenSystemFile)\.tsx?$/,
            },
            // With them comes all that signs an idle member out: by then the server may have it no more.
            { name: 'dialogs', test: /(ActiveModal|AutoLogoutModalBody|Logout)\.tsx$/ },
            { name: 'post', test: /PostDetailsComponent/ },
          ],
        },
      },
    },
  },
});
