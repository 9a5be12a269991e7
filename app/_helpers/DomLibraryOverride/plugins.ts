import { recogniseGestures } from './gestures';
import { type HighlightOptions, highlightWords } from './highlight';

const htmlBefore = new WeakMap<Element, string>();

const animate = (element: Element, from: Keyframe, to: Keyframe, seconds: number, delay = 0) =>
  element.animate([from, to], { duration: seconds * 1000, delay: delay * 1000, fill: 'both' });

const camelCase = (name: string) => name.replace(/-([a-z])/g, (_, letter: string) => letter.toUpperCase());

/** Methods that the app adds to selections of the global `$`, for external scripts. */
export const plugins = {
  /** Shows another text until this is called without an argument, which restores the previous one. */
  tempText(this: JQuery, text?: string) {
    return this.each((_, element) => {
      if (text === undefined) {
        element.innerHTML = htmlBefore.get(element) ?? element.innerHTML;
      } else {
        if (text !== htmlBefore.get(element)) htmlBefore.set(element, element.innerHTML);
        element.innerHTML = text;
      }
    });
  },

  /** Whether the whole element is inside the window vertically. */
  isVis(this: JQuery) {
    const box = this[0]?.getBoundingClientRect();
    return box !== undefined && box.top >= 0 && box.bottom <= window.innerHeight;
  },

  /** Fades to the child with the class "crossFade", which gets the HTML, or to the other one. */
  fastCrossFade(this: JQuery, seconds: number, html: string, child = 'div') {
    const children = this.children(child).toArray();
    const incoming = children.find(({ classList }) => classList.contains('crossFade'));
    const outgoing = children.filter((element) => element !== incoming).at(-1);
    for (const element of children) for (const animation of element.getAnimations()) animation.cancel();
    if (!outgoing || !incoming) return this;
    outgoing.classList.remove('crossFade');
    animate(outgoing, { opacity: 1 }, { opacity: 0 }, seconds);
    incoming.classList.add('crossFade');
    incoming.innerHTML = html;
    animate(incoming, { opacity: 0 }, { opacity: 1 }, seconds);
    return this;
  },

  /** Flashes the background in the color, then restores it. */
  glowOut(this: JQuery, seconds: number, color: string) {
    return this.each((_, element) => {
      const { backgroundColor } = getComputedStyle(element);
      animate(element, { backgroundColor: color }, { backgroundColor }, seconds, 1.2);
    });
  },

  /** Flashes the border in the color. */
  glow(this: JQuery, seconds: number, color: string) {
    return this.each((_, element) => {
      element.animate([{}, { borderColor: color }], 1000);
      animate(element, { borderColor: color }, { borderColor: 'transparent' }, seconds, 1);
    });
  },

  /** The computed style as an object or, if names are given, as CSS text. */
  getStyleObject(this: JQuery, names?: string[] | boolean) {
    const style = this[0] && getComputedStyle(this[0]);
    const entries = [...(style ?? [])].map((name) => [name, style?.getPropertyValue(name) ?? ''] as const);
    if (names === undefined)
      return Object.fromEntries(entries.map(([name, value]) => [camelCase(name), value]));
    const wanted = Array.isArray(names)
      ? entries.filter(([name]) => names.includes(camelCase(name)))
      : entries;
    return wanted.map(([name, value]) => `${name}:${value};`).join('');
  },

  highlight(this: JQuery, words: string | string[], options?: HighlightOptions) {
    return this.each((_, element) => highlightWords(element, words, options));
  },

  /** Triggers gesture events on the element (see `recogniseGestures`). */
  gestures(this: JQuery) {
    return this.each((_, element) => recogniseGestures(element));
  },
};
