import type { Command } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';

/** Inserts an empty code block. Code that is pasted into it is highlighted. */
export const insertCodePlugin: Record<string, Command> = {
  insertCodeButton: {
    title: 'Insert Code',
    icon: '{ }',
    run: (engine) => engine.insertHTML('<pre><code> </code></pre>'),
  },
};
