import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig } from 'vite';
import { namedIcons } from './tools/namedIcons.ts';
import { preloadChunks } from './tools/preloadChunks.ts';

export const alias = {
  app: join(import.meta.dirname, 'app'),
  __generated__: join(import.meta.dirname, '__generated__'),
};

/** The entry module, and what the sign-in page and the signed-in app share, so that neither loads the other's code. */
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
    preloadChunks(),
    {
      // Leaves out a polyfill of the phrase library.
      name: 'without-older-browsers',
      enforce: 'pre',
      load: (id) => (/object\.entries\/index\.js$/.test(id) ? 'module.exports = Object.entries;' : undefined),
    },
    {
      // Leaves out the texts of the editor library's own toolbar, which is never shown.
      name: 'without-editor-languages',
      enforce: 'pre',
      load: (id) => (/jodit\/esm\/languages\.js$/.test(id) ? 'export default {};' : undefined),
    },
  ],
  // Selects the modern build of a dependency of Apollo Client.
  resolve: { alias, conditions: ['es2015', ...defaultClientConditions] },
  cacheDir: '.data/vite',
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 800,
    rolldownOptions: {
      output: {
        // One file for each group: on a slow connection, many small shared files would take longer.
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 6 },
            // Separate from the app, so that both download in parallel (see `preloadChunks`).
            {
              name: 'react',
              test: /node_modules[\\/](react|react-dom|react-router|scheduler)[\\/]/,
              priority: 5,
            },
            { name: 'app', test: APP, priority: 4 },
            { name: 'login', test: /LoginView[\\/]index/, priority: 2 },
            { name: 'signedIn', test: /Root[\\/]signedIn\.ts/, priority: 1 },
            { name: 'appShell', test: /Root[\\/]AppShell\.tsx/ },
            // Loaded right after the first paint: the menus with the component kit, the handling of unsent texts, and what
            // embedded pages request, since they wouldn't be notified of a failed load.
            {
              name: 'later',
              test: /(MobileSidebar|ProfileMenu|LeavingQuestion|AfterStart|kitTheme|AppBrowserOpen|OpenSystemFile)\.tsx?$/,
            },
            // Includes the code that signs out an idle member: after a deployment, it couldn't be loaded any more.
            { name: 'dialogs', test: /(ActiveModal|AutoLogoutModalBody|Logout)\.tsx$/ },
            { name: 'post', test: /PostDetailsComponent/ },
          ],
        },
      },
    },
  },
});
