import type { Command } from '../toolbar/Command';

/** An empty block for code; what is pasted into it is highlighted. */
export const insertCodePlugin: Record<string, Command> = {
  insertCodeButton: {
    title: 'Insert Code',
    icon: '{ }',
    run: (engine) => engine.insertHTML('<pre><code> </code></pre>'),
  },
};
