import { join } from 'node:path';
import react from '@vitejs/plugin-react';
import { defaultClientConditions, defineConfig } from 'vite';
import { namedIcons } from './tools/namedIcons.ts';
import { preloadChunks } from './tools/preloadChunks.ts';

export const alias = {
  app: join(import.meta.dirname, 'app'),
  __generated__: join(import.meta.dirname, '__generated__'),
};

const chunkPatterns: RegExp[] = [];

/** Selects the modules of a chunk. The build fails if a pattern has no match, for example after a file was renamed. */
function modules(...patterns: RegExp[]) {
  chunkPatterns.push(...patterns);
  return new RegExp(patterns.map(({ source }) => source).join('|'));
}

export default defineConfig({
  plugins: [
    react({ jsxImportSource: '@emotion/react' }),
    namedIcons(),
    preloadChunks(),
    {
      name: 'checked-chunks',
      // Benchmarks build pages of their own, with other modules.
      apply: ({ build }) => !build?.rolldownOptions?.input,
      buildEnd(error) {
        const ids = [...this.getModuleIds()];
        const unmatched = chunkPatterns.filter((pattern) => !ids.some((id) => pattern.test(id)));
        if (!error && unmatched.length)
          this.error(`No module matches the chunk patterns ${unmatched.join(', ')}`);
      },
    },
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
      // Leaves out what only Emotion's `withTheme` needs, which the app doesn't use.
      treeshake: { moduleSideEffects: [{ test: /hoist-non-react-statics/, sideEffects: false }] },
      output: {
        // One file for each group: on a slow connection, many small shared files would take longer.
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 6 },
            // Separate from the app, so that both download in parallel (see `preloadChunks`).
            {
              name: 'react',
              test: modules(/node_modules[\\/](react|react-dom|react-router|scheduler)[\\/]/),
              priority: 5,
            },
            // The entry module, and what the sign-in page and the signed-in app share, so that neither loads the other's code.
            {
              name: 'app',
              test: modules(
                /app\/index\.tsx/,
                /FormElements\/NewInput\.tsx/,
                /FormElements\/NewCheckbox\/Checkbox\.tsx/,
                /es-toolkit\/dist\/function\/debounce/,
                /useHandleOpenUrl/,
                /openExternalLink/,
                /fadeIn/,
                /useDebounce/,
                /loginRoutes/,
                /faChevronRight\.js/,
                /faClockRotateLeft\.js/,
                /faMagnifyingGlass\.js/,
              ),
              priority: 4,
            },
            { name: 'login', test: modules(/LoginView[\\/]index/), priority: 2 },
            { name: 'signedIn', test: modules(/Root[\\/]signedIn\.ts/), priority: 1 },
            { name: 'appShell', test: modules(/Root[\\/]AppShell\.tsx/) },
            // Loaded right after the first paint: the menus with Material UI, the handling of unsent texts, and what
            // embedded pages request, since they wouldn't be notified of a failed load.
            {
              name: 'later',
              test: modules(
                /MobileSidebar\.tsx$/,
                /ProfileMenu\.tsx$/,
                /LeavingQuestion\.tsx$/,
                /AfterStart\.ts$/,
                /kitTheme\.ts$/,
                /AppBrowserOpen\.ts$/,
                /OpenSystemFile\.ts$/,
              ),
            },
            // Includes the code that signs out an idle member: after a deployment, it couldn't be loaded any more.
            {
              name: 'dialogs',
              test: modules(/ActiveModal\.tsx$/, /AutoLogoutModalBody\.tsx$/, /Logout\.tsx$/),
            },
            { name: 'post', test: modules(/PostDetailsComponent/) },
          ],
        },
      },
    },
  },
});
