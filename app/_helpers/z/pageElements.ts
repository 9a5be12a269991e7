import { copyToClipboard } from 'app/_helpers/copyToClipboard';

/** How far an element extends beyond the window. */
function isOutOfViewport(element: Element) {
  const box = element.getBoundingClientRect();
  const sides = {
    top: box.top < 0,
    left: box.left < 0,
    bottom: box.bottom > window.innerHeight,
    right: box.right > window.innerWidth,
  };
  const all = Object.values(sides);
  return { ...sides, any: all.some(Boolean), all: all.every(Boolean) };
}

/** Helpers for elements of the page, under their legacy names. */
export const pageElements = {
  copyToClipboard,
  isOutOfViewport,
  id: (id: string) => document.getElementById(id),
  class: (name: string) => document.getElementsByClassName(name),
  forEachNodesOnClass: (name: string, act: (element: Element) => void) => {
    for (const element of [...document.getElementsByClassName(name)]) act(element);
  },
  hasClass: (element: Element, name: string) => element.classList.contains(name),
  addClass: (element: Element, name: string) => element.classList.add(name),
  removeClass: (element: Element, name: string) => element.classList.remove(name),
  isElementVisibleInViewPort: (selector: string) => {
    const element = document.querySelector(selector);
    return element !== null && !isOutOfViewport(element).any;
  },

  /** The elements that scroll this one, and the last element before them. */
  getScrollParents: (element: Element, withHidden = false) => {
    const { position } = getComputedStyle(element);
    const scrolls = withHidden ? /auto|scroll|hidden/ : /auto|scroll/;
    let lastParent: Element | null = null;
    let parent = position === 'fixed' ? null : element.parentElement;
    for (; parent; parent = parent.parentElement) {
      const style = getComputedStyle(parent);
      if (position === 'absolute' && style.position === 'static') continue;
      const overflow = style.overflow + style.overflowX + style.overflowY;
      if (scrolls.test(overflow) && !parent.className.startsWith('fr-')) return { parent, lastParent };
      lastParent = parent;
    }
    return document.body;
  },

  fadeOut: (element: HTMLElement, duration: number, done?: () => void) => {
    const fading = element.animate([{ opacity: element.style.opacity || 0 }, { opacity: 0 }], duration);
    fading.onfinish = () => {
      Object.assign(element.style, { opacity: '0', visibility: 'hidden' });
      done?.();
    };
  },
  unfade: ({ style }: HTMLElement) => Object.assign(style, { opacity: '1', visibility: 'visible' }),
  replaceHtml: (element: HTMLElement, html: string, className: string) => {
    Object.assign(element, { innerHTML: html, className });
    return element;
  },
  add_text_to_script_head: (text: string, id?: string) => {
    document.head.append(Object.assign(document.createElement('script'), { text, ...(id && { id }) }));
  },
  add_html_string_to_head: (html: string, position: InsertPosition = 'beforeend') =>
    document.head.insertAdjacentHTML(position, html),
};
