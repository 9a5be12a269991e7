/*
 * Maps the button names of the toolbar's layout to what each button shows and does. The toolbar
 * looks up a name here and hands the entry to CommandButton, which calls run with the engine or
 * opens the Popup. A name without an entry shows no button, hence the partial type. The toolbar
 * also looks for an entry's format in the set of active formats, so the spelling has to match that
 * set; alignLeft has no format, so its button isn't highlighted. The plugins' entries are spread
 * last and would replace earlier ones of the same name.
 */
import { faAlignCenter } from '@fortawesome/free-solid-svg-icons/faAlignCenter';
import { faAlignJustify } from '@fortawesome/free-solid-svg-icons/faAlignJustify';
import { faAlignLeft } from '@fortawesome/free-solid-svg-icons/faAlignLeft';
import { faAlignRight } from '@fortawesome/free-solid-svg-icons/faAlignRight';
import { faBold } from '@fortawesome/free-solid-svg-icons/faBold';
import { faFont } from '@fortawesome/free-solid-svg-icons/faFont';
import { faGripLines } from '@fortawesome/free-solid-svg-icons/faGripLines';
import { faHighlighter } from '@fortawesome/free-solid-svg-icons/faHighlighter';
import { faImage } from '@fortawesome/free-solid-svg-icons/faImage';
import { faItalic } from '@fortawesome/free-solid-svg-icons/faItalic';
import { faLink } from '@fortawesome/free-solid-svg-icons/faLink';
import { faListOl } from '@fortawesome/free-solid-svg-icons/faListOl';
import { faListUl } from '@fortawesome/free-solid-svg-icons/faListUl';
import { faRotateLeft } from '@fortawesome/free-solid-svg-icons/faRotateLeft';
import { faRotateRight } from '@fortawesome/free-solid-svg-icons/faRotateRight';
import { faStrikethrough } from '@fortawesome/free-solid-svg-icons/faStrikethrough';
import { faSubscript } from '@fortawesome/free-solid-svg-icons/faSubscript';
import { faSuperscript } from '@fortawesome/free-solid-svg-icons/faSuperscript';
import { faTable } from '@fortawesome/free-solid-svg-icons/faTable';
import { faTextHeight } from '@fortawesome/free-solid-svg-icons/faTextHeight';
import { faTextSlash } from '@fortawesome/free-solid-svg-icons/faTextSlash';
import { faUnderline } from '@fortawesome/free-solid-svg-icons/faUnderline';
import type { Engine, EngineCommand } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { emojiPlugin } from 'app/_components/FormElements/RichTextEditor/importPlugins/emojiPlugin';
import { insertCodePlugin } from 'app/_components/FormElements/RichTextEditor/importPlugins/insertCodePlugin';
import { legacyIndentPlugin } from 'app/_components/FormElements/RichTextEditor/importPlugins/legacyIndentPlugin';
import type { Command } from './Command';
import { BackgroundColorPopup, TextColorPopup } from './popups/ColorPopup';
import { FontSizePopup } from './popups/FontSizePopup';
import { ImagePopup } from './popups/ImagePopup';
import { LinkPopup } from './popups/LinkPopup';
import { TablePopup } from './popups/TablePopup';

/**
 * Makes the run function of an entry. The table is built once, when the module loads, so the
 * engine isn't known yet and is passed in on each click: run('bold') gives a function that calls
 * engine.run('bold'). The parameter type makes the compiler reject names that aren't engine
 * commands, whereas format is a plain string and isn't checked. The two can differ in case, as in
 * 'insertorderedlist' and 'insertOrderedList', so one can't be copied from the other. Commands
 * that need a value, such as a size or a colour, have a Popup instead, which passes the value to
 * engine.run itself.
 */
const run = (command: EngineCommand) => (engine: Engine) => engine.run(command);

/** All toolbar buttons, by their names in the settings. The editor itself adds the button for the code view. */
export const commands: Partial<Record<string, Command>> = {
  bold: { title: 'Bold', icon: faBold, run: run('bold'), format: 'bold' },
  italic: { title: 'Italic', icon: faItalic, run: run('italic'), format: 'italic' },
  underline: { title: 'Underline', icon: faUnderline, run: run('underline'), format: 'underline' },
  strikeThrough: {
    title: 'Strikethrough',
    icon: faStrikethrough,
    run: run('strikethrough'),
    format: 'strikeThrough',
  },
  subscript: { title: 'Subscript', icon: faSubscript, run: run('subscript'), format: 'subscript' },
  superscript: { title: 'Superscript', icon: faSuperscript, run: run('superscript'), format: 'superscript' },
  fontSize: { title: 'Font Size', icon: faTextHeight, Popup: FontSizePopup },
  insertLink: { title: 'Insert Link', icon: faLink, Popup: LinkPopup },
  insertImage: { title: 'Insert Image', icon: faImage, Popup: ImagePopup },
  textColor: { title: 'Text Color', icon: faFont, Popup: TextColorPopup },
  backgroundColor: { title: 'Background Color', icon: faHighlighter, Popup: BackgroundColorPopup },
  clearFormatting: { title: 'Clear Formatting', icon: faTextSlash, run: run('removeformat') },
  formatOL: {
    title: 'Ordered List',
    icon: faListOl,
    run: run('insertorderedlist'),
    format: 'insertOrderedList',
  },
  formatUL: {
    title: 'Unordered List',
    icon: faListUl,
    run: run('insertunorderedlist'),
    format: 'insertUnorderedList',
  },
  alignLeft: { title: 'Align Left', icon: faAlignLeft, run: run('justifyleft') },
  alignCenter: {
    title: 'Align Center',
    icon: faAlignCenter,
    run: run('justifycenter'),
    format: 'justifyCenter',
  },
  alignRight: { title: 'Align Right', icon: faAlignRight, run: run('justifyright'), format: 'justifyRight' },
  alignJustify: {
    title: 'Align Justify',
    icon: faAlignJustify,
    run: run('justifyfull'),
    format: 'justifyFull',
  },
  undo: { title: 'Undo', icon: faRotateLeft, run: run('undo') },
  redo: { title: 'Redo', icon: faRotateRight, run: run('redo') },
  insertHR: { title: 'Insert Horizontal Line', icon: faGripLines, run: run('inserthorizontalrule') },
  insertTable: { title: 'Insert Table', icon: faTable, Popup: TablePopup },
  ...emojiPlugin,
  ...insertCodePlugin,
  ...legacyIndentPlugin,
};
