/** The topmost row of a list that was left, and how far below the panel's top it stood. */
export interface Place {
  id: number;
  distance: number;
}

interface Address {
  /** The list's name. */
  name: string;
  panel: HTMLElement;
  /** The step of the history at which it was on screen. */
  step: string;
}

const bySteps = new Map<string, Place>();
/** While another tab of the same panel is shown. */
const byPanels = new WeakMap<HTMLElement, Map<string, Place>>();

const keyOf = ({ name, step }: Address) => `${step} ${name}`;

export function leavePlace(address: Address, place: Place | undefined) {
  const inPanel = byPanels.get(address.panel) ?? new Map<string, Place>();
  byPanels.set(address.panel, inPanel);
  if (place) {
    bySteps.set(keyOf(address), place);
    inPanel.set(address.name, place);
  } else {
    bySteps.delete(keyOf(address));
    inPanel.delete(address.name);
  }
}

/** Where the member left the list, if this is a way back to it and not a new visit. */
export function findPlace(address: Address) {
  return bySteps.get(keyOf(address)) ?? byPanels.get(address.panel)?.get(address.name);
}
